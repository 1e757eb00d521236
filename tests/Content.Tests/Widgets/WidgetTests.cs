/*
 * Tries single widgets of the kit, built on a canvas by Show and driven by simulated pointer, keys
 * and time. Most checks follow one pattern: build, let some frames or seconds pass, act, then read
 * the state or the pixels of a picture. The steps between matter, since sizes, captions and
 * animations are brought up to date as frames run. The texts and icons come from the small
 * catalogue of the sample screens.
 */
namespace Content.Tests;

public sealed class WidgetTests() : EngineTest(SampleScreens.Catalogue())
{
    /// <summary>
    /// Counts calls. As a script it is copied along with its popup, so the counts tell whether a
    /// button reached the copy or the original.
    /// </summary>
    sealed class Asker : Script
    {
        public int Confirmed, Closed;
    }

    /// <summary>
    /// Returns the widget and not the canvas around it. Its parent is therefore the canvas, where
    /// the tests put their copies.
    /// </summary>
    static SceneObject Show(Func<SceneObject> widget) => Objects.Build(() => Ui.Canvas("Screen").Holding(widget())).Children[0];

    [Fact]
    public void The_buttons_of_a_copied_popup_call_the_copy_also_while_time_stands_still()
    {
        Clock.Scale = 0;
        var original = Show(() => Ui.Popup("Missions", Ui.Button("yes", Theme.Green).Calls<Asker>(asker => asker.Confirmed++))
            .With(new Asker()).ClosedBy<Asker>(asker => asker.Closed++));
        // The original has to be running before it is copied, so that handlers already in place
        // are put to the test.
        Step(2);
        var copy = Objects.Copy(original, original.Parent);
        Play(0.5f);

        Press("yes");
        Press(Ui.Close);
        ClickAt(new(5, 5));
        // The point is measured from the frame and turned into window coordinates. Four clicks in
        // all have to give three counts, one confirmed and two closed, so one of them must reach
        // neither handler.
        ClickAt(copy.Find("Frame")!.UiRect.ToScreen(new(-445, 0)));

        Assert.Equal((1, 2), (copy.Require<Asker>().Confirmed, copy.Require<Asker>().Closed));
        Assert.Equal((0, 0), (original.Require<Asker>().Confirmed, original.Require<Asker>().Closed));
        // The opening has to end at full size and opacity although the clock is stopped.
        Assert.Equal((Vector3.One, 1), (copy.Find("Frame")!.Transform.LocalScale, copy.Require<UiGroup>().Alpha));
    }

    [Fact]
    public void A_button_sinks_springs_back_sounds_and_is_grey_only_while_it_is_off()
    {
        var button = Show(() => Ui.Button("yes", Theme.Green)).Require<Button>();
        var face = button.Object.Find("Face")!;
        PointAt(button.TouchPoint);
        Hands.Hold(Key.MouseLeft);
        Play(0.2f);
        // While the button is held, its face stands lower by exactly the lift.
        Assert.Equal(-Theme.Lift, face.UiRect.AnchoredPosition.Y);
        using (var pressed = Picture(Theme.Night.Top)) pressed.Keep("pressed");

        Hands.Release(Key.MouseLeft);
        Step();
        Assert.True(AudioBus.Interface.IsPlaying);
        Play(0.6f);
        Assert.Equal(Vector2.Zero, face.UiRect.AnchoredPosition);

        // Off comes first and on second, so that the colour also has to return.
        foreach (bool interactable in new[] { false, true })
        {
            button.Interactable = interactable;
            Step();
            using var picture = Picture();
            // Looks to the left of the middle. Green shows more green than blue, grey doesn't. The
            // pattern "is var" merely names the pixel so that it can be read twice.
            Assert.Equal(interactable, picture.At(button.Object, x: -150) is var pixel && pixel.Green > pixel.Blue);
        }
    }

    [Fact]
    public void Text_follows_the_language_unless_code_has_written_over_it()
    {
        var labels = Show(() => Ui.Row(Ui.Text("Shop"), Ui.Text("Gear"))).AllInChildren<Label>();
        // Stands for text written by code, which a change of language must not replace.
        labels[1].Text = "12";
        Texts.SetLanguage("Russian");
        Step();
        Assert.Equal(["Магазин", "12"], labels.Select(label => label.Text));
    }

