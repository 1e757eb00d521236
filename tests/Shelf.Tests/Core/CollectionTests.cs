/*
 * Checks the helpers for lists, arrays and enums at their edges: indexes out of range, doubles,
 * empty lists and requests for more than there is.
 */
namespace Shelf.Tests;

public sealed class CollectionTests : EngineTest
{
    [Fact]
    public void Exclusive_adding_skips_doubles_and_bears_any_index()
    {
        List<int> list = [1];
        list.AddRangeExclusive([2, 2, 1]);

        // The list is [1, 2] by now, because doubles within the added range are skipped too. An
        // index of -5 falls to the start and 99 to the end.
        Assert.True(list.InsertExclusive(-5, 0));
        Assert.True(list.InsertExclusive(99, 3));
        Assert.False(list.AddExclusive(3));
        Assert.Equal([0, 1, 2, 3], list);
    }

    [Fact]
    public void Reading_and_removing_bear_the_ends_of_a_list()
    {
        int[] numbers = [1, 2, 2, 3];

        // Diff keeps what occurs on one side only, repeats included: 3 is in both and drops out.
        Assert.Equal([1, 2, 2, 4], numbers.Diff([3, 4]));
        Assert.Equal([2, 2, 3], numbers.RemoveAt(0));
        Assert.Same(numbers, numbers.RemoveAt(4));
        Assert.Equal((0, 1, 3), (numbers.At(4), numbers.AtBounds(-1), numbers.AtBounds(9)));
        // The element after 1 is 2; the last element, 3, and the unknown 7 both lead back to the
        // first.
        Assert.Equal([2, 1, 1], new[] { 1, 3, 7 }.Select(numbers.NextOrFirstAfterElement));
        Assert.Equal(["item1", "item2"], ListExtensions.GenerateList("item", 1, 2));
        Assert.Empty(ListExtensions.GenerateList("item", 3, 1));
    }

    [Fact]
    public void The_forgiving_ends_do_not_replace_the_standard_ones()
    {
        List<int> empty = [];

        // A plain First must still be the standard one, which throws on an empty list; the
        // forgiving version is reached by its full name.
        Assert.Throws<InvalidOperationException>(() => empty.First());
        Assert.Equal(0, Game.Forgiving.ListEnds.Last(empty));
    }

    [Fact]
    public void Draws_never_repeat_a_position_and_keep_to_what_is_allowed()
    {
        int[] numbers = [5, 6, 7, 8];

        // Even a request for 0 yields one element, while a request for 10 stops at the four there
        // are.
        Assert.Single(numbers.RandomObjects(0));
        Assert.Equal(numbers, numbers.RandomObjects(10).Order());
        Assert.Equal([5, 6], numbers.GetRandomList(3, useFirstCount: 2).Order());
        // With Own excluded, World is the only value left, so the random result is certain.
        Assert.Equal(Space.World, EnumExtensions.GetRandomEnum(Space.Own));
        Assert.Throws<ArgumentOutOfRangeException>(() => EnumExtensions.GetRandomEnum(Space.Own, Space.World));
    }
}
