/*
 * Checks how shooting and the on-screen controls are switched. One test lets auto shoot work the
 * button of the input manager and disturbs it by a manual release, an unpause event and the
 * target's death, in that order. The other switches controls by type and looks at which objects
 * stay active.
 */
using ActionKit;

namespace Game.Tests;

public class ControlTests : EffectsTest
{
    [Theory, InlineData(true), InlineData(false)]
    public void Auto_shoot_follows_the_target_and_a_pause_ends_it_only_if_it_may_change(bool mayChange)
    {
        var input = Objects.New("Input").Add<InputManager>();
        Cast.Spawn(() => Cast.Player().With(new CharacterAutoAim { TargetLayers = Cast.Enemies }).As(out CharacterAutoAim aim)
            .With(new SwitchableAutoShoot { AutoAim = aim, AllowedToChange = mayChange }));
        int presses = 0;
        // Counts presses rather than changes, so the release of the button does not add to the
        // number.
        input.ShootButton.Changed.Add(() => presses += input.ShootButton.State == ButtonState.ButtonDown ? 1 : 0);
        var enemy = Enemy(z: 4);
        Play(1);
        Assert.Equal((1, true), (presses, input.ShootButton.IsHeld));

        input.ReleaseShoot();
        Play(0.3f);
        Assert.True(input.ShootButton.IsHeld);
        // The target is still alive here, so a release can come from the event alone.
        LevelBus.Raise(new LevelEvent(LevelEventKind.UnPause));
        Play(0.3f);
        Assert.Equal(!mayChange, input.ShootButton.IsHeld);
        enemy.Health!.Kill();
        Play(0.3f);
        Assert.False(input.ShootButton.IsHeld);
    }

    [Fact]
    public void Controls_are_shown_by_type_and_of_two_only_the_first()
    {
        SceneObject[] all = [Objects.New("Stick"), Objects.New("Spare"), Objects.New("Skill")];
        var controls = Objects.New("Controls").Add(new ControlsManager
        {
            ControlsObjects =
            [
                new(PlayerControlsType.Movement, all[0]), new(PlayerControlsType.Movement, all[1]),
                new(PlayerControlsType.UseSkill, all[2]),
            ],
        });

        // Spare shares its type with Stick and comes second, so neither this call nor a call by
        // type touches it.
        controls.SetAllControlsActive(false);
        controls.SetControlActiveByType(PlayerControlsType.UseSkill, true);
        controls.SetControlActiveByType(PlayerControlsType.Shooting, true);

        Assert.Equal([false, true, true], all.Select(control => control.Active));
    }
}
