namespace Screens;

/// <summary>The splash of a paused battle: to go on, to change the settings or to give up.</summary>
public class PauseMenu : Script
{
    public void ContinueButtonPressed()
    {
        UIEffectManager.PlayClickDefaultButtonEffects();
        Object.Active = false;
        LevelBus.Raise(new LevelEvent(LevelEventKind.UnPause));
    }

    public void GiveUpButtonPressed()
    {
        UIEffectManager.PlayClickDefaultButtonEffects();
        GiveUp();
    }

    public void OnSettingsButtonPressed()
    {
        UIEffectManager.PlayClickDefaultButtonEffects();
        BattleNotices.Open(this, PopupType.SettingsInGamePopup);
    }

    /// <summary>Nothing, where there is no outcome.</summary>
    protected virtual void GiveUp() { }

    protected override void OnActivated() => SoundManager.Instance?.Mute(SoundTrack.Effects);
    protected override void OnDeactivated() => SoundManager.Instance?.Unmute(SoundTrack.Effects);
}

/// <summary>The pause of a battle that belongs to no land.</summary>
public sealed class ExcursionPause : PauseMenu
{
    public Excursion Excursion = null!;

    protected override void GiveUp() => Excursion.Leave();
}
