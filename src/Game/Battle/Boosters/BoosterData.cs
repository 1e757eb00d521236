using ActionKit;

namespace Game;

/// <summary>What a booster does to the robot. It can be applied any number of times.</summary>
public interface IBoosterData
{
    void ApplyBoost(Character robot);
}

/// <summary>Buffs that come together.</summary>
public sealed class CharacterBuffBoosterData : IBoosterData
{
    public List<IBuff> Buffs = [];

    public void ApplyBoost(Character robot) =>
        robot.Get<CharacterBuffStats>()?.ApplyBulkBuffs(Buffs.Select(buff => buff.Clone()));
}

/// <summary>The experience that the robot lacks for its next level.</summary>
public sealed class CharacterLevelUpBoosterData : IBoosterData
{
    public void ApplyBoost(Character robot)
    {
        if (robot.Get<LeveledCharacter>() is { } levels) levels.AddXP(levels.MaxExperiencePoints - levels.ExperiencePoints);
    }
}
