using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Screens;

/// <summary>The attempts that are left, and the wait for the next one.</summary>
public sealed class EscortEventAttemptsView : Script
{
    public Label AttemptsText = null!;

    /// <summary>Hidden while no more attempts fit in.</summary>
    public SceneObject ReplenishTimeRoot = null!;

    public Countdown ReplenishTime = null!;

    static EscortModeProgressionModelController Progression => GetModelController<EscortModeProgressionModelController>();

    protected override void OnActivated()
    {
        var progression = Progression;
        Listen<Action>(ShowAttempts, h => progression.OnAttemptsCountChanged += h, h => progression.OnAttemptsCountChanged -= h);
        Listen(ReplenishTime.Ended, SetCountdown);
        ReplenishTime.Writer = TimeSpanExtension.ToHHMMSS;
        SetCountdown();
        ShowAttempts();
    }

    void ShowAttempts() =>
        AttemptsText.Text = $"{Progression.RemainingAttempts}/{GetManager<EscortModeManager>().MaxAttemptsCount}";

    void SetCountdown()
    {
        ReplenishTimeRoot.Active = !Progression.HasMaxAttempts();
        if (ReplenishTimeRoot.Active)
            ReplenishTime.Until(Progression.LastAttemptUpdateTime + EscortModeProgressionModelController.ReplenishTime);
        else
            ReplenishTime.Stop();
    }
}
