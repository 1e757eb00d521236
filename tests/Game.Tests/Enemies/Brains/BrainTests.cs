/*
 * Checks three pieces of enemy control: a timed action, a switching decision and turning towards
 * the player. Each test builds its own small cast, so no state passes between them.
 */
using ActionKit;

namespace Game.Tests;

public class BrainTests : ProfileTest
{
    [Fact]
    public void A_beat_carries_its_overshoot_over()
    {
        var beat = new AIActionDoEveryNSeconds { Delay = 0.5f };
        int beats = 0;
        beat.Action.Add(() => beats++);
        Cast.Spawn(() => Cast.Enemy().WithBrain(new BrainState("Beat", beat))).Brain!.UpdateInterval = 0.2f;
        Play(10.3f);
        // The beats fall due at 0, 0.5 and so on to 10.0, which makes 21. The brain looks only
        // each 0.2 s, so waiting anew from each late beat would stretch the gap to 0.6 s and give
        // 18.
        Assert.Equal(21, beats);
    }

    [Fact]
    public void A_switch_alternates_and_begins_anew_in_the_next_life()
    {
        var toggle = Objects.New("Enemy").Add(new AIDecisionSwitchableValue { StartValue = true });
        Assert.Equal((true, false, true), (toggle.Decide(), toggle.Decide(), toggle.Decide()));
        toggle.Object.Active = false;
        toggle.Object.Active = true;
        // After true, false, true the next answer would be false, so true shows that switching the
        // object on began the sequence again.
        Assert.True(toggle.Decide());
    }

    [Fact]
    public void Turning_to_the_player_twice_gives_the_enemy_its_own_pace_back()
    {
        Objects.New("Level").Add(new LevelManager()).Players.Add(Cast.Spawn(() => Cast.Player(), x: 5));
        var enemy = Cast.Spawn(() => Cast.Enemy());
        var (orientation, turner) = (enemy.Object.GetOrAdd<OrientationAbility>(), enemy.Object.Add<RotateTowardPlayer>());
        float pace = orientation.RotationSpeed;

        turner.StartRotate(3);
        turner.StartRotate(2);
        Step();
        // The second start replaces the first factor: twice the pace, not six times.
        Assert.Equal((2 * pace, Vector3.UnitX), (orientation.RotationSpeed, orientation.ForcedDirection));
        turner.StopRotate();
        Assert.Equal((pace, false), (orientation.RotationSpeed, orientation.ForcedRotation));
    }
}
