namespace Screens;

/// <summary>The pause of a land's battle, which also shows how the run stands.</summary>
public sealed class PauseSplash : PauseMenu
{
    public ArcadeModeContext Context = null!;
    public EnemySpawnContext SpawnContext = null!;
    public WaveTrackerView WaveTrackerView = null!;
    public PauseAppliedCardsController AppliedAbilities = null!;
    public Label LocationTitleText = null!;
    public SceneObject GiveUpButton = null!;

    protected override void GiveUp() => Context.TriggerLeaveLocation();

    protected override void OnActivated()
    {
        base.OnActivated();
        GiveUpButton.Active = !CurrentRun.IsTutorial || CurrentRun.Totals.BattleCount > 0;
        AppliedAbilities.ShowAppliedAbilities(LifeToken);
        WaveTrackerView.SetWaves(SpawnContext.CurrentStageIndex, SpawnContext.GetStages());
        ShowLocation();
        LocalizationItemManager.OnLanguageChanged += ShowLocation;
    }

    protected override void OnDeactivated()
    {
        LocalizationItemManager.OnLanguageChanged -= ShowLocation;
        base.OnDeactivated();
    }

    void ShowLocation() => LocationTitleText.Text = SpawnContext.GetStages() switch
    {
        [WaveElement, ..] when ServiceLocator.GetManager<LandsManager>().GetLastLoadedLandData() is { } land =>
            Texts.Translate(land.LandVisual.NameOfLandText),
        [CargoElement, ..] => Texts.Format("ui.stageWithNumber", ServiceLocator.GetManager<EscortModeManager>().SelectedMissionIndex + 1),
        _ => "",
    };
}
