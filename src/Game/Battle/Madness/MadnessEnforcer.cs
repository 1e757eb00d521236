/*
 * Switches the special rules of a battle on and off. Apply notes a modifier in a dictionary and
 * runs the enabling half of its pair from SwitchesOf; DisableAll later runs the other half. The
 * dictionary is the state they share: a missing key was never applied, true means acting, false
 * means ended. Storm, snipers and worms are endless coroutines that spawn through SpawnContext,
 * while the others flip a switch or spawn once.
 */
using System.Collections;
using ActionKit;

namespace Game;

/// <summary>Makes each modifier of madness happen, and ends it. One that has ended never comes back in that battle.</summary>
public sealed class MadnessEnforcer : Script
{
    const TierType HazardTier = TierType.Tier3;

    public EnemySpawnContext SpawnContext = null!;
    public InputManager InputManager = null!;
    public DarknessOverlay Darkness = null!;

    /// <summary>Rides on the robot while its controls are inverted.</summary>
    public SceneObject? VertigoSign;

    /// <summary>Hazards that come at once.</summary>
    public int StormBatch = 1, SniperBatch = 1;

    /// <summary>Seconds before each batch.</summary>
    public float StormCooldown = 4, SniperCooldown = 4;

    /// <summary>Seconds before each worm.</summary>
    public int WormCooldown = 4;

    /// <summary>The templates of the hazards.</summary>
    public List<EnemyTypeTemplatePair> ExtendedEnemies = [];

    /// <summary>Every modifier that was ever applied, and whether it still acts.</summary>
    readonly Dictionary<MadnessModifier, bool> applied = [];

    /// <summary>
    /// Once Terminate clears this, Apply ignores every request without an error.
    /// </summary>
    bool canApply = true;

    /// <summary>
    /// A lazy query over the live dictionary: each enumeration sees the state of that moment.
    /// </summary>
    public IEnumerable<MadnessModifier> ActiveModifiers => applied.Where(entry => entry.Value).Select(entry => entry.Key);

    public List<EnemyTypeTemplatePair> GetExtendedEnemies() => ExtendedEnemies;

    public void Apply(MadnessModifier modifier)
    {
        // TryAdd also fails for a key whose value is false, so Storm applied, ended by DisableAll
        // and applied again stays off.
        if (canApply && applied.TryAdd(modifier, true)) SwitchesOf(modifier).Enable();
    }

    public void DisableAll()
    {
        // The spawning loops have no end of their own; left running, they would refill the field
        // after KillHazards.
        StopAll();
        // The copy is needed because the loop changes the very values that the query filters by.
        foreach (var modifier in ActiveModifiers.ToList())
        {
            applied[modifier] = false;
            SwitchesOf(modifier).Disable();
        }
    }

    /// <summary>Ends all modifiers and accepts no more.</summary>
    public void Terminate()
    {
        DisableAll();
        canApply = false;
    }

    public void EnableDarkness() => Darkness.FadeIn();
    public void DisableDarkness() => Darkness.FadeOut();

    public void EnableStorm() => Run(KeepSpawning(ConcreteEnemyType.StormHazard, StormBatch, StormCooldown));
    public void EnableSnipers() => Run(KeepSpawning(ConcreteEnemyType.SniperHazard, SniperBatch, SniperCooldown));
    public void EnableWorms() => Run(KeepSpawning(ConcreteEnemyType.WormHazard, batch: 1, WormCooldown));
    public void EnableNemesis() => SpawnContext.SpawnHazard(ConcreteEnemyType.Nemesis, HazardTier);

    public static void EnableKamikaze() => ServiceLocator.GetManager<PickableItemsManager>().EnableSuicideBombing = true;
    public static void DisableKamikaze() => ServiceLocator.GetManager<PickableItemsManager>().EnableSuicideBombing = false;

    public void EnableVertigo()
    {
        // Set before the check for a robot, so the controls are inverted even when there is none
        // to carry the sign.
        InputManager.InvertInput = true;
        if (LevelManager.Player is not { } robot) return;
        VertigoSign?.SetParent(robot.Object, keepWorld: false);
        VertigoSign?.Active = true;
    }

    public void DisableVertigo()
    {
        InputManager.InvertInput = false;
        VertigoSign.Live()?.Active = false;
    }

    /// <summary>
    /// Takes hazards of every kind, whichever modifier ends. That suits DisableAll, which ends them
    /// all together.
    /// </summary>
    public static void KillHazards()
    {
        foreach (var hazard in Objects.All<EnemyTypeMarker>().FindAll(marker => marker.IsHazard())) hazard.Object.Active = false;
    }

    (Action Enable, Action Disable) SwitchesOf(MadnessModifier modifier) => modifier switch
    {
        MadnessModifier.Darkness => (EnableDarkness, DisableDarkness),
        MadnessModifier.Storm => (EnableStorm, KillHazards),
        MadnessModifier.Kamikaze => (EnableKamikaze, DisableKamikaze),
        MadnessModifier.Nemesis => (EnableNemesis, KillHazards),
        MadnessModifier.Vertigo => (EnableVertigo, DisableVertigo),
        MadnessModifier.Snipers => (EnableSnipers, KillHazards),
        MadnessModifier.Wormageddon => (EnableWorms, KillHazards),
        _ => throw new ArgumentOutOfRangeException(nameof(modifier), modifier, "Expected a modifier with rules."),
    };

    /// <summary>
    /// Waits first, then spawns: a cooldown of 4 with a batch of 1 gives one hazard at about 4, 8
    /// and 12 seconds after the start.
    /// </summary>
    IEnumerator KeepSpawning(ConcreteEnemyType hazard, int batch, float cooldown)
    {
        var pause = Wait.Seconds(cooldown);
        while (true)
        {
            yield return pause;
            for (int i = 0; i < batch; i++) SpawnContext.SpawnHazard(hazard, HazardTier);
        }
    }
}
