namespace Screens;

/// <summary>
/// The map of the campaign, which fills the window: islands in the sky, with a helicopter over the one to fight for next.
/// </summary>
public sealed partial class LandsPopup : GUIPopup
{
    internal MapRoute Route = null!;
    internal MapHelicopter Helicopter = null!;

    /// <summary>The first, third, fifth land stand on one side, and those between on the other.</summary>
    readonly Template oddLand = new(() => LandUIElement.Build(side: -1)), evenLand = new(() => LandUIElement.Build(side: 1));

    readonly List<LandUIElement> cells = [];
    ScrollView scrollView = null!;
    ScrollButtonToContent helicopterScrollButton = null!, chestScrollButton = null!;

    /// <summary>Leads a newcomer to the land to fight for.</summary>
    SingleSpotTouchBlocker tutorialBlocker = null!;

    /// <summary>The tutorial's step that pressing that land completes.</summary>
    internal string LandClickActionName => "land_click";

    /// <summary>By the index of their land.</summary>
    internal IReadOnlyList<LandUIElement> Cells => cells;

    static LandsManager Lands => ServiceLocator.GetManager<LandsManager>();

    UiRect Content => scrollView.Content!;

    public static SceneObject Build()
    {
        var map = new LandsPopup();
        var scroll = Ui.Scroll(Ui.Box("Lands").Holding(MapHelicopter.Build().As(out map.Helicopter))).Named("Map")
            .As(out map.scrollView).ByShape(tall => tall.Stretched(0, 0, 0, BarHeight), wide => wide.Stretched());
        map.Route = scroll.Add(new MapRoute { ScrollView = map.scrollView });
        var page = Ui.Box("Page").Stretched().Holding(
            MapSky.Build(map.Route),
            Ui.Image(Sprite.White).Tinted(Theme.Red.Shade.WithAlpha(0.6f)).Stretched().As(out map.MadnessTint).Inactive(),
            scroll,
            StatusBar.Build(),
            ButtonBar(),
            map.Buttons(),
            map.WayToChest(),
            Ui.Spotlight().As(out map.tutorialBlocker));
        var popup = Ui.Overlay(PopupType.LandsPopup, page, map).With(new PopupZoom())
            .ByShape((it, wide) => it.Require<LandsPopup>().Turn(sideways: wide).Forget());

        // Arriving from below its size, it would show what lies behind its edges.
        page.Require<Arrival>().FromScale = 1.05f;
        return popup;
    }

    protected override void OnStarted() => Initialize();

    protected override void OnFrame(float dt)
    {
        var middle = scrollView.Window.WorldCentre;
        chestScrollButton.ScrollTarget = Lands.All.Zip(cells).Where(land => Lands.HasGift(land.First))
            .Select(land => land.Second.UnlockHolder.UiRect).MinBy(chest => Vector3.DistanceSquared(chest.WorldCentre, middle));
    }

    /// <summary>Builds the map, or brings it up to date.</summary>
    void Initialize()
    {
        var lands = Lands.All;
        if (lands.Count == 0)
        {
            Log.Error("landsData is null or empty!");
            return;
        }

        Lands.UnlockEarnedRobots();
        bool isFirstBuild = cells.Count == 0;
        int target = Math.Max(0, lands.FindLastIndex(Lands.IsLandOpen));
        for (int index = 0; index < lands.Count; index++) ShowLand(lands, index, isNext: index == target);
        ShowButtons();
        if (isFirstBuild) LayOut(cells[target]);
        Layout.AllNow();

        SendHelicopter(target);
        helicopterScrollButton.ScrollTarget = cells[target].UiRect;
        Get<FocusScope>()?.First = cells[target].FightButton;
        if (PlayerProgress.IsTutorial) PointAt(cells[target]);
    }

    /// <summary>For a window that has changed its shape.</summary>
    async Task Turn(bool sideways)
    {
        scrollView.Horizontal = sideways;
        scrollView.Vertical = !sideways;
        Helicopter.FacesRight = sideways;
        if (cells.Count == 0) return;
        Route.Lay(cells);

        // Only at the end of the frame has the page its new size.
        await Tasks.EndOfFrame(LifeToken);
        Route.SnapTo(cells.Last(cell => cell.NextMark.Active));
    }

    void PointAt(LandUIElement land)
    {
        // A second way in, which the guide would leave dead, only confuses a newcomer.
        land.FightButton.Object.Active = false;
        tutorialBlocker.Object.Active = true;
        tutorialBlocker.SetButton(land.LandButton,
            () => ServiceLocator.GetManager<TutorialManager>().TriggerActionCompleted(LandClickActionName), land.LandPicture.UiRect.Size);
        tutorialBlocker.StartFollowing();
    }

    void LayOut(LandUIElement middle)
    {
        Route.Lay(cells);
        Layout.AllNow();
        Route.SnapTo(middle);
    }

    void ShowLand(List<Land> lands, int index, bool isNext)
    {
        if (index == cells.Count)
        {
            cells.Add(Objects.Create<LandUIElement>(index % 2 == 0 ? oddLand : evenLand, Content.Object));
            cells[index].Object.ChildIndex = 0;
        }
        var (land, cell) = (lands[index], cells[index]);
        bool isOpen = index == 0 || Lands.IsLandOpen(land);
        cell.Initialize(land, NewCards(lands, index), !isOpen, Lands.IsLandCompleted(land, isMadnessOn), isMadnessOn);
        cell.ShowWay(isNext, leadsOn: index < lands.Count - 1, isTravelled: isOpen && !isNext);
        if (VehicleManager.NewRobotOf(land) != RobotNameType.None) cell.UnlockHolder.ShowUnlockedRobot(land);
        else if (Lands.HasChestOnMap(land)) cell.UnlockHolder.ShowChest(land);
    }

    List<AssetRef<Sprite>> NewCards(List<Land> lands, int index)
    {
        if (index == 0 || isMadnessOn) return [];
        var seen = lands.Take(Math.Max(1, index - 1)).SelectMany(CardsOf).ToHashSet();
        return [.. CardsOf(lands[index]).Where(type => !seen.Contains(type))
            .Select(Assets.Load<CardAbilityConfig>(GameTables.Cards).Find).OfType<Card>().Select(card => card.MetaData.ImageReference)];

        static IEnumerable<CardAbilityType> CardsOf(Land land) => land.UnlockedAbilitiesData.Select(card => card.AbilityType);
    }

    void SendHelicopter(int target)
    {
        var goal = cells[target].HelicopterPivot;
        bool isNew = LandsManager.IsNewLandOpen && target > 0;
        cells[target].OpenedMark.Active = isNew;
        if (isNew) Helicopter.Fly(cells[target - 1].HelicopterPivot, goal);
        else Helicopter.Hover(goal);
        LandsManager.IsNewLandOpen = false;
    }
}
