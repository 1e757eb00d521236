/*
 * Shows card packs on one page per robot, with a navigation bar that switches pages. On activation
 * Initialize picks the robots, whether handed over, stored or newly drawn, ties each to a page of
 * ContentParents and shows the first. Cleanup destroys the created packs on deactivation and on
 * refresh, so each opening starts from empty maps.
 */
namespace Game;

/// <summary>Offers packs of cards for up to three of the player's robots, a page for each.</summary>
public sealed class FragmentsOfHeroesOfferPopup : GUIPopup
{
    const int MostPacks = 3;

    /// <summary>
    /// Static, so it can be filled before a popup exists. ChooseRobots clears it on use, so a list
    /// serves one opening.
    /// </summary>
    static List<RobotNameType>? robotsFromButton;

    public RobotNavigationController RobotNavigationController = null!;
    public ScrollView ScrollRect = null!;

    /// <summary>The pages of the first, the second and the third robot.</summary>
    public SceneObject[] ContentParents = [];

    /// <summary>Carries a <see cref="FragmentsOfHeroesUlement"/>.</summary>
    public Template FragmentsOfHeroesUlementPrefab = null!;

    /// <summary>Without it every opening that is handed no robots draws a new set.</summary>
    public FragmentsOfHeroesTimer? FragmentsTimer;

    readonly Dictionary<RobotNameType, SceneObject> robotContentMap = [];
    /// <summary>
    /// A key here means that the robot's page is already built.
    /// </summary>
    readonly Dictionary<RobotNameType, List<FragmentsOfHeroesUlement>> robotElementsMap = [];
    RobotNameType currentSelectedRobot;

    /// <summary>The next opening shows these instead of the stored set.</summary>
    public static void SetRobotsToShow(List<RobotNameType>? robots) => robotsFromButton = robots?.ToList();

    public void OnRobotSelected(RobotNameType robot)
    {
        if (robot != currentSelectedRobot) ShowRobotContent(robot);
    }

    public void RefreshOffers()
    {
        Renew();
        // Has to come before Initialize: a robot left in robotElementsMap would count as built,
        // even if it now gets another page.
        Cleanup();
        Initialize();
    }

    public void OnBackButtonClicked() => HideWithClick(isNeedUnscaledDeltaTime: true);

    public override void CloseButton_OnClick() => OnBackButtonClicked();

    protected override void OnActivated()
    {
        base.OnActivated();
        Initialize();
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        Cleanup();
    }

    void Initialize()
    {
        // Duplicates go before the cut: A, A, B, C with three pages gives A, B, C. Cutting first
        // would leave a page unused.
        List<RobotNameType> robots = [.. ChooseRobots().Distinct().Take(ContentParents.Length)];
        // Guarantees at least one robot, since robots[0] is read below.
        if (robots.Count == 0) robots.Add(FragmentsRobots.GetMostPlayedRobot());
        RobotNavigationController.HasGift = FragmentsRobots.HasPackToTake;
        RobotNavigationController.InitializeForFragmentsOffer(robots[0], OnRobotSelected, robots);
        // Must be filled before ShowRobotContent, which shows no page for a robot missing here.
        foreach (var (robot, page) in robots.Zip(ContentParents)) robotContentMap[robot] = page;
        ShowRobotContent(robots[0]);
        FragmentsTimer?.Initialize(RefreshOffers);
    }

    List<RobotNameType> ChooseRobots()
    {
        if (robotsFromButton is { Count: > 0 } handedOver)
        {
            robotsFromButton = null;
            return handedOver;
        }
        if (FragmentsTimer is null || FragmentsOfHeroesTimer.ShouldUpdateOffers()) return Renew();
        var stored = FragmentsRobots.LoadShownRobots();
        // A stored set that no longer passes the check is replaced by a new draw.
        return FragmentsRobots.AreRobotsValid(stored) ? stored : Renew();
    }

    List<RobotNameType> Renew()
    {
        if (FragmentsTimer is not null) FragmentsOfHeroesTimer.SaveLastUpdateTime();
        return FragmentsRobots.Renew();
    }

    // A page is built when it is first shown, so that the popup opens quickly.
    void ShowRobotContent(RobotNameType robot)
    {
        currentSelectedRobot = robot;
        foreach (var other in ContentParents) other.Active = false;
        if (!robotContentMap.TryGetValue(robot, out var page)) return;
        page.Active = true;
        if (!robotElementsMap.ContainsKey(robot)) CreateElementsForRobot(robot, page);
        ScrollRect.VerticalPosition = 1;
    }

    void CreateElementsForRobot(RobotNameType robot, SceneObject page)
    {
        var elements = robotElementsMap[robot] = [];
        // Index counts from 0, so of five packs the first three are shown, as 0, 1 and 2.
        foreach (var (index, pack) in FragmentsRobots.PacksOf(robot).Take(MostPacks).Index())
        {
            var element = Objects.Create(FragmentsOfHeroesUlementPrefab, page).Require<FragmentsOfHeroesUlement>();
            element.Initialize(robot, pack.CardsCount, pack.PurchaseKey, index);
            element.OnPurchaseCompleted += RobotNavigationController.UpdateBadges;
            elements.Add(element);
        }
    }

    void Cleanup()
    {
        // Only the created packs are destroyed; the pages stay in ContentParents and are used
        // again.
        foreach (var element in robotElementsMap.Values.SelectMany(elements => elements)) Objects.Destroy(element.Object);
        robotElementsMap.Clear();
        robotContentMap.Clear();
    }
}
