/*
 * Checks the tutorial actions that can be placed in a scene, the order in which a tutorial runs
 * its stages, and a popup that stops the battle. Place puts each action on a new object, and the
 * tests then call Execute, Restore or Complete themselves, as no tutorial drives them. The stage
 * test instead uses a whole Tutorial, which reads and updates the saved stage name in the model's
 * data.
 */
using ActionKit;

namespace Shelf.Tests;

public class SceneTutorialTests : BattleTest
{
    static CurrenciesModelController Wallet => Controller<CurrenciesModelController>();

    [Fact]
    public void Actions_give_switch_and_play_and_a_grant_counts_as_done_before_it_arrives()
    {
        var (coins, gems) = (Wallet.CoinsAmount, Wallet.GemsAmount);
        var gift = Place(new AddGemsAction { Count = 5, CompleteAfterExecute = true });
        bool wasDone = false;
        // Looks at the gift at the very moment the gems change, which proves that it is marked as
        // completed before they are granted.
        Wallet.OnGemsAmountChanged.Add(_ => wasDone = gift.Completed);
        gift.Execute();
        Place(new AddGoldAction { Count = 7, ExecuteOnReset = true }).Restore();
        // Without ExecuteOnReset, Restore gives nothing. The expected coins rise by 7, not by 907.
        Place(new AddGoldAction { Count = 900 }).Restore();
        Place(new AddCardsAction { Type = RobotNameType.Miner, Count = 3 }).Execute();
        Assert.Equal((true, coins + 7, gems + 5, 3),
            (wasDone, Wallet.CoinsAmount, Wallet.GemsAmount, Manager<VehicleManager>().GetRobotCardsAmount(RobotNameType.Miner)));

        var lamp = Objects.New("Lamp");
        var light = Place(new EnableObjectAction { GameObject = lamp });
        // Initialising switches the object off; Execute then shows it, and Complete hides it
        // again.
        light.Initialize(new() { Name = "Dark" });
        Assert.False(lamp.Active);
        light.Execute();
        Assert.True(lamp.Active);
        light.Complete();
        Assert.False(lamp.Active);

        // Nine seconds are long enough that only Complete can have stopped the player.
        var player = Objects.New("Player").Add(new FeedbackPlayer(new ScaleFeedback { Target = lamp.Transform, Seconds = 9 }));
        var show = Place(new PlayFeedbackAction { Feedbacks = player });
        show.Execute();
        Assert.True(player.IsPlaying);
        show.Complete();
        Assert.False(player.IsPlaying);
    }

    [Fact]
    public void A_scene_that_is_there_is_not_loaded_again()
    {
        string scene = Scenes.Active.Address;
        // Taken before loading, since a reload of the scene would destroy it.
        var robot = Robot;
        var load = Place(new LoadSceneAction { SceneName = scene, CompleteAfterExecute = true });
        load.Execute();
        // Gives a load that was wrongly begun time to show its effect.
        Step(5);
        Assert.Equal((true, false), (load.Completed, robot.IsDestroyed));
    }

    [Fact]
    public void Its_stages_run_one_by_one_from_the_saved_one_and_the_last_leaves_no_name()
    {
        List<string> run = [];
        var tutorial = Place(new Tutorial
        {
            Stages = [.. new[] { "one", "two", "three" }.Select(name => new TutorialStage { Name = name, TutorialAction = new Note(() => run.Add(name)) })],
        });
        var data = Controller<TutorialModelController>().GetTutorialData();
        // The saved name decides where Initialize resumes, so stage "one" does not run.
        data.StageName = "two";
        tutorial.Initialize();
        // The check comes first, so the loop ends once the last stage has been executed and
        // passed.
        while (!tutorial.TryCompleteTutorial())
        {
            tutorial.ExecuteStage();
            tutorial.SetNextStage();
        }
        // Moving on after the end is harmless and leaves the saved name at "three".
        tutorial.SetNextStage();
        Assert.Equal(["two", "three"], run);
        Assert.Equal("three", data.StageName);
    }

    [Fact]
    public void The_description_of_the_game_stops_the_battle_until_it_is_left()
    {
        GUIManager.ShowPopupOnce(PopupType.GameDescriptionPopup);
        Play(0.5f);
        Assert.Equal(0, Clock.Scale);
        Hands.Tap(Key.Escape);
        Play(1.2f);
        // Still found after Escape and more than a second of play, so that key does not close it.
        var popup = Objects.First<GameDescriptionPopup>()!;
        int closed = 0;
        popup.OnPopupClosed.Add(() => closed++);
        Press("Back");
        // A second press while the popup is closing must not announce the closing again; closed
        // stays at 1.
        popup.OnBackButtonPressed();
        Play(0.5f);
        Assert.Equal((1, 1, true), (closed, Clock.Scale, popup.IsDestroyed));
    }

    static T Place<T>(T action) where T : Component => Objects.New("Tutorial").Add(action);

    /// <summary>
    /// Notes that its stage was executed, in place of an action with an effect in the scene.
    /// </summary>
    sealed class Note(Action run) : ITutorialAction
    {
        public void Execute() => run();
    }
}
