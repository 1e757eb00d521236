namespace Screens;

/// <summary>The shop's way to the card packs. It shows up to three of the player's robots, and takes turns among more.</summary>
public sealed class FragmentsOfRobotOfferButton : Badges
{
    internal const string LastShownRobotsKey = "FragmentsOfHeroes_LastShownRobots";

    public static readonly Swatch Colours = new(0xE89440, 0x9C4434);

    /// <summary>One for each robot, in a row that closes up around those that are left out.</summary>
    RobotCardHand[] portraits = [];

    NewItemsIndicator giftMark = null!;

    /// <summary>Those that it shows now.</summary>
    public List<RobotNameType> Robots { get; private set; } = [];

    public static SceneObject Build()
    {
        var portraits = Enumerable.Range(0, RobotPackOffer.MostShown).Select(_ => RobotCardHand.Build(126, most: 3)).ToArray();
        var picture = Ui.Box().Holding(
            Stocking.Ware("icons/card", 280).Pinned(Alignment.Centre, 50, 70),
            Stocking.Ware("icons/gift", 250).Pinned(Alignment.Centre, -50, -60));
        var open = OfferCard.Button("fragments.open").Named("Fragments")
            .Calls<FragmentsOfRobotOfferButton>(it => it.OnButtonOpenPressed());
        var card = new FragmentsOfRobotOfferButton { portraits = [.. portraits.Select(hand => hand.Require<RobotCardHand>())] };
        return OfferCard.Build(Colours, picture, Ui.Text("fragments.title"), "fragments.card.about", Ui.Row(portraits), open)
            .Holding(FreeMark.Build().As(out card.giftMark)).With(card);
    }

    public override void Refresh() => giftMark.ShowFree(RobotPackOffer.HasGift(Robots));

    protected override void OnActivated()
    {
        base.OnActivated();
        InitializeStateOfButton();
    }

    /// <summary>The robots that it shows next. Among more than it has room for, it begins one further each time.</summary>
    public static List<RobotNameType> ChooseRobots()
    {
        var unlocked = RobotPackOffer.Unlocked;
        return unlocked.Count > RobotPackOffer.MostShown ? GetRobotsWithRotation(unlocked, RobotPackOffer.MostShown) : unlocked;
    }

    void OnButtonOpenPressed()
    {
        if (GUIManager.IsPopupOpen(PopupType.FragmentsOfHeroesOfferPopup)) return;
        FragmentsOfHeroesOfferPopup.SetRobotsToShow(Robots);
        GUIManager.ShowPopupOnce(PopupType.FragmentsOfHeroesOfferPopup);
    }

    static List<RobotNameType> GetRobotsWithRotation(List<RobotNameType> unlocked, int count)
    {
        List<RobotNameType> last =
            [.. CustomPlayerPrefs.GetString(LastShownRobotsKey).Split(',').Select(RobotPackOffer.Parse).OfType<RobotNameType>()];
        bool isRestarted = CustomPlayerPrefs.GetBool(GamePrefs.IS_GAME_RESTARTED_KEY, true);
        if (!isRestarted && last.Count == count && last.TrueForAll(unlocked.Contains)) return last;

        // A first robot that is not found makes this 0: the turn begins anew.
        int first = unlocked.IndexOf(last.FirstOrDefault()) + 1;
        return [.. Enumerable.Range(first, count).Select(place => unlocked[place % unlocked.Count])];
    }

    void InitializeStateOfButton()
    {
        Robots = ChooseRobots();
        if (Robots.Count == 0)
        {
            Object.Active = false;
            return;
        }
        CustomPlayerPrefs.SetString(LastShownRobotsKey, string.Join(',', Robots), isSaveImmediately: true);
        ShowRobots(Robots);
    }

    /// <summary>The fewer the robots, the more cards each has room for.</summary>
    void ShowRobots(List<RobotNameType> robots)
    {
        foreach (var (index, portrait) in portraits.Index()) portrait.Object.Active = index < robots.Count;
        foreach (var (robot, portrait) in robots.Zip(portraits)) portrait.Show(robot, robots.Count == 1 ? portraits.Length : 1);
    }
}
