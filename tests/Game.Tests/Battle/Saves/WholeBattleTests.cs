/*
 * Sets up a full field, closes the battle, goes on and looks for anything that is missing or
 * different. The base class enters the battle with Visit and does the comparing in
 * AssertNothingIsLost; the classes below differ in what they put on the field first: a crowd, a
 * boss or a robot full of cards. A BattleMemory made before the restart is asked afterwards what
 * it can't find again. Immunity and held fire don't outlast a restart here, so they are set again
 * after it.
 */
using ActionKit;
using Content;

namespace Game.Tests;

/// <summary>
/// Plays a battle, closes it, goes on, and compares all that stands on the field. What may come back otherwise, <see cref="FieldPicture"/>
/// names.
/// </summary>
public abstract class WholeBattleTest() : BattleTest(enter: false)
{
    public static TheoryData<string> Lands => [.. LandLevels.ByLocation.Keys];

    protected static Health? Boss => States.CurrentLivingBoss?.Get<Health>();
    protected static CharacterCardsContainer Cards => Robot.Require<CharacterCardsContainer>();

    /// <summary>Enters it with a robot that neither falls nor fells anybody by itself.</summary>
    protected static void Visit(string location, RobotNameType? robot = null)
    {
        EnterBattle(location, robot);
        Robot.Health!.Immune = true;
        LetRobotFire(false);
    }

    /// <summary>
    /// Everything to compare is read before the restart, since the objects of the old battle are of
    /// no use after it.
    /// </summary>
    protected void AssertNothingIsLost()
    {
        bool hadBoss = Boss is not null, wasImmune = Robot.Health!.Immune;
        var memory = new BattleMemory();
        // A boss of several bodies is measured by the first body found, any other by himself.
        // Without a boss this is null, and the check of the place is left out.
        var place = (Objects.First<MultiBossEnemyElement>() ?? (Component?)Boss)?.Transform.Position;

        RestartIntoBattle();
        Robot.Health!.Immune = wasImmune;
        LetRobotFire(false);
        PlayUntil(() => Boss is not null == hadBoss);
        if (place is { } stood) Assert.Equal(0, Vector3.Distance(stood, Boss!.Transform.Position), tolerance: 0.5f);

        // Cards, and a boss of several bodies, are whole a little later, and until then nothing must happen.
        Clock.Scale = 0;
        // Three frames at a standstill let the rest be built while nobody moves or strikes.
        Step(3);
        var lost = memory.FindLost();
        Assert.True(lost.Count == 0, string.Join('\n', lost));
    }
}

public class WholeCrowdTests : WholeBattleTest
{
    const string Mission = "escort-1";

    [Theory, MemberData(nameof(Lands))]
    public void A_crowd_with_one_of_each_kind_comes_back_as_it_was(string land)
    {
        LandLevels.Reach(land);
        Visit(land);
        GatherCrowd();
        AssertNothingIsLost();
    }

    [Fact]
    public void So_does_an_escort()
    {
        LandLevels.Reach(EscortBattle.Opener);
        Visit(Mission);
        GatherCrowd();
        EscortBattle.CargoHealth.Current /= 2;
        AssertNothingIsLost();
    }

    [Theory, InlineData(FirstLand), InlineData(GameLocations.Endless)]
    public void So_does_madness(string land)
    {
        // Set before Visit, so that the battle is already entered in this mode.
        CurrentRun.Record.MadnessMode = true;
        Visit(land);
        Pilot.PlayUntil(() => MadnessBattle.Acting.Length > 0 && Clock.Scale > 0);
        GatherCrowd();
        AssertNothingIsLost();
    }

    [Fact]
    public void So_does_a_crowd_round_a_robot_that_lies_there()
    {
        Visit(FirstLand);
        GatherCrowd();
        // Visit made him immune, which has to end before he can be killed. AssertNothingIsLost
        // carries the lifted immunity over the restart.
        Robot.Health!.Immune = false;
        Robot.Health.Kill();
        Play(1);
        AssertNothingIsLost();
    }

    /// <summary>Each has been hit, champions have left what they leave, and whoever came now would be tougher.</summary>
    void GatherCrowd()
    {
        Pilot.PlayUntil(() => Spawns.HasEnemies && Clock.Scale > 0);
        foreach (var kind in Spawns.AllSpawnElements.OfType<EnemySpawnElement>().EnemyTypes()) Spawns.SpawnEnemy(kind, TierType.Tier1);
        foreach (var champion in Objects.All<CrumblingChampion>()) champion.Require<Health>().Kill();
        // Goes through a copy, because a hit may kill an enemy and so change the collection during
        // the loop.
        foreach (var enemy in Spawns.EntityCounter.AliveEntities.ToList()) enemy.Damage(1);
        // Lets the waves' clock run ten times as fast to get past 30 seconds sooner. It goes back
        // to 1 before anything is compared.
        Spawns.CustomTimeScale = 10;
        Pilot.PlayUntil(() => Spawns.ElapsedTime > 30 && Clock.Scale > 0);
        Spawns.CustomTimeScale = 1;
        Play(1);
    }
}