    [Fact]
    public void Neighbouring_buttons_have_letters_of_one_size_and_what_stands_between_them_keeps_its_own()
    {
        // The first caption is too long for 200 and shrinks. The short one on the other button has
        // to take the same size, while the plain text between them stays as large as it was asked
        // to be.
        var labels = Show(() => Ui.Row(
                Ui.Button("Daily missions", Theme.Green).Wide(200), Ui.Text("Gear", Theme.ButtonText), Ui.Button("yes", Theme.Green)))
            .AllInChildren<Label>();
        Step(3);
        Assert.Equal((true, labels[0].ShownSize, Theme.ButtonText),
            (labels[0].ShownSize < Theme.ButtonText, labels[2].ShownSize, labels[1].ShownSize));
    }

    /// <summary>
    /// Both texts are too long for their cell of 160. A word shrinks alone, but an amount with
    /// digits takes the price beside it down to its own size.
    /// </summary>
    [Theory]
    [InlineData("Daily missions", false)]
    [InlineData("×12,3\u00A0млрд", true)]
    public void A_long_word_leaves_the_price_beside_it_large_and_a_long_price_does_not(string text, bool isPrice)
    {
        var labels = Show(() => Ui.Grid(2, new(160, 80), Theme.Gap, Ui.Label(text, Theme.ButtonText), Ui.Label("900", Theme.ButtonText)))
            .AllInChildren<Label>();
        Step(3);
        // Makes sure that the first text has shrunk at all, or the comparison below would prove
        // nothing.
        Assert.InRange(labels[0].ShownSize, 0, Theme.ButtonText - 1);
        Assert.Equal(isPrice ? labels[0].ShownSize : Theme.ButtonText, labels[1].ShownSize);
    }

    [Fact]
    public void A_long_amount_shrinks_its_neighbours_only_as_far_as_their_shelf_allows()
    {
        var labels = Show(() =>
        {
            var shelf = Ui.Grid(2, new(160, 80), Theme.Gap, Ui.Text("Daily missions", Theme.ButtonText), Ui.Text("yes", Theme.ButtonText));
            // Sets the floor for neighbours: the second text may shrink to 0.9 of the button size,
            // even though the first has to go below that.
            shelf.Require<EvenLetters>().LeastShare = 0.9f;
            return shelf;
        }).AllInChildren<Label>();
        Step(3);
        Assert.Equal((true, 0.9f * Theme.ButtonText), (labels[0].ShownSize < labels[1].ShownSize, labels[1].ShownSize));
    }

    [Fact]
    public void A_counter_rolls_to_its_value_and_its_icon_ends_as_large_as_it_began()
    {
        var number = Show(() => Ui.Counter("icons/coin", 100)).Require<RollingNumber>();
        Step();
        number.Value = 500;
        Step(3);
        // Changes the value while the icon is still jumping. If the second jump took the enlarged
        // scale for its rest, the icon would end larger than it began.
        number.Value = 900;
        Step(3);
        // After a few frames the number must have left 100 without having reached 900.
        Assert.InRange(int.Parse(number.Label!.Text), 101, 899);
        Play(1);
        Assert.Equal(("900", Vector3.One), (number.Label.Text, number.Jumper!.LocalScale));
    }

    [Fact]
    public void A_list_fills_row_by_row_and_scrolls_within_its_window()
    {
        var list = Show(() => Ui.List(gap: 20, Enumerable.Range(0, 30).Select(_ => Ui.Panel(Theme.Red).High(150))).Sized(800, 1400));
        var rows = list.Find("Content")!.Children;
        Play(0.1f);
        // Rows fade in one after another. Row 6 begins at 6 · (150 + 20) = 1020, inside the window
        // of 1400, so it is invisible because its turn hasn't come and not because it is cut off.
        using (var early = Picture()) Assert.True(early.At(rows[0]).Alpha > early.At(rows[2]).Alpha && early.At(rows[6]).Alpha == 0);

        Scroll("List", -2);
        Play(1);
        using var late = Picture();
        // The window reaches 700 from its middle, so at 720 nothing may be drawn, even with rows
        // scrolled past the edge.
        Assert.Equal((0, 255), (late.At(list, y: 720).Alpha, late.At(rows[6]).Alpha));
        Assert.True(list.Require<ScrollView>().VerticalPosition < 1);
    }

