using static Screens.RobotChains;
using static Screens.UISpecialOfferElement;

namespace Screens;

/// <summary>The page on which a robot's chain is taken: its remaining steps as a snake of two columns, and the other robots.</summary>
public sealed class SpecialOfferPopup : GUIPopup, IFilledByOpener
{
    const float ScaleSeconds = 0.3f, CounterBounce = 1.12f;

    /// <summary>As many as a chain has steps, so that the page is always full.</summary>
    const int Cells = 6;

    static readonly Template StepCard = new(UISpecialOfferElement.Build);

    /// <summary>The grid of the steps. It is filled anew for each robot.</summary>
    internal SceneObject ContentParent = null!;

    /// <summary>Behind the steps: each stands for one that is taken.</summary>
    SceneObject[] takenCells = [];

    internal RobotNavigationController RobotNavigationController = null!;

    /// <summary>Swallows all touches while cards are shown.</summary>
    internal SceneObject Blocker = null!;

    /// <summary>Stands in place of the steps when none is left, and of the robots' cards when no robot has a chain.</summary>
    SceneObject allTakenMark = null!, noRobotsMark = null!;

    ScrollView scroll = null!;
    RobotShowcase showcase = null!;
    SceneObject figure = null!, robotName = null!;
    OfferDayTimer timer = null!;
    WalletView wallet = null!;

    readonly List<UISpecialOfferElement> steps = [];
    Tween? bounce;

    /// <summary>Closes it together with the shop that may lie under it.</summary>
    [Dormant] internal static Signal OnClosePopup { get; } = new();

    internal RobotNameType CurrentRobot { get; private set; }

    /// <summary>The steps that are shown, in the chain's order.</summary>
    internal IReadOnlyList<UISpecialOfferElement> Steps => steps;

    public static SceneObject Build()
    {
        var popup = new SpecialOfferPopup();
        var content = Ui.Box().Holding(
            popup.Stage().Placed(new(new(0, 614), new(1024, 392)), new(new(-756, 0), new(968, 1186))),
            popup.Snake().Placed(new(new(0, -200), new(1032, 1216)), new(new(500, 0), new(1480, 1210))));
        return Ui.Page(PopupType.SpecialOfferPopup, "chain.title", content, popup, Theme.Purple,
                [Currency.Energy, Currency.Coins, Currency.Gems])
            .Having(out popup.wallet)
            .Holding(Ui.TouchCover().As(out popup.Blocker));
    }

    /// <inheritdoc cref="InitializeOffer"/>
    public static void Open(RobotNameType robot) =>
        GUIManager.ShowPopupOnce<SpecialOfferPopup>(PopupType.SpecialOfferPopup,
            popup => popup.InitializeOffer(robot, forceRequestedRobot: false));

    /// <param name="robotName">One that the player lacks gives way to one of the day's.</param>
    /// <param name="forceRequestedRobot">Makes the robot one of the day's, unless its chain is finished.</param>
    public void InitializeOffer(RobotNameType robotName, bool forceRequestedRobot)
    {
        var daily = DailyChainRobots.LoadOrDraw(required: forceRequestedRobot ? robotName : RobotNameType.None);
        bool isOwned = ServiceLocator.GetManager<VehicleManager>().IsRobotUnlocked(robotName);
        Present(isOwned ? robotName : daily.FirstOrDefault(RobotNameType.Rocky));
    }

    public override void CloseButton_OnClick()
    {
        if (IsHidden) return;

        // The treasure follows at once, in the garage. Whoever leaves a chain elsewhere would meet it later, out of the blue.
        if (Navigation.State == GameState.Lobby) ServiceLocator.GetManager<OffersManager>().CanShowTreasurePopup = true;
        Hide();
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        Listen(RewardReceived, UpdateUIElementsState);
        ListenToRewardsOnTheirWay();
        Listen(OnClosePopup, CloseButton_OnClick);
        Listen(timer.DayEnded, ResetUIAndProgress);
        timer.UpdateTimerState();
    }

    void OnRobotSelected(RobotNameType robot)
    {
        if (robot == CurrentRobot) return;
        ShowChain(robot);
        timer.UpdateTimerState();
    }

    // The counters follow the balance by themselves; what arrives only makes them bounce.
    void ListenToRewardsOnTheirWay()
    {
        Listen(BlockScroll, () => Blocker.Active = true);
        Listen(UnBlockScroll, () => Blocker.Active = false);
        Listen(FirstCoinAction, _ => Bounce(wallet.Coins));
        Listen(FirstCoinActionGems, _ => Bounce(wallet.Gems));
        Listen(RewardAction, _ => Bounce(wallet.Coins));
        Listen(RewardActionGems, _ => Bounce(wallet.Gems));
    }

    void Bounce(RollingNumber? counter)
    {
        if (counter is null) return;
        bounce?.Complete();
        counter.Transform.LocalScale = new(CounterBounce);
        bounce = counter.Transform.TweenScale(1, ScaleSeconds).BindTo(this);
    }

    void Present(RobotNameType robot)
    {
        RobotNavigationController.Initialize(robot, OnRobotSelected);
        noRobotsMark.Active = GetActiveRobots().Count == 0
            && !Enum.GetValues<RobotNameType>()[1..].All(ServiceLocator.GetManager<VehicleManager>().IsRobotUnlocked);
        ArrangeStage(WindowShape.IsWide);
        ShowChain(robot);
    }

