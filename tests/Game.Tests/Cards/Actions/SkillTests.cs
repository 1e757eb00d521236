/*
 * Follows a robot's skill from the press of its button, by key, trigger, mouse or joystick, to the
 * health that dummies lose. Most tests enter a battle with a silenced gun, so what a crowd loses
 * can be put down to the skill or card under test. Others look at the button itself: its
 * countdown, its refusals, and an aim that is dropped. The last ones cover the timers that cards
 * show, the switch for automatic fire and a button that presses itself.
 */
using ActionKit;
using Content;

namespace Game.Tests;

/// <summary>Each robot's own skill, from its button to its damage.</summary>
public sealed class SkillTests : DummyBattleTest
{
    public static TheoryData<RobotNameType> Robots => [.. RobotTemplates.All];

    /// <summary>
    /// Looked up afresh at each use, so it belongs to the battle that is running.
    /// </summary>
    static DraggableButton Button => Objects.First<DraggableButton>()!;

    [Theory]
    [MemberData(nameof(Robots))]
    public void A_skill_waits_for_its_key_and_its_card_more_than_doubles_it(RobotNameType robot)
    {
        Enter(robot);
        var crowd = Crowd(new(0, 0, 3.5f));
        // The skill is itself a held ability, and at the start the only one, which is why it can
        // be upgraded like a card.
        var skill = Assert.Single(Cards.GetAbilities());
        Assert.Equal(0, Lost(crowd, seconds: 3));

        Hands.Tap(Key.Q);
        float first = Lost(crowd, seconds: 13);
        while (skill.CurrentLevel < skill.MaxLevel) skill.Upgrade();

        // The first use has driven them apart.
        Array.ForEach(crowd, dummy => dummy.Kill());
        crowd = Crowd(new(0, 0, 3.5f));
        Hands.Tap(Key.Q);
        float last = Lost(crowd, seconds: 13);

        TestContext.Current.TestOutputHelper?.WriteLine($"{robot}: {first} at level 1, {last} at the top");
        // The bounds hold for all robots, so a new one whose first level falls outside them fails
        // here even if its card doubles it.
        Assert.InRange(first, 150, 1500);
        Assert.True(last > 2 * first, $"{first} at level 1, but only {last} at the top.");
    }

    [Fact]
    public void A_second_hologram_bursts_besides_the_first()
    {
        Enter(RobotNameType.Rocky);
        Health[] target = [Dummy(new(0, 0, 4))];
        var skill = Cards.GetAbilities()[0];
        while (skill.CurrentLevel < skill.MaxLevel - 1) skill.Upgrade();
        Hands.Tap(Key.Q);
        float one = Lost(target, seconds: 13);
        skill.Upgrade();
        Hands.Tap(Key.Q);
        // The skill stood one level below its top for the first count, so this last level alone
        // must double the damage, to within 1 point of health.
        Assert.Equal(2 * one, Lost(target, seconds: 5), 1f);
    }

    [Theory, InlineData(5, false), InlineData(25, true)]
    public void Alfa_answers_a_heavy_hit_with_a_quake_that_costs_the_button_nothing(float damage, bool answers)
    {
        Enter(RobotNameType.Alfa);
        var crowd = Crowd(new(0, 0, 3.5f));
        Robot.Health!.Immune = false;
        Robot.Health.Damage(damage);
        // A hit of 5 must leave the crowd whole and one of 25 must hurt it. The window is short,
        // and nothing has been tapped yet, so only the answer to the hit can show.
        Assert.Equal(answers, Lost(crowd, seconds: 0.4f) > 0);

        // The tap comes right after the quake; had that used up the charge, the crowd would lose
        // nothing now.
        Hands.Tap(Key.Q);
        Assert.True(Lost(crowd, seconds: 1) > 0);
    }

    [Fact]
    public void Dred_builds_a_turret_of_every_hundred_kills()
    {
        Enter(RobotNameType.Dred);
        var crowd = Crowd(new(0, 0, 3.5f));
        // The victims die 20 to the side, away from the crowd. After 99 the crowd is still whole,
        // and the hundredth brings the turret that shoots at it.
        for (int kills = 0; kills < 99; kills++) KillOne();
        Assert.Equal(0, Lost(crowd, seconds: 2));

        KillOne();
        Assert.True(Lost(crowd, seconds: 2) > 0);

        static void KillOne()
        {
            var victim = Dummy(new(20, 0, 0));
            victim.Killer = Killer.Player;
            victim.Kill();
        }
    }

