/*
 * Plays escort missions from victory, defeat and leaving down to single rules of the cargo. The
 * first tests follow rewards and stars through the result data and the stored progression. The
 * later ones set the mission's clock or the robot's place by hand, mostly with Hasten, SendAway
 * and ReturnToCargo, and watch how cargo, timeline and death splash answer. Robot and cargo are
 * made immune wherever stray damage would spoil what is measured.
 */
using ActionKit;
using Content;

namespace Game.Tests;

public class EscortTests : EscortBattle
{
    static ResultData? Result => Controller<MatchResultModelController>().GetResultData();

    [Fact]
    public void A_pilot_brings_the_cargo_home_and_wins_its_stars()
    {
        // What is measured here is the way, not the balance.
        CargoHealth.DamageMultiplier = Robot.Health!.DamageMultiplier = 0.05f;
        Pilot.Skill = Skill.Machine with { Greed = 0.1f };
        var outcome = Outcome;
        Pilot.PlayUntil(() => outcome.ExitType is not null || CargoHealth.IsDead);

        Assert.Equal(GameExitType.Win, outcome.ExitType);
        Assert.Equal(3, Controller<CompletedEscortModeGoalsModelController>().GetCompletedGoalsData().CompletedGoals.Count);
        var goals = Manager<EscortModeManager>().GetMission(0).Goals;
        var collected = Objects.First<CollectedLootContainer>()!.CollectedLoots;
        int found = collected.Where(loot => loot.LootType == EarnedReward.Gems).Sum(loot => loot.Count);
        // Without gems found on the way, the sum below could not show whether they reach the
        // result.
        Assert.True(found > 0);
        // The result must hold both the gems picked up and those of the goals: 4 found and 10 for
        // goals would make 14.
        Assert.Equal(
            found + goals.Where(goal => goal.Reward.Type == EarnedReward.Gems).Sum(goal => goal.Reward.Amount),
            Result!.Loot.Where(loot => loot.LootType == EarnedReward.Gems).Sum(loot => loot.Count));
        Pilot.PlayUntil(() => IsInLobby, mostSeconds: 20);
        Assert.Equal(GameState.Result, Application.CurrentGameState);
    }

    [Fact]
    public void One_who_stands_still_loses_the_cargo_is_paid_for_the_attempt_and_has_no_battle_left()
    {
        long coins = Controller<CurrenciesModelController>().CoinsAmount;
        // With twentyfold damage and a pilot who does not steer, the cargo falls before the
        // mission can be won.
        CargoHealth.DamageMultiplier = 20;
        Pilot.Steers = false;
        Pilot.PlayUntil(() => IsInLobby);

        int pay = Manager<EscortModeManager>().GetLoseRewards(0).Sum(reward => reward.Amount);
        Assert.Equal(coins + pay, Controller<CurrenciesModelController>().CoinsAmount);
        // No level data may remain, or the lost battle could be resumed from the lobby.
        Assert.Equal((GameState.Lobby, false), (Application.CurrentGameState, CurrentRun.Controller.HasLoadedLevelData));
    }

    [Fact]
    public void A_victory_without_a_new_star_pays_what_a_defeat_would()
    {
        var goals = EscortModeManager.Progression.GetGoalsOf(0);
        // Every star is taken beforehand, so the win below can bring no new one and must fall back
        // on the defeat's pay.
        for (int star = 0; star < Manager<EscortModeManager>().GetMission(0).Goals.Count; star++) goals.CompleteGoal(star);
        EscortModeManager.Progression.MarkAsDirty();
        int pay = Manager<EscortModeManager>().GetLoseRewards(0).Sum(reward => reward.Amount);
        Outcome.TriggerWin();
        Assert.Equal((GameExitType.Win, pay), (Result!.GameExitType, Result.Loot.Sum(loot => loot.Count)));
    }

