using System.Collections;
using static Game.ServiceLocator;

namespace Screens;

/// <summary>The weekly lottery. A draw pays and gives at once; the light that then runs over the board only tells the result.</summary>
public sealed class LotteryPopup : GUIPopup
{
    const int RobotCards = 10, Laps = 3, Blinks = 3;
    const float BlinkSeconds = 0.1f;
    const string Source = "LotteryDraw";

    static readonly TimeSpan Round = TimeSpan.FromDays(7);

    /// <summary>In the order of the table's slots.</summary>
    public LotterySlot[] LotterySlots = [];

    public PriceButton DrawButton = null!;

    /// <summary>Stands in the button's place once all is won.</summary>
    public SceneObject AllWonMark = null!;

    public Countdown ResetTimer = null!;
    public EquipSplash EquipSplash = null!;
    public FeedbackPlayer SelectRewardFeedback = null!, FinalSelectRewardFeedback = null!;

    List<(LotterySlotData Slot, bool IsCollected)> slotData = [];
    List<IEquipment> pendingRewards = [];
    PendingGrant? robotCards;
    bool canDraw = true, presentsRobot;

    static LotteryManager Lottery => GetManager<LotteryManager>();
    static TimeSpan TimeToReset => Lottery.LastReset + Round - Clock.Utc;

    /// <param name="stepsLeft">1 is the slot that was won.</param>
    public static float CalculateDelay(int stepsLeft) => stepsLeft switch { 1 or 5 => 0.2f, 2 => 1.2f, 3 => 0.6f, 4 => 0.4f, _ => 0.1f };

    public void OnDrawButtonClicked()
    {
        if (!canDraw || IsHidden || slotData.TrueForAll(pair => pair.IsCollected)) return;
        UIEffectManager.PlayClickDefaultButtonEffects();
        if (!Till.TryPay(Price.Gems(Lottery.GetCurrentDrawPrice()), ifShort: () => GUIManager.ShowPopupOnce(PopupType.GemsPopup))) return;

        int index = LotteryManager.RollResult(slotData);
        Lottery.CollectSlot(index);
        Lottery.IncrementDraw();
        canDraw = false;
        CollectReward(slotData[index].Slot);
        PlayerProfile.SaveSoon();
        Run(DrawCoroutine(index));
    }

    public void OnInfoButtonClicked() => GUIManager.ShowPopupOnce(PopupType.LotteryInfoPopup);

    public override void CloseButton_OnClick() => HideWithClick();

    public override void GoBack()
    {
        if (EquipSplash.ContentRoot.ActiveInScene) EquipSplash.Hide();
        else base.GoBack();
    }

    protected override void OnStarted()
    {
        if (TimeToReset < TimeSpan.Zero) Lottery.ResetLottery();
        ShowBoard();
        ResetTimer.Follow(() => TimeToReset);
    }

    protected override void OnFrame(float dt)
    {
        if (!canDraw || TimeToReset >= TimeSpan.Zero) return;
        Lottery.ResetLottery();
        ShowBoard();
    }

    static Prize? PrizeOf(LotterySlotData slot) => Prizes.Of(slot.Type, LotteryManager.GetAmount(slot));

    static Currency? CurrencyOf(Prize? prize) => prize switch { Prize.Coins => Currency.Coins, Prize.Gems => Currency.Gems, _ => null };

    void ShowBoard()
    {
        SetSlots();
        SetDrawState();
        if (slotData[^1].IsCollected) LotterySlots[^1].Disable();
    }

    void SetSlots()
    {
        slotData = Lottery.GetSlots();
        foreach (var (view, (slot, isCollected)) in LotterySlots.Zip(slotData))
            view.Initialize(slot.Type, LotteryManager.GetAmount(slot), isCollected, LifeToken);
    }

    void SetDrawState()
    {
        AllWonMark.Active = slotData.TrueForAll(pair => pair.IsCollected);
        DrawButton.Object.Active = !AllWonMark.Active;
        DrawButton.ShowPrice(Price.Gems(Lottery.GetCurrentDrawPrice()));
    }

    void CollectReward(LotterySlotData slot)
    {
        var prize = PrizeOf(slot);
        if (prize is Prize.RandomEquipment items) GenerateEquipList(items);
        else if (prize is Prize.Robot robot) WinRobot(robot.Name);
        else Prizes.Give(prize, Source);

        // A counter that jumped now would give the result away.
        if (CurrencyOf(prize) is { } currency) InChildren<WalletView>()?.HoldBack(currency, prize!.Amount);
    }

    void GenerateEquipList(Prize.RandomEquipment items)
    {
        var drawn = Prizes.Draw(items);
        Prizes.Give(drawn);
        pendingRewards = [.. drawn.OfType<Prize.Equipment>().Select(item => GetManager<EquipmentManager>().GetEquipmentById(item.Id))];
    }

    // The chest screen adds the cards. Whoever leaves before it comes, if only for another window, gets them without the show.
    void WinRobot(RobotNameType robot)
    {
        if (GetManager<VehicleManager>().IsRobotUnlocked(robot)) CustomDebug.LogWarning("[LOTTERY] Robot is already unlocked.");
        var cards = new Prize.Cards(robot, RobotCards);
        robotCards = new(this, () =>
        {
            if (!presentsRobot)
            {
                Prizes.Give(cards);
                return;
            }
            Hide();
            ChestStage.Present(cards).Forget();
        });
        Prizes.Give(new Prize.Robot(robot, 0));
    }

    IEnumerator DrawCoroutine(int index)
    {
        var won = LotterySlots[index];
        if (slotData.Count(pair => !pair.IsCollected) > 1)
        {
            List<LotterySlot> candidates = [.. LotterySlots.Where(view => view.CanSelect())];
            candidates.Shuffle();
            List<LotterySlot> run = [.. Enumerable.Repeat(candidates, Laps).SelectMany(lap => lap), won];
            for (int i = 0; i < run.Count; i++)
            {
                if (i > 0) run[i - 1].Highlight.Active = false;
                run[i].Highlight.Active = true;
                SelectRewardFeedback.Play();
                yield return Wait.Seconds(CalculateDelay(run.Count - i));
            }
        }
        FinalSelectRewardFeedback.Play();
        for (int i = 0; i < 2 * Blinks; i++)
        {
            won.Highlight.Active = i % 2 == 1;
            yield return Wait.Seconds(BlinkSeconds);
        }
        CollectSlot(index);
        canDraw = true;
    }

    void CollectSlot(int index)
    {
        CollectRewardVisual(slotData[index].Slot, LotterySlots[index]);
        SetSlots();
        SetDrawState();
    }

    void CollectRewardVisual(LotterySlotData slot, LotterySlot view)
    {
        var prize = PrizeOf(slot);
        if (prize is Prize.RandomEquipment) EquipSplash.Initialize(pendingRewards, LifeToken);
        else if (prize is Prize.Robot)
        {
            presentsRobot = !IsHidden;
            robotCards?.Give();
        }
        else PrizeFlight.Play(prize, view);
        if (CurrencyOf(prize) is { } currency) InChildren<WalletView>()?.Release(currency);
    }
}
