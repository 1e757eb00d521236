namespace Screens;

/// <summary>What ends a battle: a picture and a word over the whole field.</summary>
static class Banners
{
    public static SceneObject Victory()
    {
        var sparks = new UiParticles { Sprite = Assets.Load<Sprite>("icons/star"), BurstCount = 28, Scatter = 620, Seconds = 1.4f };
        return Splash("Victory", "icons/trophy", Theme.Orange.Top, dimming: 0.15f, Ui.Title("hud.victory", 150),
                Ui.Image(Lights.Rays).Tinted(Theme.Gold.WithAlpha(0.6f)).Sized(860), Ui.Box("Sparks").With(sparks))
            .Sounded("sounds/victory")
            .With(new FeedbackPlayer(new InvokeFeedback(Sparkle)) { Unscaled = true, PlaysWhenActivated = true });

        static void Sparkle(FeedbackPlayer player) => player.InChildren<UiParticles>()?.Play();
    }

    public static SceneObject Defeat(string term) =>
        Splash("Defeat", "icons/skull", Theme.Red.Bottom, dimming: 0.45f, Ui.Title(term, 110).Tinted(Theme.Bad)).Sounded("sounds/defeat");

    /// <summary>Above the robot, which stands in the middle.</summary>
    static SceneObject Splash(
        string name, AssetRef<Sprite> icon, Colour glow, float dimming, SceneObject title, params SceneObject[] behind)
    {
        var content = Ui.Box("Cheer").Sized(Theme.PhoneWidth, 0).Pinned(Alignment.Centre, y: 340)
            .Holding(Ui.Image(Lights.Glow).Tinted(glow.WithAlpha(0.7f)).Sized(800)).Holding(behind).Holding(
                Ui.Icon(icon, 340).Pinned(Alignment.Centre, y: 170).With(new Arrival { FromScale = 0, Seconds = 0.5f }),
                title.Sized(1000, 200).Pinned(Alignment.Centre, y: -110).With(new Arrival { FromScale = 2.4f, Seconds = 0.4f }));
        return Ui.Overlay(content).Dimming(dimming).Named(name).Inactive().With(new ExistingPopup());
    }
}
