/*
 * Build lays out the row once: it fixes the list and the selection, asks GetDisplayIndices which
 * places get a card and hands each card its robot. From then on a click on a card or a step by a
 * button goes through SelectRobot, which moves the highlight, sets the buttons and tells the page
 * through its callback. The cards keep their robots until the next Build. One of the two
 * initializing methods must run first, and neither of them calls the callback.
 */
namespace Game;

/// <summary>A row of up to three robot cards out of a longer list, and the buttons that step through that list.</summary>
public sealed class RobotNavigationController : Script
{
    public const string LAST_ROBOT_NAVIGATION_INDEX_KEY = "LastRobotNavigationIndex";

    const int MostCards = 3;

    /// <summary>Carries a <see cref="RobotCardInNavigationElement"/>.</summary>
    public Template RobotCardPrefab = null!;

    public SceneObject CardsContainer = null!;
    public Button PreviousButton = null!, NextButton = null!;

    Action<RobotNameType>? onRobotSelected;
    /// <summary>
    /// Set while Scroll runs the page's callback, so that a click or step made from within it is
    /// ignored.
    /// </summary>
    bool isScrolling;

    /// <summary>Says which robots get a badge: those whose next step is free, unless the page has other gifts.</summary>
    public Func<RobotNameType, bool> HasGift { get; set; } = HasFreeUnclaimedReward;

    public RobotNameType CurrentSelectedRobot { get; private set; }

    internal List<RobotNameType> ActiveRobots { get; private set; } = [];
    internal List<RobotCardInNavigationElement> CreatedCards { get; private set; } = [];

    /// <summary>
    /// IndexOf gives -1 for an empty list, which leaves both buttons disabled in ShowSelection.
    /// </summary>
    int SelectedIndex => ActiveRobots.IndexOf(CurrentSelectedRobot);

    /// <summary>The places in the list of the cards from left to right. The rotation varies the side cards from day to day.</summary>
    public static int[] GetDisplayIndices(int count, int selected, int rotation)
    {
        if (count <= MostCards) return [.. Enumerable.Range(0, count)];
        int others = count - 1, after = others - selected;
        // With the first robot selected, both side cards come from the places after it. For five
        // robots and rotation 3 that is 1 + 3 % 4 = 4 on the left and 1 + 4 % 4 = 1 on the right.
        // As others is at least 3 here, the two differ.
        if (selected == 0) return [1 + rotation % others, 0, 1 + (rotation + 1) % others];
        if (after == 0) return [(rotation + 1) % others, selected, rotation % others];
        // Numbers the pairs of one place before the selected and one after it. With five robots,
        // place 2 selected and rotation 3, pair is 3 % (2 * 2) = 3, so the cards show places 3 / 2
        // = 1, 2 and 3 + 3 % 2 = 4.
        int pair = rotation % (selected * after);
        return [pair / after, selected, selected + 1 + pair % after];
    }

    /// <summary>Offers the robots whose chain has a step left.</summary>
    public void Initialize(RobotNameType selectedRobot, Action<RobotNameType> onSelected) =>
        Build(RobotChains.GetActiveRobots(), selectedRobot, onSelected);

    /// <param name="robotsToShow">None for all that the player has.</param>
    public void InitializeForFragmentsOffer(
        RobotNameType selectedRobot, Action<RobotNameType> onSelected, List<RobotNameType>? robotsToShow = null)
    {
        var robots = robotsToShow is { Count: > 0 } ? robotsToShow : ServiceLocator.GetManager<VehicleManager>().UnlockedRobots;
        // Copied, because Build may insert the selected robot and must not change the caller's
        // list.
        Build([.. robots], selectedRobot, onSelected);
    }

    public void OnCardClicked(RobotNameType robot)
    {
        if (!isScrolling && robot != CurrentSelectedRobot) SelectRobot(robot);
    }

    public void ScrollToPrevious() => Scroll(-1);
    public void ScrollToNext() => Scroll(1);

    public void UpdateBadges()
    {
        foreach (var card in CreatedCards) card.SetFreeRewardIndicator(HasGift(card.RobotType));
    }

