namespace Screens;

/// <summary>Counts down to the next unit of energy, and hides while there is no room for one.</summary>
public sealed class EnergyTimer : Script
{
    internal SceneObject Root = null!;
    internal Label Text = null!;

    /// <summary>Shows in its place.</summary>
    internal SceneObject? FullMark;

    TimeLeft timeLeft;

    /// <summary>In a small pill.</summary>
    internal static SceneObject Build()
    {
        var timer = new EnergyTimer();
        var pill = Ui.Image(Plates.Rounded(22)).Tinted(Theme.Ink).Stretched().As(out timer.Root)
            .Holding(Ui.Label(size: Theme.SmallText).Tinted(Theme.Sky).Stretched().As(out timer.Text));
        return Ui.Box("EnergyTimer").Sized(132, 44).Holding(pill).With(timer);
    }

    protected override void OnActivated() => OnFrame(0);

    protected override void OnFrame(float dt)
    {
        var energy = Till.Energy;
        Root.Active = !energy.IsEnergyFull();
        FullMark?.Active = !Root.Active;
        if (Root.Active) timeLeft.Show(Text, energy.LastUpdateTime.AddMinutes(EnergyData.EnergyRestoreTimeMinutes) - Clock.Utc);
    }
}
