namespace Screens;

/// <summary>The boosters of a battle: who offers them, and the popup in which one is picked.</summary>
static class BoosterChoice
{
    /// <summary>How much larger all of it is in a wide window, which has the room.</summary>
    const float WideScale = 1.5f;
    /// <summary>Enough to hide the battle's goal, which stands right behind the title.</summary>
    const float Dimming = 0.92f;

    public static BoosterController Controller(GameplayStatesManager states)
    {
        var controller = BattleStage.Place(new BoosterController
        {
            GameplayStatesManager = states, BoosterConfig = Assets.Load<BoostersConfig>(GameTables.Boosters),
        });
        controller.Object.With(new BoostersStateRestorer());
        return controller;
    }

    public static SceneObject Build()
    {
        var view = new BoosterChoiceView
        {
            BoostersLeftKey = "boosters.left",
            BoosterCardTemplate = new(BoosterCan.Build),
            BoosterPalettes = BoosterCan.Palettes,
            GrantSound = "sounds/skill-ready",
        };
        var table = Ui.Box("Table").Pinned(Alignment.Centre).ByShape((it, wide) => it.Scaled(wide ? WideScale : 1)).Holding(
            Ui.Image(Lights.Glow).Tinted(Theme.Cyan.Bottom.WithAlpha(0.5f)).Sized(1300, 1000),
            Ui.Box("Centre").Pinned(Alignment.Centre).As(out view.ScreenCenter),
            Ui.Title("boosters.title", Theme.HeadlineText).Sized(1000, 130).Pinned(Alignment.Centre, y: 510),
            Ui.Label().Tinted(Theme.Sky).Pinned(Alignment.Centre, y: 418).As(out view.BoostersLeftText),
            Ui.Row(Theme.Gap).High(BoosterCan.Height).With(new UiGroup()).As(out view.Controls).As(out view.BoosterCardLayout),
            Ui.Button("hud.leave", Theme.Slate).Named(Ui.Close).Sounding(default).OnSpace().Pinned(Alignment.Centre, y: -470));
        return Ui.Overlay(PopupType.BoosterChoicePopup, Ui.Box().Stretched().Holding(table), view).Dimming(Dimming);
    }
}
