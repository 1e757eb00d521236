using Game;

namespace Harness;

/// <summary>
/// Follows all that the player owns from frame to frame: a battle costs once, and pays once, or twice for an advertisement. Every other
/// price buys something at once, and no level is free. What a kill leaves is what there was at one moment of the last minute.
/// </summary>
public sealed class Ledger(Action<string> complain)
{
    /// <summary>Seconds by which a saved profile may lie behind, with the time that a save itself takes.</summary>
    const float Memory = PlayerProfile.Frequency + 15;

    const float DoubleClick = 0.3f;

    readonly List<long> pay = [];
    readonly List<(float Until, Goods Owned)> past = [];
    Goods last;
    (Haul Haul, int Claimed, float Time) lastGain;
    GameState lastState;
    DateTime lastRefill;
    (DateTime, bool) lastPeriod;
    float now;
    bool isOpen, hadRun, hadResult, isWon, sawAdvertisement, wasKilled, wasClosed, isOnTheWay, resumes;

    static DateTime RefillTime => PlayerProfile.GetModelController<EnergyModelController>().LastUpdateTime;

    /// <summary>Entries of the rookies' week and of the pass: one often pays as much as the next, and none may pay twice.</summary>
    static int Claimed => SevenDaysManager.Model.GetSaveData().Count(task => task.IsCollected)
        + ServiceLocator.GetManager<IslandPassManager>().GetPassEntries().Sum(entry =>
            (entry.IsFreeCollected ? 1 : 0) + (entry.IsGoldenCollected ? 1 : 0) + (entry.IsEpicCollected ? 1 : 0));

    /// <summary>Changes as missions or the rookies' week run out, which pays for what was not taken, also in a battle.</summary>
    static (DateTime, bool) Period => (
        MissionManager.Model.GetMissionsProgress().Select(mission => mission.StartTime).DefaultIfEmpty().Max(),
        SevenDaysManager.Model.GetStatusData().IsAllDaysCompleted);

    /// <summary>It costs an attempt instead.</summary>
    static bool IsEscort => ServiceLocator.GetManager<EscortModeManager>().Config.Missions
        .Exists(mission => mission.LocationId == CurrentRun.Record.LocationId);

    /// <summary>Something was given or taken from outside.</summary>
    public void Forget() => (isOpen, isWon, sawAdvertisement, isOnTheWay) = (false, false, true, false);

    /// <summary>The game was closed, and starts again: nothing may be lost.</summary>
    public void ExpectAll() => (wasClosed, isOnTheWay) = (true, false);

    /// <summary>The game was killed, and starts again.</summary>
    public void ExpectPast()
    {
        Forget();
        wasKilled = true;
        // Closing it had paid what was still owed, and nobody has looked since.
        if (wasClosed) past.Clear();
    }

    public void Look(GameState state)
    {
        now += Clock.RealDelta;
        if (!Goods.CanBeCounted) return;
        var owned = Goods.Owned;
        if (wasKilled) CompareWithPast(owned);
        if (isOpen && wasClosed && HasLost(owned.Things, last.Things)) complain($"Closing the game cost something: {last}, then {owned}.");
        if (isOpen && owned.HasFallenFrom(last)) complain($"Progress was lost: {last}, then {owned}.");
        wasClosed = false;
        if (isOpen) Compare(owned, state);
        else pay.Clear();
        Remember(owned);
        (last, lastState, isOpen) = (owned, state, true);
        (lastRefill, lastPeriod, hadRun) = (RefillTime, Period, CurrentRun.Controller.HasLoadedLevelData);
        hadResult = PlayerProfile.GetModelController<MatchResultModelController>().HasResultData;
    }

    /// <summary>Keys go as the chests that they open are given.</summary>
    static bool HasLost(Haul now, Haul before) =>
        now.Coins < before.Coins || now.Gems < before.Gems || now.Cards < before.Cards || now.Items < before.Items;

    void Remember(Goods owned)
    {
        past.RemoveAll(moment => moment.Until < now - Memory);
        if (past is [.., var latest] && latest.Owned == owned) past[^1] = (now, owned);
        else past.Add((now, owned));
    }

    void CompareWithPast(Goods owned)
    {
        wasKilled = false;
        // A result that was stored may have been paid by now.
        if (past.Count > 0 && Period == lastPeriod && !hadResult && !past.Exists(moment => HasGrownInto(moment.Owned, owned)))
            complain($"After a kill the player has {owned}, which was never so:\n{string.Join('\n', past)}");
        past.Clear();

        // A start refills the energy, and gives the day's keys to a player without advertisements.
        static bool HasGrownInto(Goods before, Goods after) => after.Things.Keys >= before.Things.Keys
            && before with { Things = before.Things with { Energy = after.Things.Energy, Keys = after.Things.Keys } } == after;
    }

