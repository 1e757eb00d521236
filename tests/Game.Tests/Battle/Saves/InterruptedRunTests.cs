/*
 * Checks that a battle survives the closing of the window. The tests bring a battle into a telling
 * state, note it, call RestartIntoBattle and compare what came back, often before play goes on so
 * that nothing has moved yet. Picture, Ground, Pickups and Chests turn the scene into values that
 * can be compared. Robot, Spawns and their like must be read again after a restart, and settings
 * such as immunity or held fire made again where a test needs them.
 */
using ActionKit;
using Content;

namespace Game.Tests;

public class InterruptedRunTests : BattleTest
{
    /// <summary>
    /// The base class has already entered the first land here, so there is a robot to toughen.
    /// </summary>
    public InterruptedRunTests() => Robot.Health!.DamageMultiplier = 0.1f;

    [Theory]
    [InlineData(FirstLand)]
    [InlineData(GameLocations.Endless, 3000f)]
    [InlineData(GameLocations.Endless, -50_000f, true)]
    public void Closing_the_window_in_a_wave_continues_the_same_fight(string land, float farAway = 0, bool isMad = false)
    {
        // Must be set before the land is entered, so that the battle starts with it.
        CurrentRun.Record.MadnessMode = isMad;
        if (land != FirstLand) EnterBattle(land);
        // Entering another land brings a new robot, which lacks the constructor's multiplier.
        Robot.Health!.DamageMultiplier = 0.01f;
        Robot.Transform.Position += new Vector3(farAway, 0, farAway);
        // Waits until there is something to lose: a later wave, three enemies and a pickup, with
        // the clock running rather than stopped.
        Pilot.PlayUntil(() => Spawns is { CurrentStageIndex: 1, EntityCounter.Count: >= 3 } && Pickups() != "" && Clock.Scale > 0);
        // At full health, a robot that was merely created anew would look the same.
        Robot.Health!.Current /= 2;
        // Where a robot arrives before it gets its old place back.
        Objects.First<PickableItemsManager>()!.SpawnDrop([PickableItemType.XP, PickableItemType.LevelUp], Vector3.Zero);
        var (before, ground) = (Picture(), Ground());

        RestartIntoBattle();

        Assert.Equal(before, Picture());
        PlayUntil(() => IsInBattle);
        var found = Ground();
        // Who stands where two rows of the ground meet may see one more on the other side.
        var seen = ground.Keys.Intersect(found.Keys).ToList();
        // At least half of the old ground must be found at the same places: of 9 chunks, 5 are
        // enough and 4 are not.
        Assert.True(2 * seen.Count >= ground.Count, "The robot has come back elsewhere.");
        Assert.All(seen, place => Assert.Equal(ground[place], found[place]));
    }

    [Fact]
    public void A_chest_and_what_a_dying_champion_was_about_to_leave_are_there_again_and_nothing_comes_twice()
    {
        Robot.Health!.Immune = true;
        LetRobotFire(false);
        Pilot.PlayUntil(() => Chests() is [_, ..], mostSeconds: 60);
        Spawns.SpawnEnemy(ConcreteEnemyType.ChampionSpider, TierType.Tier1);
        var (chests, lying) = (Chests(), Objects.All<PickableItemTypeMarker>().Count);
        Objects.All<EnemyTypeMarker>().Find(enemy => enemy.Type == ConcreteEnemyType.ChampionSpider)!.Require<Health>().Kill();
        // The champion is dead but its loot is not on the ground yet, so the save has to carry
        // what is still to come.
        Assert.Equal(lying, Objects.All<PickableItemTypeMarker>().Count);

        RestartIntoBattle();
        string pickups = Pickups();
        Assert.True(Objects.All<PickableItemTypeMarker>().Count > lying, "The champion has left nothing.");
        // A second restart shows whether the loot, once given, would be given again.
        RestartIntoBattle();
        Assert.Equal(pickups, Pickups());
        AssertStanding(chests);

        // The restart brought a new robot, which could otherwise shoot the chests.
        LetRobotFire(false);
        PlayUntil(() => IsInBattle);
        Play(2);
        AssertStanding(chests);
    }

    [Fact]
    public void An_enemy_that_was_tougher_than_its_kind_comes_back_as_tough_and_stays_no_longer_than_it_would_have()
    {
        Pilot.PlayUntil(() => Spawns.HasEnemies && Clock.Scale > 0);
        var enemy = Spawns.EntityCounter.AliveEntities.First();
        var guest = enemy.Require<PooledObject>();
        (guest.Lifetime, guest.TimeLeft) = (12, 5);
        string saved = enemy.Require<IStateRestorer>().GetData();
        float tough = enemy.Current;
        // Both values are spoilt on purpose, so that the equality below can come only from
        // Restore.
        enemy.SetFull(tough / 2);
        guest.RestartLifetime();
        enemy.Require<IStateRestorer>().Restore(saved);
        Assert.Equal((tough, tough, 5), (enemy.Current, enemy.Maximum, guest.TimeLeft));
    }

