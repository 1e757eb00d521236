namespace Screens.Tests;

public class VictoryTests : HudTest
{
    [Fact]
    public void The_garage_stays_covered_from_the_victory_to_its_finished_result()
    {
        Outcome.TriggerWin();
        PlayUntil(() => IsInLobby && !Application.LoadScreen.Object.Active);
        var result = Objects.First<ResultScreen>();
        Assert.True(result is { WinImage.Object.Active: true } && UiGroup.AlphaOf(result.Object) == 1);
    }
}
