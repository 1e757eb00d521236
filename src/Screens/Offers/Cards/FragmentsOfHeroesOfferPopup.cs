/*
 * Gives each offered robot a page of packs and switches between the pages as robots are chosen.
 * Build makes the pages empty. Each activation runs Initialize, which pairs the robots with the
 * pages in order, shows the first one and hands RefreshOffers to the timer; deactivation runs
 * Cleanup. The two maps tell which page and which packs belong to a robot, and they are cleared
 * together, so that the next Initialize starts afresh.
 */
namespace Screens;

/// <summary>
/// Offers free packs of cards for up to three of the player's robots: the robots above, and a page for each.
/// </summary>
public sealed class FragmentsOfHeroesOfferPopup : GUIPopup
{
    const int MostPacks = 3;
    const float SwitcherHeight = 280, TimerHeight = 72;

    static readonly Vector2 WidePack = new(760, 770), TallPack = new(1016, 376);
    static readonly Template Pack = new(FragmentsOfHeroesElement.Build);

    /// <summary>The pages of the first, the second and the third robot.</summary>
    SceneObject[] pages = [];

    RobotNavigationController robots = null!;
    ScrollView scroll = null!;
    FragmentsOfHeroesTimer timer = null!;

    readonly Dictionary<RobotNameType, SceneObject> robotContentMap = [];
    readonly Dictionary<RobotNameType, List<FragmentsOfHeroesElement>> robotElementsMap = [];
    RobotNameType currentSelectedRobot;

    public static SceneObject Build()
    {
        var popup = new FragmentsOfHeroesOfferPopup { pages = [.. Enumerable.Range(0, RobotPackOffer.MostShown).Select(_ => Page())] };
        var content = Ui.Box().Holding(
            RobotNavigationController.Build().Having(out popup.robots).Pinned(Alignment.Top, y: -SwitcherHeight / 2),
            FragmentsOfHeroesTimer.Build().As(out popup.timer).Across(Alignment.Top, TimerHeight, y: -SwitcherHeight),
            Ui.List(0, popup.pages).Stretched(0, 0, SwitcherHeight + TimerHeight + Theme.Gap / 2, 0).As(out popup.scroll));
        return Ui.Page(PopupType.FragmentsOfHeroesOfferPopup, "fragments.title", content, popup, Theme.Orange,
            [Currency.Energy, Currency.Coins, Currency.Gems]);

        static SceneObject Page() =>
            Ui.Grid(1, default, Theme.Gap).Named("Packs").Inactive().InColumns(tall: (1, TallPack), wide: (3, WidePack));
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        Listen(VehicleManager.Robots.OnCardsChanged, (_, _) => robots.UpdateBadges());
        Initialize();
    }

    protected override void OnDeactivated() => Cleanup();

    void OnRobotSelected(RobotNameType robot)
    {
        // Choosing the robot that is already shown changes nothing, so its page keeps its scroll
        // position.
        if (robot != currentSelectedRobot) ShowRobotContent(robot);
    }

    void RefreshOffers()
    {
        // The old packs have to go first: ShowRobotContent creates packs just for robots missing
        // from robotElementsMap, so a robot left there would keep its old ones.
        Cleanup();
        Initialize();
    }

    void Initialize()
    {
        var shown = RobotPackOffer.GetRobots();
        // With no robot on offer the most played one is shown, so shown[0] below exists.
        if (shown.Count == 0) shown.Add(RobotPackOffer.GetMostPlayedRobot());
        robots.HasGift = RobotPackOffer.HasPackToTake;
        robots.InitializeForFragmentsOffer(shown[0], OnRobotSelected, shown);
        // Zip stops at the shorter list, so a robot beyond the last page gets none, and a page
        // beyond the last robot stays hidden.
        foreach (var (robot, page) in shown.Zip(pages)) robotContentMap[robot] = page;
        ShowRobotContent(shown[0]);
        timer.Initialize(RefreshOffers);
    }

    // A page is built when it is first shown, so that the popup opens quickly.
    void ShowRobotContent(RobotNameType robot)
    {
        currentSelectedRobot = robot;
        foreach (var other in pages) other.Active = false;
        // For a robot without a page, all pages stay hidden and the focus and the scroll position
        // are left as they were.
        if (!robotContentMap.TryGetValue(robot, out var page)) return;
        page.Active = true;
        if (!robotElementsMap.ContainsKey(robot)) CreateElementsForRobot(robot, page);
        // The focus goes to the first pack that can still be taken; when all are taken, First
        // becomes null.
        Object.Require<FocusScope>().First = robotElementsMap[robot].Find(pack => !pack.IsTaken)?.OfferGUIElements.Button.Button;
        scroll.VerticalPosition = 1;
    }

    void CreateElementsForRobot(RobotNameType robot, SceneObject page)
    {
        var elements = robotElementsMap[robot] = [];
        // Index numbers the packs from 0 in the order they come, and Initialize picks each badge
        // by that number.
        foreach (var (index, pack) in RobotPackOffer.PacksOf(robot).Take(MostPacks).Index())
        {
            var element = Objects.Create<FragmentsOfHeroesElement>(Pack, page);
            element.Initialize(robot, pack.CardsCount, pack.PurchaseKey, index);
            elements.Add(element);
        }
    }

    void Cleanup()
    {
        // Just the packs are destroyed. The pages stay and are filled again by the next
        // Initialize.
        foreach (var element in robotElementsMap.Values.SelectMany(elements => elements)) Objects.Destroy(element.Object);
        robotElementsMap.Clear();
        robotContentMap.Clear();
    }
}
