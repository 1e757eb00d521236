using Game;
using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Harness;

/// <summary>All that a player can get for a price.</summary>
public readonly record struct Goods(Haul Things, int Level, int Talents, int Robots, int Stars, int Trophies, int Lands)
{
    public static Goods Owned => new(
        Haul.Owned,
        GetModelController<RobotsModelController>().GetGlobalLevel(),
        GetManager<TalentsManager>().GetPlayerLevel(),
        GetManager<VehicleManager>().UnlockedRobots.Count(),
        Enum.GetValues<RobotNameType>()[1..].Sum(GetModelController<RobotsModelController>().GetUnlockedAbilityStars),
        GetModelController<PathToFameModelController>().TrophyCount,
        GetModelController<LandsModelController>().LandsCount);

    /// <summary>False while the managers are made anew, behind the loading screen.</summary>
    public static bool CanBeCounted => TryGetManager(out TalentsManager? _) && TryGetManager(out VehicleManager? _);

    /// <summary>What is never spent.</summary>
    int[] Progress => [Level, Talents, Robots, Stars, Trophies, Lands];

    public bool HasMoreThan(Goods before) => Things.GainSince(before.Things) != default || before.HasFallenFrom(this);

    /// <summary>Something that is never spent has become less.</summary>
    public bool HasFallenFrom(Goods before) => Progress.Zip(before.Progress).Any(pair => pair.First < pair.Second);

    public override string ToString() =>
        $"{Things}, level {Level}, {Talents} talents, {Robots} robots with {Stars} stars, {Trophies} trophies, {Lands} lands";
}
