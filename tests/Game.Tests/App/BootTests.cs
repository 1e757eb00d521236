namespace Game.Tests;

public class BootTests : GameTest
{
    [Fact]
    public void The_game_goes_to_a_battle_and_back_and_starts_again()
    {
        Assert.Equal(GameState.Lobby, Application.CurrentGameState);
        EnterBattle("forest");
        ReturnToLobby();
        RestartGame();
        Assert.Equal(GameState.Lobby, Application.CurrentGameState);
    }
}
