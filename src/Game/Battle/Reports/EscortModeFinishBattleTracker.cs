using ActionKit;

namespace Game;

/// <summary>Reports how an escort mission ended, and how much of the cargo was left.</summary>
public sealed class EscortModeFinishBattleTracker : Script
{
    public CargoHolder CargoHolder = null!;
    public BattleOutcome Outcome = null!;

    protected override void OnActivated() =>
        Listen(Outcome.OnBattleFinished, Report);

    /// <summary>In tens of per cent.</summary>
    static int Rounded(Health cargo) => 10 * Maths.RoundToInt(10 * cargo.Current / cargo.Maximum);

    void Report(GameExitType exitType) => ServiceLocator.GetManager<AnalyticsManager>().TrackEscortModePassing(
        ServiceLocator.GetManager<EscortModeManager>().SelectedMissionIndex,
        exitType == GameExitType.Win, Rounded(CargoHolder.Cargo.Health));
}
