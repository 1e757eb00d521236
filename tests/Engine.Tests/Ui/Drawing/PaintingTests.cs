/*
 * Paints small scenes and checks the result in two ways: single colours through Seen, and the
 * painter's whole buffer through Pixels and UiPainter. Refresh repaints what has changed and
 * returns the areas to upload, empty if the picture stayed the same; Reset makes the next refresh
 * start afresh. The later tests lean on that pair: they take a picture that grew by partial
 * refreshes, reset, paint again and demand the same pixels. Squares are centred, so one with side
 * 200 reaches 100 units from the middle.
 */
using SkiaSharp;
using static Engine.Tests.Flat;

namespace Engine.Tests;

public sealed class PaintingTests : EngineTest
{
    readonly SceneObject canvas = Canvas();

    [Fact]
    public void Higher_canvases_and_later_siblings_lie_on_top_and_groups_fade_their_subtree()
    {
        // This group is filled before the squares below are made, so its white lies on top by the
        // canvas order alone.
        var group = Canvas(order: 1).Put(new UiGroup());
        var inner = group.Object.Put(new UiGroup());
        inner.Object.Square(Colour.White, side: 50);
        canvas.Square(Red);
        canvas.Square(Blue, side: 100);
        Assert.Equal([SKColors.White, SKColors.Blue, SKColors.Red, SKColors.Black], [Seen(), Seen(40), Seen(90), Seen(110)]);

        // Nested alphas multiply to 0.25, and the blue beneath has no red of its own, so the red
        // channel is about 255 / 4 = 64.
        group.Alpha = inner.Alpha = 0.5f;
        Assert.InRange(Seen().Red, 62, 66);
    }

    [Fact]
    public void A_group_fades_as_one_picture_and_leaves_what_is_around_it_alone()
    {
        canvas.Square(Blue, side: 600);
        var group = canvas.Put(new UiGroup { Alpha = 0.5f });
        // An empty group inside a fading one, which must not disturb what its parent paints after
        // it.
        group.Object.Put(new UiGroup { Alpha = 0.5f });
        group.Object.Square(Red);
        group.Object.Square(Colour.Black, side: 100);
        // It lies outside the group's 200 wide rectangle, so a box around all of the group's
        // content also takes in the point at 150, which must stay pure blue.
        group.Object.Square(Red, side: 20).UiRect.AnchoredPosition = new(250);
        canvas.Square(Colour.White, side: 20);

        // At 40 black covers red inside the group before the whole is halved over blue, giving (0,
        // 0, 127). Were each square faded by itself, some red would show there.
        Assert.Equal([SKColors.White, new(0, 0, 127), new(127, 0, 127), SKColors.Blue], [Seen(), Seen(40), Seen(90), Seen(150)]);
    }

    [Fact]
    public void The_ink_of_a_fading_label_does_not_show_through_its_letters()
    {
        var label = canvas.Put(new Label { Text = "H", Size = 200, Ink = 0.15f }, 400, 400);
        label.Alpha = 0.5f;
        // The top byte is alpha. Ink and letter faded as one reach at most half of 255; faded one
        // after the other they would add up to about 191 where they overlap.
        Assert.Equal(127u, Pixels().Max(pixel => pixel >> 24));
    }

    /// <summary>
    /// Each row names a point inside the filled quarter and one outside. A horizontal fill covers x
    /// from -100 to -50, and a round one starts at the top and runs clockwise. In the last row
    /// (-80, 0) turned by 45 degrees lands at (-56, -56), while (-20, 0) is inside the upright box
    /// around the turned strip but not in the strip itself.
    /// </summary>
    [Theory]
    [InlineData(FillMethod.Horizontal, false, 0, -80, 0, 0, 0)]
    [InlineData(FillMethod.Horizontal, true, 0, 80, 0, 0, 0)]
    [InlineData(FillMethod.Vertical, false, 0, 0, -80, 0, 0)]
    [InlineData(FillMethod.Round, false, 0, 50, 50, 50, -50)]
    [InlineData(FillMethod.Round, true, 0, -50, 50, 50, 50)]
    [InlineData(FillMethod.Horizontal, false, 45, -56, -56, -20, 0)]
    public void A_quarter_fill_shows_the_right_quarter(FillMethod method, bool reversed, float turn, int x, int y, int hiddenX, int hiddenY)
    {
        var image = canvas.Square(Red);
        (image.FillMethod, image.FillReversed, image.Fill) = (method, reversed, 0.25f);
        image.Object.Turned(0, 0, turn);
        Assert.Equal([SKColors.Red, SKColors.Black], [Seen(x, y), Seen(hiddenX, hiddenY)]);
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(0.85f, 0)]
    [InlineData(1, 30)]
    public void A_sprite_stretched_between_its_ends_looks_like_one_drawn_whole(float scale, float turn)
    {
        var image = canvas.Put(new Image { Sprite = Pill() }, 600, 100);
        image.Object.Scaled(scale).Turned(0, 0, turn);
        uint[] whole = Pixels();
        image.Sprite = Pill(ends: 50);
        // Compares the alpha of every pixel. Up to 40 of 255 is allowed, as smoothed edges may
        // differ slightly between the two ways of drawing.
        Assert.InRange(Pixels().Zip(whole, (a, b) => Math.Abs((int)(a >> 24) - (int)(b >> 24))).Max(), 0, 40);
        // Without this, two blank pictures would pass as equal.
        Assert.Equal(SKColors.White, Seen());
    }

