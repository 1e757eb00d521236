namespace Screens;

/// <summary>The map of the campaign: a chain of lands, with a helicopter over the one to fight for next.</summary>
public sealed class LandsPopup : GUIPopup
{
    /// <summary>The land whose opening brings madness.</summary>
    const int MadnessLand = 5;

    public CardAbilityConfig Config = new();
    public ScrollView ScrollView = null!;
    public MapRoute Route = null!;

    /// <summary>Each carries a <see cref="LandUIElement"/>: for the first, third, fifth land, and mirrored for those between.</summary>
    public Template OddLandTemplate = null!, EvenLandTemplate = null!;

    public MapHelicopter Helicopter = null!;
    public ScrollButtonToContent HelicopterScrollButton = null!;
    public SceneObject MadnessInfoButton = null!, MadnessTint = null!;
    public TwoStateActiveElement MadnessSwitch = null!;

    /// <summary>Leads a newcomer to the land to fight for.</summary>
    public SingleSpotTouchBlocker TutorialBlocker = null!;

    /// <summary>The tutorial's step that pressing that land completes.</summary>
    public string LandClickActionName = "";

    readonly List<LandUIElement> cells = [];
    bool isMadnessOn;

    /// <summary>By the index of their land.</summary>
    public IReadOnlyList<LandUIElement> Cells => cells;

    static LandsManager Lands => ServiceLocator.GetManager<LandsManager>();

    UiRect Content => ScrollView.Content!;

    /// <summary>Builds the map, or brings it up to date.</summary>
    public void Initialize()
    {
        var lands = Lands.GetLandsData();
        if (lands.Count == 0)
        {
            Log.Error("landsData is null or empty!");
            return;
        }

        bool isFirstBuild = cells.Count == 0;
        int target = Math.Max(0, lands.FindLastIndex(Lands.IsLandOpen));
        for (int index = 0; index < lands.Count; index++) ShowLand(lands, index, isNext: index == target);
        ShowButtons(hasMadness: target >= MadnessLand);
        if (isFirstBuild) LayOut(cells[target]);
        Layout.AllNow();

        SendHelicopter(target);
        HelicopterScrollButton.ScrollTarget = cells[target].UiRect;
        Get<FocusScope>()?.First = cells[target].FightButton;
        if (CurrentRun.IsTutorial) PointAt(cells[target]);
    }

    /// <summary>For a window that has changed its shape.</summary>
    public void Turn(bool sideways)
    {
        ScrollView.Horizontal = sideways;
        ScrollView.Vertical = !sideways;
        Helicopter.FacesRight = sideways;
        if (cells.Count > 0) LayOut(cells.Last(cell => cell.NextMark.Active));
    }

    /// <summary>Also for an opener who wants the map in madness from the start.</summary>
    public void OnMadnessSwitchPressed()
    {
        isMadnessOn = !isMadnessOn;
        if (cells.Count > 0) Initialize();
    }

    public void OnMadnessInfoPressed() => Navigation.Open(PopupType.MadnessInfoPopup);

    public void OnSquadButtonPressed() => Navigation.Open(PopupType.SquadPopup);

    public void OnBackButtonClicked()
    {
        Hide();
        UIEffectManager.PlayClickDefaultButtonEffects();
    }

    public override void CloseButton_OnClick() => OnBackButtonClicked();

    protected override void OnStarted()
    {
        ServiceLocator.GetManager<TrophyManger>().UpdateReceivedRewardCount();
        Initialize();
    }

    void PointAt(LandUIElement land)
    {
        // A second way in, which the guide would leave dead, only confuses a newcomer.
        land.FightButton.Object.Active = false;
        TutorialBlocker.Object.Active = true;
        TutorialBlocker.SetButton(land.LandButton,
            () => ServiceLocator.GetManager<TutorialManager>().TriggerActionCompleted(LandClickActionName), land.LandPicture.UiRect.Size);
        TutorialBlocker.StartFollowing();
    }

    void LayOut(LandUIElement middle)
    {
        Route.Lay(cells);
        Layout.AllNow();
        Route.SnapTo(middle);
    }

    void ShowButtons(bool hasMadness)
    {
        MadnessSwitch.Object.Active = hasMadness;
        MadnessInfoButton.Active = hasMadness;
        MadnessSwitch.SetActive(isMadnessOn);
        MadnessTint.Active = isMadnessOn;
    }

    void ShowLand(List<LandsData> lands, int index, bool isNext)
    {
        if (index == cells.Count)
        {
            cells.Add(Objects.Create<LandUIElement>(index % 2 == 0 ? OddLandTemplate : EvenLandTemplate, Content.Object));
            cells[index].Object.ChildIndex = 0;
        }
        var (land, cell) = (lands[index], cells[index]);
        var robots = PlayerProfile.GetModelController<RobotsModelController>();
        bool isOpen = index == 0 || Lands.IsLandOpen(land);
        bool holdsRobot = land.UnlockedRobot != RobotNameType.None && !robots.IsRobotUnlocked(land.UnlockedRobot);
        if (holdsRobot && Lands.IsLandCompleted(land))
        {
            robots.UnlockRobot(land.UnlockedRobot);
            holdsRobot = false;
        }

        cell.Initialize(land, NewCards(lands, index), !isOpen, Lands.IsLandCompleted(land, isMadnessOn), isMadnessOn);
        cell.ShowWay(isNext, leadsOn: index < lands.Count - 1, isTravelled: isOpen && !isNext);
        if (holdsRobot) cell.UnlockHolder.ShowUnlockedRobot(land);
        else if (isOpen && index > 0) cell.UnlockHolder.ShowChest(land);
    }

    List<AssetRef<Sprite>> NewCards(List<LandsData> lands, int index)
    {
        if (index == 0 || isMadnessOn) return [];
        var seen = lands.Take(Math.Max(1, index - 1)).SelectMany(CardsOf).ToHashSet();
        return [.. CardsOf(lands[index]).Where(type => !seen.Contains(type))
            .Select(Config.Find).OfType<Card>().Select(card => card.MetaData.ImageReference)];

        static IEnumerable<CardAbilityType> CardsOf(LandsData land) => land.UnlockedAbilitiesData.Select(card => card.AbilityType);
    }

    void SendHelicopter(int target)
    {
        var progress = ServiceLocator.GetManager<ProgressManager>();
        var goal = cells[target].HelicopterPivot;
        bool isNew = progress.IsHelicopterSupposedToFly && target > 0;
        cells[target].OpenedMark.Active = isNew;
        if (isNew) Helicopter.Fly(cells[target - 1].HelicopterPivot, goal);
        else Helicopter.Hover(goal);
        progress.IsHelicopterSupposedToFly = false;
    }
}
