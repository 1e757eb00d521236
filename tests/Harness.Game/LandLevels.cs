using Game;

namespace Harness;

/// <summary>The level of the robot that each land is made for.</summary>
public static class LandLevels
{
    public static readonly IReadOnlyDictionary<string, int> ByLocation = new OrderedDictionary<string, int>
    {
        ["forest"] = 3, ["desert"] = 8, ["graveyard"] = 11, ["arctic"] = 14, ["inferno"] = 18,
        ["city"] = 22, ["forest-2"] = 27, ["desert-2"] = 28, ["graveyard-2"] = 29, ["inferno-2"] = 30,
    };

    /// <summary>Gives a fresh profile the level and the cards of one who has just reached the land.</summary>
    public static void Reach(string land)
    {
        var robots = PlayerProfile.GetModelController<RobotsModelController>();
        var lands = PlayerProfile.GetModelController<LandsModelController>();
        for (int level = 1; level < ByLocation[land]; level++) robots.IncreaseRobotLevel();
        foreach (string _ in ByLocation.Keys.TakeWhile(earlier => earlier != land)) lands.OpenNewLand();
    }
}