    [Fact]
    public void A_mask_cuts_to_its_rectangle_or_its_sprite_until_it_is_switched_off()
    {
        var mask = canvas.Put(new Mask());
        mask.Object.Square(Red, side: 400);
        // The mask is 200 wide, so of the 400 wide square the part beyond 100 is cut off.
        Assert.Equal([SKColors.Red, SKColors.Black], [Seen(90, 90), Seen(110)]);

        mask.Object.Add(new Image { Sprite = Pill() });
        // On a square the pill is a circle of radius 100, and (90, 90) is about 127 from its
        // centre.
        Assert.Equal([SKColors.Red, SKColors.Black], [Seen(90), Seen(90, 90)]);

        mask.Enabled = false;
        Assert.Equal(SKColors.Red, Seen(190, 190));
    }

    [Fact]
    public void A_turn_about_y_shows_as_foreshortening_and_nothing_breaks_edge_on()
    {
        var square = canvas.Square(Red).Object.Turned(0, 60, 0);
        // Cosine of 60 degrees is a half: the square now reaches 50 units sideways, but still 100
        // up and down.
        Assert.Equal([SKColors.Red, SKColors.Black], [Seen(40, 90), Seen(60)]);

        square.Turned(0, 90, 0);
        Assert.Equal(SKColors.Black, Seen(10));
        // A scale of zero leaves no area, and a transform that cannot be inverted; painting must
        // simply show nothing.
        square.Turned(0, 0, 0).Scaled(0);
        Assert.Equal(SKColors.Black, Seen());
    }

    [Fact]
    public void Uploading_only_what_changed_gives_the_picture_that_painting_everything_would()
    {
        var mask = canvas.Put(new Mask(), 700, 700).Object.With(new Image { Sprite = Pill(), Colour = Blue });
        List<Graphic> things = [.. Enumerable.Range(0, 6).Select(i => (i < 3 ? mask : canvas).Square(Red.WithAlpha(0.6f)))];
        things.Add(canvas.Put(new Label { Text = "Hello", Ink = 0.1f }));
        things.Add(canvas.Square(Blue, side: 900));
        // Groups go on the mask, a square inside it, the label and the large opaque square, so
        // that the random changes also meet fading within a mask and fading of the cover.
        UiGroup[] groups = [.. new[] { mask, things[0].Object, things[^2].Object, things[^1].Object }.Select(it => it.Add(new UiGroup()))];
        uint[] uploaded = Pixels();
        // Nothing has changed since Pixels, so there must be nothing to upload.
        Assert.True(UiPainter.Refresh().IsEmpty);

        for (int round = 0; round < 60; round++)
        {
            // Each round changes one group's alpha and one more thing: it toggles a graphic,
            // recolours it and sends it to the back, turns the mask, or, in two rounds of five,
            // moves a graphic.
            var thing = Rand.Pick(things);
            groups[round % groups.Length].Alpha = Rand.Range(1, 5) / 4f;
            if (round % 5 == 0) thing.Object.Active = !thing.Object.Active;
            else if (round % 5 == 1) (thing.Colour, thing.Object.ChildIndex) = (new(Rand.Value, Rand.Value, 1, Rand.Pick([0.7f, 1])), 0);
            else if (round % 5 == 2) mask.Turned(0, 0, Rand.Range(0, 2) * 20);
            else thing.UiRect.AnchoredPosition = Rand.InCircle * 700;

            foreach (var area in UiPainter.Refresh())
            {
                // Copies just the reported areas, row by row, as an upload to a texture would.
                // Start is the index of the row's first pixel and moves on by a full screen row. A
                // changed pixel outside the areas would stay old here and fail the last check.
                for (int start = area.Top * Screen.Width + area.Left, y = 0; y < area.Height; y++, start += Screen.Width)
                    UiPainter.Pixels.Slice(start, area.Width).CopyTo(uploaded.AsSpan(start));
            }
        }
        UiPainter.Reset();
        Assert.True(Pixels().AsSpan().SequenceEqual(uploaded));
    }

