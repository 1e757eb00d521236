/*
 * Checks how a brain moves between named states: when it thinks, what runs on entering and leaving
 * a state, and which decisions lead on. Thinker builds an enemy whose actions leave traces,
 * entries in a Diary and a changed name, which the tests read back. The last test leads one brain
 * through a chain of states, so the order of its steps matters.
 */
namespace ActionKit.Tests;

public class BrainTests : EngineTest
{
    static SceneObject Thinker()
    {
        var enemy = Cast.Enemy().WithBrain(
            new BrainState("Wait", new Diary()).When(new RandomDecision { Chance = 0 }, "Never").When(new TimeInStateDecision(0.3f), "Go"),
            new BrainState("Go", new InvokeAction(brain => brain.Object.Name = "Gone")),
            new BrainState("Never"));
        enemy.Require<Brain>().UpdateInterval = 0.2f;
        return enemy;
    }

    [Fact]
    public void A_copy_thinks_for_itself_at_its_interval_and_not_while_time_stands_still()
    {
        var specimen = Objects.Build(() => Thinker().Inactive());
        var copy = Objects.Copy(specimen);
        (copy.Active, Clock.Scale) = (true, 0);
        Play(1);
        Assert.Empty(copy.Require<Diary>().Entries);

        Clock.Scale = 1;
        Play(0.5f);
        // At an interval of 0.2 the 0.3 seconds are first exceeded at 0.4, hence two thoughts
        // before the exit.
        Assert.Equal(["enter", "0.20", "0.20", "exit"], copy.Require<Diary>().Entries);
        Assert.Equal(("Gone", "Enemy"), (copy.Name, specimen.Name));
        // The empty diary shows that the copy does not write into the actions of its specimen.
        Assert.Empty(specimen.Require<Diary>().Entries);
    }

    [Fact]
    public void Death_stops_it_and_revival_and_activation_start_it_at_the_first_state()
    {
        var enemy = Cast.Spawn(Thinker);
        var brain = enemy.Require<Brain>();
        // Keeps the object active, so the missing state is due to the death and not to a
        // deactivation.
        enemy.Health!.DeactivateOnDeath = false;
        enemy.Health.Kill();
        Play(1);
        Assert.Null(brain.State);

        enemy.Health.Revive();
        Assert.Equal("Wait", brain.State?.Name);
        // Puts the brain into Never, which has no way out, so a return to Wait must come from the
        // activation.
        brain.ResetToState(2);
        enemy.Object.Active = false;
        enemy.Object.Active = true;
        Step();
        Assert.Equal("Wait", brain.State?.Name);
    }

    [Fact]
    public void A_way_to_a_missing_state_fails_when_it_is_built()
    {
        var fault = Assert.Throws<ContentException>(() =>
            Objects.New("Rat").WithBrain(new BrainState("Chase").When(new AlwaysDecision(), "Shot"), new BrainState("Shoot")));
        Assert.Equal("Brain of \"Rat\", state \"Chase\": leads to \"Shot\"; expected one of Chase, Shoot.", fault.Message);
    }

    [Fact]
    public void Hits_wounds_and_a_dead_target_lead_on()
    {
        var player = Cast.Spawn(() => Cast.Player(), 5);
        var enemy = Cast.Spawn(() => Cast.Enemy(30).WithBrain(
            new BrainState("Look").When(new TargetInRadiusDecision { TargetLayers = Cast.Players | Cast.Enemies }, "Calm"),
            new BrainState("Calm").When(new WasHitDecision(), "Hurt"),
            new BrainState("Hurt").When(new HealthBelowDecision(), "Rage"),
            new BrainState("Rage").Unless(new TargetAliveDecision(), "Look")));

        After(() => { }, "Calm");
        After(() => enemy.Health!.Damage(10), "Hurt");
        // The first hit left 20 of 30 health, not yet low enough for Rage; this one leaves 10.
        After(() => enemy.Health!.Damage(10), "Rage");
        // The search also covers the enemy's own layer, so staying in Look shows that it picks
        // neither itself nor the dead player.
        After(player.Health!.Kill, "Look");

        void After(Action deed, string state)
        {
            deed();
            Play(1);
            Assert.Equal(state, enemy.Require<Brain>().State?.Name);
        }
    }

    sealed class Diary : BrainAction
    {
        public List<string> Entries = [];

        public override void OnEnterState() => Entries.Add("enter");
        public override void Perform() => Entries.Add($"{Brain.TimeStep:0.00}");
        public override void OnExitState() => Entries.Add("exit");
    }
}
