namespace Screens;

/// <summary>Counts down to the next unit of energy, and hides while there is no room for one.</summary>
public sealed class EnergyTimer : Script
{
    public SceneObject Root = null!;
    public Label Text = null!;

    /// <summary>Shows in its place.</summary>
    public SceneObject? FullMark;

    TimeLeft timeLeft;

    protected override void OnActivated() => OnFrame(0);

    protected override void OnFrame(float dt)
    {
        var energy = PlayerProfile.GetModelController<EnergyModelController>();
        Root.Active = !energy.IsEnergyFull();
        FullMark?.Active = !Root.Active;
        if (Root.Active) timeLeft.Show(Text, energy.LastUpdateTime.AddMinutes(EnergyDataExtensions.EnergyRestoreTimeMinutes) - Clock.Utc);
    }
}
