using Content;

namespace Screens;

/// <summary>What ends a battle that belongs to no land, and is lost.</summary>
static class LostBanner
{
    public static SceneObject Build(string term) =>
        Banners.Splash("Defeat", Assets.Load<Sprite>("icons/skull"), Theme.Red.Bottom, dimming: 0.45f,
            Ui.Title(term, 110).Tinted(Theme.Bad))
            .Sounded("sounds/defeat");
}