    [Fact]
    public void Whoever_leaves_wins_no_star_of_an_earlier_victory()
    {
        // Leftovers of an earlier win, set before the mission is entered. If leaving still handed
        // them in, star 0 would be completed at the end.
        EscortModeManager.NewGoals.SetCompletedGoalsData(new() { MissionIndex = 0, CompletedGoals = [0, 1] });
        EnterMission(0);
        Outcome.TriggerLeaveLocation();
        PlayUntil(() => Objects.First<ResultScreen>() is not null);
        Step(2);
        Assert.Equal((null, false), (Result, EscortModeManager.Progression.GetGoalsOf(0).IsCompletedGoal(0)));
    }

    [Fact]
    public void The_cargo_drives_by_the_clock_and_moves_on_only_with_the_robot_near()
    {
        Robot.Health!.Immune = CargoHealth.Immune = true;
        var (road, points) = (EscortFields.Looks["escort-1"]().Road!, Spawns.AllSpawnElements.OfType<CargoElement>().ToList());
        // Halfway between two start times means halfway along the leg: with starts at 10 and 30
        // the clock is set to 20 and the cargo belongs at 0.5.
        Spawns.ElapsedTime = (points[0].StartTime + points[1].StartTime) / 2;
        Step();
        Assert.InRange(Vector3.Distance(road.Legs[0].Position(0.5f), Cargo.Transform.Position), 0, 0.2f);

        Hasten();
        PlayUntil(() => IsAtStop);
        Step();
        // Only the ground distance counts here, so height is left out.
        Assert.InRange(Vector2.Distance(road.Yards[1], Cargo.Transform.Position.XZ), 0, 0.8f);

        // Its defence is no hunt for the last of a wave, which would be quickened.
        Play(6);
        Assert.Equal(1, Clock.Scale);

        SendAway();
        Hasten();
        PlayUntil(() => IsWaiting);
        float clock = Spawns.ElapsedTime;
        Play(1);
        // While the cargo waits for the robot, neither the leg nor the clock may move, not even by
        // a fraction.
        Assert.Equal((0, clock), (Spawns.CurrentStageIndex, Spawns.ElapsedTime));
        Assert.Equal(Texts.Translate("follow_cargo"), Objects.First<AlertView>()!.AlertText.Text);

        ReturnToCargo();
        Play(0.5f);
        Assert.Equal(1, Spawns.CurrentStageIndex);
        Assert.True(Spawns.ElapsedTime > clock);
    }

    [Fact]
    public void A_broken_cargo_holds_the_timeline_and_comes_back_with_a_quarter_of_its_health()
    {
        Robot.Health!.Immune = true;
        Play(2);
        CargoHealth.Kill();
        // Taken right after the cargo's death; 1.5 seconds later the clock must show exactly the
        // same.
        float clock = Spawns.ElapsedTime;
        Play(1.5f);
        Assert.Equal(clock, Spawns.ElapsedTime);

        PlayUntil(() => Objects.First<Deathsplash>() is not null);
        Objects.First<Deathsplash>()!.ReviveFromTutorial();
        Play(1);
        // Initial is compared and not Current, which enemies may have lowered in the second just
        // played, as the cargo is not immune here.
        Assert.Equal((false, CargoHealth.Maximum / 4), (CargoHealth.IsDead, CargoHealth.Initial));
        Assert.True(Spawns.ElapsedTime > clock);
    }

    /// <summary>
    /// The second fall comes at once, half a second later or, for null, only when the first has
    /// already opened a pausing popup.
    /// </summary>
    [Theory, InlineData(0f), InlineData(0.5f), InlineData(null)]
    public void Robot_and_cargo_that_fall_together_ask_once_and_come_back_together(float? secondsApart)
    {
        Play(1);
        Robot.Health!.Kill();
        if (secondsApart is { } seconds) Play(seconds);
        else PlayUntil(() => States.GetPopupsCountByType(GameplayStatesType.GamePaused) > 0);
        CargoHealth.Kill();
        PlayUntil(() => Objects.First<Deathsplash>() is not null);
        Objects.First<Deathsplash>()!.ReviveFromTutorial();
        CargoHealth.Immune = true;
        Play(0.2f);
        Robot.Health.Immune = true;

        // Five seconds give a second splash time to appear, should the other death still be
        // waiting for its answer.
        Play(5);
        Assert.Null(Objects.First<Deathsplash>());
        Assert.Equal((false, false, 1f), (Robot.IsDead, CargoHealth.IsDead, Clock.Scale));
    }

