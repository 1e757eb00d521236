using ActionKit;

namespace Game;

/// <summary>What a booster does to the robot. It can be applied any number of times.</summary>
public interface IBoosterData
{
    void ApplyBoost(Character robot);
}

/// <summary>Buffs that come together. Guns begin with full magazines, however large these are now.</summary>
public sealed class CharacterBuffBoosterData : IBoosterData
{
    public List<IBuff> Buffs = [];

    public void ApplyBoost(Character robot)
    {
        robot.Get<CharacterBuffStats>()?.ApplyBulkBuffs(Buffs.Select(buff => buff.Clone()));
        foreach (var handler in robot.AbilitiesOf<WeaponHandler>())
            if (handler.CurrentWeapon is { } gun) gun.SetMagazine(gun.MagazineSize, refill: true);
    }
}

/// <summary>The experience that the robot lacks for its next level.</summary>
public sealed class CharacterLevelUpBoosterData : IBoosterData
{
    public void ApplyBoost(Character robot)
    {
        if (robot.Get<LeveledCharacter>() is { } levels) levels.AddXP(levels.MaxExperiencePoints - levels.ExperiencePoints);
    }
}