    [Fact]
    public void Only_a_press_that_comes_too_early_is_refused()
    {
        Enter(RobotNameType.Rocky);
        Hands.Tap(Key.Q);
        // The first tap finds the skill ready. The one a second later falls into its recharge, and
        // only that one may play the refusal.
        Assert.False(Button.RefusedFeedback!.IsPlaying);

        Play(1);
        Hands.Tap(Key.Q);
        Assert.True(Button.RefusedFeedback.IsPlaying);
    }

    [Theory]
    [InlineData(RobotNameType.Rocky)]
    [InlineData(RobotNameType.Miner)]
    [InlineData(RobotNameType.Jackie)]
    [InlineData(RobotNameType.Spider)]
    public void A_dragged_skill_lands_where_it_is_aimed_and_not_on_the_nearer_crowd(RobotNameType robot)
    {
        Enter(robot);
        // How far a full drag reaches: 8 for Rocky, the radius of the steerable aim for the
        // others. The second crowd stands just there, on the far side from the nearer one.
        float reach = robot == RobotNameType.Rocky ? 8 : Robot.Require<SteerableAutoAim>().Radius;
        var (near, aimedAt) = (Crowd(new(4, 0, 0)), Crowd(new(-reach, 0, 0)));

        // The finger stays down, since the mark is shown only while aiming and is gone after the
        // shot.
        Drag("Skill1", new(-200, 0), release: false);
        var mark = Robot.Object.Find("SkillAim")!;
        Assert.True(mark.Active);
        Assert.Equal(-reach, mark.Transform.LocalPosition.X, 0.01f);
        LiftFinger();

        Assert.True(Lost(aimedAt, seconds: 5) > 0);
        Assert.All(near, dummy => Assert.Equal(DummyHealth, dummy.Current));
        Assert.False(mark.Active);
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void A_pause_or_a_lost_window_drops_the_aim_and_keeps_the_charge(bool byMouse, bool losesWindow)
    {
        Enter(RobotNameType.Rocky);
        int shots = 0;
        // A tap and an aimed release are counted together, so a shot of either kind would show.
        Button.OnClick.Add(() => shots++);
        Button.OnEnd.Add(() => shots++);
        if (byMouse) Drag("Skill1", new(-200, 0), release: false);
        else Hands.Hold(Key.Q);
        Play(0.2f);

        if (losesWindow)
        {
            App.SetFocus(false);
            App.SetFocus(true);
        }
        else Hands.Tap(Key.Escape);
        Play(0.5f);
        if (byMouse) LiftFinger();
        else Hands.Release(Key.Q);
        Play(0.5f);
        // Only if the game stands still, for without the menu there is no button to press.
        if (Clock.Scale == 0) Press("hud.continue");

        Play(0.5f);

        // Letting go after the break must neither fire nor cost the charge, and the tap below
        // proves that the skill still works.
        Assert.Equal((0, true), (shots, Button.Cooldown!.Ready));
        Assert.False(Robot.Object.Find("SkillAim")!.Active);
        Hands.Tap(Key.Q);
        Assert.Equal(1, shots);
    }

    [Fact]
    public void A_flick_of_a_single_frame_lands_where_it_points()
    {
        Enter(RobotNameType.Rocky);
        // The joystick is driven directly, with one step between drag and release, so the aim has
        // a single frame to take effect.
        Button.Joystick.Press(new(Button.Joystick.TouchPoint));
        Button.Joystick.Drag(-Vector2.UnitX);
        Step();
        Button.Joystick.Release();
        Assert.Equal(-8, Robot.Object.Find("SkillAim")!.Transform.LocalPosition.X, 0.01f);
    }

    [Fact]
    public void The_button_counts_down_and_takes_no_press_meanwhile()
    {
        Enter(RobotNameType.Alfa);
        int uses = 0;
        Button.OnClick.Add(() => uses++);

        Hands.Tap(Key.Q);
        Play(2.5f);
        Hands.Tap(Key.PadLeftTrigger);
        Play(0.2f);
        // After 2.7 s the text reads 6, and the trigger pressed at 2.5 s has added no use. Another
        // 6 s on, the bar is empty, the text hidden and the same trigger works.
        Assert.Equal((1, "6", true), (uses, Button.ProgressText.Text, Button.ProgressText.Object.Active));

        Play(6);
        Assert.Equal((0, false), (Button.ProgressBar.Value, Button.ProgressText.Object.Active));
        Hands.Tap(Key.PadLeftTrigger);
        Play(0.2f);
        Assert.Equal(2, uses);
    }

    [Fact]
    public void A_turret_card_shoots_and_has_one_timer_until_it_is_removed()
    {
        Enter(RobotNameType.Rocky);
        var (crowd, turret) = (Crowd(new(0, 0, 6)), Deck.Find(CardAbilityType.CombatTurret)!);
        Assert.Empty(Objects.All<AbilityCooldownView>());

        Cards.ApplyNewAbility(turret, 1);
        Assert.False(Objects.First<AbilityCooldownView>()!.ProgressText.IsRunning);
        Cards.ApplyNewAbility(turret, 1);
        Assert.True(Lost(crowd, seconds: 2.5f) > 0);
        // The turret was taken twice, yet there is one timer: a second level joins the first one's
        // view.
        Assert.Equal("7", Assert.Single(Objects.All<AbilityCooldownView>()).ProgressText!.Text);

        Cards.ClearAbilities();
        Play(1);
        Assert.Equal(0, Lost(crowd, seconds: 2));
        Assert.Empty(Objects.All<AbilityCooldownView>());

        Cards.ApplyNewAbility(turret, 1);
        // Hidden views are counted too, so one left over from the removed card would be found
        // here.
        Assert.Single(Objects.All<AbilityCooldownView>(inactiveToo: true));
    }

    [Fact]
    public void A_weapon_that_never_leaves_counts_down_no_longer()
    {
        Enter(RobotNameType.Rocky);
        var blades = Deck.Find(CardAbilityType.DeathPropellers)!;
        // One level below the top the blades still come and go and show their seconds; the last
        // level keeps them out for good and hides the text.
        Cards.ApplyNewAbility(blades, blades.Ability.GetMaxLevel() - 1);
        Play(1);
        var seconds = Assert.Single(Objects.All<AbilityCooldownView>()).ProgressText.Object;
        Assert.True(seconds.ActiveInScene);

        Cards.ApplyNewAbility(blades, 1);
        Play(1);
        Assert.False(seconds.ActiveInScene);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Automatic_fire_has_a_switch_if_the_robot_allows_it(bool mayChange)
    {
        Enter(RobotNameType.Rocky);
        var fire = Robot.Object.Add(new SwitchableAutoShoot { AllowedToChange = mayChange });
        var toggle = Objects.Build(ToggleAutoShootButton.Build).InChildren<Button>(inactiveToo: true)!;
        Assert.Equal(mayChange, toggle.Object.Active);

        // Raised by hand, so it reaches the handler even when the button is hidden. Fire starts
        // switched on: it goes off if change is allowed and stays on if not.
        toggle.Clicked.Raise();
        Assert.Equal(!mayChange, fire.AutoShootEnabled);
    }

    [Fact]
    public void A_button_that_presses_itself_begins_empty_and_follows_the_reload_card()
    {
        Enter(RobotNameType.Rocky);
        var auto = Button.Object.Add(new AutoUseDraggableButton
        {
            KnobImage = Button.KnobImage, ProgressBar = Button.ProgressBar, ProgressText = Button.ProgressText,
        });
        int uses = 0;
        auto.OnClick.Add(() => uses++);
        auto.Initialize(Robot, new() { Refill = 10 }, "skills/clone", CancellationToken.None);

        Play(2);
        Cards.AbilitiesReloadModifier = 0.5f;
        Play(3);
        Assert.Equal(0, uses);
        Play(6);
        // With a refill of 10 and no shortening, 11 s would hold one use. Two show that the halved
        // recharge counts although it came 2 s into the first.
        Assert.Equal(2, uses);
    }
}