    [Fact]
    public void A_robot_with_every_open_passive_card_comes_back_exactly_as_hurt_and_as_loaded_as_it_was()
    {
        var choice = Objects.First<CardsChoiceController>()!;
        var cards = new CardsController();
        cards.Initialize(choice.CardConfig, CurrentRun.Record.Robot, Robot, choice.LandsConfig);
        float usual = Robot.Health!.Maximum;
        foreach (var card in choice.CardConfig.Abilities.Where(card => card.Ability is PassiveAbilityData)) cards.ApplyCard(card.Id, 1);
        Play(2);
        // Without a raised maximum, the comparison after the restart would prove little about the
        // cards.
        Assert.True(Robot.Health.Maximum > usual, "No card raises the health.");
        Robot.Health.Current = Robot.Health.Maximum / 4;
        LetRobotFire(false);
        // Neither full nor empty, so a magazine that was simply refilled is noticed. The robot
        // holds its fire, before and after, to keep the number still.
        Gun.Loaded = Gun.MagazineSize - 3;
        var before = (Robot.Health.Current, Robot.Health.Maximum, Gun.Loaded);

        RestartIntoBattle();
        LetRobotFire(false);
        // The cards raise the maximum a frame after the return, so health is compared only after a
        // few frames.
        Step(3);

        Assert.Equal(before.Maximum, Robot.Health!.Maximum, tolerance: 0.1);
        Assert.Equal(before.Current, Robot.Health.Current, tolerance: 1);
        Assert.Equal(before.Loaded, Gun.Loaded);
    }

    [Fact]
    public void Closing_the_window_twice_during_the_boss_brings_one_boss_as_hurt_as_it_was_and_the_land_can_be_won()
    {
        // The boss must have lost over a fifth of its health, or a fresh one could pass for the
        // old.
        Pilot.PlayUntil(() => Boss is { } boss && boss.Current < 0.8f * boss.Maximum && Clock.Scale > 0);
        var (health, clock, view) = (Boss!.Current, Spawns.ElapsedTime, LevelManager.Instance!.PlayerCamera!.FieldOfView);

        // The second round saves a battle that was itself restored, and must give the same numbers
        // again.
        for (int start = 0; start < 2; start++)
        {
            RestartIntoBattle();
            PlayUntil(() => IsInBattle && Boss is not null);
            Assert.Equal((health, clock), (Boss.Current, Spawns.ElapsedTime));
            Assert.Single(Objects.All<BossType>());
            // The goal is not announced a second time.
            Assert.DoesNotContain(Objects.All<Label>(), label => label.Text == Texts.Translate("hud.goal"));
        }

        Robot.Health!.Immune = true;
        // While no boss lives, the comparison with null is false, so a missing boss does not end
        // the wait.
        Pilot.PlayUntil(() => Boss?.Current < health / 2);
        Assert.False(Robot.Health.Invulnerable, "The boss's entrance still protects the robot.");
        Assert.Equal(view, LevelManager.Instance!.PlayerCamera!.FieldOfView, tolerance: 0.01);
        Pilot.PlayUntil(() => Outcome.ExitType == GameExitType.Win);
    }

    [Fact]
    public void A_killed_process_goes_back_to_when_the_battle_last_went_on_and_keeps_the_card_that_was_taken()
    {
        int cards = Cards().Count;
        Pilot.PlayUntil(() => Cards().Count > cards && Clock.Scale > 0);
        var (taken, takenAt) = (Cards(), Spawns.ElapsedTime);
        // These two seconds come after the last save and must be gone after the kill.
        Play(2);

        RestartIntoBattle(killed: true);

        Assert.Equal(takenAt, Spawns.ElapsedTime, tolerance: 0.1);
        PlayUntil(() => IsInBattle);
        Assert.Equal(taken, Cards());

        static List<(string, int)> Cards() => Robot.Require<CharacterCardsContainer>().GetAbilitiesSaveData();
    }

