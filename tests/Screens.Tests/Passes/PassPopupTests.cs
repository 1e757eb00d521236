/*
 * Plays the island pass and the escort pass through their buttons and holds the balances, the
 * badge and the cell states against the rewards in the configuration. Each test starts after the
 * constructor has let the game run for 1.5 seconds. The balances, the badge and the rows are read
 * afresh at each access, so a balance that is to be compared has to be stored before the first
 * press.
 */
namespace Screens.Tests;

public class PassPopupTests : GameTest
{
    public PassPopupTests() => Play(1.5f);

    static bool IsMarked => LobbyMark("lobby.pass").Object.Active;
    static long Coins => Till.Balance(Currency.Coins);
    static long Gems => Till.Balance(Currency.Gems);
    /// <summary>
    /// Needs an open PassPopup, and collects the rows again at each access, so a row is never left
    /// over from before a restart.
    /// </summary>
    static List<PassElement> Rows => [.. Objects.First<PassPopup>()!.AllInChildren<PassElement>()];

    [Fact]
    public void A_level_pays_once_on_each_track_that_is_owned_and_the_badge_follows()
    {
        var (coins, gems) = (Coins, Gems);
        var first = Manager<IslandPassManager>().PassConfig.PassRewards[0];
        Do("lobby.pass");
        Assert.True(IsMarked);
        // The second level is claimed too early here, and the first one a second time below; the
        // sum holds a single free reward, so neither press may pay.
        Rows[1].Cells[0].Claim.Button.Clicked.Raise();
        Press("Row/pass.free");
        Rows[0].Cells[0].Claim.Button.Clicked.Raise();
        Play(1);
        Assert.Equal((coins + first.FreeReward.Amount, gems, false), (Coins, Gems, IsMarked));

        Do("Row/pass.golden");
        Assert.Equal(coins + first.FreeReward.Amount, Coins);
        Do("pass.golden.take");
        // The badge lights up again because the golden reward of the first level now waits to be
        // claimed.
        Assert.True(IsMarked);
        Press("Row/pass.golden");
        Play(1);
        // Only what was saved survives this, so the sums and states below also prove that both
        // claims were stored.
        KillAndStartAgain();
        Play(1.5f);
        Do("lobby.pass");
        Assert.Equal((coins + first.FreeReward.Amount + first.GoldenReward.Amount, gems), (Coins, Gems));
        Assert.Equal([PassElementState.Collected, PassElementState.Collected, PassElementState.PayWalled],
            Rows[0].Cells.Select(cell => cell.State));
    }

    [Fact]
    public void The_island_pass_opens_on_the_first_reward_that_is_left()
    {
        const int Left = 19;
        Controller<PathToFameModelController>().SetTrophies(1_000_000);
        var pass = Manager<IslandPassManager>();
        // With indices 0 to 18 collected, index 19 is the first reward left.
        foreach (var entry in pass.GetPassEntries().Take(Left))
        {
            entry.IsFreeCollected = true;
            pass.UpdatePassProgress(entry);
        }
        for (int step = 0; step < Manager<TrophyManager>().GetSquadData().Count; step++)
            Controller<PathToFameModelController>().CollectPathToFameElement(step);
        Play(0.5f);
        if (GUIManager.IsPopupOpen(PopupType.ProfileIncreasePopup)) Objects.DestroyNow(GUIPopupManager.Instance!.TopPopup!.Object);
        Do("lobby.pass");
        Play(1.5f);
        // Nothing here scrolls, so the cell is reachable only if the popup has opened at its row.
        Assert.True(Rows[Left].Cells[0].Claim.Button.IsReachable);
        Press(Rows[Left].Cells[0].Claim.Button);
        Assert.Equal(1, ChestKeys.Of(ChestType.Wood));
    }

    [Fact]
    public void The_escort_pass_is_shut_until_the_events_open_and_then_pays_both_tracks()
    {
        Do("lobby.pass");
        Do("EscortPassPopup");
        Assert.False(GUIManager.IsPopupOpen(PopupType.EscortPassPopup));

        new SampleStage(WallClock).WinLands(7);
        var missions = Controller<EscortModeProgressionModelController>();
        if (missions.DataCount == 0) missions.OpenNewMission();
        long coins = Coins;
        Do("EscortPassPopup");
        Do("Unlock");
        var totals = Objects.First<PassOfferPanel>()!.AllInChildren<PassProfitItem>().Select(line => line.AmountText.Text);
        var pass = Manager<EscortPassManager>().PassConfig.PassRewards;
        // Sums the golden amounts by kind, in order of first appearance: 100 coins, 5 gems and 200
        // coins would read ×300 and ×5.
        Assert.Equal(pass.GroupBy(stage => stage.Type, stage => stage.PassAmount).Select(kind => $"×{kind.Sum()}"), totals);
        Do("pass.golden.take");
        foreach (string cell in new[] { "Row/pass.free", "Row/pass.golden" })
        {
            Press(cell);
            Play(1);
        }
        Assert.Equal((coins + pass[0].FreeAmount + pass[0].PassAmount, PassElementState.Locked), (Coins, Rows[1].Cells[0].State));
    }

    [Fact]
    public void Several_rewards_are_taken_with_one_press()
    {
        RiseTo(5);
        var pass = Manager<IslandPassManager>();
        var expected = pass.PassConfig.PassRewards.Take(5).Select(level => Prizes.Of(level.FreeReward.Type, level.FreeReward.Amount)).ToList();
        var (coins, gems) = (Coins, Gems);
        Do("lobby.pass");
        Press("TakeAll");
        Assert.Equal((coins + expected.OfType<Prize.Coins>().Sum(prize => prize.Amount), gems + expected.OfType<Prize.Gems>().Sum(prize => prize.Amount)),
            (Coins, Gems));
        // The sixth level has not been reached, so one press must stop after five.
        Assert.Equal([true, true, true, true, true, false], pass.GetPassEntries().Take(6).Select(entry => entry.IsFreeCollected));
    }

    void Do(string button)
    {
        Press(button);
        Play(0.7f);
    }
}
