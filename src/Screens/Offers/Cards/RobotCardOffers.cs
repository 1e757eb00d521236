/*
 * Builds the scene objects for offers of robot cards: the fan of cards, and the two shop cards
 * that use it. Each builder makes its script, hands it the elements it will drive, and attaches it
 * to the root with With. The buttons name the script type whose method they call, so that script
 * has to be attached to the card they belong to.
 */
namespace Screens;

/// <summary>The shop's two cards that lead to robot cards, and the hand of cards that all such offers show.</summary>
static class RobotCardOffers
{
    public static readonly Swatch ForGems = new(0x2FA08C, 0x1D5468), ForFree = new(0xE89440, 0x9C4434);

    public static SceneObject Hand(float cardWidth, int most = 5)
    {
        const float Tallness = 1.32f, PortraitShare = 0.94f;
        var hand = new RobotCardHand();
        var root = Ui.Box("Hand").Sized(cardWidth, cardWidth * Tallness);
        // Both lists grow in step, so one index stands for a card and for the portrait on it. All
        // cards start at the centre, and RobotCardHand.Show spreads them.
        for (int index = 0; index < most; index++)
        {
            var portrait = Ui.Icon(size: cardWidth * PortraitShare);
            var card = Ui.Image().Named("Card").Sized(cardWidth, cardWidth * Tallness).Pinned(Alignment.Centre);
            root.Holding(card.Holding(portrait));
            hand.Cards.Add(card.Require<Image>());
            hand.Portraits.Add(portrait.Require<Image>());
        }
        return root.With(hand);
    }

    public static SceneObject Fragments()
    {
        // Three hands of three cards suit both cases in FragmentsOfRobotOfferButton: up to three
        // robots with a card each, or a single robot whose hand shows three.
        var portraits = Enumerable.Range(0, 3).Select(_ => Hand(144, most: 3)).ToArray();
        var picture = Ui.Box().Holding(
            Stocking.Ware("icons/card", 280).Pinned(Alignment.Centre, 50, 70),
            Stocking.Ware("icons/gift", 250).Pinned(Alignment.Centre, -50, -60));
        var open = OfferCard.Button("fragments.open").Named("Fragments").Sounding(default)
            .Calls<FragmentsOfRobotOfferButton>(button => button.OnButtonOpenPressed());
        return OfferCard.Build(ForFree, picture, Ui.Text("fragments.title"), "fragments.card.about", Ui.Row(portraits), open)
            .With(new FragmentsOfRobotOfferButton { Portraits = [.. portraits.Select(hand => hand.Require<RobotCardHand>())] });
    }

    public static SceneObject ForRobot()
    {
        // The script exists before its elements because the calls to As write them straight into
        // its fields.
        var script = new RobotOfferShop { RobotOfferConfig = Assets.Load<RobotOfferConfig>(GameTables.CardPrices) };
        var contents = Ui.Row(Ui.Icon("icons/card", 132), Ui.Label(size: Theme.HeadlineText).As(out script.CardsCountText));
        var buy = OfferCard.PriceButton().Named("RobotCards").As(out script.Button).Calls<RobotOfferShop>(card => card.OnButtonClick());
        return OfferCard.Build(ForGems, Hand(196, most: 4).As(out script.Hand),
            Ui.Label().As(out script.RobotNameText), "robotCards.card.about", contents, buy).With(script);
    }
}
