/*
 * Checks that a weapon model looks straight ahead although an enemy already stands near, and turns
 * level towards the auto-aim's target once AimsAtTarget is set.
 */
namespace ActionKit.Tests;

public class WeaponModelTests : EngineTest
{
    [Fact]
    public void It_points_level_at_the_target_of_its_characters_auto_aim_only_while_told_to()
    {
        var gun = new WeaponModel();
        Cast.Spawn(() => Cast.Player().Holding(
            Objects.New("Gun").At(0, 2).With(gun), Objects.New("Sight").With(new WeaponAutoAim { TargetLayers = Cast.Enemies })));
        Cast.Spawn(() => Cast.Enemy(), x: 5);
        Step(3);
        Assert.Equal(Vector3.Forward, gun.Transform.Forward);

        gun.AimsAtTarget = true;
        Step();
        // The enemy stands at x 5, hence the plain x axis.
        Assert.Equal(0, Vector3.Distance(Vector3.UnitX, gun.Transform.Forward), 0.001f);
    }
}