    void Compare(Goods owned, GameState state)
    {
        var (things, before) = (owned.Things, last.Things);
        if (things.Amounts.Any(of => of.Amount < 0)) complain($"The player is in debt: {owned}.");
        if (owned.Level > last.Level && things.Coins >= before.Coins) complain($"A level was free: {last}, then {owned}.");
        if ((things.Coins < before.Coins || things.Gems < before.Gems) && state != GameState.Game && !BuysSomething(owned))
            complain($"A price bought nothing: {last}, then {owned}.");

        if (things.Items < before.Items && !IsWorkshopDone(before.Items - things.Items))
            complain($"Gear went astray: {last}, then {owned}.");
        if (things.Cards < before.Cards && owned.Stars == last.Stars) complain($"Cards bought no star: {last}, then {owned}.");
        if (things.Keys < before.Keys && !BuysSomething(owned)) complain($"A key opened nothing: {last}, then {owned}.");

        // A player without advertisements may take what they pay for at a double click's pace.
        if (state != GameState.Game && AdErrand.Ads.HasAds()) LookForDoubles(owned);

        int energy = (int)(before.Energy - things.Energy);
        if (state == GameState.Game && lastState != GameState.Game) Depart();
        isOnTheWay &= state == GameState.Game;
        if (isOnTheWay && !ServiceLocator.GetManager<ApplicationManager>().IsLoading) Arrive(energy);
        else if (energy > 0 && !IsQuickPatrol(energy)) complain($"{energy} energy went astray.");

        sawAdvertisement |= Input.MutedBy is AdBreakView || !AdErrand.Ads.HasAds();
        isWon |= BattleTest.IsInBattle && BattleTest.Outcome.ExitType == GameExitType.Win;
        bool isPayTime = state is GameState.Game or GameState.Result && lastState != GameState.Lobby;
        if (isPayTime && things.Coins > before.Coins && Period == lastPeriod) Paid(things.Coins - before.Coins);
    }

    /// <summary>
    /// A chest may still be on its way, another turn of the talents' roulette brings none, and a draw may win fewer gems than it costs.
    /// </summary>
    bool BuysSomething(Goods owned) => owned.HasMoreThan(last) || PlayerProfile.AwaitsRewards
        || GUIManager.IsPopupOpen(PopupType.LotteryPopup)
        || Objects.First<TalentsRoulette>() is { IsRolling: true };

    static bool IsWorkshopDone(long itemsGone) =>
        itemsGone == MergeView.RequiredAmount - 1 && Objects.All<MergeView>().Exists(it => it.IsMerging);

    /// <summary>The second click of a double click must not be paid too.</summary>
    void LookForDoubles(Goods owned)
    {
        if (owned == last) return;
        var gain = owned.Things.GainSince(last.Things);
        bool isPure = gain != default && last.Things.GainSince(owned.Things) == default && owned with { Things = last.Things } == last;

        // In the album, one entry pays as much as the next.
        bool isAlbum = GUIManager.IsPopupOpen(PopupType.CollectionPopup);
        int claimed = Claimed;
        if (isPure && !isAlbum && (gain, claimed) == (lastGain.Haul, lastGain.Claimed) && now - lastGain.Time < DoubleClick)
            complain($"{gain} came twice.");
        lastGain = isPure ? (gain, claimed, now) : default;
    }

    static bool IsQuickPatrol(int cost) => cost == AutoModePopup.QuickPatrolEnergy && GUIManager.IsPopupOpen(PopupType.AutoModePopup);

    void Depart()
    {
        (isOnTheWay, resumes) = (true, hadRun && CurrentRun.Controller.HasLoadedLevelData);
        if (resumes && pay.Count > 0) complain("A battle that had paid was continued.");
        if (isWon && pay.Count == 0) complain("A victory paid nothing.");
        pay.Clear();
        isWon = sawAdvertisement = false;
    }

    /// <summary>The price is taken when the battle stands.</summary>
    void Arrive(int cost)
    {
        isOnTheWay = false;
        bool wasRefilled = RefillTime != lastRefill;
        bool isFree = (resumes && cost <= 0) || IsEscort
            || (cost == 0 && PlayerProfile.GetModelController<LandsModelController>().LandsCount == 1);
        if (!isFree && !wasRefilled && cost != Departure.EnergyCost) complain($"The way into a battle cost {cost} energy.");
    }

    void Paid(long coins)
    {
        pay.Add(coins);
        bool isDoubling = pay.Count == 2 && coins == pay[0] && sawAdvertisement;
        if (pay.Count > 1 && !isDoubling) complain($"A battle paid {string.Join(" and ", pay)}.");
    }
}