    [Fact]
    public void Nobody_shifts_the_cargo_and_it_shuts_nobody_in()
    {
        Robot.Health!.Immune = CargoHealth.Immune = true;
        Hasten();
        PlayUntil(() => IsAtStop);
        var place = Cargo.Transform.Position;
        // A crowd around the cargo, so that pushing by enemies is tried along with the robot's
        // passage.
        for (int i = 0; i < 40; i++) Spawns.SpawnEnemy(ConcreteEnemyType.Spider, default);

        // Straight through it, from one side to the other.
        Robot.Transform.Position = place - Vector3.Right * 3;
        Hands.Hold(Key.D);
        PlayUntil(() => Robot.Transform.Position.X > place.X + 3, mostSeconds: 6);
        Hands.Release(Key.D);
        // Exact equality: even the smallest shift by robot or crowd fails.
        Assert.Equal(place, Cargo.Transform.Position);

        // One who stands in it is eased out.
        Robot.Transform.Position = place;
        Play(2);
        // The cargo does not block a passage, yet a robot left at its centre must end up outside
        // its radius.
        Assert.True(Vector3.Distance(place, Robot.Transform.Position) > CargoBody.Radius);
    }

    [Theory, InlineData(0), InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5)]
    public void Every_kind_that_comes_can_hurt_the_cargo(int mission)
    {
        EnterMission(mission);
        // An armed robot could kill the enemy before it reaches the cargo.
        Robot.Ability<WeaponHandler>()!.Enabled = false;
        var spawns = Spawns;
        ClearField();
        // Kinds are collected instead of failing at the first, so that the message names all that
        // did no harm.
        List<ConcreteEnemyType> harmless = [];
        foreach (var kind in spawns.AllSpawnElements.EnemyTypes())
        {
            (Robot.Health!.Current, CargoHealth.Current) = (Robot.Health.Maximum, CargoHealth.Maximum);
            SendAway();
            spawns.SpawnEnemy(kind, default);
            var enemy = Objects.First<EnemyTypeMarker>()!;
            enemy.Transform.Position = Terrain.NearestOpen(Cargo.Transform.Position + 4 * Vector3.Right);
            // Up to 1200 steps for each kind, ended early by the first loss of health.
            for (int frames = 0; frames < 20 * 60 && CargoHealth.Current == CargoHealth.Maximum; frames++) Step();
            if (CargoHealth.Current == CargoHealth.Maximum) harmless.Add(kind);
            // Puts this enemy out of the way, so that the next kind is the one found and the only
            // one attacking.
            enemy.Object.Active = false;
        }
        Assert.Empty(harmless);
    }

    [Fact]
    public void Turrets_ride_along_each_on_a_seat_of_its_own()
    {
        var choice = Objects.First<CardsChoiceController>()!;
        var cards = new CardsController();
        cards.Initialize(choice.CardConfig, CurrentRun.Record.Robot, Robot, choice.LandsConfig);
        cards.ApplyCard("combat_turret", 5);

        // The next three then come before the last three have left.
        cards.ApplyCard("ancient_technologies", 5);
        Robot.Health!.Immune = CargoHealth.Immune = true;
        int most = 0;
        for (int i = 0; i < 30; i++)
        {
            Play(0.5f);
            var turrets = Objects.All<CargoTransformReceiver>();
            most = Math.Max(most, turrets.Count);
            // Two turrets on one seat would share a position and make the distinct count smaller.
            Assert.Equal(turrets.Count, turrets.DistinctBy(turret => turret.Transform.Position).Count());
            Assert.All(turrets, turret => Assert.InRange(Vector3.Distance(turret.Transform.Position, Cargo.Transform.Position), 0.5f, 2.5f));
        }
        // Also proves that the loop saw turrets at all, since its checks pass on an empty list.
        Assert.Equal(6, most);
    }
}
