using Game;

namespace Harness;

/// <summary>The level of the robot with which players come to each land.</summary>
public static class LandLevels
{
    /// <summary>The stars that his robots have by then, give or take one.</summary>
    const int Stars = 2;

    public static readonly IReadOnlyDictionary<string, int> ByLocation = new OrderedDictionary<string, int>
    {
        ["forest"] = 1, ["desert"] = 8, ["graveyard"] = 12, ["arctic"] = 15, ["inferno"] = 18,
        ["city"] = 20, ["forest-2"] = 22, ["desert-2"] = 24, ["graveyard-2"] = 25, ["inferno-2"] = 27,
    };

    /// <summary>Whoever has so many has epic gear.</summary>
    const int EpicTalents = 12;

    /// <summary>And who has so many, a whole set.</summary>
    const int SetTalents = 16;

    /// <summary>Levels of talents by then. Whoever has some also wears gear.</summary>
    static readonly Dictionary<string, int> talents = new()
    {
        ["inferno"] = 3, ["city"] = 6, ["forest-2"] = 9, ["desert-2"] = 12, ["graveyard-2"] = 16, ["inferno-2"] = 20,
    };

    /// <summary>The best robot that one has by then.</summary>
    public static RobotNameType RobotFor(string land) => land switch
    {
        "forest" or "desert" or "graveyard" or "arctic" => RobotNameType.Rocky,
        "inferno" or "city" => RobotNameType.Spectre,
        _ => RobotNameType.Spider,
    };

    /// <summary>Gives a fresh profile what one has who has just reached the land: level, cards, stars, gear and talents.</summary>
    /// <param name="isBare">Without stars, gear and talents.</param>
    public static void Reach(string land, bool isBare = false)
    {
        var robots = PlayerProfile.GetModelController<RobotsModelController>();
        var lands = PlayerProfile.GetModelController<LandsModelController>();
        for (int level = 1; level < ByLocation[land]; level++) robots.IncreaseRobotLevel();
        foreach (string _ in ByLocation.Keys.TakeWhile(earlier => earlier != land)) lands.OpenNewLand();
        if (isBare || !talents.TryGetValue(land, out int learnt)) return;

        foreach (var robot in new[] { RobotNameType.Rocky, RobotFor(land) }.Distinct()) robots.IncreaseAbilityStars(robot, Stars);
        TalentType[] liked = [TalentType.RobotDamage, TalentType.RobotHealth, TalentType.AbilityDamage];
        for (int i = 0; i < learnt; i++) TalentsManager.ChangeLevel(liked[i % liked.Length], 1);
        Wear(learnt < EpicTalents ? RarityType.Rare : RarityType.Epic, isSet: learnt >= SetTalents);
    }

    /// <param name="isSet">Otherwise of another family in each slot.</param>
    public static void Wear(RarityType rarity, bool isSet = false)
    {
        var gear = ServiceLocator.GetManager<EquipmentManager>();
        foreach (var (family, slot) in EquipmentConfig.Slots.Index())
            PutOn(gear.Config.AllEquipments.Where(item => item.Type == slot && item.Rarity == rarity).ElementAt(isSet ? 0 : family));
    }

    public static void PutOn(EquipmentItem item)
    {
        var gear = ServiceLocator.GetManager<EquipmentManager>();
        gear.AddItemTo(item.Id);
        gear.EquipItem(item.Type, item.Id, elementIndex: 0);
    }
}
