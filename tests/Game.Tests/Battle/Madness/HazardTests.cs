/*
 * Builds a hazard with a gun and a touching part and checks that ConfigureWeapon gives both their
 * damage from the madness settings. Base health of 300 times the modifier's 0.1 makes 30 for each,
 * read after one step.
 */
using ActionKit;

namespace Game.Tests;

public class HazardTests : EffectsTest
{
    [Fact]
    public void A_hazards_gun_and_touch_hit_for_their_share_of_the_robots_health()
    {
        var modifier = Enum.GetValues<MadnessModifier>()[1];
        AddManager(new MadnessManager { Config = { Modifiers = [new() { Type = modifier, BaseDamageMultiplier = 0.1f }] } })
            .SetBaseDamage(default(CommonStats) with { Health = 300 });
        var hazard = Cast.Spawn(() => Cast.Enemy()
            .With(new WeaponHandler { InitialTemplate = new(Gun) }).As(out WeaponHandler handler)
            .Holding(Objects.New("Spikes").With(new TouchDamage()).As(out TouchDamage spikes))
            .With(new ConfigureWeapon { ReferenceModifier = modifier, TargetWeaponHandler = handler, TargetDamageArea = spikes }));
        Step();

        Assert.Equal((30, 30), (Held(hazard).Damage, hazard.Object.Find("Spikes")!.Require<TouchDamage>().MaxDamage));
    }
}
