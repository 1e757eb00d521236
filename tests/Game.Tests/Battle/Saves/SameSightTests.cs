/*
 * Takes a text picture of the battle with Sight, closes and reopens the battle, and expects the
 * same text again. Reach plays up to the moment that is asked for and stops the robot's fire, so
 * that the picture holds still; an offer of boosters needs no such play. Two further tests cover
 * what the text leaves out: a camera zoom under way, and a skill whose ally was still out.
 */
using ActionKit;

namespace Game.Tests;

public class SameSightTests() : BattleTest(enter: false)
{
    const string Mission = "escort-1";

    static Health? Boss => States.CurrentLivingBoss?.Get<Health>();
    static float Zoom => Objects.First<CameraStateRestorer>()!.Camera.FieldOfView;
    static BoosterChoicePopup? Offer => Objects.First<BoosterChoicePopup>();

    [Theory]
    [InlineData("forest", "crowd")]
    [InlineData("city", "crowd")]
    [InlineData("desert-2", "crowd")]
    [InlineData("graveyard-2", "boss")]
    [InlineData("inferno-2", "boss")]
    [InlineData("desert-2", "boss")]
    [InlineData("inferno", "boss")]
    [InlineData("graveyard", "offer")]
    [InlineData(Mission, "crowd")]
    [InlineData(Mission, "stop")]
    [InlineData(Mission, "call")]
    public void Whoever_closes_the_window_and_fights_on_sees_the_battle_as_he_left_it(string location, string moment)
    {
        // The mission is reached through the level that opens it, not under its own name.
        LandLevels.Reach(location == Mission ? EscortBattle.Opener : location);
        // His skill summons no ally, so it goes on counting down.
        EnterBattle(location, RobotNameType.Jackie, withBoosters: moment == "offer");
        if (moment == "offer") PlayUntil(() => Offer is { IsHidden: false });
        else Reach(moment);
        string before = Sight();

        RestartIntoBattle(waits: true);
        // A reopened battle needs this again: shots fired before the second picture would change
        // the magazine and the enemies' health.
        LetRobotFire(false);
        // Boss and offer must each be there or not be there as before. Comparing any earlier would
        // blame the save for something that is only still on its way.
        PlayUntil(() => IsInBattle && Boss is not null == (moment == "boss") && Offer is not null == (moment == "offer"));
        Assert.True(before == Sight(), $"{before}\n\n{Sight()}");
        Assert.False(moment == "offer" && GameManager.Instance!.Paused);
    }

    [Fact]
    public void A_zoom_that_had_begun_ends_where_it_would_have()
    {
        LandLevels.Reach("city");
        EnterBattle("city");
        Robot.Health!.Immune = true;
        NextWave();
        NextWave();
        // Two calls of NextWave lead to the third wave, index 2, and this jumps to 44 seconds
        // after its start, shortly before the view has widened past 43.
        Spawns.ElapsedTime = Spawns.GetWaves()[2].StartTime + 44;
        Pilot.PlayUntil(() => Zoom > 43);

        RestartIntoBattle();
        Robot.Health!.Immune = true;
        // The narrow range shows that the zoom neither began anew nor jumped to its end, 46, which
        // it must reach by 48 seconds into the wave.
        Assert.InRange(Zoom, 43, 43.5f);
        Pilot.PlayUntil(() => Spawns.ElapsedTime > Spawns.GetWaves()[2].StartTime + 48);
        Assert.Equal(46, Zoom, tolerance: 0.1f);
    }

    /// <summary>
    /// After one second the skill is still cooling down. The restart does not bring that wait back
    /// but makes the skill ready.
    /// </summary>
    [Theory, InlineData(RobotNameType.Rocky), InlineData(RobotNameType.Dred)]
    public void A_skill_whose_ally_was_still_out_is_ready_again(RobotNameType robot)
    {
        EnterBattle(FirstLand, robot);
        Hands.Tap(Key.Q);
        Play(1);
        Assert.False(Objects.First<DraggableButton>()!.Cooldown!.Ready);

        RestartIntoBattle();
        Assert.True(Objects.First<DraggableButton>()!.Cooldown!.Ready);
    }

    /// <summary>
    /// Leaves the robot immune and holding his fire. Everything that needs his shots, such as
    /// wounding the boss, therefore comes before the last line.
    /// </summary>
    void Reach(string moment)
    {
        Robot.Health!.Immune = true;
        if (moment == "boss")
        {
            ReachBoss();
            // With a maximum of 1000 this waits until fewer than 800 are left, so that a boss
            // restored at full health would be noticed.
            Pilot.PlayUntil(() => Boss!.Current < 0.8f * Boss.Maximum);
            if (Objects.First<RatEngineerConsumableHandler>() is { } engineer)
                Pilot.PlayUntil(() => engineer.GetCurrentConsumablesCost() > 6);
        }
        else Pilot.PlayUntil(() => Spawns.EntityCounter.Count >= 8 && Clock.Scale > 0);

        // A call comes after a stop, so "call" runs through this block and then the next.
        if (moment is "stop" or "call")
        {
            EscortBattle.Hasten();
            PlayUntil(() => EscortBattle.IsAtStop);
        }
        if (moment == "call")
        {
            EscortBattle.SendAway();
            EscortBattle.Hasten();
            PlayUntil(() => EscortBattle.IsWaiting);
        }
        // Two equal buffs dropped at his feet, and the time played below to pick them up, give
        // speed and fire rate something to lose.
        Objects.First<PickableItemsManager>()!.SpawnDrop([PickableItemType.SpeedFireRateBuff, PickableItemType.SpeedFireRateBuff], Robot.Transform.Position);
        Hands.Tap(Key.Q);
        Play(1.5f);
        LetRobotFire(false);
    }

    /// <summary>
    /// Enemies and devices are sorted as text, because the order in which objects are found may
    /// differ after a restart. Dead enemies are left out, and what is absent, such as cargo or an
    /// offer, gives an empty entry and not an error.
    /// </summary>
    static string Sight()
    {
        var gun = Robot.Require<WeaponHandler>().CurrentWeapon!;
        var enemies = Objects.All<EnemyTypeMarker>().FindAll(enemy => !enemy.Require<Health>().IsDead);
        var devices = Objects.All<BossPart>().Where(part => part is not MultiBossEnemyElement);
        return FormattableString.Invariant($"""
            robot: {Share(Robot.Health!)}, speed {Robot.Ability<MovementAbility>()!.WalkSpeed:0.00}
            gun: {gun.Loaded} of {gun.MagazineSize}, fire rate {gun.FireRateMultiplier:0.00}
            skill: ready in {Objects.First<BaseDraggableButton>()!.ProgressText.Text} s
            enemies: {string.Join(", ", enemies.Select(enemy => $"{enemy.Type} {Share(enemy.Require<Health>())}").Order())}
            devices: {string.Join(", ", devices.Select(device => $"{device.Object.Name} {Share(device.Require<Health>())}").Order())}
            boosters on offer: {string.Join(' ', Offer?.AllInChildren<BoosterCardUIElement>().Select(card => card.Id) ?? [])}
            ring round the cargo: {Objects.First<CargoObject>()?.IndicatorInitializer.Radius}
            """);
    }

    /// <summary>
    /// Rounds to whole numbers, so 79.6 of 100 reads "80 of 100" and tiny differences in the
    /// fractions seldom matter.
    /// </summary>
    static string Share(Health health) => FormattableString.Invariant($"{health.Current:0} of {health.Maximum:0}");
}
