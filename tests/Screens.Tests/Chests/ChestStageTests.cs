/*
 * Checks that a prize shown on the chest stage is credited once, even if the player hurries,
 * closes the game or has a popup open. Tests hand a Prize to ChestStage.Present, or let Draw
 * choose one, and discard the result. What happened is then read from the card amounts in
 * VehicleManager, the game state and the stage's own labels.
 */
using static Game.RobotNameType;

namespace Screens.Tests;

public class ChestStageTests : GameTest
{
    static int CardsOf(RobotNameType robot) => Manager<VehicleManager>().GetRobotCardsAmount(robot);

    [Theory]
    [InlineData(Spectre, 2, 0.6f, 2)]
    [InlineData(Spectre, 2, 4, 2)]
    [InlineData(Spider, 25, 4, 25)]
    [InlineData(Alfa, 1, 1, 0)]
    public void A_robot_gets_its_cards_once_at_every_visit_however_soon_it_is_claimed(RobotNameType robot, int cards, float stay, int added)
    {
        // The expected total grows with the visits: Spectre with 2 cards must show 2, then 4,
        // while Alfa stays at 0 both times.
        for (int visit = 1; visit <= 2; visit++)
        {
            _ = ChestStage.Present(new Prize.Robot(robot, cards));
            Play(stay);
            Press("Claim");
            // Closing straight after the claim is a second request to leave, and must not credit
            // the cards again.
            Objects.First<RobotWonStage>()!.CloseScreen();
            Play(3);
            Assert.Equal((GameState.Lobby, visit * added), (Application.CurrentGameState, CardsOf(robot)));
        }
        Assert.True(Manager<VehicleManager>().IsRobotUnlocked(robot));
    }

    [Fact]
    public void Only_a_new_robot_is_measured_against_the_one_that_fights()
    {
        CurrentRun.Controller.SetRobot(Rocky);
        // The order matters: the first pass gives Dred to the player, so in the second pass the
        // same prize is no longer new.
        foreach (bool isNew in new[] { true, false })
        {
            _ = ChestStage.Present(new Prize.Robot(Dred, 1));
            Play(2);
            Assert.Equal(isNew, Objects.First<RobotWonStage>()!.Comparison.Object.Active);
            Assert.Equal(isNew, Objects.All<Label>().Any(label => label.Text.Contains("1000 →") && label.Text.Contains("1600")));
            Assert.Equal(isNew, Objects.All<Label>().Any(label => label.Text == "Compared with Rocky"));
            Assert.Empty(Inspection.Faults(Objects.First<RobotWonStage>()!));
            Press("Claim");
            Play(3);
        }
    }

    [Fact]
    public void Cards_survive_a_game_that_is_closed_at_once()
    {
        _ = ChestStage.Present(new Prize.Cards(Dred, 3));
        // No time is played between Present and the restart, so the cards cannot depend on the
        // stage's animation or on a claim.
        RestartGame();
        Assert.Equal(3, CardsOf(Dred));
    }

    [Fact]
    public void Cards_survive_a_stage_that_is_entered_only_because_the_game_is_closing()
    {
        // The stage is only reachable through this callback, which the test never calls itself;
        // the restart has to set it off.
        _ = new PendingGrant(Manager<ChestRewardManager>(), () => ChestStage.Present(new Prize.Robot(Jackie, 6)));
        RestartGame();
        Assert.Equal(6, CardsOf(Jackie));
    }

    [Theory]
    [InlineData(Key.Enter)]
    [InlineData(Key.Escape)]
    public void A_popup_left_open_does_not_cover_the_stage_and_the_keys_lead_back(Key key)
    {
        GUIManager.ShowPopupOnce(PopupType.EnergyPopup);
        Play(0.5f);
        _ = ChestStage.Present(new Prize.Cards(Dred, 3));
        Play(1);
        Hands.Tap(key);
        Play(3);
        Assert.Equal((GameState.Lobby, 3, true), (Application.CurrentGameState, CardsOf(Dred), GUIManager.IsPopupOpen(PopupType.EnergyPopup)));
    }

    [Theory]
    [InlineData(new RobotNameType[0], Rocky, 10)]
    [InlineData(new[] { Spectre }, Spectre, 3)]
    [InlineData(new[] { Jackie, Miner }, Miner, 7)]
    public void A_chest_draws_among_the_robots_that_the_player_has(RobotNameType[] owned, RobotNameType drawn, int cards)
    {
        // A prize of 0 cards is used to make the robot owned. The amount is read afterwards, so
        // only what the draw adds is measured. With nobody given, the draw falls to Rocky.
        foreach (var robot in owned) Prizes.Give(new Prize.Robot(robot, 0));
        int before = CardsOf(drawn);
        _ = ChestStage.Draw(ChestType.Silver);
        Play(4);
        Assert.Equal(before + cards, CardsOf(drawn));
    }
}
