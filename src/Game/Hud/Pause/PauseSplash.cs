/*
 * Activation mutes the effects track and fills in the cards, waves and title; deactivation lifts
 * the mute again. Continuing switches the object off and then raises UnPause on the level bus.
 * Giving up is handed to the arcade context, while settings open as a notice.
 */
using ActionKit;

namespace Game;

/// <summary>Shows how the paused run stands, and offers to go on, to change the settings or to give up.</summary>
public sealed class PauseSplash : Script
{
    public ArcadeModeContext Context = null!;
    public EnemySpawnContext SpawnContext = null!;
    public WaveTrackerView WaveTrackerView = null!;
    public PauseAppliedCardsController AppliedAbilities = null!;
    public Label LocationTitleText = null!;
    public SceneObject GiveUpButton = null!;

    public void ContinueButtonPressed()
    {
        UIEffectManager.PlayClickDefaultButtonEffects();
        Object.Active = false;
        LevelBus.Raise(new LevelEvent(LevelEventKind.UnPause));
    }

    public void GiveUpButtonPressed()
    {
        UIEffectManager.PlayClickDefaultButtonEffects();
        Context.TriggerLeaveLocation();
    }

    public void OnSettingsButtonPressed()
    {
        UIEffectManager.PlayClickDefaultButtonEffects();
        BattleNotices.Open(this, PopupType.SettingsInGamePopup);
    }

    protected override void OnActivated()
    {
        // Hidden only in a tutorial while the battle count is still 0.
        GiveUpButton.Active = !CurrentRun.IsTutorial || CurrentRun.Totals.BattleCount > 0;
        SoundManager.Instance?.Mute(SoundTrack.Effects);
        AppliedAbilities.ShowAppliedAbilities(LifeToken);
        WaveTrackerView.SetWaves(SpawnContext.CurrentStageIndex, SpawnContext.GetStages());
        ShowLocation();
        // The title holds text already translated, so it must be set again when the language
        // changes.
        LocalizationItemManager.OnLanguageChanged += ShowLocation;
    }

    protected override void OnDeactivated()
    {
        LocalizationItemManager.OnLanguageChanged -= ShowLocation;
        SoundManager.Instance?.Unmute(SoundTrack.Effects);
    }

    /// <summary>
    /// The first stage decides: a wave shows the loaded land's name, cargo the mission number
    /// counted from 1, so index 0 reads as 1. No stages, or a wave without a land, leave it blank.
    /// </summary>
    void ShowLocation() => LocationTitleText.Text = SpawnContext.GetStages() switch
    {
        [WaveElement, ..] when ServiceLocator.GetManager<LandsManager>().GetLastLoadedLandData() is { } land =>
            Texts.Translate(land.LandVisual.NameOfLandText),
        [CargoElement, ..] => Texts.Format("ui.stageWithNumber", ServiceLocator.GetManager<EscortModeManager>().SelectedMissionIndex + 1),
        _ => "",
    };
}
