/*
 * Builds the hint that shows W above A, S and D beside two lines of text, on a half-transparent
 * plate under the centre of the screen.
 */
using Game;

namespace Content;

/// <summary>The keys that a newcomer is shown below the robot.</summary>
static class ControlHints
{
    const float KeySize = 72;

    /// <summary>
    /// The group has to be added before MoveHint, which receives it through the out variable.
    /// Neither plate nor group takes touches.
    /// </summary>
    public static SceneObject Build() => Ui.Row(Theme.Margin,
            Ui.Column(gap: 6, Keycap("W"), Ui.Row(gap: 6, Keycap("A"), Keycap("S"), Keycap("D"))),
            Ui.Column(gap: 4,
                Ui.Title("hud.hint.move", Theme.ButtonText).Filling(),
                Ui.Text("hud.hint.more", Theme.SmallText + 2).Filling()).Wide(520))
        .Named("MoveHint").Padded(Theme.Gap).Pinned(Alignment.Centre, y: -225)
        .With(new Image { Sprite = Plates.Rounded(Theme.Radius), Colour = Theme.Ink.WithAlpha(0.5f), TakesTouches = false })
        .With(new UiGroup { TakesTouches = false }).As(out UiGroup group).With(new MoveHint { Group = group });

    static SceneObject Keycap(string letter) => Ui.Tile(Theme.Steel, KeySize, Ui.Label(letter));
}
