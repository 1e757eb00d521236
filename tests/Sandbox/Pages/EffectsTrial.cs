/*
 * Puts status effects on enemies, either laid straight onto a still parade or shot into a crowd by
 * the robot's gun. Both ways call Install first, because the effects work through the manager that
 * it registers. A shooting page may also give the robot a set bonus, which is applied in the
 * background while the fight already runs.
 */
using Game;

namespace Sandbox;

/// <summary>Status effects and exploding kills on a crowd.</summary>
public static class EffectsTrial
{
    static readonly StatusEffectType[] Types =
        [StatusEffectType.Fire, StatusEffectType.Poison, StatusEffectType.Shock, StatusEffectType.Freeze];

    /// <summary>A row for each effect and one for all that hurt, on enemies of several sizes that stand still.</summary>
    public static void Parade(Arena arena)
    {
        // A million seconds is more than eleven days, so no effect runs out while it is watched.
        const float Forever = 1e6f, RowDistance = 3.6f;
        (Template Kind, float X, float Size)[] columns =
            [(new(CommonSpider.Body), -4.4f, 1), (new(FireMage.Body), -2.2f, 1), (new(CommonSpider.Body), 3.4f, 1.6f)];
        // The last row drops the final type, Freeze, and so carries fire, poison and shock
        // together; reordering Types changes what it shows.
        StatusEffectType[][] rows = [.. Types.Select(type => new[] { type }), Types[..^1]];
        var manager = Install(arena);
        arena.AutoShoots = false;
        foreach (var (row, types) in rows.Index())
        {
            foreach (var (kind, x, size) in columns)
            {
                // Row 0 lands at z 10.44 and row 4 at -3.96.
                var enemy = arena.Spawn(kind, new(x, 0, (2.9f - row) * RowDistance));
                enemy.Object.Scaled(size);
                foreach (var type in types) manager.ApplyEffect(enemy, new() { EffectType = type, Duration = Forever }, source: null);
            }
        }
    }

    /// <summary>Shots that leave the effect, and the set bonus that spreads it, at every second kill.</summary>
    public static Page Shooting(StatusEffectType type, EquipmentSetBonusType? bonus = null) => new($"{type}".ToLowerInvariant(), arena =>
    {
        Install(arena);
        arena.Object.Add(new SteadyCrowd());
        arena.Gun.GetOrAdd<ProjectileWeaponStatusEffectApplier>().Apply([new() { EffectType = type, Damage = 2, Duration = 4 }]);
        if (bonus is { } set) Explode(arena.Robot, set).Forget();
    });

    static async Task Explode(Character robot, EquipmentSetBonusType set)
    {
        // The performer is looked up only after the bonus has been applied; without one the count
        // is left alone.
        await Assets.Load(StatusEffects.SetBonuses).GetBonusDataByType(set)!.GetBonusApplier(robot.Object).Apply();
        robot.InChildren<OnEnemyKilledActionPerformer>()?.DeathToPerform = 2;
    }

    static StatusEffectsManager Install(Arena arena)
    {
        ServiceLocator.Register(arena.Require<UpdateService>(), overwrite: true);
        ServiceLocator.AddManager(Objects.Build(StatusEffects.Manager), overwrite: true);
        return ServiceLocator.GetManager<StatusEffectsManager>();
    }
}
