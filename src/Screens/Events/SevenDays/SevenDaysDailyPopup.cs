/*
 * Lists the gifts of the event's days and hands them out when pressed. Build makes one card per
 * day, the small ones in a grid and the last beside or below it, and keeps them in RewardViews in
 * the order of the days. When activated, the popup fills the cards from the config and listens to
 * them and to the event's manager; any change leads to UpdateRewardViews. A press runs through
 * OnRewardViewCollected, which marks the day as collected before GiveReward picks how the prize is
 * shown.
 */
namespace Screens;

/// <summary>The gifts of the seven-day event: one for each day that has opened. The last is Alfa herself.</summary>
public sealed class SevenDaysDailyPopup : GUIPopup
{
    /// <summary>
    /// The last day has its own larger card, so the grid holds one cell fewer than there are days.
    /// </summary>
    const int Columns = 3, SmallCells = SevenDaysConfig.DayCount - 1;
    const float TallWidth = 1000, WideWidth = 1900;

    static readonly Vector2 TallCell = new(290, 368), WideCell = new(360, 400);
    /// <summary>
    /// Sized to line up with the grid: 918 is three cells of 290 and 48 for two gaps, and 824 is
    /// two cells of 400 and 24 for one.
    /// </summary>
    static readonly Vector2 TallRobotCell = new(918, 476), WideRobotCell = new(660, 824);
    static readonly AssetRef<AudioClip> TakeSound = "sounds/reward";

    /// <summary>The first day first.</summary>
    internal List<SevenDaysGift> RewardViews = [];

    TranslatedText about = null!;

    static SevenDaysManager Week => ServiceLocator.GetManager<SevenDaysManager>();

    public static SceneObject Build()
    {
        List<SceneObject> small = [.. Enumerable.Range(1, SmallCells).Select(SevenDaysGift.Build)];
        var robot = SevenDaysGift.BuildAlfa();
        // The last day's card is appended after the small ones, so position 0 is day 1 and the
        // focus search in UpdateRewardViews goes in the order of the days.
        var popup = new SevenDaysDailyPopup { RewardViews = [.. small.Append(robot).Select(gift => gift.Require<SevenDaysGift>())] };
        var cells = Ui.Grid(Columns, TallCell, Theme.Gap, small)
            .ByShape((it, wide) => it.Anchored(wide ? Alignment.Left : Alignment.Top)
                .Require<Grid>().CellSize = wide ? WideCell : TallCell);
        robot.ByShape(
            tall => tall.Anchored(Alignment.Bottom).Sized(TallRobotCell.X, TallRobotCell.Y),
            wide => wide.Anchored(Alignment.Right).Sized(WideRobotCell.X, WideRobotCell.Y));
        // In a tall window the height is two rows of cells with their gaps and the large card
        // below; in a wide one the large card alone sets it.
        var gifts = Ui.Box("Gifts").Filling().Holding(cells, robot)
            .ByShape((it, wide) => it.High(wide ? WideRobotCell.Y : 2 * (TallCell.Y + Theme.Gap) + TallRobotCell.Y));
        var content = Ui.Column(Ui.Text("sevenDays.gifts.about", Theme.BodyText + 4).Filling().As(out popup.about), gifts);

        var page = Ui.Popup(PopupType.SevenDaysDailyPopup, "sevenDays.gifts", content, popup, Theme.Purple, width: TallWidth);
        page.Find("Frame")!.Require<Image>().Sprite = Plates.Panel(SevenDaysLook.Plate, Theme.Radius + Theme.Lift);
        return page.Widening(WideWidth);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        foreach (var view in RewardViews)
            Listen(view.OnCollected, OnRewardViewCollected);
        Listen(SevenDaysManager.OnSevenDaysTasksUpdated, UpdateRewardViews);
        Listen(SevenDaysManager.OnDayCompleted, (int _) => UpdateRewardViews());
        Listen(SevenDaysManager.OnAllDaysCompleted, UpdateRewardViews);
        // Goes first because it gives the views their days, by which UpdateRewardViews then asks
        // for their state.
        InitializeDefaultIcons();
        UpdateRewardViews();
    }

    protected override void OnFrame(float dt)
    {
        // What was left has come to the player, and the garage shows it.
        if (Week.IsAllDaysCompleted) Hide();
    }

    internal void OnRewardViewCollected(CollectableMonthRewardView view)
    {
        int day = view.Index + 1;
        // Marks the day before the prize is given, so the checks for uncollected gifts in
        // GiveReward and below no longer count this one.
        if (!TryCollectDayUnlockReward(day)) return;
        Audio.Play(TakeSound);
        GiveReward(PrizeOf(day), view);
        UpdateRewardViews();
        if (!Week.HasUncollectedDayUnlockRewards()) this.LeaveAfterTaking();
    }

    void InitializeDefaultIcons()
    {
        foreach (var (index, view) in RewardViews.Index())
        {
            view.Initialize();
            view.SetDay(index);
            // SetDay counts from 0 but the prizes from 1. A day without a prize keeps the look it
            // has from the two calls above; past this line RewardOf cannot be null.
            if (PrizeOf(index + 1) is not { } prize) continue;
            view.SetText(prize.Amount, CountConverter.XPrefix);
            RewardOf(index + 1)!.IconReference.SetLoadedSpriteWithReferenceCheck(view.Icon, LifeToken);
        }
    }

    void UpdateRewardViews()
    {
        about.Term = SevenDaysManager.Alfa is Prize.Robot ? "sevenDays.gifts.about" : "sevenDays.gifts.about.card";
        foreach (var view in RewardViews)
        {
            // Has to precede UpdateCollectState, which in SevenDaysGift looks at whether the card
            // is already covered as collected.
            view.SetIsCollected(Week.IsDayUnlockRewardCollected(view.Index + 1));
            view.UpdateCollectState(CanCollectDayUnlockReward(view.Index + 1));
        }
        // Focus goes to the earliest gift that can be pressed, or to the close button when there
        // is none.
        Get<FocusScope>()?.First = RewardViews.Find(view => view.Button.Interactable)?.Button ?? CloseButton;
    }

    void GiveReward(Prize? prize, Component from)
    {
        switch (prize)
        {
            case Prize.Robot robot:
                // No button leads back here, so with other gifts left it waits behind the robot's show.
                if (!Week.HasUncollectedDayUnlockRewards()) Hide();
                ChestStage.Present(robot).Forget();
                break;
            case Prize.Cards: SingleCardsPopup.Show(prize); break;
            // A null prize matches neither type above and ends up here as well.
            default: GiftPopup.Give(prize, from, nameof(SevenDaysDailyPopup)); break;
        }
    }

    static bool TryCollectDayUnlockReward(int day)
    {
        if (!CanCollectDayUnlockReward(day)) return false;
        Week.SetDayUnlockRewardCollected(day);
        return true;
    }

    /// <summary>
    /// A missing entry and one whose DayNumber is 0 both count as no gift, whatever the manager
    /// says.
    /// </summary>
    static bool CanCollectDayUnlockReward(int day) => RewardOf(day) is { DayNumber: not 0 } && Week.CanCollectDayUnlockReward(day);

    /// <summary>
    /// Days count from 1. Day 0 or one past the end of the list gives null instead of throwing.
    /// </summary>
    static SevenDaysDayUnlockReward? RewardOf(int day) => Week.Config.DayUnlockRewards.ElementAtOrDefault(day - 1);

    static Prize? PrizeOf(int day) => RewardOf(day) is { } gift ? SevenDaysManager.PrizeOf(gift) : null;
}
