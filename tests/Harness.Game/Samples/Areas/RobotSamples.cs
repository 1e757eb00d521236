/*
 * Lists samples of the robot screen, the popup for choosing a robot and the popup of its stats.
 * Entries differ in which robots are unlocked, their stars, cards and the global level, all
 * written through RobotsModelController before the screen opens. Switching the garage to another
 * robot comes afterwards, in Then. StopBeforeSpectre and FightWithFourShots are also used by the
 * lobby and chest samples, so a change to them shows there too.
 */
using Game;

namespace Harness;

public sealed class RobotSamples : SampleArea
{
    /// <summary>
    /// The choice samples click robots by position, Elements[1] and Elements[2], and so depend on
    /// the order in the popup. Dred is unlocked for "robot-choice-other", while
    /// "robot-choice-locked" unlocks no one. "robots-locked" gives Dred 7 cards and leaves him
    /// locked, to show a collection begun.
    /// </summary>
    public override Sample[] Samples =>
    [
        Sample.Screen("robots-new", ScreenType.SelectVehicle, GameState.SelectVehicle),
        Sample.Screen("robots-abilities", ScreenType.SelectVehicle, GameState.SelectVehicle).Then(stage => stage.Press("robot.abilities")),
        Sample.Screen("robots-short-of-cards", ScreenType.SelectVehicle, GameState.SelectVehicle)
            .Given(_ =>
            {
                // Whose stars allow more levels than Rocky's next would, which leaves the bar of his cards the least room.
                var robots = Controller<RobotsModelController>();
                robots.UnlockRobot(RobotNameType.Miner);
                robots.IncreaseAbilityStars(RobotNameType.Miner, 4);
                // Rocky gets two stars against Miner's four, which makes the difference that the
                // comment above speaks of.
                robots.IncreaseAbilityStars(RobotNameType.Rocky, 2);
            }),
        Sample.Screen("robots-capped", ScreenType.SelectVehicle, GameState.SelectVehicle)
            .Given(_ =>
            {
                var robots = Controller<RobotsModelController>();
                robots.UnlockRobot(RobotNameType.Miner);
                // The star comes before the climb, as stars decide how many levels are allowed.
                // The loop below ends only when the global level reads 20, so the stars given here
                // must let it get that far.
                robots.IncreaseAbilityStars(RobotNameType.Rocky, 1);
                while (robots.GetGlobalLevel() < 20) robots.IncreaseRobotLevel();
            })
            .Then(_ => Manager<GarageManager>().UpdateGarageVehicle(RobotNameType.Miner)),
        Sample.Screen("robots-capped-spectre", ScreenType.SelectVehicle, GameState.SelectVehicle).Given(StopBeforeSpectre),
        Sample.Screen("robots-four-shots", ScreenType.SelectVehicle, GameState.SelectVehicle).Given(FightWithFourShots),
        Sample.Screen("robots-locked", ScreenType.SelectVehicle, GameState.SelectVehicle)
            .Given(_ => Controller<RobotsModelController>().AddRobotsCards(RobotNameType.Dred, 7))
            .Then(_ => Manager<GarageManager>().UpdateGarageVehicle(RobotNameType.Dred)),
        Sample.Popup("robot-choice-locked", PopupType.RobotSelectPopup).Over(GameState.SelectVehicle)
            .Then(_ => Objects.First<RobotSelectPopup>()!.Robots.Elements[2].BackgroundButton.Clicked.Raise()),
        Sample.Popup("robot-choice-other", PopupType.RobotSelectPopup).Over(GameState.SelectVehicle)
            .Given(_ => Controller<RobotsModelController>().UnlockRobot(RobotNameType.Dred))
            .Then(_ => Objects.First<RobotSelectPopup>()!.Robots.Elements[1].BackgroundButton.Clicked.Raise()),
        Sample.Popup("robot-choice", PopupType.RobotSelectPopup).Over(GameState.SelectVehicle)
            .Given(FightWithFourShots)
            .Given(_ => Controller<RobotsModelController>().AddRobotsCards(RobotNameType.Spider, 3)),
        Sample.Popup<RobotStatsPopup>("robot-stats", PopupType.RobotStatsPopup, popup => popup.Initialize(RobotNameType.Dred))
            .Over(GameState.SelectVehicle).Given(FightWithFourShots),
    ];

    /// <summary>Rocky has reached his limit, and Spectre's cards would lift it.</summary>
    public static void StopBeforeSpectre(SampleStage stage)
    {
        var robots = Controller<RobotsModelController>();
        // Unlocked first, so that the cards below are added to a robot already owned.
        robots.UnlockRobot(RobotNameType.Spectre);
        robots.AddRobotsCards(RobotNameType.Spectre, 162);
        // With no cards of his own left, Rocky cannot gain the next star himself, which leaves
        // Spectre's 162 cards as the way on.
        robots.GetRobot(RobotNameType.Rocky).CardsAmount = 0;
        // One star, then levels up to 20, the same pair of numbers as in "robots-capped". Raising
        // the star without the level would leave Rocky short of his limit.
        robots.IncreaseAbilityStars(RobotNameType.Rocky, 1);
        while (robots.GetGlobalLevel() < 20) robots.IncreaseRobotLevel();
    }

    /// <summary>Dred's last star adds three; at this level the numbers are the longest.</summary>
    internal static void FightWithFourShots(SampleStage stage)
    {
        var robots = Controller<RobotsModelController>();
        robots.UnlockRobot(RobotNameType.Dred);
        // Four stars are given before the climb to level 50, far above the 20 reached with a
        // single star. The loop has no exit but the level itself, so fewer stars could keep it
        // from ending.
        robots.IncreaseAbilityStars(RobotNameType.Dred, 4);
        while (robots.GetGlobalLevel() < 50) robots.IncreaseRobotLevel();
        // Also makes Dred the robot of the current run, so that samples using this show him and
        // not the default one.
        CurrentRun.Controller.SetRobot(RobotNameType.Dred);
    }
}
