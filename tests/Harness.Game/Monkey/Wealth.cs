/*
 * Gives a new player a random fortune through the game's own managers and controllers. Give fills
 * the purse and the garage, then opens lands, and for All lets Finish raise what is there to its
 * end. Each draw comes from the dice of the caller, so the same seed gives the same fortune. None
 * and Old leave both player and dice untouched.
 */
using Game;
using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Harness;

/// <summary>What a random player begins with; the last two are one who has reached every end, and files of an earlier version.</summary>
public enum Wealth { None, Some, Much, All, Old }

public static class WealthExtensions
{
    static readonly RarityType[] Rarities = [RarityType.Common, RarityType.Rare, RarityType.Epic, RarityType.Legendary];

    /// <summary>To a new player in the lobby: so much that every popup has something to show.</summary>
    public static void Give(this Wealth wealth, Random dice)
    {
        if (wealth is Wealth.None or Wealth.Old) return;
        bool isMuch = wealth != Wealth.Some;
        FillPurse(isMuch, dice);
        FillGarage(isMuch, dice);
        OpenLands(isMuch, dice);
        // As many wins as battles, either 3 or 11; Finish replaces both for All.
        PlayerProgress.Totals.BattleCount = PlayerProgress.Totals.WinCount = dice.Pick(3, 11);
        CurrentRun.Controller.SetRobot(dice.Pick(Enum.GetValues<RobotNameType>()[1..]));
        // Has to come after the garage and the lands, since it works on the robots unlocked and
        // the lands opened there.
        if (wealth == Wealth.All) Finish();
        // Totals, talent levels and completed lands are written straight into the data, past their
        // controllers. So these are told of the change here, after the last such write.
        GetModelController<PlayerProgressionModelController>().MarkAsDirty();
        GetModelController<TalentsModelController>().MarkAsDirty();
        GetModelController<LandsModelController>().MarkAsDirty();
    }

    /// <summary>Nothing is left to rise or to win.</summary>
    static void Finish()
    {
        var (vehicles, robots) = (GetManager<VehicleManager>(), GetModelController<RobotsModelController>());
        robots.KeepLevel(vehicles.GetMaxLevelFromAbilitiesConfig());
        // Adds what is missing between the number of abilities and the level the robot has: with 6
        // abilities and a level of 2 it adds 4 stars. The list is copied first, as the robots are
        // changed on the way.
        foreach (var robot in vehicles.UnlockedRobots.ToList())
            robots.IncreaseAbilityStars(robot, vehicles.GetRobotAbilities(robot).Length - robots.GetMaxLevelForRobot(robot));
        // Here a talent gets its full LevelsCount, where the garage stops at least one short of
        // it.
        foreach (var talent in GetManager<TalentsManager>().AllTalents)
            GetModelController<TalentsModelController>().GetTalentData(talent.Type).Level = talent.LevelsCount;
        foreach (var land in GetModelController<LandsModelController>().Progress) land.Completed = land.MadnessCompleted = true;

        var steps = GetManager<TrophyManager>().GetSquadData();
        // Twice what the last step asks for, and set before the steps are collected, so that each
        // is within reach.
        GetModelController<PathToFameModelController>().SetTrophies(2 * steps[^1].TrophyCount);
        for (int step = 0; step < steps.Count; step++) GetModelController<PathToFameModelController>().CollectPathToFameElement(step);
        foreach (var item in GetManager<EquipmentManager>().Config.AllEquipments) GetManager<EquipmentManager>().AddItemTo(item.Id, 2);
        PlayerProgress.Totals.BattleCount = PlayerProgress.Totals.WinCount = 5000;
    }

    static void FillPurse(bool isMuch, Random dice)
    {
        var wallet = GetModelController<CurrenciesModelController>();
        // Three billion is more than an int can hold, so sums of coins are tried beyond that
        // bound.
        wallet.SetCoins(isMuch ? 3_000_000_000 : dice.Pick(5000, 200_000));
        wallet.SetGems(isMuch ? 100_000 : dice.Pick(40, 2000));
        GetModelController<EnergyModelController>().AddEnergy(500);
        GetModelController<PathToFameModelController>().SetTrophies(isMuch ? 900 : dice.Next(300));
        foreach (var chest in Enum.GetValues<ChestType>()) Prizes.Give(new Prize.Keys(chest, dice.Next(12)));
    }

    static void FillGarage(bool isMuch, Random dice)
    {
        var robots = GetModelController<RobotsModelController>();
        // The first value of the enum is left out. With much wealth every other robot is unlocked
        // and no dice are thrown for it; otherwise each has an even chance, drawn just before its
        // cards.
        foreach (var robot in Enum.GetValues<RobotNameType>().Skip(1).Where(_ => isMuch || dice.Next(2) == 0))
        {
            robots.UnlockRobot(robot);
            robots.AddRobotsCards(robot, dice.Pick(0, 30, 5000));
        }

        // Copies of one item can be merged.
        var equipment = GetManager<EquipmentManager>();
        foreach (var rarity in Rarities) Prizes.Give(new Prize.RandomEquipment(rarity, dice.Next(isMuch ? 12 : 4)));
        // Up to four times it adds 2 to 6 of one item; the same item may come up again.
        for (int kinds = dice.Next(5); kinds > 0; kinds--)
            equipment.AddItemTo(dice.Pick([.. equipment.Config.AllEquipments]).Id, dice.Next(2, 7));

        foreach (var talent in GetManager<TalentsManager>().AllTalents)
            GetModelController<TalentsModelController>().GetTalentData(talent.Type).Level = dice.Next(isMuch ? talent.LevelsCount : 3);
        foreach (var kind in GetManager<EnemyCollectionManager>().TypeConfigPairs.Where(_ => dice.Next(3) == 0))
            GetManager<BestiaryManager>().AddEnemyKill(new(TierType.Tier1, kind.Type), dice.Next(1, 50));
    }

    static void OpenLands(bool isMuch, Random dice)
    {
        int all = GetManager<LandsManager>().All.Count;
        var lands = GetModelController<LandsModelController>();
        // Completes the newest land, then opens the next, so the last one opened stays unfinished.
        // With five lands and one open, much wealth makes four rounds: four are completed and the
        // fifth is open.
        for (int left = isMuch ? all - 1 : dice.Next(1, all); left > 0; left--)
        {
            lands.Progress[^1].Completed = true;
            lands.OpenNewLand();
        }
    }

    /// <summary>
    /// Needs at least one thing to pick from, as an empty array has no element 0.
    /// </summary>
    static T Pick<T>(this Random dice, params T[] things) => things[dice.Next(things.Length)];
}
