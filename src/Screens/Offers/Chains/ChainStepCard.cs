/*
 * Builds the card of one step and connects its parts to a UISpecialOfferElement, which sits on the
 * outer box and receives the clicks of the buttons inside. The face holds all that belongs to the
 * card itself, while the four arrows hang beside it on the outer box. Parts that exclude each
 * other are all built and share a place, so the step's script has to choose among them. The
 * arrows' sprites are drawn on first use and shared by all cards.
 */
namespace Screens;

/// <summary>The card of one step of a chain, with the arrows that lead from it to the next.</summary>
static class ChainStepCard
{
    /// <summary>Between two cards; the arrows stand in it.</summary>
    public const float Gap = 64;

    const float Picture = 260, ArrowSize = 76;

    /// <summary>
    /// Keyed by the angle in degrees. The same direction always computes to the same float, so the
    /// exact lookup finds it, and four directions make at most four sprites.
    /// </summary>
    static readonly Dictionary<float, Sprite> Arrows = [];

    public static Vector2 Size(bool wide) => wide ? new(690, 350) : new(468, 352);

    public static SceneObject Build()
    {
        var step = new UISpecialOfferElement();
        var picture = Ui.Pressable(
                Ui.Image().Stretched().As(out step.BackgroundImage),
                Ui.Icon(size: Picture * 0.84f).As(out step.ImageOfElement),
                OfferCell.Build(Picture).As(out step.EquipmentUIElementForOffer))
            .Named("Picture").Calls<UISpecialOfferElement>(it => it.OnDescriptionButtonClicked())
            .Placed(new(new(-120, 62), new(Picture), Scale: 0.68f), new(new(-178, 4), new(Picture), Scale: 1));
        // The details button at the foot calls the same method, so the picture would only be a
        // second stop for the focus. It can still be pressed.
        picture.Require<Button>().Focusable = false;

        // The gold back reaches 12 beyond the plate and shows as a rim around it. The two tags
        // share one spot and the three buttons at the foot another, so of each group only one
        // should be active.
        var face = Ui.Box("Plate").Stretched().Holding(
            Ui.Image(Plates.Rounded(Theme.Radius + 12)).Tinted(Theme.Gold).Stretched(-12).As(out step.YellowBack),
            Ui.Image(Plates.Panel(Theme.Slate)).Stretched(),
            picture,
            Tag("price.free", Theme.Green).As(out step.FreeLableObj),
            Tag("chain.bonus", Theme.Orange).As(out step.MoneyLableObj),
            Ui.Label(size: 40).As(out step.NameOfUiElement)
                .Placed(new(new(96, 70), new(236, 50)), new(new(146, 66), new(340, 52))),
            Ui.Label(size: 60).Tinted(Theme.Gold).As(out step.AmoutOfRewardUiElement)
                .Placed(new(new(96, 8), new(236, 70)), new(new(146, 4), new(340, 72))),
            Take("Take", Theme.Green).As(out step.GetButton),
            Take("Bonus", Theme.Yellow).As(out step.ForRealMoneyButton),
            AtFoot(Ui.Button("chain.details", Theme.Night, Ui.Icon("icons/lock", 52).As(out step.LockImage), Theme.BodyText))
                .Calls<UISpecialOfferElement>(it => it.OnDescriptionButtonClicked()).As(out step.DescriptionOfUiElement),
            Ui.Tile(Theme.Green, 160, "icons/check").Inactive().As(out step.DoneRoot));
        // Only the face is scaled; the arrows are its siblings and keep their size and place.
        step.ActiveScaleRoot = face.Transform;

        return Ui.Box("Step").With(step).Holding(face,
            Arrow(Alignment.Right, new(1, 0), out step.ArrowRight),
            Arrow(Alignment.Left, new(-1, 0), out step.ArrowLeft),
            Arrow(Alignment.Bottom, new(0, -1), out step.ArrowDown),
            Arrow(Alignment.BottomLeft, new(-1, -1), out step.ArrowDownLeft));
    }

    /// <summary>
    /// Both the free and the paid button end in OnButtonPressed, so the step itself has to know
    /// which kind it is.
    /// </summary>
    static SceneObject Take(string name, Swatch swatch) => AtFoot(Ui.Button(PriceButton.TakeTerm, swatch)).Named(name)
        .With(new Beckon { FirstBeat = 0.06f, SecondBeat = 0.04f }).Sounding("sounds/reward")
        .Calls<UISpecialOfferElement>(it => it.OnButtonPressed());

    static SceneObject AtFoot(SceneObject button) => button.Placed(new(new(0, -96), new(412, 104)), new(new(146, -94), new(330, 104)));

    static SceneObject Tag(string term, Swatch swatch) => Ui.Image(Plates.Face(swatch, 24, glossy: false))
        .Holding(Ui.Text(term, 28).Stretched(12, 12, 0, 4))
        .Placed(new(new(96, 128), new(212, 52)), new(new(146, 124), new(212, 52)));

    /// <summary>
    /// With Y pointing up, right (1, 0) gives 180 - 0 = 180 degrees, left (-1, 0) gives 180 - 180 =
    /// 0, down (0, -1) gives 180 + 90 = 270, and down left (-1, -1) gives 180 + 135 = 315. The
    /// arrow starts inactive, since not each step leads on in each direction.
    /// </summary>
    static SceneObject Arrow(Alignment edge, Vector2 towards, out Image image)
    {
        // The icon points left, and turns clockwise.
        float degrees = 180 - MathF.Atan2(towards.Y, towards.X) / Maths.ToRadians;
        var sprite = Arrows.TryGetValue(degrees, out var known) ? known
            : Arrows[degrees] = new IconArt().Turned(degrees).Part(ControlIcons.Arrow, Theme.Paper, 2.5f).ToSprite();
        // Moves the arrow from the card's edge out into the gap, by 64 / 2 = 32 less the border;
        // down left moves it by that much on both axes.
        var offset = towards * (Gap / 2 - Theme.Border);
        return Ui.Image(sprite).Named("Arrow").Sized(ArrowSize).Pinned(edge, offset.X, offset.Y).Inactive().As(out image);
    }
}
