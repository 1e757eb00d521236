namespace Game.Tests;

public class WholeBattleTests() : BattleTest(enter: false)
{
    [Fact]
    public void A_simple_player_wins_the_first_land_and_opens_the_second()
    {
        Play(1);
        Press("Play");
        Play(1);
        Press("forest/Island");
        Play(1);
        Press("LandInformationPopup/Fight");
        PlayUntil(() => IsInBattle);
        var outcome = Outcome;
        Pilot.PlayUntil(() => outcome.Outcome is not null || Robot.IsDead);

        Assert.False(Robot.IsDead, $"The robot died at {Spawns.ElapsedTime} s.");
        var result = Controller<MatchResultModelController>().GetResultData()!;
        var detail = CompactJson.Read<ArcadeResultData>(result.Data)!;
        Assert.Equal((GameExitType.Win, FirstLand), (result.GameExitType, result.LocationID));
        Assert.Equal((3, 1), (detail.WaveCompleted, detail.DefeatedBossCount));
        Assert.True(result.XpLevel >= 3, $"The robot reached only level {result.XpLevel}.");
        Assert.Contains(result.Loot, loot => loot.LootType == TypeReward.Trophy);

        Pilot.PlayUntil(() => IsInLobby, mostSeconds: 20);
        Play(1);
        Assert.Equal(ScreenType.Result, GUIScreenManager.Instance!.ActiveScreen!.Type);
        Assert.False(CurrentRun.Controller.HasLoadedLevelData);
        Assert.Equal((1, 1, 2), (CurrentRun.Totals.BattleCount, CurrentRun.Totals.WinCount, Controller<LandsModelController>().LandsCount));
    }

    [Fact]
    public void A_player_who_never_moves_loses_and_has_no_battle_left_to_continue()
    {
        EnterBattle(FirstLand);
        Pilot.Steers = false;
        Pilot.PlayUntil(() => IsInLobby);

        Assert.Equal((1, 0), (CurrentRun.Totals.BattleCount, CurrentRun.Totals.WinCount));
        Assert.Equal(GameState.Lobby, Application.CurrentGameState);
        Assert.False(Controller<MatchResultModelController>().HasResultData);
        Assert.False(CurrentRun.Controller.HasLoadedLevelData);
    }
}
