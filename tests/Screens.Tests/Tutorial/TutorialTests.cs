/*
 * Runs the tutorial manager on a small made-up configuration and checks how stages, saved steps,
 * skipping and reports go together. The constructor swaps the table and empties the lobby before
 * any game starts, so each test starts the game itself. Progress is driven either by changes of
 * the game state, which finish stages, or by direct Trigger calls, which move the saved step
 * index.
 */
namespace Screens.Tests;

public class TutorialTests : GameTest
{
    /// <summary>
    /// "Battle" ends with the state Result and "Garage" with the state Game. The steps have the
    /// indexes 0 to 3, so a StageIndex of 3 means that "end" is reached.
    /// </summary>
    const string TwoStages = """
        {
          "Stages": [
            { "Name": "Battle", "IsLocation": true, "LocationID": "forest",
              "TutorialCondition": { "kind": "StateChangedCondition", "GameState": "Result" } },
            { "Name": "Garage", "TutorialCondition": { "kind": "StateChangedCondition", "GameState": "Game" } }
          ],
          "TutorialActions": ["move", "skill", "first_battle", "end"],
          "GamePlayedActions": ["first_battle"]
        }
        """;

    public TutorialTests() : base(start: false)
    {
        Tampering.Replace(GameTables.Tutorial, () => ConfigJson.Read<TutorialConfig>(TwoStages, "tutorial.json"));
        Tampering.EmptyTheLobby();
    }

    static TutorialManager Tutorial => Manager<TutorialManager>();
    static TutorialData Data => Controller<TutorialModelController>().GetTutorialData();

    /// <summary>
    /// The reports in the order they were sent, with each change of step shortened to the name of
    /// its step, so that a whole run can be compared with one list.
    /// </summary>
    static IEnumerable<string> Reports => ((AnalyticsJournal)Manager<AnalyticsManager>().Services)[AnalyticsService.Game]
        .Where(report => report.Name.StartsWith("Tutorial", StringComparison.Ordinal))
        .Select(report => report.Name == "TutorialStateChanged" ? $"{report["StepName"]}" : report.Name);

    [Fact]
    public void A_new_player_starts_in_a_battle_and_goes_on_at_the_saved_stage()
    {
        StartGame();
        var first = Tutorial;
        Assert.Equal(GameScenes.Arcade, Scenes.Active.Address);

        ReturnToLobby(GameState.Result);
        Assert.Same(first, Tutorial);
        // The restart throws away what is in memory, so "Garage" can only come from the save.
        RestartGame();
        Assert.Equal((GameScenes.Lobby, "Garage", false), (Scenes.Active.Address, Tutorial.CurrentStage?.Name, Data.Passed));

        EnterBattle("forest");
        Assert.Equal((true, 3, null), (Data.Passed, Data.StageIndex, Tutorial.CurrentStage));
    }

    [Fact]
    public void A_stage_that_runs_by_itself_switches_the_scene_and_then_acts()
    {
        StartGame();
        var garage = Tutorial.Config.Stages[1];
        (garage.ExecuteOnChange, garage.TutorialAction) = (true, new SwitchApplicationStateAction { GameState = GameState.Equipment });

        // Result finishes "Battle" and makes "Garage" the current stage. Its action then runs
        // unasked, and must lead from the battle scene to the lobby before Equipment is reached.
        Application.CurrentGameState = GameState.Result;
        PlayUntil(() => Application.CurrentGameState == GameState.Equipment);

        Assert.Equal(GameScenes.Lobby, Scenes.Active.Address);
    }

    [Fact]
    public void Steps_only_move_forward()
    {
        StartGame();
        // GamePlayedActions has a single entry, which belongs to level 1. Levels 0 and 2 and the
        // unknown action "dance" therefore leave the index at -1, where it begins.
        Tutorial.TriggerLevelCompleted(0);
        Tutorial.TriggerLevelCompleted(2);
        Tutorial.TriggerActionCompleted("dance");
        Assert.Equal(-1, Data.StageIndex);

        // Level 1 stands for "first_battle", index 2. "move" has index 0 and comes too late to
        // take the progress back.
        Tutorial.TriggerLevelCompleted(1);
        Tutorial.TriggerActionCompleted("move");
        Assert.Equal((2, false), (Data.StageIndex, Data.Passed));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Skipping_or_the_last_step_ends_it_once(bool skips)
    {
        int told = 0;
        BeginStart();
        // The probe has to join while the start is still going on. It counts how often the
        // managers are told that the tutorial is passed.
        Tampering.AddManagers(() => new Probe(phase => Task.FromResult(phase == "tutorial passed" ? ++told : 0)));
        AwaitLoading();
        Assert.Equal(0, told);

        if (skips) Tutorial.SkipTutorial();
        // Whichever call comes first ends the tutorial, and the ones after it must neither tell
        // nor report anything more.
        Tutorial.TriggerActionCompleted("end");
        Tutorial.SkipTutorial();

        Assert.Equal((1, true, 3), (told, Data.Passed, Data.StageIndex));
        string[] skip = skips ? ["TutorialSkip"] : [];
        // A jump to the end still reports the steps it passes over, so both cases list all four.
        // Only a skip that comes first adds "TutorialSkip".
        Assert.Equal(["TutorialStart", .. skip, "move", "skill", "first_battle", "end", "TutorialEnd"], Reports);
    }

    [Fact]
    public void A_player_of_an_earlier_version_who_passed_it_starts_in_the_lobby()
    {
        CustomPlayerPrefs.SetBool("passed_tutorial", true);
        StartGame();
        Assert.Equal(GameScenes.Lobby, Scenes.Active.Address);
    }
}
