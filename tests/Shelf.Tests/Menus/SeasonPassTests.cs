/*
 * Checks the season pass: which level and range a count falls into, and how rewards are taken from
 * the cells of its popup.
 */
namespace Shelf.Tests;

public class SeasonPassTests() : GameTest(catalogue: GameContent.Catalogue().WithShelf())
{
    /// <summary>
    /// A count of 10 still belongs to the range that ends at 10, and 26 lies between 25 and 45. A
    /// count of 221 is beyond the last row and shows the first range again.
    /// </summary>
    [Theory]
    [InlineData(10, 1, 0, 10)]
    [InlineData(26, 3, 25, 45)]
    [InlineData(221, 1, 0, 10)]
    public void It_finds_its_bar_up_to_its_last_row(int count, int level, int min, int max)
    {
        SeasonPassManager.Count = count;
        // The restart makes the pass work out its level and range from the stored count.
        RestartGame();
        Assert.Equal((level, min, max), (SeasonPassManager.Level, SeasonPassManager.Min, SeasonPassManager.Max));
    }

    [Fact]
    public void A_reward_is_taken_once_and_a_chest_leads_back_to_the_page()
    {
        SeasonPassManager.Count = 100;
        long coins = Till.Balance(Currency.Coins);
        GUIManager.ShowPopupOnce(PopupType.SeasonPopup);
        Play(1);
        Cell(0).CoinsButtonPressed();
        Cell(5).CoinsButtonPressed();
        Press(Cell(4).Object.InChildren<Button>()!);
        Play(3);
        Press("Claim");
        Play(3);
        Cell(0).CoinsButtonPressed();
        Assert.Equal((coins + 200, PassElementState.Collected), (Till.Balance(Currency.Coins), Cell(4).Cell.State));

        // The popup is looked up on each call, so after the chest is claimed the cell comes from
        // the page that is open then.
        static UIFreePassElement Cell(int index) => Objects.First<SeasonPassPopup>()!.AllInChildren<UIFreePassElement>().ElementAt(index);
    }
}
