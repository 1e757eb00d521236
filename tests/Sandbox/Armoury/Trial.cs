using System.Reflection;
using Game;

namespace Sandbox;

/// <summary>One thing to try on the crowd: a template, and the one record that suits it.</summary>
public sealed class Trial
{
    public required string Name;
    public required AssetRef<Template> Template;
    /// <summary>Seconds between uses.</summary>
    public required float Every;

    public DamageVolley? Spots;
    public SpinningWeaponData? Blades;
    public ProjectileWeaponData? Weapon;

    public static List<Trial> ReadAll()
    {
        // Some trials are of a kind that stands on the shelf, and only loaded code is searched for kinds.
        Assembly.Load("Shelf");
        string file = Path.Combine(AppContext.BaseDirectory, "Armoury", "trials.json");
        return ConfigJson.Read<List<Trial>>(File.ReadAllText(file), "trials.json");
    }

    /// <summary>A robot's skill without its robot.</summary>
    public static SceneObject AirStrike()
    {
        var (launcher, strategy) = SkillWeapons.AirStrike();
        var performer = new ProjectileWeaponAbilityPerformer
        {
            Weapon = launcher.Require<ProjectileWeapon>(), ShotStrategy = strategy, Indicator = new EmptyIndicator(),
            MaxDistanceStrategy = new ConstMaxDistance { MaxDistance = 6 },
        };
        return launcher.With(new AbilityQuickPerformInputHandler { AbilityPerformer = performer });
    }

    /// <summary>Sets up an object made from the template as a card would, and gives what uses it once.</summary>
    public Action Arm(SceneObject made)
    {
        if (Spots?.Clone() is { } volley)
        {
            var spawner = made.Require<DamageSpotsSpawner>();
            spawner.Initialize();
            return () => spawner.Spawn(volley, Vector3.Zero);
        }
        if (Blades is { } ring) return () => made.Require<SpinningWeapon>().SpawnSpinningObjects(ring);

        var weapon = made.Require<Weapon>();
        new WeaponConfiguratorWrapper().Configure(weapon, Weapon?.Clone());
        if (made.Get<AbilityQuickPerformInputHandler>()?.AbilityPerformer is { } performer)
        {
            performer.Initialize();
            return performer.QuickPerform;
        }
        return () =>
        {
            weapon.FireOnce();
        };
    }
}