    /// <summary>
    /// Each pair is a piece of the saved text and what replaces it: broken syntax, a number in a
    /// list, a negative time or health, or a land's name changed.
    /// </summary>
    [Theory]
    [InlineData("\"ElementNumber\"", "\"Elem")]
    [InlineData("\"ModifierSaveData\":[", "\"ModifierSaveData\":[5")]
    [InlineData("\"ElapsedTime\":", "\"ElapsedTime\":-")]
    [InlineData("\"DataJson\":\"{", "\"DataJson\":\"{{")]
    [InlineData("\"CurrentHealth\":", "\"CurrentHealth\":-")]
    [InlineData(FirstLand, "moon")]
    public void An_unreadable_save_costs_that_run_only_and_the_player_is_told(string sound, string damaged)
    {
        Pilot.PlayUntil(() => Spawns.HasEnemies);
        Objects.First<LevelSaver>()!.Save();
        ReturnToLobby();
        var run = CurrentRun.Record;
        (run.LevelDataJson, run.RobotSaveDataJson) = (Damage(run.LevelDataJson), Damage(run.RobotSaveDataJson));
        run.LocationId = Damage(run.LocationId);
        // Without this the damaged texts might stay in memory and the restart would read the sound
        // ones.
        CurrentRun.Controller.MarkAsDirty();
        // Stands for the player's other progress, which must outlive the lost run.
        PlayerProgress.Totals.WinCount = 7;
        Controller<PlayerProgressionModelController>().MarkAsDirty();

        RestartGame();
        Play(1.5f);

        Assert.True(IsInLobby);
        Assert.Equal((false, 7), (CurrentRun.Controller.HasLoadedLevelData, PlayerProgress.Totals.WinCount));
        Assert.Contains(Objects.All<Label>(), label => label.Text == Texts.Translate("ui.notice.runLost"));

        // Replaces every occurrence and leaves a text without the piece as it is, so one pair can
        // serve all three fields.
        string Damage(string? text) => text!.Replace(sound, damaged);
    }

    static Weapon Gun => Robot.Require<WeaponHandler>().CurrentWeapon!;
    static Health? Boss => States.CurrentLivingBoss?.Get<Health>();

    /// <summary>
    /// Enemies, cards and pickups are sorted, because the order in which they come back does not
    /// matter. One string makes a failed comparison show the whole state.
    /// </summary>
    static string Picture()
    {
        var levels = Robot.Require<LeveledCharacter>();
        return string.Join('\n',
            $"{Spawns.ElapsedTime} s of wave {Spawns.CurrentStageIndex}, {Spawns.RemainingSpawnElements.Count} elements to come",
            // Cards that raise the maximum act from its next frame on.
            $"robot at {Place(Robot)} with {Robot.Health!.Current / Robot.Health.Maximum:P1} of its health",
            $"level {levels.CurrentLevel} and {levels.ExperiencePoints}",
            string.Join(' ', Robot.Require<CharacterCardsContainer>().GetAbilitiesSaveData().Order()),
            string.Join(' ', Spawns.EntityCounter.AliveEntities.Select(e => $"{e.Require<EnemyTypeMarker>().Type}:{e.Current}").Order()),
            Pickups(),
            $"modifiers {string.Join(' ', Objects.First<MadnessController>()!.GetAppliedModifiers())}",
            Objects.First<CameraStateRestorer>()!.GetData());
    }

    /// <summary>
    /// Keyed by rounded place, so two chunks on the same spot would throw.
    /// </summary>
    static Dictionary<string, string> Ground() => Objects.All<LocationChunk>().ToDictionary(Place, chunk => chunk.Object.Name);
    static string Pickups() => string.Join(' ', Objects.All<PickableItemTypeMarker>().Select(item => item.Type).Order());
    static List<(string Content, Vector3 Place)> Chests() => Objects.All<DropLoot>().ConvertAll(chest =>
        (string.Join(' ', (object[])chest.Require<CharacterDropPickableOnDeath>().PossibleDrop), chest.Transform.Position));

    /// <summary>An enemy that comes past may push a chest a little.</summary>
    static void AssertStanding(List<(string Content, Vector3 Place)> chests)
    {
        const float Push = 2;
        // Contents are compared in order first, since the distances below pair the chests by
        // position in the list.
        Assert.Equal(chests.Select(chest => chest.Content), Chests().Select(chest => chest.Content));
        Assert.All(chests.Zip(Chests()), pair => Assert.InRange(Vector3.Distance(pair.First.Place, pair.Second.Place), 0, Push));
    }

    /// <summary>
    /// Rounded to a tenth, with the height left out, so tiny shifts mostly do not count.
    /// </summary>
    static string Place(Component thing) => $"{thing.Transform.Position.X:0.0}, {thing.Transform.Position.Z:0.0}";
}
