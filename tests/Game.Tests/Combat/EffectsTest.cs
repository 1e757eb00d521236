/*
 * Gives combat tests a scene with the game's content, an update service and the status effects
 * manager, plus builders for enemies, shots and guns. The constructor registers the managers
 * before a test body runs. Gunner spawns an armed player, Held reads its weapon, and Fire shoots
 * and then runs the clock, so a test usually calls them in that order.
 */
using ActionKit;
using Content;

namespace Game.Tests;

/// <summary>A field with the game's own status effects, and a clock that runs.</summary>
public abstract class EffectsTest : ProfileTest
{
    protected EffectsTest() : base(GameContent.Catalogue())
    {
        AddManager(new UpdateService());
        ServiceLocator.AddManager(Objects.Build(StatusEffects.Manager));
    }

    protected static StatusEffectsManager Effects => ServiceLocator.GetManager<StatusEffectsManager>();

    protected static Character Enemy(float health = 100, float x = 0, float z = 0) => Cast.Spawn(() => Cast.Enemy(health), x, z);

    protected static StatusEffectData Effect(StatusEffectType type, float damage = 0, float seconds = 3) =>
        new() { EffectType = type, Damage = damage, Duration = seconds };

    /// <summary>
    /// A trigger that deals exactly 1 damage, as the minimum equals the maximum, and only to the
    /// enemy layers.
    /// </summary>
    protected static SceneObject Shot() => Objects.New("Shot")
        .With(new SphereCollider { IsTrigger = true, Radius = 0.3f })
        .With(new TouchDamage { TargetLayers = Cast.Enemies, MinDamage = 1, MaxDamage = 1 })
        .With(new Health())
        .With(new Projectile());

    /// <summary>
    /// The pool starts with one shot, and the magazine holds 10 rounds; tests of buffs and appliers
    /// rely on these numbers.
    /// </summary>
    protected static SceneObject Gun() => Objects.New("Gun")
        .With(new SimplePool { Builder = new(Shot), Size = 1 })
        .With(new ProjectileWeapon { TimeBetweenUses = 0.2f, UsesMagazine = true, MagazineSize = 10, ReloadTime = 2 });

    /// <summary>A player that already holds its gun.</summary>
    protected static Character Gunner(Func<SceneObject>? gun = null)
    {
        var gunner = Cast.Spawn(() => Cast.Player().With(new WeaponHandler { InitialTemplate = new(gun ?? Gun) }));
        // The handler gets one frame to take up its initial gun before a test asks for it through
        // Held.
        Step();
        return gunner;
    }

    /// <summary>
    /// Read it again after a change of weapon, since it returns whatever the handler holds now. The
    /// character must have a weapon handler and a current weapon.
    /// </summary>
    protected static Weapon Held(Character character) => character.Require<WeaponHandler>().CurrentWeapon!;

    protected static void Fire(Weapon weapon, float thenWait = 0.5f)
    {
        weapon.FireOnce();
        Play(thenWait);
    }

    /// <summary>Registers a kind of boss that these effects do nothing to.</summary>
    protected static ConcreteEnemyType KnownBoss(params StatusEffectType[] immunities)
    {
        // Takes the second value of the enum, whichever that is, so tests should use the returned
        // type and not name one.
        var type = Enum.GetValues<ConcreteEnemyType>()[1];
        var provider = new BossStatsConfigProvider { Config = { FullResistance = { StatusEffects = [.. immunities] } } };
        // Initialization is run to its end here, so the boss's immunities are known when the
        // method returns.
        Finish(AddManager(new EnemyCollectionManager { Config = { TypeConfigPairs = [new() { Type = type, Config = provider }] } })
            .InitializeAsync());
        return type;
    }
}
