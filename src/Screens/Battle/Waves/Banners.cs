namespace Screens;

/// <summary>The words that cross a battle: its goal, its waves and its victory.</summary>
static class Banners
{
    /// <param name="firstTerm">For a player's first battle.</param>
    public static SceneObject Goal(string term, string firstTerm = "hud.goal.first") => Ui.Box("Goal")
        .ByShape((it, wide) => it.Across(Alignment.Top, 140, y: wide ? -140 : -320))
        .Holding(Ui.Label(size: Theme.ButtonText).Sized(980, 140).As(out Label line).Pinned(Alignment.Top, y: -70))
        .With(new GUILevelGoal { GoalText = line, RegularGoalText = term, TutorialGoalText = firstTerm });

    const float RibbonHeight = 124;

    public static SceneObject Alert() => Ribbon("Alert", Theme.Orange, textSize: 56, below: 0);

    /// <summary>A ribbon of its own: one that cut the wave's short would leave its enemies waiting for ever.</summary>
    public static SceneObject Evolution() =>
        Ribbon("Evolution", Theme.Purple, textSize: 72, below: RibbonHeight + Theme.Margin).Scaled(1.25f);

    static SceneObject Ribbon(string name, Swatch swatch, float textSize, float below)
    {
        var alert = new AlertView();
        var ribbon = Ui.Image(Plates.Ribbon(swatch)).Sized(680, RibbonHeight)
            .Holding(Ui.Label(size: textSize).Stretched(90, 90, Theme.Lift, Theme.Margin - Theme.Lift).As(out alert.AlertText));
        alert.AlertRoot = ribbon.UiRect;
        return Ui.Box(name).Sized(0).Holding(ribbon).Inactive()
            .ByShape((it, wide) => it.Pinned(Alignment.Top, y: (wide ? -TopBar.OnlyLine - Theme.Gap / 2 : -240) - below))
            .With(new UiGroup { TakesTouches = false }).As(out alert.RootGroup)
            .With(new ExistingPopup()).As(out alert.ExistingPopup).With(alert);
    }

    public static SceneObject Victory()
    {
        var sparks = new UiParticles { Sprite = Assets.Load<Sprite>("icons/star"), BurstCount = 28, Scatter = 620, Seconds = 1.4f };
        return Splash("Victory", "icons/trophy", Theme.Orange.Top, Ui.Title("hud.victory", 150),
                Ui.Image(Lights.Rays).Tinted(Theme.Gold.WithAlpha(0.6f)).Sized(1200), Ui.Box("Sparks").With(sparks))
            .Sounded("sounds/victory")
            .With(new FeedbackPlayer(new InvokeFeedback(Sparkle)) { Unscaled = true, PlaysWhenActivated = true });

        static void Sparkle(FeedbackPlayer player) => player.InChildren<UiParticles>()?.Play();
    }

    public static SceneObject Defeat(string term) =>
        Splash("Defeat", "icons/skull", Theme.Red.Bottom, Ui.Title(term, 110).Tinted(Theme.Bad)).Sounded("sounds/defeat");

    static SceneObject Splash(string name, AssetRef<Sprite> icon, Colour glow, SceneObject title, params SceneObject[] behind)
    {
        var content = Ui.Box("Cheer").Sized(Theme.PhoneWidth, 0).Pinned(Alignment.Centre, y: 260)
            .Holding(Ui.Image(Lights.Glow).Tinted(glow.WithAlpha(0.7f)).Sized(1300)).Holding(behind).Holding(
                Ui.Icon(icon, 340).Pinned(Alignment.Centre, y: 170).With(new Arrival { FromScale = 0, Seconds = 0.5f }),
                title.Sized(1000, 200).Pinned(Alignment.Centre, y: -110).With(new Arrival { FromScale = 2.4f, Seconds = 0.4f }));
        return Ui.Overlay(content).Dimming(0.45f).Named(name).Inactive().With(new ExistingPopup());
    }
}
