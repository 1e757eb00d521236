using static Game.RobotChains;
using static Game.UISpecialOfferElement;

namespace Game;

/// <summary>The page on which a robot's chain is taken: its remaining steps as a snake of two columns, and the other robots.</summary>
public sealed class SpecialOfferPopup : GUIPopup
{
    const float ScaleSeconds = 0.3f, CounterBounce = 1.12f;

    /// <summary>Carries a <see cref="UISpecialOfferElement"/>.</summary>
    public Template OfferElementPrefab = null!;

    /// <summary>The grid of the steps. It is filled anew for each robot.</summary>
    public SceneObject ContentParent = null!;

    public ScrollView ScrollRect = null!;
    public RobotNavigationController RobotNavigationController = null!;
    public RobotShowcase Showcase = null!;
    public OfferDayTimer Timer = null!;
    public WalletView Wallet = null!;

    /// <summary>Swallows all touches while a reward is on its way.</summary>
    public SceneObject Blocker = null!;

    /// <summary>Stands in place of the steps when none is left.</summary>
    public SceneObject AllTakenMark = null!;

    /// <summary>Stands in place of the robots' cards when no robot has a chain.</summary>
    public SceneObject NoRobotsMark = null!;

    readonly List<UISpecialOfferElement> uiElements = [];
    Tween? bounce;

    /// <summary>Closes it together with the shop that may lie under it.</summary>
    internal static Action? OnClosePopup { get; set; }

    public RobotNameType CurrentRobot { get; private set; }

    /// <summary>The steps that are shown, in the chain's order.</summary>
    public IReadOnlyList<UISpecialOfferElement> Steps => uiElements;

    /// <inheritdoc cref="InitializeOffer"/>
    public static void Open(RobotNameType robot, bool forceRequestedRobot = false) =>
        GUIManager.ShowPopupOnce<SpecialOfferPopup>(PopupType.SpecialOfferPopup, popup => popup.InitializeOffer(robot, forceRequestedRobot));

    /// <param name="robotName">One that the player lacks gives way to one of the day's.</param>
    /// <param name="forceRequestedRobot">Makes the robot one of the day's, unless its chain is finished.</param>
    public void InitializeOffer(RobotNameType robotName, bool forceRequestedRobot)
    {
        var daily = DailyChainRobots.LoadOrDraw(required: forceRequestedRobot ? robotName : RobotNameType.None);
        bool isOwned = ServiceLocator.GetManager<VehicleManager>().IsRobotUnlocked(robotName);
        Present(isOwned ? robotName : daily.FirstOrDefault(RobotNameType.Rocky));
    }

    public void OnRobotSelected(RobotNameType robot)
    {
        if (robot == CurrentRobot) return;
        ShowChain(robot);
        Timer.UpdateTimerState();
    }

    public override void CloseButton_OnClick() => OnBackButtonClicked();

    public void OnBackButtonClicked()
    {
        if (IsHidden) return;
        if (ServiceLocator.TryGetManager(out ProgressManager? progress)) progress.CanShowTreasurePopup = true;
        Hide();
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        Listen<Action<int>>(UpdateUIElementsState, it => RewarReceived += it, it => RewarReceived -= it);
        ListenToRewardsOnTheirWay();
        Listen<Action>(OnBackButtonClicked, it => OnClosePopup += it, it => OnClosePopup -= it);
        Listen(Timer.DayEnded, ResetUIAndProgress);
        Timer.UpdateTimerState();
    }

    // The counters follow the balance by themselves; what arrives only makes them bounce.
    void ListenToRewardsOnTheirWay()
    {
        Listen<Action>(() => Blocker.Active = true, it => BlockScroll += it, it => BlockScroll -= it);
        Listen<Action>(() => Blocker.Active = false, it => UnBlockScroll += it, it => UnBlockScroll -= it);
        Listen<Action<int>>(_ => Bounce(Wallet.Coins), it => FirstCoinAction += it, it => FirstCoinAction -= it);
        Listen<Action<int>>(_ => Bounce(Wallet.Gems), it => FirstCoinActionGems += it, it => FirstCoinActionGems -= it);
        Listen<Action<int>>(_ => Blocker.Active = false, it => RewardAction += it, it => RewardAction -= it);
        Listen<Action<int>>(_ => Bounce(Wallet.Gems), it => RewardActionGems += it, it => RewardActionGems -= it);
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
        NoRobotsMark.Active = GetActiveRobots().Count == 0;
        ShowChain(robot);
    }

    void ShowChain(RobotNameType robot)
    {
        CurrentRobot = robot;
        foreach (var step in uiElements) Objects.DestroyNow(step.Object);
        uiElements.Clear();
        if (robot != RobotNameType.None)
        {
            Showcase.Show(robot);
            foreach (var (index, step) in StepsOf(robot).Index().Skip(TakenCount(robot)))
            {
                uiElements.Add(Objects.Create(OfferElementPrefab, ContentParent).Require<UISpecialOfferElement>());
                uiElements[^1].InitializeUIElement(step, index, robot);
            }
        }
        ArrangeSnake();
        ScrollRect.VerticalPosition = 1;
    }

    /// <summary>Every second row reads from right to left, and each step points to the one after it.</summary>
    void ArrangeSnake()
    {
        int count = uiElements.Count;
        for (int cell = 0; cell < count; cell++)
        {
            int row = cell / 2, partner = cell ^ 1;
            int position = row % 2 == 1 && partner < count ? partner : cell;
            var step = uiElements[position];
            step.Object.ChildIndex = cell;
            step.SetArrowDirection(isLeftColumn: cell % 2 == 0, row);

            // A last step that is alone in its row stands on the left, not under the step before it.
            if (position == count - 2 && position % 4 == 1) step.SetArrowDownLeft();
        }
        foreach (var step in uiElements) step.UpdateArrowAndLockState(uiElements);
        AllTakenMark.Active = count == 0;
        Object.Require<FocusScope>().First = uiElements.FirstOrDefault()?.TakeButton;
        ContentParent.Get<StaggeredEntry>()?.Play();
    }

    void UpdateUIElementsState(int index)
    {
        if (uiElements.Find(step => step.Index == index) is not { } taken) return;
        if (!taken.IsTaken)
        {
            CustomDebug.LogWarning($"[SpecialOfferPopup] Element {index} is not collected, skipping collapse.");
            return;
        }
        foreach (var step in uiElements) step.HideArrow();
        RobotNavigationController.UpdateBadges();
        taken.ActiveScaleRoot.TweenScale(0, ScaleSeconds).Eased(Ease.InBack).BindTo(taken).OnComplete(() =>
        {
            uiElements.Remove(taken);
            Objects.DestroyNow(taken.Object);
            ArrangeSnake();
        });
    }

    void ResetUIAndProgress()
    {
        Records.ResetAllRobotsRewards();
        if (CurrentRobot == RobotNameType.None) return;
        Present(DailyChainRobots.SelectRobotNotShownYet([.. GetActiveRobots().Take(DailyChainRobots.MostRobots)]));
    }
}
