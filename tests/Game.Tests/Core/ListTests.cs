/*
 * Checks that shuffling can produce all six orders of three items; 200 tries make missing one by
 * chance practically impossible.
 */
namespace Game.Tests;

public sealed class ListTests : EngineTest
{
    [Fact]
    public void A_shuffle_reaches_every_order_in_place()
    {
        HashSet<string> orders = [];
        for (int i = 0; i < 200; i++)
        {
            List<int> list = [1, 2, 3];
            list.Shuffle();
            orders.Add(list.ToJoinedString(""));
        }
        Assert.Equal(["123", "132", "213", "231", "312", "321"], orders.Order());
    }
}