    [Fact]
    public void What_an_opaque_area_hides_can_change_without_another_print_until_it_is_seen_again()
    {
        var hidden = canvas.Square(Red, side: 100);
        var faded = canvas.Square(Red, side: 100);
        faded.Object.Add(new UiGroup()).Alpha = 0.5f;
        var cover = canvas.Square(Blue, side: 1900);
        var above = canvas.Square(Colour.White, side: 50);
        above.Object.Add(new UiGroup()).Alpha = 0.5f;
        uint[] covered = Pixels();

        hidden.Colour = faded.Colour = Colour.White;
        // Both recoloured squares lie wholly under the opaque cover, so no pixel changes and
        // nothing is reported.
        Assert.True(UiPainter.Refresh().IsEmpty);
        above.Colour = Red;
        Assert.False(UiPainter.Refresh().IsEmpty);
        above.Colour = Colour.White;
        Assert.Equal(covered, Pixels());

        // Now the squares show through, and must appear in the white they were given while hidden.
        // The fresh painting after Reset proves that the change was not lost.
        cover.Alpha = 0.5f;
        uint[] seen = Pixels();
        UiPainter.Reset();
        Assert.Equal(seen, Pixels());
        Assert.NotEqual(covered, seen);
    }

    [Theory]
    [InlineData(1, 3)]
    [InlineData(0, UiPainter.MostFramesHeld)]
    public void Short_of_time_the_old_picture_stays_until_the_new_one_is_whole(int rastersEachFrame, int framesHeld)
    {
        canvas.Square(Red);
        uint[] before = Pixels();
        // Three sizes not shown before give the painter three new rasters to make.
        foreach (int side in (int[])[150, 100, 50]) canvas.Square(Blue, side: side);

        for (int frame = 0; frame <= framesHeld; frame++)
        {
            Assert.True(UiPainter.Pixels.SequenceEqual(before));
            int asked = 0;
            // The callback says whether time is up. With one raster a frame the old picture is
            // held for three frames and the fourth refresh shows the new one; with none allowed,
            // the painter gives in after MostFramesHeld frames.
            Assert.Equal(frame < framesHeld, UiPainter.Refresh(() => ++asked > rastersEachFrame).IsEmpty);
        }
        uint[] shown = UiPainter.Pixels.ToArray();
        UiPainter.Reset();
        Assert.True(Pixels().AsSpan().SequenceEqual(shown));
    }

    [Fact]
    public void The_old_picture_never_stays_before_a_new_scene()
    {
        // The canvas has to outlast the scene change, or there would be no blue square left to
        // show.
        canvas.SurviveLoads();
        Pixels();
        canvas.Square(Blue);
        Assert.True(UiPainter.Refresh(static () => true).IsEmpty);
        Scenes.Replace(new Scene(""));
        // Time is still up, as in the refresh before, so the new scene alone makes the painter
        // finish.
        Assert.False(UiPainter.Refresh(static () => true).IsEmpty);
    }

    [Fact]
    public void Rasters_of_sizes_no_longer_shown_are_dropped()
    {
        var image = canvas.Put(new Image { Sprite = Pill() }, 1000, 1800);
        for (int i = 0; i < 50; i++)
        {
            image.UiRect.Width += 2;
            UiPainter.Refresh();
        }
        // Fifty widths were painted in turn. The lower bound shows that rasters are counted at
        // all, the upper one, 52 MiB, that old sizes are let go.
        Assert.InRange(Rasters.Sprites.Bytes, 1, 52 << 20);
    }

    [Fact]
    public void An_effect_under_a_canvas_is_painted_while_time_stands_still()
    {
        Clock.Scale = 0;
        canvas.Put(new ParticleEffect { Look = ParticleLook.Spark, BurstCount = 1, StartSize = 80, Life = 1, Colour = Red }).Play();
        Step(3);
        Assert.Equal([SKColors.Red, SKColors.Black], [Seen(), Seen(60)]);
    }
}
