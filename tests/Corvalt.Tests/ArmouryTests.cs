/*
 * Runs each sandbox trial in the armoury scene and checks its effect on the crowd there. The test
 * joins the level bus itself, collects damage events while six seconds pass, then compares them
 * with what the trial's weapon declares: spots, status effects, shrinking shots. Switching the
 * armoury off at the end must let the spots and projectiles die out.
 */
using ActionKit;
using Game;
using Sandbox;

namespace Corvalt.Tests;

public class ArmouryTests() : EngineTest(Pages.Catalogue()), IBusListener<DamageTakenEvent>
{
    readonly List<DamageTakenEvent> hits = [];

    public static TheoryData<string> Trials => [.. Trial.ReadAll().Select(trial => trial.Name)];

    void IBusListener<DamageTakenEvent>.OnBusEvent(DamageTakenEvent e) => hits.Add(e);

    [Theory, MemberData(nameof(Trials))]
    public void A_trial_hurts_the_crowd_and_leaves_no_spot_behind(string name)
    {
        var trial = Trial.ReadAll().Single(trial => trial.Name == name);
        SceneLoader.Load("sandbox/armoury");
        PlayUntil(() => Objects.First<SteadyCrowd>() is not null);
        var armoury = Objects.First<Armoury>()!;
        armoury.Choose(name);
        // Joined after the choice, so the list holds only hits from here on.
        LevelBus.Add(this);

        Play(6);

        Assert.NotEmpty(hits);
        var modules = trial.Weapon?.AdditionalModules ?? [];
        if (modules.Any(module => module is SpawnDamageableSpotModule or SpawnDamageableWhileProjectileAliveModule))
            Assert.Contains(hits, hit => hit.Instigator?.Get<DamageSpot>() is not null);
        foreach (var effect in trial.Weapon?.StatusEffects ?? [])
        {
            var effects = ServiceLocator.GetManager<StatusEffectsManager>();
            Assert.Contains(armoury.Require<Arena>().Enemies, enemy => effects.HasEffect(enemy, effect.EffectType));
        }

        // Shrinking takes time, so this waits for any one shot whose body has fallen below half
        // width.
        if (modules.Any(module => module is LifeTimeModifiersModule))
            PlayUntil(() => Objects.All<Projectile>().Exists(shot => shot.Object.Find("Body")!.Transform.LocalScale.X < 0.5f));

        armoury.Enabled = false;
        PlayUntil(() => Objects.First<DamageSpot>() is null && Objects.First<Projectile>() is null);
    }
}
