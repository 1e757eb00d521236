/*
 * Fills the catalogue with the spawners of damage spots. Register pairs each name with a builder,
 * and Add wraps that builder in one Template, which the three forms of the spot share. The forms
 * grow out of one another: OnDeath takes the object from Spawner and adds an invoker, and the
 * trail takes the object from OnDeath and adds a component that holds this invoker.
 */
using ActionKit;
using Game;

namespace Content;

/// <summary>
/// Every damage spot in three forms: "spots/NAME" is its spawner, for a card; "spots/NAME/on-death" leaves it where a projectile
/// dies, and "spots/NAME/trail" along a projectile's way.
/// </summary>
public static class DamageSpots
{
    public static void Register(Catalogue catalogue)
    {
        // Lightning.Chain names its burst by the same constant, so its sparks depend on this
        // entry.
        catalogue.AddTemplate(Lightning.Strike, Lightning.Sparks);
        Add(catalogue, "shell-blast", Blasts.Artillery);
        Add(catalogue, "bomb-blast", () => Blasts.Shell(WeaponStyle.Jackie));
        Add(catalogue, "rocket-blast", () => Blasts.Rocket(WeaponStyle.Spider));
        // One LandMine serves all mines: its meshes are made here, once, and Build only puts them
        // together.
        Add(catalogue, "land-mine", new LandMine(WeaponStyle.Mine).Build);
        Add(catalogue, "chain-lightning", Lightning.Chain);
        Add(catalogue, "vacuum", Fields.Vacuum);
        Add(catalogue, "aura", Auras.Build);
        Add(catalogue, "fire-pool", Fields.FirePool);
        Add(catalogue, "hologram-burst", SkillSpots.HologramBurst);
        Add(catalogue, "quake", SkillSpots.Quake);
        Add(catalogue, "crater", SkillSpots.Crater);
    }

    static void Add(Catalogue catalogue, string name, Func<SceneObject> build)
    {
        var spot = new Template(build);
        catalogue.AddTemplate($"spots/{name}", Spawner);
        catalogue.AddTemplate($"spots/{name}/on-death", OnDeath);
        catalogue.AddTemplate($"spots/{name}/trail", () => OnDeath()
            .As(out SpawnDamageableSpotInvoker invoker).With(new SpawnDamageOnLiveProjectile { SpawnInvoker = invoker }));

        SceneObject Spawner() => Objects.New($"{name} spawner")
            .With(new SimplePool()).As(out SimplePool pool).With(new DamageSpotsSpawner { DamageSpotTemplate = spot, Pooler = pool });

        SceneObject OnDeath() => Spawner().As(out DamageSpotsSpawner spawner).With(new SpawnDamageableSpotInvoker { Spawner = spawner });
    }
}
