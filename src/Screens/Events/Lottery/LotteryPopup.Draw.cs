/*
 * Runs one draw of the lottery from the press to the next price. OnDrawButtonClicked takes the
 * gems, rolls an index, records it with the manager and gives the prize before DrawCoroutine
 * starts, so the animation decides nothing. The coroutine moves the highlight to the won slot,
 * then calls CollectSlot to show the prize and reload the board. canDraw is false from the payment
 * until the new price has stood for a moment; pendingRewards and isRobotNew carry the prize's
 * details across that time.
 */
using System.Collections;
using static Game.ServiceLocator;

namespace Screens;

// A draw: it pays and gives at once, then the light runs over the board.
public sealed partial class LotteryPopup
{
    const int Laps = 3, Blinks = 3;
    const float BlinkSeconds = 0.1f;

    /// <summary>Seconds in which the next, dearer price can be read before a press pays it.</summary>
    const float PriceSeconds = 0.5f;

    /// <summary>How clear the button is while the light runs.</summary>
    const float RestingAlpha = 0.45f;

    const string Source = "LotteryDraw";

    internal EquipSplash EquipSplash = null!;
    FeedbackPlayer selectRewardFeedback = null!, finalSelectRewardFeedback = null!;
    List<IEquipment> pendingRewards = [];
    bool canDraw = true, isRobotNew;

    void OnDrawButtonClicked()
    {
        // Leaves before any payment when a draw is running, the popup is hidden or no slot is left
        // to win.
        if (!canDraw || IsHidden || slotData.TrueForAll(pair => pair.IsCollected)) return;
        if (!Till.TryPay(Price.Gems(Lottery.GetCurrentDrawPrice()), ifShort: () => GUIManager.ShowPopupOnce(PopupType.GemsPopup))) return;

        // The index counts in slotData and equally in LotterySlots, so neither may change order
        // before the coroutine ends.
        int index = LotteryManager.RollResult(slotData);
        Lottery.CollectSlot(index);
        Lottery.IncrementDraw();
        LetDraw(false);
        CollectReward(slotData[index].Slot);
        Run(DrawCoroutine(index));
    }

    void CollectReward(LotterySlotData slot)
    {
        // May be null, hence the null-conditional reads of its currency.
        var prize = PrizeOf(slot);
        if (prize is Prize.RandomEquipment items) GenerateEquipList(items);
        else if (prize is Prize.Robot robot) WinRobot(robot);
        else Prizes.Give(prize, Source);

        // A counter that jumped now would give the result away.
        if (prize?.Currency is { } currency) InChildren<WalletView>()?.HoldBack(currency, prize.Amount);
    }

    void GenerateEquipList(Prize.RandomEquipment items)
    {
        // The random prize is drawn into concrete items once; the same items are given and kept
        // for the splash, so the two agree.
        var drawn = Prizes.Draw(items);
        Prizes.Give(drawn);
        pendingRewards = [.. drawn.OfType<Prize.Equipment>().Select(item => GetManager<EquipmentManager>().GetEquipmentById(item.Id))];
    }

    void WinRobot(Prize.Robot robot)
    {
        // Must be read before the prize is given, since giving it can change the answer.
        isRobotNew = !GetManager<VehicleManager>().IsRobotUnlocked(robot.Name);
        if (!isRobotNew) CustomDebug.LogWarning("[LOTTERY] Robot is already unlocked.");
        Prizes.Give(robot);
    }

    IEnumerator DrawCoroutine(int index)
    {
        var won = LotterySlots[index];
        if (slotData.Count(pair => !pair.IsCollected) > 1)
        {
            // The won slot is among the candidates, because its overlay is not shown yet.
            List<LotterySlot> candidates = [.. LotterySlots.Where(view => view.CanSelect())];
            candidates.Shuffle();
            // Three laps and the won slot: 4 candidates make 13 steps.
            List<LotterySlot> run = [.. Enumerable.Repeat(candidates, Laps).SelectMany(lap => lap), won];
            for (int i = 0; i < run.Count; i++)
            {
                // Switched off before the next goes on: when a lap ends on the won slot, the last
                // two steps are the same view and it must stay lit.
                if (i > 0) run[i - 1].Highlight.Active = false;
                run[i].Highlight.Active = true;
                selectRewardFeedback.Play();
                yield return Wait.Seconds(CalculateDelay(run.Count - i));
            }
        }
        finalSelectRewardFeedback.Play();
        for (int i = 0; i < 2 * Blinks; i++)
        {
            // Six steps, off on the even and on at the odd ones, so it ends lit; SetSlots puts it
            // out.
            won.Highlight.Active = i % 2 == 1;
            yield return Wait.Seconds(BlinkSeconds);
        }
        CollectSlot(index);
        yield return Wait.Seconds(PriceSeconds);
        LetDraw(true);
    }

    /// <summary>The ring of the keys stays on the button meanwhile.</summary>
    void LetDraw(bool can)
    {
        canDraw = can;
        DrawButton.Require<UiGroup>().Alpha = can ? 1 : RestingAlpha;
    }

    void CollectSlot(int index)
    {
        // Comes before SetSlots, which replaces slotData.
        CollectRewardVisual(slotData[index].Slot, LotterySlots[index]);
        SetSlots();
        SetDrawState();
    }

    void CollectRewardVisual(LotterySlotData slot, LotterySlot view)
    {
        var prize = PrizeOf(slot);
        if (prize is Prize.RandomEquipment) EquipSplash.Initialize(pendingRewards, LifeToken);
        else if (prize is Prize.Robot robot)
        {
            if (IsHidden) return;
            // Hidden first, so that the chest stage does not open over the board.
            Hide();
            ChestStage.Show(new Prize.Cards(robot.Name, robot.Amount), isRobotNew).Forget();
        }
        else PrizeFlight.Play(prize, view);
        if (prize?.Currency is { } currency) InChildren<WalletView>()?.Release(currency);
    }

    /// <param name="stepsLeft">1 is the slot that was won.</param>
    static float CalculateDelay(int stepsLeft) => stepsLeft switch { 1 or 5 => 0.2f, 2 => 1.2f, 3 => 0.6f, 4 => 0.4f, _ => 0.1f };

    static Prize? PrizeOf(LotterySlotData slot) => Prizes.Of(slot.Type, LotteryManager.GetAmount(slot));
}
