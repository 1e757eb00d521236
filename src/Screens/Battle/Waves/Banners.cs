namespace Screens;

/// <summary>What ends a battle: a picture and a word over the whole field.</summary>
static class Banners
{
    /// <param name="isFinale">There is no land left to win.</param>
    public static SceneObject Victory(bool isFinale = false)
    {
        // None falls on the robot, which stands below.
        var sparks = new UiParticles
        {
            Sprite = Assets.Load<Sprite>("icons/star"), BurstCount = 28, Scatter = 620, Arc = 280, Seconds = 1.4f,
        };
        var (prize, title) = isFinale
            ? (Finale.Crown, Ui.Title("hud.finale", 110))
            : (Assets.Load<Sprite>("icons/trophy"), Ui.Title("hud.victory", 150));
        var splash = Splash("Victory", prize, Theme.Orange.Top, dimming: 0, title,
            Ui.Image(Lights.Rays).Tinted(Theme.Gold.WithAlpha(0.6f)).Sized(isFinale ? 1300 : 860), Ui.Box("Sparks").With(sparks));
        return (isFinale ? splash.Holding(Finale.WonLands()) : splash).Sounded("sounds/victory")
            .With(new FeedbackPlayer(new InvokeFeedback(Sparkle)) { Unscaled = true, PlaysWhenActivated = true });

        static void Sparkle(FeedbackPlayer player) => player.InChildren<UiParticles>()?.Play();
    }

    /// <summary>Above the robot, which stands in the middle.</summary>
    internal static SceneObject Splash(
        string name, Sprite icon, Colour glow, float dimming, SceneObject title, params SceneObject[] behind)
    {
        var content = Ui.Box("Cheer").Sized(Theme.PhoneWidth, 0).Pinned(Alignment.Centre, y: 340)
            .Holding(Ui.Image(Lights.Glow).Tinted(glow.WithAlpha(0.7f)).Sized(800)).Holding(behind).Holding(
                Ui.Image(icon).Sized(340).Pinned(Alignment.Centre, y: 170).With(new Arrival { FromScale = 0, Seconds = 0.5f }),
                title.Sized(1000, 200).Pinned(Alignment.Centre, y: -110).With(new Arrival { FromScale = 2.4f, Seconds = 0.4f }));
        return Ui.Overlay(content).Dimming(dimming).Named(name).Inactive().With(new ExistingPopup());
    }
}
