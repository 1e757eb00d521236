/*
 * Assembles the overlay that explains the game: three panels of picture and words, and one button
 * that leads back. Build gives each panel a place for both window shapes, and Panel arranges its
 * inside for both in the same way, so a turned window needs no rebuilding. The script that is
 * passed to the overlay handles the button's press.
 */
namespace Screens;

/// <summary>The game in three pictures: side by side in a wide window, one above the other in a tall one.</summary>
static class GameDescriptionDialog
{
    const float PanelWidth = 620, PanelHeight = 760, TallPanelHeight = 400, Picture = 230;

    public static SceneObject Build()
    {
        var script = new GameDescriptionPopup();
        SceneObject[] panels =
        [
            Panel("steer", "icons/robot", Theme.Blue).As(out script.Root1),
            Panel("cards", "icons/card", Theme.Purple).As(out script.Root2),
            Panel("garage", "icons/trophy", Theme.Orange).As(out script.Root3),
        ];
        var back = Ui.Button("notice.ok", Theme.Yellow).Named("Back").Sounding("sounds/click").As(out script.BackButton)
            .Calls<GameDescriptionPopup>(popup => popup.OnBackButtonPressed());
        var content = Ui.Box("Description").Stretched().Holding(back.ByShape((it, wide) => it.Pinned(Alignment.Centre, y: wide ? -520 : -800)));
        // Place 1 is the middle one. Place 0 lies a step above it in a tall window, at y 460 plus
        // the margin, and a step to its left in a wide one, at x -620 less the margin.
        foreach (var (place, panel) in panels.Index())
            content.Holding(panel.Placed(
                tall: new(new(0, (1 - place) * (TallPanelHeight + Theme.Margin) + 60), new(980, TallPanelHeight)),
                wide: new(new((place - 1) * (PanelWidth + Theme.Margin), 60), new(PanelWidth, PanelHeight))));
        return Ui.Overlay(PopupType.GameDescriptionPopup, content, script).Dimming(0.9f).With(new PopupZoom()).Focusing(back.Require<Button>());
    }

    /// <param name="name">Its texts are "guide.NAME.title" and "guide.NAME.text".</param>
    static SceneObject Panel(string name, AssetRef<Sprite> icon, Swatch swatch)
    {
        // In a wide panel the picture is moved 195.5 down from the top and the words begin at 368;
        // in a tall one it is 172.5 from the left and they begin at 322.
        var picture = NoticeDialogs.Lit(icon, swatch)
            .ByShape((it, wide) => it.Pinned(wide ? Alignment.Top : Alignment.Left, wide ? 0 : Picture * 0.75f, wide ? -Picture * 0.85f : 0));
        var words = Ui.Box("Words").Holding(
                Ui.Title($"guide.{name}.title", Theme.ButtonText).Across(Alignment.Top, 90),
                Ui.Paragraph($"guide.{name}.text", Theme.LabelText).Stretched(0, 0, 100, 0).Aligned(Alignment.Top))
            .ByShape(
                tall => tall.Stretched(Picture * 1.4f, Theme.Gap, Theme.Margin, Theme.Gap),
                wide => wide.Stretched(Theme.Gap, Theme.Gap, Picture * 1.6f, Theme.Gap));
        return Ui.Panel(Theme.Slate).Named(name).Holding(picture, words);
    }
}
