using Game;
using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Harness;

/// <summary>All that a player can get for a price.</summary>
public readonly record struct Goods(Haul Things, int Level, int Talents, int Robots, int Trophies)
{
    public static Goods Owned => new(
        Haul.Owned,
        GetModelController<RobotsModelController>().GetGlobalLevel(),
        GetManager<TalentsManager>().GetPlayerLevel(),
        GetManager<VehicleManager>().UnlockedRobots.Count(),
        GetModelController<PathToFameModelController>().TrophyCount);

    /// <summary>False while the managers are made anew, behind the loading screen.</summary>
    public static bool CanBeCounted => TryGetManager(out ProgressManager? _) && TryGetManager(out TalentsManager? _)
        && TryGetManager(out VehicleManager? _);

    public bool HasMoreThan(Goods before) => Things.GainSince(before.Things) != default
        || Level > before.Level || Talents > before.Talents || Robots > before.Robots || Trophies > before.Trophies;

    public override string ToString() => $"{Things}, level {Level}, {Talents} talents, {Robots} robots, {Trophies} trophies";
}
