using ActionKit;

namespace Game;

/// <summary>A buff that the registry does not take: whoever holds it applies and cancels it.</summary>
public abstract class DirectBuff : Buff
{
    Action? undo;

    public abstract void ApplyBuff(Character character);

    /// <summary>Takes back exactly what was added, wherever that still exists.</summary>
    public void CancelBuff()
    {
        undo?.Invoke();
        undo = null;
    }

    protected void Add<T>(T? target, float amount, Action<T, float> add) where T : Component
    {
        if (target is null) return;

        add(target, amount);
        undo += () =>
        {
            if (target.IsLive()) add(target, -amount);
        };
    }

    /// <summary>The held ones, then the initial ones; a weapon that is both comes twice.</summary>
    protected static List<Weapon> WeaponsOf(Character character)
    {
        var handlers = character.GetAll<WeaponHandler>();
        var held = handlers.Select(handler => handler.CurrentWeapon);
        return [.. held.Concat(handlers.Select(handler => handler.OwnInitialWeapon())).OfType<Weapon>()];
    }
}

/// <summary>More experience from everything.</summary>
public sealed class LeveledCharacterXPBuff : DirectBuff
{
    public float MultiplierBonus;

    public override void ApplyBuff(Character character) =>
        Add(character.Get<LeveledCharacter>(), MultiplierBonus, (levels, amount) => levels.XPMultiplier += amount);
}

/// <summary>A wider magnet, by a share of its radius.</summary>
public sealed class PickupsAttractBuff : DirectBuff
{
    public float AttractBuff;

    public override void ApplyBuff(Character character)
    {
        if (character.Get<CharacterAttractPickups>() is { } magnet)
            Add(magnet, magnet.Radius * AttractBuff, (target, amount) => target.Radius += amount);
    }
}

/// <summary>Faster projectiles.</summary>
public sealed class ProjectileSpeedBuff : DirectBuff
{
    public float ProjectileSpeedBonus;

    public override void ApplyBuff(Character character)
    {
        foreach (var weapon in WeaponsOf(character).OfType<ProjectileWeapon>())
            Add(weapon, ProjectileSpeedBonus, (target, amount) => target.SpeedMultiplier += amount);
    }
}

/// <summary>Harder hits, by a share of each weapon's damage.</summary>
public sealed class WeaponDamageBuff : DirectBuff
{
    public float DamageBuff;

    public override void ApplyBuff(Character character)
    {
        // Writing the damage of a weapon that has none of its own would make it harmless.
        var bonuses = WeaponsOf(character).FindAll(weapon => weapon.OverridesDamage)
            .ConvertAll(weapon => (weapon, weapon.Damage * DamageBuff));
        foreach (var (weapon, bonus) in bonuses) Add(weapon, bonus, (target, amount) => target.Damage += amount);
    }
}