    static bool HasFreeUnclaimedReward(RobotNameType robot)
    {
        try
        {
            // Only the first step that is not taken counts. A finished chain leaves nothing to
            // look at and so gives no badge.
            var rest = RobotChains.StepsOf(robot).Skip(RobotChains.TakenCount(robot));
            return !RobotChains.Records.IsGlobalTimerExpired() && rest.Take(1).Any(next => next.TypeOfPurchase == TypeOfPurchace.free);
        }
        catch (Exception error)
        {
            CustomDebug.LogWarning($"[RobotNavigationController] HasFreeUnclaimedReward error: {error.Message}");
            return false;
        }
    }

    void Build(List<RobotNameType> robots, RobotNameType selected, Action<RobotNameType> onSelected)
    {
        // Guarantees that the selected robot has a place, which GetDisplayIndices relies on. An
        // empty list stays empty and gives a row without cards.
        if (robots.Count > 0 && selected != RobotNameType.None && !robots.Contains(selected)) robots.Insert(0, selected);
        ActiveRobots = robots;
        onRobotSelected = onSelected;
        CurrentSelectedRobot = selected == RobotNameType.None ? robots.FirstOrDefault() : selected;

        // The list and the selection must be set by now, since both SelectedIndex and the rotation
        // read them. Up to three robots need no rotation, so no day is begun for them.
        int[] places = GetDisplayIndices(robots.Count, SelectedIndex, robots.Count > MostCards ? RotateSelectedRobotIndex() : 0);
        CreatedCards = CardsContainer.KeepChildren<RobotCardInNavigationElement>(places.Length, RobotCardPrefab);
        foreach (var (card, place) in CreatedCards.Zip(places)) card.Initialize(robots[place], OnCardClicked);
        PreviousButton.Object.Active = NextButton.Object.Active = robots.Count > 1;
        UpdateBadges();
        ShowSelection();
    }

    int RotateSelectedRobotIndex()
    {
        // Keyed by the selected robot, so each one has a rotation and a day of its own.
        string key = $"{LAST_ROBOT_NAVIGATION_INDEX_KEY}_Rotation_{CurrentSelectedRobot}", dayKey = $"{key}_Day";
        // Keeps the stored number between 0 and int.MaxValue - 1, so that adding 1 to it cannot
        // overflow.
        int rotation = Math.Max(0, CustomPlayerPrefs.GetInt(key) % int.MaxValue);
        if (!RobotChains.TryBeginDay(dayKey)) return rotation;
        // Only called for more than three robots, so the divisor is at least 3. With five robots,
        // 3 is followed by 4 % 4 = 0.
        rotation = (rotation + 1) % (ActiveRobots.Count - 1);
        CustomPlayerPrefs.SetInt(key, rotation, isSaveImmediately: true);
        return rotation;
    }

    void Scroll(int by)
    {
        // Stops at both ends of the list instead of wrapping round.
        if (isScrolling || !ActiveRobots.InRange(SelectedIndex + by)) return;
        isScrolling = true;
        SelectRobot(ActiveRobots[SelectedIndex + by]);
        isScrolling = false;
    }

    void SelectRobot(RobotNameType robot)
    {
        if (!ActiveRobots.Contains(robot)) return;
        // Set before the callback runs, so that the page already reads the new robot here.
        CurrentSelectedRobot = robot;
        ShowSelection();
        onRobotSelected?.Invoke(robot);
    }

    void ShowSelection()
    {
        foreach (var card in CreatedCards) card.SetSelected(card.RobotType == CurrentSelectedRobot);
        PreviousButton.Interactable = SelectedIndex > 0;
        NextButton.Interactable = SelectedIndex < ActiveRobots.Count - 1;
    }
}

/// <summary>One robot of a <see cref="RobotNavigationController"/>.</summary>
public sealed class RobotCardInNavigationElement : Component
{
    public RobotShowcase Showcase = null!;
    public SceneObject? SelectedObject, FreeRewardIndicator;

    Action<RobotNameType>? onClickCallback;

    public RobotNameType RobotType { get; private set; }

    public void Initialize(RobotNameType robotType, Action<RobotNameType> onClick)
    {
        RobotType = robotType;
        onClickCallback = onClick;
        Object.Name = $"{robotType}";
        Showcase.Show(robotType);
    }

    /// <summary>
    /// A card without this object skips the assignment, and the same holds for the indicator below.
    /// </summary>
    public void SetSelected(bool isSelected) => SelectedObject?.Active = isSelected;
    public void SetFreeRewardIndicator(bool isShown) => FreeRewardIndicator?.Active = isShown;
    public void OnButtonClicked() => onClickCallback?.Invoke(RobotType);
}
