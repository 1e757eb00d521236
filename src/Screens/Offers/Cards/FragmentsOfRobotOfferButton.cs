namespace Screens;

/// <summary>The shop's way to the card packs. It shows the robots that are on offer there.</summary>
public sealed class FragmentsOfRobotOfferButton : Badges
{
    public static readonly Swatch Colours = new(0xE89440, 0x9C4434);

    /// <summary>One for each robot, in a row that closes up around those that are left out.</summary>
    RobotCardHand[] portraits = [];

    NewItemsIndicator giftMark = null!;
    Button openButton = null!;

    internal List<RobotNameType> Shown { get; private set; } = [];

    public static SceneObject Build()
    {
        var portraits = Enumerable.Range(0, RobotPackOffer.MostShown).Select(_ => RobotCardHand.Build(126, most: 3)).ToArray();
        var picture = Ui.Box().Holding(
            Stocking.Ware("icons/card", 280).Pinned(Alignment.Centre, 50, 70),
            Stocking.Ware("icons/gift", 250).Pinned(Alignment.Centre, -50, -60));
        var open = OfferCard.Button("fragments.open").Named("Fragments")
            .Calls<FragmentsOfRobotOfferButton>(it => it.OnButtonOpenPressed());
        var card = new FragmentsOfRobotOfferButton
        {
            portraits = [.. portraits.Select(hand => hand.Require<RobotCardHand>())], openButton = open.Require<Button>(),
        };
        return OfferCard.Build(Colours, picture, Ui.Text("fragments.title"), "fragments.card.about", Ui.Row(portraits), open)
            .Holding(FreeMark.Build().As(out card.giftMark)).With(card);
    }

    public override void Refresh()
    {
        // The page draws a new set by itself, and must not miss the moment.
        if (GUIManager.IsPopupOpen(PopupType.FragmentsOfHeroesOfferPopup)) return;
        var robots = RobotPackOffer.GetRobots();
        Object.Active = robots.Count > 0;
        giftMark.ShowFree(openButton.Gives = RobotPackOffer.HasGift);
        if (robots.SequenceEqual(Shown)) return;
        Shown = robots;
        ShowRobots(robots);
    }

    void OnButtonOpenPressed() => GUIManager.ShowPopupOnce(PopupType.FragmentsOfHeroesOfferPopup);

    /// <summary>The fewer the robots, the more cards each has room for.</summary>
    void ShowRobots(List<RobotNameType> robots)
    {
        foreach (var (index, portrait) in portraits.Index()) portrait.Object.Active = index < robots.Count;
        foreach (var (robot, portrait) in robots.Zip(portraits)) portrait.Show(robot, robots.Count == 1 ? portraits.Length : 1);
    }
}
