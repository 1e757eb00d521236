/*
 * Feeds key presses to Presses and reads back one snapshot per frame. Presses made between two
 * frames must be spread over several, each with a down and an up, while keys tapped together and
 * the places of clicks are kept.
 */
namespace Corvalt.Tests;

public class PressesTests
{
    readonly Presses presses = new();

    /// <summary>A character a frame: "#" down, "." up. All presses come before the second frame.</summary>
    [Theory]
    [InlineData(1, ".....", ".#...")]
    [InlineData(2, ".....", ".#.#.")]
    [InlineData(1, ".###.", ".###.")]
    [InlineData(1, "#####", "#.###")]
    [InlineData(2, ".####", ".#.##")]
    public void Every_press_is_seen_as_a_press_of_its_own(int count, string held, string expected)
    {
        string seen = "";
        foreach (char state in held)
        {
            // Adds the presses once the first frame has been shown. With a count of 2 and nothing
            // held, frames two to five read down, up, down, up.
            for (int i = 0; seen.Length == 1 && i < count; i++) presses.Add(Key.Space);
            seen += presses.Show(new InputSnapshot { [Key.Space] = state == '#' })[Key.Space] ? '#' : '.';
        }
        Assert.Equal(expected, seen);
    }

    [Fact]
    public void Clicks_within_one_frame_go_down_and_up_where_they_were_made()
    {
        Vector2 first = new(10, 20), second = new(300, 400), now = new(500, 5);
        presses.Add(Key.MouseLeft, first);
        presses.Add(Key.MouseLeft, second);

        // Show runs lazily, as the assertion walks the query, and each call uses up a frame.
        var seen = Enumerable.Range(0, 5)
            .Select(_ => presses.Show(new InputSnapshot { Pointer = now }))
            .Select(snapshot => (snapshot[Key.MouseLeft], snapshot.Pointer));

        Assert.Equal([(true, first), (false, first), (true, second), (false, second), (false, now)], seen);
    }

    [Fact]
    public void A_drag_starts_where_the_button_went_down_and_then_follows_the_pointer()
    {
        var held = new InputSnapshot { Pointer = new Vector2(50, 50), [Key.MouseLeft] = true };
        presses.Add(Key.MouseLeft, Vector2.One);

        Assert.Equal(held with { Pointer = Vector2.One }, presses.Show(held));
        Assert.Equal(held, presses.Show(held));
    }

    [Fact]
    public void A_chord_tapped_within_one_frame_stays_a_chord()
    {
        presses.Add(Key.Control);
        presses.Add(Key.A);

        Assert.Equal(new InputSnapshot { [Key.Control] = true, [Key.A] = true }, presses.Show(default));
    }
}
