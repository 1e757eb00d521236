/*
 * Checks the timing of a bare Weapon: bursts, pauses, held and tapped triggers, magazines and
 * reloads. The constructor subscribes two lists to Shot and StateChanged; the tests press, let
 * time run, and compare what the lists or their own listeners recorded. Presses take effect in
 * later frames, so nothing is to be expected before Play.
 */
using static ActionKit.WeaponState;

namespace ActionKit.Tests;

public class WeaponTests : EngineTest
{
    readonly Weapon weapon = Objects.New("Weapon").Add(new Weapon { TimeBetweenUses = 0.5f });
    /// <summary>
    /// Holds what Shot reports, the shots still to come in the burst: 2, 1, 0 for three.
    /// </summary>
    readonly List<int> shots = [];
    readonly List<WeaponState> states = [];

    public WeaponTests()
    {
        weapon.Shot.Add(shots.Add);
        weapon.StateChanged.Add(states.Add);
    }

    [Fact]
    public void A_tap_is_one_whole_burst_in_later_frames_and_none_while_time_stands()
    {
        (weapon.BurstMode, weapon.DelayBeforeUse, Clock.Scale) = (true, 0.1f, 0);
        weapon.Tap();
        Play(1);
        Assert.Empty(states);

        Clock.Scale = 1;
        Play(3);
        Assert.Equal([2, 1, 0], shots);
        Assert.Equal([Start, DelayBeforeUse, Use, DelayBetweenUses, Stop, Idle], states);
    }

    [Fact]
    public void Taps_during_the_pause_are_served_once_when_it_ends()
    {
        for (int i = 0; i < 4; i++)
        {
            weapon.Tap();
            Play(0.1f);
        }
        Assert.Single(shots);
        Play(3);
        // The first tap fires at once; the three during the pause of 0.5 s count as one.
        Assert.Equal(2, shots.Count);
    }

    [Fact]
    public void A_brain_that_keeps_pressing_fires_no_late_shot_after_letting_go()
    {
        weapon.Automatic = false;
        for (int i = 0; i < 7; i++)
        {
            weapon.InputStart();
            Play(0.1f);
        }
        weapon.InputStop();
        Play(2);
        // Shots fall at 0 and 0.5 s. The press at 0.6 would have to wait until 1, but the release
        // at 0.7 drops it.
        Assert.Equal(2, shots.Count);
    }

    /// <summary>
    /// With the first shot at 0, 10 / 0.07 = 142.9 gives 143. A burst of 3 takes 0.26 + 2 * 0.013 =
    /// 0.286 s, so 35 bursts make 105. The 429 shots outnumber the 300 frames at 30 a second, so
    /// one frame may have to fire several. A magazine size of 0 sets no limit.
    /// </summary>
    [Theory]
    [InlineData(0.07f, 1, 1, 0, 143)]
    [InlineData(0.07f, 3, 1, 0, 429)]
    [InlineData(0.26f, 1, 3, 0, 105)]
    [InlineData(0.07f, 1, 1, 5, 40)]
    public void The_rate_of_fire_is_the_same_at_any_frame_rate(float pause, float multiplier, int burst, int magazine, int expected)
    {
        foreach (int frames in (int[])[30, 144])
        {
            // Declared inside the loop, because the first weapon stays pressed and fires on during
            // the second pass.
            int count = 0;
            var held = Objects.New("Held").Add(new Weapon
            {
                TimeBetweenUses = pause, FireRateMultiplier = multiplier, BurstMode = true, BurstLength = burst, BurstInterval = 0.013f,
                UsesMagazine = true, MagazineSize = magazine, AutoReload = true,
            });
            held.Shot.Add(_ => count++);
            held.InputStart();
            Play(10, 1f / frames);
            Assert.Equal(expected, count);
        }
    }

    [Fact]
    public void An_empty_weapon_waits_for_the_order_to_reload_and_then_fires_on()
    {
        List<float> remaining = [];
        weapon.UsesMagazine = true;
        weapon.SetMagazine(2, refill: true);
        weapon.ReloadProgress.Add(progress => remaining.Add(progress.Remaining));
        // The magazine is full, so this order starts no reload and reports no progress.
        weapon.Reload();
        weapon.InputStart();
        Play(5);
        Assert.Equal((2, ReloadNeeded, 0), (shots.Count, weapon.State, remaining.Count));

        states.Clear();
        weapon.Reload();
        Play(0.5f);
        // A refill during a reload loads nothing yet. The reload then brings the new 3, and the
        // shot after it leaves 2.
        weapon.SetMagazine(3, refill: true);
        Assert.Equal(0, weapon.Loaded);
        Assert.Equal(0.5f, remaining[^1], 0.02f);

        Play(0.6f);
        Assert.Equal([ReloadStart, Reload, ReloadStop, Start, Use, DelayBetweenUses], states);
        Assert.Equal(2, weapon.Loaded);
    }

    [Fact]
    public void A_reload_ordered_inside_the_event_is_told_to_every_listener_in_order()
    {
        List<WeaponState> heardLast = [];
        (weapon.UsesMagazine, weapon.MagazineSize, weapon.BurstMode) = (true, 2, true);
        weapon.StateChanged.Add(state => { if (state == ReloadNeeded) weapon.Reload(); });
        weapon.StateChanged.Add(heardLast.Add);
        weapon.Tap();
        Play(2);

        // The magazine of 2 shortens the burst of 3, so the countdown starts at 1.
        Assert.Equal([1, 0], shots);
        // ReloadStart, raised while ReloadNeeded is still being told, must wait until the last
        // listener has heard that.
        Assert.Equal([Start, Use, ReloadNeeded, ReloadStart, Reload, ReloadStop, Idle], heardLast);
    }
}