public class WholeBossTests : WholeBattleTest
{
    [Theory, MemberData(nameof(Lands))]
    public void A_boss_comes_back_as_he_was_above_and_below_half_his_health(string land)
    {
        LandLevels.Reach(land);
        Visit(land);
        ReachBoss();
        // Both shares are tried in one battle, so the boss wounded to 0.4 is one that has come
        // back from a save already.
        foreach (float share in new[] { 0.8f, 0.4f })
        {
            Play(3);
            Wound(share);
            // Waits for a rage to run out, if there is one, so that the battle is not closed in
            // the middle of it.
            PlayUntil(() => Objects.First<Rage>() is not { NormalizedRageValue: > 0 }, mostSeconds: 20);
            Play(2);
            AssertNothingIsLost();
        }
    }

    [Fact]
    public void Ten_closings_cost_neither_him_nor_the_robot_anything()
    {
        LandLevels.Reach(LandLevels.ByLocation.Keys.Last());
        Visit("desert");
        ReachBoss();
        foreach (string weapon in new[] { "orbital_beam", "tesla_storm", "land_mine", "combat_turret" })
            Cards.ApplyNewAbility(Assets.Load<CardAbilityConfig>(GameTables.Cards).Find(weapon)!, 1);
        Play(5);
        Wound(0.4f);
        Robot.Health!.Current /= 2;
        // Kept from before the first closing and compared only after the tenth, so small losses
        // add up: one point lost each time would show as ten.
        string before = Standing();
        for (int closing = 0; closing < 10; closing++)
        {
            RestartIntoBattle();
            PlayUntil(() => Boss is not null);
        }
        Assert.Equal(before, Standing());

        static string Standing() => $"{Boss!.Current}, {Robot.Health!.Current}, {string.Join(' ', Cards.GetAbilitiesSaveData())}";
    }

    /// <summary>One body after the other, if he has several.</summary>
    static void Wound(float share)
    {
        // Each round takes a twentieth of the greatest health, so going from full to 0.8 needs
        // about four, and from there to 0.4 about eight. Small steps keep the overshoot below one
        // twentieth.
        while (Boss!.Current > share * Boss.Maximum)
        {
            // Looked up anew each round, as the body hit last may be gone. The next line reads the
            // old shield and lowers it in one assignment, so that the hit counts; the shield is
            // put back right after.
            var body = Objects.First<MultiBossEnemyElement>()?.Health ?? Boss;
            (bool isShielded, body.Invulnerable) = (body.Invulnerable, false);
            body.Damage(Boss.Maximum / 20);
            body.Invulnerable = isShielded;
            Step();
        }
    }
}

public class WholeArsenalTests : WholeBattleTest
{
    /// <summary>
    /// Pairs each robot with false and true, for plain cards and evolutions, which are tried in
    /// separate battles.
    /// </summary>
    public static TheoryData<RobotNameType, bool> Robots =>
    [
        .. from robot in Enum.GetValues<RobotNameType>()
           where robot != RobotNameType.None
           from areEvolved in new[] { false, true }
           select (robot, areEvolved),
    ];

    [Theory, MemberData(nameof(Robots))]
    public void Every_card_at_its_last_level_comes_back_as_it_was(RobotNameType robot, bool areEvolved)
    {
        LandLevels.Reach(LandLevels.ByLocation.Keys.Last());
        Visit(FirstLand, robot);
        foreach (var card in Assets.Load<CardAbilityConfig>(GameTables.Cards).Abilities)
        {
            if (!card.Serves(robot) || card.IsEvolution != areEvolved) continue;
            // Puts the card in once, then raises it until it reports its last level. A card that
            // never did so would keep this loop going for ever.
            Cards.ApplyRestoredCards(card, 1);
            while (!Cards.IsAtItsLast(card.Id)) Cards.ApplyNewAbility(card, 1);
        }

        // Some have a beat, and some count what they fell.
        Pilot.PlayUntil(() => Clock.Now > 15 && Clock.Scale > 0);
        // The robot's weapons have run for a while by now; the enemies go, so that only what the
        // cards left is compared.
        ClearField();
        Play(2);
        AssertNothingIsLost();
    }
}
