/*
 * Shows at most three robots of a longer list and moves the selection by arrow or by card. After
 * Build, Initialize or InitializeForFragmentsOffer hands a list to Offer, which settles the
 * selection and draws the row. Later choices pass through SelectRobot, which moves the highlight
 * or redraws the row and then calls the caller's callback; the selection made by Offer itself is
 * not reported. ActiveRobots and CurrentSelectedRobot must be set before the row is drawn, as the
 * cards, badges and arrows are worked out from them.
 */
namespace Screens;

/// <summary>A row of up to three robot cards out of a longer list, and the buttons that step through that list.</summary>
public sealed class RobotNavigationController : Script
{
    /// <summary>
    /// Only the start of the saved keys: what is stored is a rotation for each robot, not an index.
    /// Changing the text abandons the saved rotations.
    /// </summary>
    const string LAST_ROBOT_NAVIGATION_INDEX_KEY = "LastRobotNavigationIndex";

    public static readonly Vector2 Size = new(980, 250);

    const int MostCards = 3;
    const float ArrowSize = 96;

    static readonly Template Card = new(RobotCardInNavigationElement.Build);

    SceneObject cardsRow = null!;
    Button previousButton = null!, nextButton = null!;
    Action<RobotNameType>? onRobotSelected;
    /// <summary>
    /// True while Scroll runs, so that neither an arrow nor a card can start another choice from
    /// inside the callback.
    /// </summary>
    bool isScrolling;

    /// <summary>Says which robots get a badge: those whose chain has a step left, unless the page has other gifts.</summary>
    public Func<RobotNameType, bool> HasGift { get; set; } = HasFreeUnclaimedReward;

    internal RobotNameType CurrentSelectedRobot { get; private set; }

    internal List<RobotNameType> ActiveRobots { get; private set; } = [];
    internal List<RobotCardInNavigationElement> CreatedCards { get; private set; } = [];

    /// <summary>
    /// It is -1 when no robots are offered, which leaves both arrows disabled in ShowSelection.
    /// </summary>
    int SelectedIndex => ActiveRobots.IndexOf(CurrentSelectedRobot);

    public static SceneObject Build()
    {
        var strip = new RobotNavigationController();
        var previous = Arrow("Previous").Anchored(Alignment.Left).Calls<RobotNavigationController>(it => it.ScrollToPrevious());
        var next = Arrow("Next").Anchored(Alignment.Right).Calls<RobotNavigationController>(it => it.ScrollToNext());
        next.Find("Icon")!.Transform.LocalScale = new(-1, 1, 1);
        return Ui.Box("Robots").Sized(Size.X, Size.Y).Holding(
                previous.As(out strip.previousButton),
                Ui.Row(gap: 32).Stretched().As(out strip.cardsRow),
                next.As(out strip.nextButton))
            .With(strip);

        static SceneObject Arrow(string name) => Ui.IconButton("icons/back", Theme.Blue, ArrowSize).Named(name);
    }

    /// <summary>The places in the list of the cards from left to right. The rotation varies the side cards from day to day.</summary>
    internal static int[] GetDisplayIndices(int count, int selected, int rotation)
    {
        if (count <= MostCards) return [.. Enumerable.Range(0, count)];
        int others = count - 1, after = others - selected;
        // With five robots, the first one selected and rotation 3, the places are 4, 0, 1. At
        // least three others exist here, so the two sides differ.
        if (selected == 0) return [1 + rotation % others, 0, 1 + (rotation + 1) % others];
        if (after == 0) return [(rotation + 1) % others, selected, rotation % others];
        // Numbers the pairings of one robot before the selected with one after it. With five
        // robots and place 2 selected there are 2 * 2 = 4; rotation 3 gives 3 / 2 = 1 on the left
        // and 2 + 1 + 3 % 2 = 4 on the right.
        int pair = rotation % (selected * after);
        return [pair / after, selected, selected + 1 + pair % after];
    }

    /// <summary>Offers the robots whose chain has a step left.</summary>
    public void Initialize(RobotNameType selectedRobot, Action<RobotNameType> onSelected) =>
        Offer(RobotChains.GetActiveRobots(), selectedRobot, onSelected);

