/*
 * Enters real battles and checks that the robot arrives with the right numbers, gun effects and
 * controls, and that healing, dying and revival work on it. The base class is told not to enter a
 * battle, because the choice of robot, equipment or land has to be made before EnterBattle builds
 * the robot. Tests that measure damage or healing clear the field first, so that enemies do not
 * disturb the numbers.
 */
using ActionKit;
using Content;

namespace Game.Tests;

public class RobotSetUpTests() : BattleTest(enter: false)
{
    public static TheoryData<RobotNameType> Robots => [.. RobotTemplates.All];

    /// <summary>
    /// Looked up at each use, since the robot and its weapon exist only once a battle has been
    /// entered.
    /// </summary>
    static Weapon Gun => Robot.Require<WeaponHandler>().CurrentWeapon!;

    [Theory]
    [InlineData(FirstLand), InlineData(GameLocations.Endless), InlineData("escort-1")]
    public void A_careful_robot_gets_back_a_tenth_of_its_health_in_a_minute_and_makes_no_fuss_of_it(string location)
    {
        const int Seconds = 12;
        EnterBattle(location);
        ClearField();
        Robot.Health!.Damage(50);
        Play(1);
        float hurt = Robot.Health.Current;
        int announced = 0;
        // The robot's own feedback is replaced by a counter, so a heal that was announced would
        // show up as a number above 0.
        Robot.Require<CharacterHealEventListener>().HealFeedback =
            BattleSetup.Place(new FeedbackPlayer(new InvokeFeedback(_ => announced++)));
        Play(Seconds, 0.05f);
        // Ten health a minute makes 2 in 12 seconds, with 0.2 of leeway for the moment at which
        // measuring starts.
        Assert.Equal(10 * Seconds / 60f, Robot.Health.Current - hurt, 0.2f);
        Assert.Equal(0, announced);
    }

    [Theory, MemberData(nameof(Robots))]
    public void Each_robot_comes_with_its_numbers_and_shoots_by_itself_beyond_one_magazine(RobotNameType type)
    {
        Controller<LoadedLevelModelController>().SetRobot(type);
        EnterBattle(FirstLand);
        Assert.Equal($"{type}", Robot.Object.Name);
        var (stats, table) = (type.GetCurrentCommonStats(), Manager<VehicleManager>().GetRobotStats(type));
        // The magazine is compared with the first level of the table, while damage and rate of
        // fire come from the current stats.
        int magazine = table.Levels[0].CommonStats.MagazineSize;
        Assert.Equal((stats.Health, stats.MovementSpeed), (Robot.Health!.Maximum, Robot.Require<MovementAbility>().WalkSpeed));
        Assert.Equal(table.DetectionRadius, Robot.Require<SteerableAutoAim>().Radius);
        // The ring's size is a diameter, hence twice the detection radius.
        Assert.Equal(2 * table.DetectionRadius, Robot.Object.Find("Ring")!.Require<TargetIndicator>().RadialSize);
        // The weapon in hand and the initial one are both checked, so neither may keep the numbers
        // of its template.
        foreach (var gun in (Weapon[])[Gun, Robot.Require<WeaponHandler>().InitialWeapon!])
            Assert.Equal((stats.DamagePerShot, stats.RateOfFire, magazine), (gun.Damage, gun.TimeBetweenUses, gun.MagazineSize));

        ClearField();
        int hits = 0;
        var place = Robot.Transform.Position;
        // The dummy has enough health to outlast the test and stands about 4.2 away, 3 along each
        // axis.
        var dummy = Cast.Spawn(() => Cast.Enemy(health: 1e6f, radius: 1), place.X + 3, place.Z - 3);
        dummy.Health!.Hit.Add(_ => hits++);
        // Else the hits would push it out of reach.
        dummy.Freeze();
        // More hits than one magazine holds can't come without a reload. With a magazine of 10 the
        // wait ends at the 14th hit.
        PlayUntil(() => hits > magazine + 3, mostSeconds: 20);
    }

    [Theory, MemberData(nameof(Robots))]
    public void Each_figure_lands_once_in_its_salute(RobotNameType type)
    {
        int landings = 0;
        var moves = RobotModels.Of(type).Require<Animator>();
        // The counter listens before the salute is triggered. Three seconds are then played to the
        // end, so that a second landing would be noticed.
        moves.On("Land", () => landings++);
        moves.SetTrigger("Salute");
        Play(3);
        Assert.Equal(1, landings);
    }

    /// <summary>
    /// Two fire items give the gun both effects. Fire with poison gives 0 and not 1, so neither of
    /// the two wins.
    /// </summary>
    [Theory, InlineData(StatusEffectType.Fire, 2), InlineData(StatusEffectType.Poison, 0)]
    public void Effects_of_equipment_reach_the_gun_unless_they_are_of_different_kinds(StatusEffectType second, int expected)
    {
        var equipment = Manager<EquipmentManager>();
        var other = equipment.Config.AllRightHandWeapons[0];
        // The effect is changed in the config before the item is equipped and the battle entered,
        // so the gun is built with it.
        other.EffectData.EffectType = second;
        equipment.EquipItem(EquipmentType.LeftHandWeapon, "flamethrower", 0);
        equipment.EquipItem(EquipmentType.RightHandWeapon, other.Id, 0);
        EnterBattle(FirstLand);
        Assert.Equal(expected, Gun.Require<WeaponStatusEffectsApplier>().StatusEffects.Count);
    }

    [Fact]
    public void A_dead_robot_cannot_be_found_or_aimed_until_it_is_revived()
    {
        EnterBattle(FirstLand);
        var connector = Objects.First<ControllableAutoAimConnector>()!;
        Robot.Health!.Kill();
        // A dead robot must ignore this direction. The same call after the revival is accepted,
        // which shows that the death was the reason.
        connector.SetDirection(Vector2.UnitX);
        Assert.Equal((0, Vector2.Zero, false), State());

        // The event starts the revival, and a few steps are needed before body, aim and figure are
        // back.
        LevelBus.Raise(new LevelEvent(LevelEventKind.RespawnStarted));
        Step(3);
        connector.SetDirection(Vector2.UnitX);
        Assert.Equal((1, Vector2.UnitX, true), State());

        // Gathers three signs of life: whether a search on the players' layer finds the robot,
        // where it aims, and whether its figure is visible.
        static (int, Vector2, bool) State() => (
            PhysicsHelper.OverlapSphere(Robot.Transform.Position, 1, new Transform[4], GameLayers.Players),
            Robot.Require<SteerableAutoAim>().InputDirection, Robot.Object.Find("Figure")!.Active);
    }

    [Fact]
    public void The_keys_walk_the_robot()
    {
        EnterBattle(FirstLand);
        float start = Robot.Transform.Position.X;
        Hands.Hold(Key.D);
        Play(1);
        Assert.InRange(Robot.Transform.Position.X - start, 3, 6);
    }
}
