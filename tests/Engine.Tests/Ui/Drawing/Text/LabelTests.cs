/*
 * Checks how a label wraps, shrinks, measures and paints its text. The label starts at size 60 in
 * a rectangle of 400 by 100. Where a line breaks is not asked for directly: a test compares the
 * whole picture with that of a text broken by hand. Several tests set the text and then read sizes
 * or pixels, so the text set last is the one measured.
 */
using System.Text;
using static Engine.Tests.Flat;

namespace Engine.Tests;

public sealed class LabelTests : EngineTest
{
    readonly Label label = Canvas().Put(new Label { Size = 60 }, 400, 100);

    [Theory]
    [InlineData("Достопримечательности", Alignment.Left)]
    [InlineData("Получить награду за все выполненные задания этой недели", Alignment.Centre)]
    [InlineData("one\ntwo\nthree", Alignment.BottomRight)]
    public void Long_text_wraps_and_shrinks_into_its_rectangle(string text, Alignment alignment)
    {
        (label.Text, label.Alignment) = (text, alignment);
        // Turns each painted pixel's index into a screen point, rows counting from the top and y
        // from the bottom, and then into the label's own coordinates.
        var inked = Pixels().Index().Where(pixel => pixel.Item != 0)
            .Select(pixel => label.UiRect.FromScreen(new(pixel.Index % Screen.Width, Screen.Height - pixel.Index / Screen.Width))).ToList();

        Assert.NotEmpty(inked);
        // Half the rectangle is 200 by 50; the 2 units more allow for one pixel of rounding.
        Assert.InRange(inked.Max(point => MathF.Abs(point.X)), 0, 202);
        Assert.InRange(inked.Max(point => MathF.Abs(point.Y)), 0, 52);
        Assert.InRange(label.ShownSize, 20, 59);
    }

    [Fact]
    public void A_label_as_large_as_it_prefers_neither_wraps_nor_shrinks()
    {
        (label.Text, label.Ink, label.Margins) = ("Two words", 0.1f, new(10));
        label.UiRect.Width = label.PreferredWidth;
        label.UiRect.Height = label.PreferredHeight;

        Assert.Equal(60, label.ShownSize);
        // Five units less width forces the two words onto two lines. The margins of 10 above and
        // below do not double, so 20 is taken off on both sides.
        Assert.Equal(2 * (label.UiRect.Height - 20), label.PreferredHeightAt(label.UiRect.Width - 5) - 20, tolerance: 0.01f);
    }

    /// <summary>
    /// The width is just that of "aa bb cc dd". A short last line such as "ee" or "ee ff" draws
    /// "dd" down to it, while three words or one long word may stand alone. A dash takes the word
    /// before it along, and the zero-width space allows a break without a gap.
    /// </summary>
    [Theory]
    [InlineData("aa bb cc dd ee", "aa bb cc\ndd ee")]
    [InlineData("aa bb cc dd ee ff", "aa bb cc\ndd ee ff")]
    [InlineData("aa bb cc dd ee ff gg", "aa bb cc dd\nee ff gg")]
    [InlineData("aa\naa bb cc dd ee", "aa\naa bb cc\ndd ee")]
    [InlineData("aa bb cc dd eeeeeeee", "aa bb cc dd\neeeeeeee")]
    [InlineData("aa bb cc dd — ee", "aa bb cc\ndd — ee")]
    [InlineData("aaaaaaaa/\u200Bbbbbbbbb", "aaaaaaaa/\nbbbbbbbb")]
    public void A_line_begins_neither_with_a_dash_nor_with_lost_last_words(string text, string broken)
    {
        label.Text = "aa bb cc dd";
        (label.UiRect.Width, label.UiRect.Height) = (label.PreferredWidth, 200);

        label.Text = broken;
        uint[] expected = Pixels();
        label.Text = text;
        Assert.Equal(expected, Pixels());
    }

    [Fact]
    public void Colour_tags_take_no_room_and_anything_else_stays_text()
    {
        float WidthOf(string text)
        {
            label.Text = text;
            return label.PreferredWidth;
        }

        // A tag without a colour is no tag, so its characters are shown and take room.
        Assert.True(WidthOf("<color=>I<") > WidthOf("I<"));
        // The tagged text must be measured last, because the label keeps it and the pixels below
        // are taken from it.
        Assert.Equal(WidthOf("II"), WidthOf("<color=#FF0000>I</color>I"));
        uint[] pixels = Pixels();
        // Red sits in the lowest byte and alpha in the highest. The letter behind the closing tag
        // has to be white again.
        Assert.Contains(0xFF0000FF, pixels);
        Assert.Contains(0xFFFFFFFF, pixels);
    }

    [Fact]
    public void Numbers_are_set_and_painted_without_garbage_and_survive_a_copy()
    {
        var builder = new StringBuilder("x12");
        void Count()
        {
            for (int number = 0; number < 120; number++)
            {
                label.SetText(builder);
                label.SetNumber(number, "+0");
                UiPainter.Refresh();
            }
        }

        // The first run lets buffers and rasters come into being; the second, measured one must
        // allocate nothing.
        Count();
        Assert.Equal(0, Garbage.Of(Count));

        var copy = Objects.Copy(label.Object).Require<Label>();
        // Changing the original after copying shows that the two do not share their characters:
        // the copy keeps "+119", the last number counted.
        label.SetNumber(7);
        Assert.Equal(("7", "+119", 60), (label.Text, copy.Text, copy.Size));
    }
}
