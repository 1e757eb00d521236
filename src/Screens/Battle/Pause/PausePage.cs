/*
 * Builds the pause popup for a battle with waves, for an excursion and for a place without an
 * outcome. Each builder takes the controls and buttons from Ways, and Popup wraps them with the
 * PauseMenu that those buttons call. The popup is built inactive and shows nothing until its
 * object is activated. Only the battle's version adds a second half, with the location, the waves
 * and the held cards.
 */
namespace Screens;

/// <summary>The splash of a paused battle.</summary>
static class PausePage
{
    /// <summary>How the run stands, and what can be done: side by side in a wide window.</summary>
    static readonly Vector2 Half = new(840, 768);

    public static SceneObject Build(BattleStage stage)
    {
        var (cards, view) = (new PauseAppliedCardsController(), new PauseAppliedCardsView());
        (cards.Config, cards.View) = (Assets.Load<CardAbilityConfig>(GameTables.Cards), view);
        // Made before the layout, because the builders below write their parts straight into its
        // fields.
        var splash = new PauseSplash { Context = stage.Outcome, SpawnContext = stage.Spawns, AppliedAbilities = cards };

        var run = Ui.Column(Theme.Gap,
            Ui.Label(size: Theme.ButtonText).Tinted(Theme.Gold).Filling().As(out splash.LocationTitleText),
            WaveTracker.Build().As(out splash.WaveTrackerView),
            HeldCards.Panel(view));

        var ways = Ways(out var resume, out splash.GiveUpButton);
        // Narrow windows stack the halves, 2 * 768 = 1536 high with centres at 384 and -384; wide
        // ones need 768 and set them side by side, two gaps apart.
        var content = Ui.Box("Halves").ByShape((it, wide) => it.High(wide ? Half.Y : 2 * Half.Y)).Holding(
            run.Placed(new(new(0, Half.Y / 2), Half), new(new(-Half.X / 2 - Theme.Gap, 0), Half)),
            ways.Placed(new(new(0, -Half.Y / 2), Half), new(new(Half.X / 2 + Theme.Gap, 0), Half)));
        // In a wide window each half ends 840 + Gap from the middle, hence this width with a
        // margin on both sides.
        return Popup(content, splash, resume).Widening(2 * (Half.X + Theme.Gap + Theme.Margin)).With(cards);
    }

    /// <summary>For a battle that has no waves and no cards to report.</summary>
    public static SceneObject Build(Excursion excursion) => Popup(Ways(out var resume, out _), new ExcursionPause { Excursion = excursion }, resume);

    /// <summary>For a place with no outcome to give up.</summary>
    public static SceneObject BuildPlain()
    {
        var ways = Ways(out var resume, out var giveUp);
        // Ways makes the button in any case, and a plain PauseMenu does nothing when it is
        // pressed.
        giveUp.Active = false;
        return Popup(ways, new PauseMenu(), resume);
    }

    static SceneObject Popup(SceneObject content, PauseMenu splash, Button resume) => Ui.Popup("hud.pause", content, closable: false)
        .Focusing(resume).Inactive().Sounded("sounds/popup-open").With(new ExistingPopup()).With(splash);

    /// <summary>The controls in words, and the ways out.</summary>
    static SceneObject Ways(out Button resume, out SceneObject giveUp) => Ui.Column(Theme.Gap,
        ControlHints.Legend().Filling(),
        Ui.Column(
            Ui.Button("hud.continue", Theme.Green).Wide(Half.X).Sounding(default).As(out resume)
                .Calls<PauseMenu>(pause => pause.ContinueButtonPressed())
                .With(new ButtonKeys { Keys = [.. ButtonKeys.Pause().Keys, Key.PadEast] }),
            Ui.Row(
                Ui.Button("hud.settings", Theme.Blue, textSize: Theme.LabelText).Flexible().Sounding(default)
                    .Calls<PauseMenu>(pause => pause.OnSettingsButtonPressed()),
                Ui.Button("hud.giveUp", Theme.Red, textSize: Theme.LabelText).Flexible().Sounding(default)
                    .Calls<PauseMenu>(pause => pause.GiveUpButtonPressed()).As(out giveUp)).Filling()));
}