    /// <param name="robotsToShow">None for all that the player has.</param>
    public void InitializeForFragmentsOffer(
        RobotNameType selectedRobot, Action<RobotNameType> onSelected, List<RobotNameType>? robotsToShow = null)
    {
        var robots = robotsToShow is { Count: > 0 } ? robotsToShow : ServiceLocator.GetManager<VehicleManager>().UnlockedRobots;
        // Copied, because Offer may insert the selected robot, and that must not change the
        // caller's list or the manager's.
        Offer([.. robots], selectedRobot, onSelected);
    }

    /// <summary>
    /// Call it after replacing HasGift or taking a reward, since the cards do not follow either by
    /// themselves.
    /// </summary>
    public void UpdateBadges()
    {
        foreach (var card in CreatedCards) card.SetFreeRewardIndicator(HasGift(card.RobotType));
    }

    void OnCardClicked(RobotNameType robot)
    {
        if (!isScrolling && robot != CurrentSelectedRobot) SelectRobot(robot);
    }

    void ScrollToPrevious() => Scroll(-1);
    void ScrollToNext() => Scroll(1);

    static bool HasFreeUnclaimedReward(RobotNameType robot)
    {
        try
        {
            return !RobotChains.Records.IsGlobalTimerExpired() && RobotChains.HasActiveChain(robot);
        }
        catch (Exception error)
        {
            Log.Warning($"[RobotNavigationController] HasFreeUnclaimedReward error: {error.Message}", error);
            return false;
        }
    }

    void Offer(List<RobotNameType> robots, RobotNameType selected, Action<RobotNameType> onSelected)
    {
        // A selected robot that the list lacks goes first, so that SelectedIndex finds it. An
        // empty list stays empty.
        if (robots.Count > 0 && selected != RobotNameType.None && !robots.Contains(selected)) robots.Insert(0, selected);
        ActiveRobots = robots;
        onRobotSelected = onSelected;
        CurrentSelectedRobot = selected == RobotNameType.None ? robots.FirstOrDefault() : selected;
        previousButton.Object.Active = nextButton.Object.Active = robots.Count > 1;
        ShowCards();
    }

    /// <summary>The selected robot, and others beside it.</summary>
    void ShowCards()
    {
        int count = ActiveRobots.Count;
        int[] places = GetDisplayIndices(count, SelectedIndex, count > MostCards ? RotateSelectedRobotIndex() : 0);
        CreatedCards = cardsRow.KeepChildren<RobotCardInNavigationElement>(places.Length, Card);
        foreach (var (card, place) in CreatedCards.Zip(places)) card.Initialize(ActiveRobots[place], OnCardClicked);
        UpdateBadges();
        ShowSelection();
    }

    int RotateSelectedRobotIndex()
    {
        string key = $"{LAST_ROBOT_NAVIGATION_INDEX_KEY}_Rotation_{CurrentSelectedRobot}", dayKey = $"{key}_Day";
        // The remainder turns int.MaxValue into 0, so that adding one below cannot overflow; a
        // negative saved value becomes 0 too.
        int rotation = Math.Max(0, CustomPlayerPrefs.GetInt(key) % int.MaxValue);
        if (!RobotChains.TryBeginDay(dayKey)) return rotation;
        rotation = (rotation + 1) % (ActiveRobots.Count - 1);
        CustomPlayerPrefs.SetInt(key, rotation, isSaveImmediately: true);
        return rotation;
    }

    void Scroll(int by)
    {
        if (isScrolling || !ActiveRobots.InRange(SelectedIndex + by)) return;
        isScrolling = true;
        SelectRobot(ActiveRobots[SelectedIndex + by]);
        isScrolling = false;
    }

    void SelectRobot(RobotNameType robot)
    {
        if (!ActiveRobots.Contains(robot)) return;
        CurrentSelectedRobot = robot;
        // If places 1, 2, 4 are shown and the selection steps from 2 to 3, that robot has no card,
        // so the row is drawn anew around it.
        if (CreatedCards.Exists(card => card.RobotType == robot)) ShowSelection();
        else ShowCards();
        onRobotSelected?.Invoke(robot);
    }

    void ShowSelection()
    {
        foreach (var card in CreatedCards) card.SetSelected(card.RobotType == CurrentSelectedRobot);
        previousButton.Interactable = SelectedIndex > 0;
        nextButton.Interactable = SelectedIndex < ActiveRobots.Count - 1;
    }
}
