/*
 * Checks the player's money and energy by comparing each frame with the one before. Look takes the
 * new values, lets Compare judge the change, and then stores them for the next call, so it has to
 * be called on every frame to pin a change to its cause. Entering a battle goes to Depart, income
 * to Paid, and any breach is reported through the complain callback.
 */
namespace Game.Tests;

/// <summary>
/// Follows the wallet from frame to frame: a battle costs once, and pays once, or twice for an advertisement. Whoever owns no-ads is spared that.
/// </summary>
sealed class Ledger(Action<string> complain)
{
    /// <summary>
    /// The separate incomes since the last departure, in order.
    /// </summary>
    readonly List<long> pay = [];
    (long Coins, long Gems, int Energy, int Level) last;
    GameState lastState;
    DateTime lastRefill;
    bool isOpen, hadRun, isWon, sawAdvertisement;

    static (long Coins, long Gems, int Energy, int Level) Now => (
        PlayerProfile.GetModelController<CurrenciesModelController>().CoinsAmount,
        PlayerProfile.GetModelController<CurrenciesModelController>().GemsAmount,
        PlayerProfile.GetModelController<EnergyModelController>().EnergyCount,
        PlayerProfile.GetModelController<RobotsModelController>().GetGlobalLevel());

    static DateTime RefillTime => PlayerProfile.GetModelController<EnergyModelController>().LastUpdateTime;

    /// <summary>After a kill the books are as they were up to a minute ago.</summary>
    public void Forget() => (isOpen, isWon, sawAdvertisement) = (false, false, true);

    public void Look(GameState state)
    {
        var now = Now;
        // The first look, or the first after Forget, has nothing to compare with and only records.
        if (isOpen) Compare(now, state);
        else pay.Clear();
        (last, lastState, isOpen) = (now, state, true);
        (lastRefill, hadRun) = (RefillTime, CurrentRun.Controller.HasLoadedLevelData);
    }

    void Compare((long Coins, long Gems, int Energy, int Level) now, GameState state)
    {
        if (now.Coins < 0 || now.Gems < 0 || now.Energy < 0) complain($"The player is in debt: {now}.");
        // Works both ways: coins may fall only in a frame in which the level rises, and a level
        // may rise only if coins fall.
        if ((now.Coins < last.Coins) != (now.Level > last.Level)) complain($"Coins and levels do not match: {last}, then {now}.");
        if (state == GameState.Game && lastState != GameState.Game) Depart(last.Energy - now.Energy);
        else if (now.Energy < last.Energy && !IsQuickPatrol(last.Energy - now.Energy))
            complain($"{last.Energy - now.Energy} energy went astray.");
        sawAdvertisement |= Input.MutedBy is AdBreakView;
        isWon |= BattleTest.IsInBattle && BattleTest.Outcome.Outcome == GameExitType.Win;
        // The frame that comes straight from the lobby is left out, so income there is not taken
        // for a battle's pay.
        bool isPayTime = state is GameState.Game or GameState.Result && lastState != GameState.Lobby;
        if (isPayTime && now.Coins > last.Coins) Paid(now.Coins - last.Coins);
    }

    static bool IsQuickPatrol(int cost) => cost == AutoModePopup.QuickPatrolEnergy && GUIManager.IsPopupOpen(PopupType.AutoModePopup);

    void Depart(int cost)
    {
        // A run loaded both before and after the change of state is a continued one and costs
        // nothing. A refill in the same frame hides the true price: paying 5 while 1 comes in
        // looks like 4, so the price is not checked then.
        bool resumes = hadRun && CurrentRun.Controller.HasLoadedLevelData && cost <= 0, wasRefilled = RefillTime != lastRefill;
        bool isFree = resumes || (cost == 0 && PlayerProfile.GetModelController<LandsModelController>().LandsCount == 1);
        if (!isFree && !wasRefilled && cost != Departure.EnergyCost) complain($"The way into a battle cost {cost} energy.");
        if (resumes && pay.Count > 0) complain("A battle that had paid was continued.");
        if (isWon && pay.Count == 0) complain("A victory paid nothing.");
        // Cleared only after the checks above, which judge the battle that came before this
        // departure.
        pay.Clear();
        isWon = sawAdvertisement = false;
    }

    void Paid(long coins)
    {
        pay.Add(coins);
        // Pay of 80 and again 80 passes after an advertisement or for an owner of no-ads. A third
        // payment, or 80 and then 60, is a fault.
        bool isDoubling = pay.Count == 2 && coins == pay[0] && (sawAdvertisement || !AdErrand.Ads.HasAds());
        if (pay.Count > 1 && !isDoubling) complain($"A battle paid {string.Join(" and ", pay)}.");
    }
}
