/*
 * Shows the attempts left out of the most allowed, and the time until the next one, both read from
 * the escort's progression. Build lays out the row and fills the fields; OnActivated then listens
 * to both sources of change and draws the first state. A changed count rewrites the text, while
 * the end of a countdown sets the next one or hides the row.
 */
using static Game.ServiceLocator;

namespace Screens;

/// <summary>The attempts that are left, and the wait for the next one.</summary>
public sealed class EscortEventAttemptsView : Script
{
    internal Label AttemptsText = null!;

    /// <summary>Hidden while no more attempts fit in.</summary>
    internal SceneObject ReplenishTimeRoot = null!;

    internal Countdown ReplenishTime = null!;

    static EscortModeProgressionModelController Progression => EscortModeManager.Progression;

    public static SceneObject Build()
    {
        var view = new EscortEventAttemptsView();
        return Ui.Image(Plates.Well(Theme.Radius)).Named("Attempts").Sized(PosterPage.LineWidth, 138).With(view).Holding(
            Ui.Column(gap: 0,
                Ui.Row(Ui.Text("escort.attempts"), Ui.Label(size: 64).Tinted(Theme.Gold).As(out view.AttemptsText)),
                Ui.Row(gap: Theme.Gap / 2,
                    Ui.Text("escort.next", Theme.BodyText).Tinted(Theme.Pale),
                    Ui.Countdown().As(out view.ReplenishTime)).As(out view.ReplenishTimeRoot))
                .Pinned(Alignment.Centre, y: Theme.Border));
    }

    protected override void OnActivated()
    {
        var progression = Progression;
        Listen(progression.OnAttemptsCountChanged, ShowAttempts);
        Listen(ReplenishTime.Ended, SetCountdown);
        // Set before SetCountdown starts the clock, so that its first text can already use this
        // format.
        ReplenishTime.Writer = TimeSpanExtension.ToHHMMSS;
        SetCountdown();
        ShowAttempts();
    }

    void ShowAttempts() =>
        AttemptsText.Text = $"{Progression.RemainingAttempts}/{GetManager<EscortModeManager>().MaxAttemptsCount}";

    void SetCountdown()
    {
        // The wait is counted from the last update of the attempts, not from now, so a popup
        // opened halfway through shows just the remaining half.
        ReplenishTimeRoot.Active = !Progression.HasMaxAttempts();
        if (ReplenishTimeRoot.Active)
            ReplenishTime.Until(Progression.LastAttemptUpdateTime + EscortModeProgressionModelController.ReplenishTime);
        else
            ReplenishTime.Stop();
    }
}
