/*
 * Closes the game at set moments of an escort mission and checks that the same battle comes back.
 * Reach plays to the wanted moment, Picture writes the state down as text, and the two pictures
 * from before and after the restart must match. The mission must then still be able to go on to
 * its next leg.
 */
using System.Text.RegularExpressions;

namespace Game.Tests;

public class EscortResumeTests : EscortBattle
{
    public EscortResumeTests() => Robot.Health!.Immune = CargoHealth.Immune = true;

    [Theory]
    [InlineData("drives")]
    [InlineData("stands")]
    [InlineData("waits")]
    [InlineData("is about to call")]
    [InlineData("drives its second leg")]
    public void Closing_the_window_continues_the_same_mission(string when)
    {
        Reach(when);
        CargoHealth.Current = 0.7f * CargoHealth.Maximum;
        // Gives the loot line of the picture something that could get lost.
        RewardCollectedEvent.Trigger(new(EarnedReward.Gems, 3));
        string before = Picture();
        int supplies = Supplies;

        RestartIntoBattle();
        Assert.Equal(before, Picture());

        PlayUntil(() => IsInBattle);
        // The restart builds a new robot and cargo, so the immunity given in the constructor has
        // to be given again.
        Robot.Health!.Immune = CargoHealth.Immune = true;
        int stage = Spawns.CurrentStageIndex;
        // Only a mission closed just before the call gets new supplies after the restart. At the
        // other moments a second delivery would show here.
        Assert.Equal(when == "is about to call", Supplies > supplies);
        Assert.Equal(IsWaiting, Cargo.IndicatorInitializer.Radius > 0);
        if (!IsAtStop) Hasten();
        PlayUntil(() => IsAtStop);
        Hasten();
        ReturnToCargo();
        PlayUntil(() => Spawns.CurrentStageIndex > stage, mostSeconds: 3);
        // Waiting ends at any later leg, while this demands the very next one: from leg 0 to leg
        // 1.
        Assert.Equal(Math.Max(0, stage + 1), Spawns.CurrentStageIndex);
    }

    [Fact]
    public void A_cargo_saved_when_all_had_less_health_comes_back_whole()
    {
        Pilot.PlayUntil(() => Spawns.HasEnemies);
        CargoHealth.Current = 700;
        Objects.First<LevelSaver>()!.Save();
        ReturnToLobby();
        // Makes a save that lacks the maximum, so its 700 cannot be read as a share of it. The
        // pattern needs a comma after the value and would change nothing if the field came last.
        CurrentRun.Record.LevelDataJson = Regex.Replace(CurrentRun.Record.LevelDataJson!, "\"MaximumCargoHealth\":[^,]*,", "");
        CurrentRun.Controller.MarkAsDirty();

        RestartIntoBattle();
        Assert.Equal(CargoHealth.Maximum, CargoHealth.Current);
    }

    static int Supplies => Objects.All<PickableItemTypeMarker>().Count(item => item.Type != PickableItemType.XP);

    /// <summary>
    /// The moments lie on one course, each reached by playing on from the one before. Waiting for
    /// three living enemies gives the picture something to compare.
    /// </summary>
    void Reach(string when)
    {
        Pilot.PlayUntil(() => Spawns.EntityCounter.Count >= 3 && Clock.Scale > 0);
        if (when == "drives") return;
        Hasten();
        PlayUntil(() => IsAtStop);
        Pilot.PlayUntil(() => Spawns.EntityCounter.Count >= 3 && Clock.Scale > 0);
        if (when == "stands") return;

        // With the robot away the cargo cannot leave its stop, which leads to the call and then to
        // the waiting.
        SendAway();
        Hasten();
        PlayUntil(() => Spawns.ElapsedTime >= NextPoint!.StartTime);
        if (when == "is about to call") return;
        PlayUntil(() => IsWaiting);
        if (when == "waits") return;

        ReturnToCargo();
        PlayUntil(() => !IsAtStop);
        Pilot.PlayUntil(() => Spawns.EntityCounter.Count >= 3 && Clock.Scale > 0);
    }

    /// <summary>
    /// Figures are rounded, so tiny drifts do not count. Enemies and items are sorted because their
    /// order may differ after loading, but loot must keep its order.
    /// </summary>
    static string Picture() => string.Join('\n',
        $"{Spawns.ElapsedTime:0.0} s of leg {Spawns.CurrentStageIndex}, {Spawns.RemainingSpawnElements.Count} elements to come",
        $"cargo at {Place(Cargo)} with {CargoHealth.Current:0.0} of {CargoHealth.Maximum:0.0}",
        $"robot at {Place(Robot)}",
        string.Join(' ', Spawns.EntityCounter.AliveEntities.Select(e => $"{e.Require<EnemyTypeMarker>().Type}:{e.Current:0}").Order()),
        string.Join(' ', Objects.All<PickableItemTypeMarker>().Select(item => item.Type).Order()),
        string.Join(' ', Objects.First<CollectedLootContainer>()!.CollectedLoots.Select(loot => $"{loot.LootType} {loot.Count}")));

    static string Place(Component thing) => $"{thing.Transform.Position.X:0.0}, {thing.Transform.Position.Z:0.0}";
}
