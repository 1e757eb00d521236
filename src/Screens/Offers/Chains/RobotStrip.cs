/*
 * Assembles the robot strip from plain UI parts and hands the pieces to a
 * RobotNavigationController, which does the rest. Build creates the controller first, because the
 * arrows and the row are stored into its fields as they are made. Card is not called here but
 * passed on as the template for the robots' cards.
 */
namespace Screens;

/// <summary>Three robot cards between two arrows, with a <see cref="RobotNavigationController"/>.</summary>
static class RobotStrip
{
    public static readonly Vector2 Size = new(980, 250);

    const float CardWidth = 220, CardHeight = 236, ArrowSize = 96;

    public static SceneObject Build()
    {
        var navigation = new RobotNavigationController { RobotCardPrefab = new(Card) };
        var previous = Arrow("Previous").Anchored(Alignment.Left).Calls<RobotNavigationController>(it => it.ScrollToPrevious());
        var next = Arrow("Next").Anchored(Alignment.Right).Calls<RobotNavigationController>(it => it.ScrollToNext());
        // Both arrows use the same icon. Only the icon is mirrored, so the button's own anchoring
        // and size stay as they are.
        next.Find("Icon")!.Transform.LocalScale = new(-1, 1, 1);
        return Ui.Box("Robots").Sized(Size.X, Size.Y).Holding(
                previous.As(out navigation.PreviousButton),
                Ui.Row(gap: 32).Stretched().As(out navigation.CardsContainer),
                next.As(out navigation.NextButton))
            .With(navigation);
    }

    static SceneObject Arrow(string name) => Ui.IconButton("icons/back", Theme.Blue, ArrowSize).Named(name);

    static SceneObject Card()
    {
        // The card receives the look while its images are still unset; both are references, so the
        // parts stored below reach the card as well.
        var look = new RobotShowcase { Backgrounds = OfferCell.ByRarity(swatch => Plates.Tile(swatch)) };
        var card = new RobotCardInNavigationElement { Showcase = look };
        return Ui.Pressable(
                Ui.Image(Plates.Rounded(Theme.Radius)).Stretched(-12).Inactive().As(out card.SelectedObject),
                Ui.Image().Stretched().As(out look.BackgroundImage),
                Ui.Icon(size: 160).Pinned(Alignment.Centre, y: 26).As(out look.RobotImage),
                Ui.Label(size: Theme.BodyText).Across(Alignment.Bottom, 48, y: 18, margin: 12).As(out look.NameText),
                Ui.Badge().Inactive().As(out card.FreeRewardIndicator))
            .Sized(CardWidth, CardHeight).With(look).With(card).Calls<RobotCardInNavigationElement>(it => it.OnButtonClicked());
    }
}
