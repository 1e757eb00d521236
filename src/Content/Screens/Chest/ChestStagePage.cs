/*
 * Builds the chest stage's lettering as separate canvases and wires it to the objects that drive
 * it. Build and Bar write the labels, button and gauge straight into the fields of the root and
 * bar passed in, so both must exist before the call, as must the root's RobotDisplayController.
 * Caption places the name and the ribbon alike, which keeps them together in either window shape.
 */
using Game;

namespace Content;

/// <summary>
/// The lettering of the <see cref="ChestStage"/>: the robot's rarity and name, its bar of cards, and the claim button.
/// </summary>
static class ChestStagePage
{
    /// <summary>Over the empty <see cref="ChestScreen"/>, so that the keys come here.</summary>
    const int Order = 1;

    public static SceneObject Screen() => Ui.Screen(ScreenType.Chest, Ui.Box(), new ChestScreen());

    /// <summary>
    /// The holding arguments run before Focusing, so ClaimButton is already set when it is read. In
    /// a tall window the bar stands 230 above the button (400 against 170); in a wide one both are
    /// at 130 and the button moves to the right corner.
    /// </summary>
    public static SceneObject Build(RobotoRootInChest root, ProgressBarAnimationInRobot bar) => Canvas("Page", navigable: true).Holding(
        Ui.Label(size: 132).As(out root.RobotDisplayController.RobotNameText).With(new Arrival { FromScale = 2, Seconds = 0.4f })
            .Sized(800, 170).ByShape((it, wide) => Caption(it, wide, y: -70)),
        Bar(bar).As(out bar.ProgressBarRoot).ByShape((it, wide) => it.Pinned(Alignment.Bottom, y: wide ? 130 : 400)),
        Ui.Button("chest.claim", Theme.Green, textSize: 60).Named("Claim").Sized(520, 152).As(out root.ClaimButton)
            .ByShape((it, wide) => it.Pinned(wide ? Alignment.BottomRight : Alignment.Bottom, wide ? -340 : 0, wide ? 130 : 170))
            .Calls<RobotoRootInChest>(stage => stage.CloseScreen()))
        .Focusing(root.ClaimButton);

    /// <summary>
    /// Not navigable, since it holds nothing to press. With y 70 against the name's -70, the ribbon
    /// stays 140 above the name in both shapes.
    /// </summary>
    public static SceneObject Ribbon(RarityType rarity) => Canvas("Rarity", navigable: false).Holding(
        Ui.Image(Plates.Ribbon(RewardCardView.SwatchOf(rarity))).Sized(720, 132).With(new Arrival { FromScale = 0, Seconds = 0.4f })
            .Holding(Ui.Text(rarity.GetTerm(), 60).Stretched(96, 96, Theme.Lift, Theme.Margin - Theme.Border))
            .ByShape((it, wide) => Caption(it, wide, y: 70)));

    static SceneObject Canvas(string name, bool navigable) => Ui.Canvas(name, Order, navigable).Widescreen();

    /// <summary>Over the robot in a tall window, left of it in a wide one.</summary>
    static void Caption(SceneObject line, bool wide, float y) => line.Pinned(Alignment.Centre, wide ? -840 : 0, y + (wide ? 260 : 720));

    /// <summary>
    /// The middle box leaves 180 on the left for the star and 220 on the right for the card, so the
    /// gauge gets 960 - 180 - 220 = 560. The target number shares the card's -112 and so stands in
    /// line with it.
    /// </summary>
    static SceneObject Bar(ProgressBarAnimationInRobot bar)
    {
        const float Height = 76;
        var gauge = Ui.Bar(Theme.Cyan, height: Height).Across(Alignment.Bottom, Height, y: 32).As(out bar.Progressbar)
            .Holding(Ui.Label().Stretched().As(out bar.ProgressbarText));
        return Ui.Box("Cards").Sized(960, 188).Backed(Plates.Panel(Theme.Night)).Holding(
            Ui.Icon("icons/star", 132).Holding(Ui.Label(size: 44).Stretched().As(out bar.LevelNumberText))
                .Anchored(Alignment.Left, Theme.Gap + Theme.Lift, 4),
            Ui.Box().Stretched(180, 220, 0, 0)
                .Holding(Ui.Text("chest.robotCards", Theme.BodyText).Across(Alignment.Top, 56, y: -18), gauge),
            Ui.Icon("icons/card", 140).Pinned(Alignment.Right, -112, 4),
            Ui.Label(size: 96).Tinted(Theme.Good).Pinned(Alignment.TopRight, -112).As(out bar.TargetText));
    }
}
