/*
 * Lets a seeded monkey perform sixty deeds in each of several combinations of wealth and starting
 * ground.
 */
namespace Game.Tests;

/// <summary>A short run of what <c>./bench monkey</c> plays for 100,000 deeds.</summary>
public class MonkeyTests
{
    [Theory]
    [InlineData(1, Wealth.None, Ground.Lobby)]
    [InlineData(2, Wealth.Much, Ground.Lobby)]
    [InlineData(4, Wealth.Some, Ground.Madness)]
    [InlineData(6, Wealth.None, Ground.Endless)]
    [InlineData(8, Wealth.Old, Ground.Lobby)]
    [InlineData(9, Wealth.All, Ground.Lobby)]
    public void Nothing_that_a_player_does_breaks_the_game(int seed, Wealth wealth, Ground ground)
    {
        // Disposed at the end of each case, so the next one starts with its own game.
        using var game = new MonkeyGame(seed, wealth, ground);
        game.Play(deeds: 60);
    }
}