    /// <summary>A single robot takes the middle of the stage: there is no other to choose, and no word of others to come.</summary>
    void ArrangeStage(bool wide)
    {
        bool isAlone = RobotNavigationController.ActiveRobots.Count < 2 && !noRobotsMark.Active;
        RobotNavigationController.Object.Active = !isAlone;
        float side = isAlone || wide ? 0 : -350;
        figure.Pinned(Alignment.Centre, side, wide ? isAlone ? 30 : 150 : 34).Scaled(wide ? 1 : 0.44f);
        robotName.Pinned(Alignment.Centre, side, wide ? 506 : -134).Sized(wide ? 800 : 260, wide ? 110 : 70);
    }

    void ShowChain(RobotNameType robot)
    {
        CurrentRobot = robot;
        foreach (var step in steps) Objects.DestroyNow(step.Object);
        steps.Clear();
        if (robot != RobotNameType.None)
        {
            showcase.Show(robot);
            foreach (var (index, step) in StepsOf(robot).Index().Skip(TakenCount(robot)))
            {
                steps.Add(Objects.Create<UISpecialOfferElement>(StepCard, ContentParent));
                steps[^1].InitializeUIElement(step, index, robot);
            }
        }
        ArrangeSnake();
        scroll.VerticalPosition = 1;
    }

    /// <summary>Every second row reads from right to left, and each step points to the one after it.</summary>
    void ArrangeSnake()
    {
        foreach (var (index, cell) in takenCells.Index()) cell.Active = steps.Count + index < Cells;
        List<SceneObject> cells = [.. steps.Select(step => step.Object), .. takenCells.Where(cell => cell.Active)];
        for (int place = 0; place < cells.Count; place++)
        {
            int row = place / 2, partner = place ^ 1;
            int position = row % 2 == 1 && partner < cells.Count ? partner : place;
            cells[position].ChildIndex = place;
            if (position < steps.Count) steps[position].SetArrowDirection(isLeftColumn: place % 2 == 0, row);
        }
        foreach (var step in steps) step.UpdateArrowAndLockState(steps);
        allTakenMark.Active = steps.Count == 0;
        Object.Require<FocusScope>().First = steps.FirstOrDefault()?.TakeButton;
        ContentParent.Get<StaggeredEntry>()?.Play();
    }

    void UpdateUIElementsState(int index)
    {
        if (steps.Find(step => step.Index == index) is not { } taken) return;
        if (!taken.IsTaken)
        {
            CustomDebug.LogWarning($"[SpecialOfferPopup] Element {index} is not collected, skipping collapse.");
            return;
        }
        foreach (var step in steps)
        {
            step.HideArrow();
            step.UpdateArrowAndLockState(steps);
        }
        RobotNavigationController.UpdateBadges();
        taken.ActiveScaleRoot.TweenScale(0, ScaleSeconds).Eased(Ease.InBack).BindTo(taken).OnComplete(() =>
        {
            steps.Remove(taken);
            Objects.DestroyNow(taken.Object);

            // The row then shows others that still have gifts.
            if (steps.Count == 0) Present(CurrentRobot);
            else ArrangeSnake();
        });
    }

    void ResetUIAndProgress()
    {
        Records.ResetAllRobotsRewards();
        if (CurrentRobot == RobotNameType.None) return;
        Present(DailyChainRobots.SelectRobotNotShownYet([.. GetActiveRobots().Take(DailyChainRobots.MostRobots)]));
    }

    SceneObject Stage()
    {
        var stage = RobotShowcase.BuildStage(out showcase, out figure, out robotName).Holding(
            RobotNavigationController.Build().As(out RobotNavigationController).Placed(
                tall: new(new(150, 52), RobotNavigationController.Size, Scale: 0.7f),
                wide: new(new(0, -346), RobotNavigationController.Size, Scale: 0.92f)),
            Ui.Text("chain.noRobots").Inactive().As(out noRobotsMark)
                .Placed(new(new(150, 52), new(640, 160)), new(new(0, -330), new(800, 160))),
            OfferDayTimer.Build(out timer).Placed(new(new(150, -134), new(660, 64)), new(new(0, -522), new(880, 64))));
        return stage.ByShape((it, wide) => it.InParents<SpecialOfferPopup>()?.ArrangeStage(wide));
    }

    SceneObject Snake()
    {
        takenCells = [.. Enumerable.Range(0, Cells).Select(_ => Ui.Image(Plates.Well(Theme.Radius)).Named("TakenStep")
            .Tinted(Colour.White.WithAlpha(0.45f)).Holding(Ui.Tile(Theme.Green, 120, "icons/check").With(new UiGroup { Alpha = 0.6f })))];
        var allTaken = Ui.Image(Plates.Well(Theme.Radius)).Stretched(Theme.Gap / 2)
            .Holding(Ui.Column(Ui.Tile(Theme.Green, 240, "icons/check"), Ui.Title("chain.allTaken").Wide(900)).With(new Arrival()));
        return Ui.Box("Steps").Holding(
            Ui.Scroll(Ui.Grid(2, default, UISpecialOfferElement.Gap, takenCells).Padded(16).As(out ContentParent)
                .ByShape((it, wide) => it.Require<Grid>().CellSize = UISpecialOfferElement.Size(wide))).Stretched().As(out scroll),
            allTaken.Inactive().As(out allTakenMark));
    }
}
