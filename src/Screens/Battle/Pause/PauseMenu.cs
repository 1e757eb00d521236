namespace Screens;

/// <summary>The splash of a paused battle: to go on, to change the settings or to give up.</summary>
public class PauseMenu : Script
{
    protected const string GiveUpTerm = "hud.giveUp";

    /// <summary>The controls and the ways out; beside them in a wide window, how the run stands.</summary>
    protected static readonly Vector2 Half = new(840, 796);

    /// <summary>For a place with no outcome to give up.</summary>
    public static SceneObject Build()
    {
        var ways = Ways(out var resume, out var giveUp);
        giveUp.Active = false;
        return Popup(ways, new PauseMenu(), resume);
    }

    protected static SceneObject Popup(SceneObject content, PauseMenu splash, Button resume) =>
        Ui.Popup("hud.pause", content, closable: false)
            .Focusing(resume).Inactive().Sounded("sounds/popup-open").With(new ExistingPopup()).With(splash);

    /// <inheritdoc cref="ControlHints.Legend"/>
    protected static SceneObject Ways(out Button resume, out SceneObject giveUp, bool hasPace = false)
    {
        var ways = Ui.Column(Theme.Gap,
            ControlHints.Legend(hasPace).Filling(),
            Ui.Column(
                Ui.Button("hud.continue", Theme.Green).Wide(Half.X).As(out resume)
                    .Calls<PauseMenu>(pause => pause.ContinueButtonPressed())
                    .With(new ButtonKeys { Keys = [.. ButtonKeys.Pause().Keys, Key.PadEast] }),
                Ui.Row(
                    Ui.Button("hud.settings", Theme.Blue, textSize: Theme.LabelText).Flexible()
                        .Calls<PauseMenu>(pause => pause.OnSettingsButtonPressed()),
                    Ui.Button(GiveUpTerm, Theme.Red, textSize: Theme.LabelText).Flexible()
                        .Calls<PauseMenu>(pause => pause.GiveUpButtonPressed()).As(out giveUp)).Filling()));

        giveUp.Require<Button>().Costs = true;
        return ways;
    }

    protected override void OnActivated() => SoundManager.Instance?.Mute(SoundTrack.Effects);
    protected override void OnDeactivated() => SoundManager.Instance?.Unmute(SoundTrack.Effects);

    /// <summary>Nothing, where there is no outcome.</summary>
    protected virtual void GiveUp() { }

    internal void ContinueButtonPressed()
    {
        Object.Active = false;
        LevelBus.Raise(new LevelEvent(LevelEventKind.UnPause));
    }

    void GiveUpButtonPressed() => GiveUp();

    void OnSettingsButtonPressed() => BattleNotices.Open(this, PopupType.SettingsInGamePopup);
}