    [Fact]
    public void A_widget_and_its_copy_follow_the_shape_of_the_window()
    {
        Screen.Resize(540, 960);
        var box = Show(() => Ui.Box().ByShape(tall => tall.Sized(100), wide => wide.Sized(300)));
        // Copied before the window changes, so the copy has to bring the rule along and not just
        // the present size.
        var copy = Objects.Copy(box, box.Parent);
        // A square window counts as tall, hence 100 at 900 by 900.
        foreach (var (width, height, side) in new[] { (540, 960, 100), (1600, 900, 300), (900, 900, 100) })
        {
            Screen.Resize(width, height);
            Loop.Step(0.02f);
            Assert.Equal((side, side), (box.UiRect.Width, copy.UiRect.Width));
        }
    }

    [Fact]
    public void A_widget_for_one_shape_of_the_window_comes_and_goes_with_it()
    {
        Screen.Resize(540, 960);
        var box = Show(() => Ui.Box().ByShape((it, wide) => it.Active = wide));
        // Goes round twice, because a box that has switched itself off must still learn of the
        // next change to come back.
        foreach (var (width, isShown) in new[] { (540, false), (1600, true), (540, false), (1600, true) })
        {
            Screen.Resize(width, 960);
            Loop.Step(0.02f);
            Assert.Equal(isShown, box.Active);
        }
    }

    [Fact]
    public void The_pointer_is_a_hand_over_a_working_button_and_a_beam_over_a_text_field()
    {
        var popup = Show(() => Ui.Popup("title",
            Ui.Column(Ui.Button("yes", Theme.Green), Ui.Button("no", Theme.Red).Disabled(), Ui.TextField("name"))));
        Play(0.5f);
        // The button that is off shows the plain arrow, as does the point in the window's corner.
        Assert.Equal([PointerShape.Hand, PointerShape.Arrow, PointerShape.Beam, PointerShape.Arrow],
            [Over(Middle("yes")), Over(Middle("no")), Over(Middle("TextField")), Over(Vector2.One)]);

        Vector2 Middle(string name) => popup.Find(name)!.UiRect.ScreenCentre;

        PointerShape Over(Vector2 point)
        {
            PointAt(point);
            return Touches.Shape;
        }
    }

    [Fact]
    public void Choosing_a_tab_lowers_the_others()
    {
        // The second tab starts out chosen, so choosing the first has to lower it.
        var tabs = Show(() => Ui.TabBar(Ui.Tab("Shop", "icons/shop"), Ui.Tab("Gear", "icons/shield", chosen: true)))
            .AllInChildren<TabLook>();
        tabs[0].Choose();
        Assert.Equal([true, false], tabs.Select(tab => tab.IsChosen));
    }

    [Fact]
    public void No_icon_is_empty_or_cut_off_by_its_box()
    {
        const int Side = 96;
        // The window is as large as the icon, so the picture's edge is the edge of its box.
        Screen.Resize(Side, Side);
        var image = Show(() => Ui.Icon().Stretched()).Require<Image>();
        // The backs of rarities are plates, which fill their box.
        var icons = Assets.Catalogue.Entries.Where(entry => entry.Type == typeof(Sprite) && entry.Address.Split('/')[0] != "rarities");
        Assert.All(icons, entry =>
        {
            image.Sprite = Assets.Load<Sprite>(entry.Address);
            using var picture = Picture();
            // Collects the four edges of the picture. A corner lies on two of them and counts
            // twice, so one opaque corner uses up the two pixels allowed below.
            var rim = Enumerable.Range(0, Side)
                .SelectMany(i => new[] { picture[i, 0], picture[0, i], picture[i, Side - 1], picture[Side - 1, i] });
            // At least a quarter of the 96 · 96 pixels, 2304 of 9216, must be fully opaque.
            Assert.InRange(picture.Bitmap.Pixels.Count(pixel => pixel.Alpha == 255), Side * Side / 4, Side * Side);
            Assert.InRange(rim.Count(pixel => pixel.Alpha == 255), 0, 2);
        });
    }
}
