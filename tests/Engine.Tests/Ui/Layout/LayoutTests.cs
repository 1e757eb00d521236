/*
 * Checks the places and sizes that rows, columns and grids give their children, and when they are
 * worked out again. The tests show a small tree, often change something, let the layout run and
 * compare the result with numbers worked out by hand. Corner measures from the group's top left
 * corner with y pointing up, so places further down are negative. Prose plays a text whose height
 * depends on its width, and SlidesIn notes where it stood when it woke.
 */
namespace Engine.Tests;

public class LayoutTests : UiTest
{
    /// <summary>
    /// The padding reads left 10, right 20, top 30, bottom 40. The boxes and their gap take 220 of
    /// the 470 left inside, so centred they start at 10 + 125 = 135, and to the right at 500 - 20 -
    /// 220 = 260. "B" follows after 100 + 20.
    /// </summary>
    [Theory]
    [InlineData(Alignment.TopLeft, 10, -30)]
    [InlineData(Alignment.Centre, 135, -75)]
    [InlineData(Alignment.BottomRight, 260, -120)]
    public void A_row_keeps_its_padding_spacing_and_alignment(Alignment alignment, float left, float top)
    {
        var row = Show(() => Box("Row", 500, 200)
            .With(new Row { Padding = new(10, 20, 30, 40), Spacing = 20, Alignment = alignment })
            .Holding(Box("A", 100, 40), Box("B", 100, 40)));

        Near(new(left, top), Corner(row, "A"));
        Near(new(left + 120, top), Corner(row, "B"));
    }

    [Fact]
    public void Inactive_ignored_and_dying_children_take_no_place()
    {
        var column = Show(() => Fitted(new Column()).Holding(
            Box("Badge", 10, 10).At(7, 7).With(new LayoutItem { Ignored = true }),
            Box("Hidden", 50, 100).Inactive(), Box("Dying", 50, 100), Box("Last", 80, 100)));
        // Only "Dying" and "Last" count: the wider gives 80, and both together 200.
        Near(new(80, 200), column.UiRect.Size);

        Objects.Destroy(column.Find("Dying"));
        // Runs before any Step, so a child that is destroyed but perhaps not yet gone must already
        // have lost its place.
        Layout.AllNow();

        Near(new(80, 100), column.UiRect.Size);
        Near(Vector2.Zero, Corner(column, "Last"));
        Near(new(7, 7), column.Find("Badge")!.UiRect.AnchoredPosition);
    }

    /// <summary>
    /// The boxes would like 100, 100 and 200. At 800 the spare 400 is shared one to three, which
    /// gives 200 and 500; at 350 the missing 50 is taken as 12.5 and 37.5. At 100 both stop at
    /// their least of 50 and the row overflows. Only "Small" stretches to the height of 100.
    /// </summary>
    [Theory]
    [InlineData(800, 200, 500)]
    [InlineData(400, 100, 200)]
    [InlineData(350, 87.5f, 162.5f)]
    [InlineData(100, 50, 50)]
    public void Flexible_children_share_what_is_left_and_give_way_down_to_their_least(float width, float small, float large)
    {
        var row = Show(() => Box("Row", 2000, 100).With(new Row()).Holding(
            Box("Fixed", 100),
            Box("Small", 100).With(new LayoutItem { Flexible = 1, MinSize = new(50, 0), Stretch = true }),
            Box("Large", 200).With(new LayoutItem { Flexible = 3, MinSize = new(50, 0) })));

        row.UiRect.Width = width;
        Step();

        Assert.Equal([new(100, 0), new(small, 100), new(large, 0)], row.Children.Select(child => child.UiRect.Size));
    }

    /// <summary>
    /// The icon leaves the text 300 of 400, so a length of 600 makes two lines of 50, and the foot
    /// of 30 brings the page to 130. At length 1200 there are four lines, which push the foot down
    /// to -200. At a width of 700 the text has 600 and needs two again.
    /// </summary>
    [Fact]
    public void Wrapped_text_gets_its_height_from_its_width_and_the_groups_around_it_grow()
    {
        Prose text = new();
        var page = Show(() => Box("Page", 400).With(new Column { Stretch = true }).With(new Fit { Vertical = true }).Holding(
            Box("Line").With(new Row()).Holding(Box("Icon", 100, 10), Box("Text").With(text).With(new LayoutItem { Flexible = 1 })),
            Box("Foot", 0, 30)));
        Near(new(300, 100), text.UiRect.Size);
        Near(new(400, 130), page.UiRect.Size);

        text.Length = 1200;
        // Length is a plain field, so the layout has to be told of the change. The new width
        // further down needs no such call.
        Layout.SizeChanged(text);
        Step();
        Near(new(0, -200), Corner(page, "Foot"));

        page.UiRect.Width = 700;
        Step();
        Near(new(700, 130), page.UiRect.Size);
    }

    /// <summary>
    /// With 0 columns as many are used as fit: three of 100 with gaps of 10 fill the 320. Five
    /// cells then make two rows, 110 high, while two columns make three rows, 170 high. From the
    /// bottom right, cell "1" stands left of the first in the lowest row, at x 0, since the corner
    /// is that of the block of cells and not of the wider grid.
    /// </summary>
    [Theory]
    [InlineData(0, GridCorner.TopLeft, Axis.Horizontal, 110, 0, 110)]
    [InlineData(2, GridCorner.TopLeft, Axis.Horizontal, 110, 0, 170)]
    [InlineData(0, GridCorner.TopLeft, Axis.Vertical, 0, -60, 110)]
    [InlineData(2, GridCorner.BottomRight, Axis.Horizontal, 0, -120, 170)]
    public void A_grid_fills_from_its_corner_along_its_axis(int columns, GridCorner corner, Axis axis, float x, float y, float height)
    {
        var grid = Show(() => Box("Grid", 320)
            .With(new Grid { CellSize = new(100, 50), Spacing = new(10) }).With(new Fit { Vertical = true })
            .Holding(Enumerable.Range(0, 5).Select(i => Box($"{i}"))));

        var cells = grid.Require<Grid>();
        (cells.Columns, cells.StartCorner, cells.Axis) = (columns, corner, axis);
        Step();

        Near(new(x, y), Corner(grid, "1"));
        Near(new(320, height), grid.UiRect.Size);
    }

    /// <summary>
    /// "B" stands 50 right of the middle of a row 200 wide and must stay there though "A" is gone.
    /// Switched on again, the row shrinks to "B" alone, whose middle is then the row's.
    /// </summary>
    [Fact]
    public void A_group_that_is_switched_off_leaves_everything_where_it_is()
    {
        var row = Show(() => Fitted(new Row()).Holding(Box("A", 100, 10), Box("B", 100, 10)));
        row.Require<Row>().Enabled = false;
        row.Children[0].Active = false;
        Step();
        Near(new(50, 0), row.Children[1].Transform.Position.XY);

        row.Require<Row>().Enabled = true;
        Step();
        Near(Vector2.Zero, row.Children[1].Transform.Position.XY);
    }

    [Fact]
    public void A_tree_is_laid_out_before_it_wakes_and_not_again_over_what_its_scripts_did()
    {
        var scene = Objects.Build(() => Objects.New("Plain root").Holding(Box("Canvas").With(new Canvas()).Holding(
            Stretched("Page").With(new Row()).Holding(Box("A", 100, 100), Box("B", 100, 100).With(new SlidesIn())))));
        var slider = scene.InChildren<SlidesIn>()!;
        Step();
        // "B" is the second box of 100, with its middle 150 from the left edge. That Home holds
        // this place shows that the layout came before OnCreated; the zero below shows that it did
        // not move the box back afterwards.
        Near(new(-390, 910), slider.Home);
        Near(Vector2.Zero, slider.Transform.Position.XY);

        var copy = Objects.Copy(slider.Object, slider.Object.Parent);
        // The copy joins the row as its third child and so wakes 100 further right.
        Near(new(-290, 910), copy.Require<SlidesIn>().Home);
    }

    /// <summary>
    /// The width is 1 + 100 + 5 + 30 + 1 = 137 and the height 1 + 10 + 1 = 12. The copy is made
    /// before the row is measured, so it cannot have taken over a finished size, and no Step comes
    /// before the sizes are read.
    /// </summary>
    [Fact]
    public void An_inactive_tree_can_be_measured_and_its_copy_lays_out_alike()
    {
        var row = Show(() => Fitted(new Row { Spacing = 5, Padding = new(1) }).Inactive()
            .Holding(Box("A", 100, 10), Box("B").With(new LayoutItem { PreferredWidth = 30 })));
        var copy = Objects.Copy(row, row.Parent);

        Layout.Now(row.UiRect);
        copy.Active = true;

        Near(new(137, 12), row.UiRect.Size);
        Near(new(137, 12), copy.UiRect.Size);
    }

    /// <summary>
    /// "Field" has no layout group, so moving, resizing or switching what it holds must arrange
    /// nothing. The text stands in the row of "Card", whose own size is fixed, so its change costs
    /// a single arrangement and does not spread to the column of the page.
    /// </summary>
    [Fact]
    public void Only_what_changed_is_laid_out()
    {
        Prose text = new(), number = new();
        Slider bar = new();
        Show(() => Stretched("Page").With(new Column()).Holding(
            Box("Card", 500, 300).With(new Row()).Holding(Box("Text").With(text)),
            Box("Field", 500, 300).Holding(
                Box("Number").With(number),
                Box("Bar", 100, 10).With(bar).Holding(Stretched("Fill").As(out bar.FillRect)))));
        // Whatever showing the page left to do is finished here, before the count is taken.
        Step();
        int before = Layout.Arranged;

        bar.Value = 0.5f;
        bar.UiRect.AnchoredPosition = number.UiRect.AnchoredPosition = new(40);
        Layout.SizeChanged(number);
        number.Object.Active = false;
        number.Object.Active = true;
        Step();
        Assert.Equal(before, Layout.Arranged);

        Layout.SizeChanged(text);
        Step();
        Assert.Equal(before + 1, Layout.Arranged);
    }

    static SceneObject Fitted(LayoutGroup group) => Box("Group").With(group).With(new Fit { Horizontal = true, Vertical = true });

    /// <summary>The child's top left corner against the group's.</summary>
    static Vector2 Corner(SceneObject group, string child) =>
        (group.Find(child)!.UiRect.WorldCorners()[1] - group.UiRect.WorldCorners()[1]).XY;

    sealed class Prose : Component, IPreferredSize
    {
        public float Length = 600;

        public float PreferredWidth => Length;
        /// <summary>
        /// A line is 50 high and a begun line counts whole: 600 at a width of 400 gives 1.5, so two
        /// lines and 100.
        /// </summary>
        public float PreferredHeightAt(float width) => MathF.Ceiling(Length / width) * 50;
    }

    sealed class SlidesIn : Script
    {
        public Vector2 Home { get; private set; }

        /// <summary>
        /// The right side is read in full before anything is assigned, so Home gets the place from
        /// before the move to zero.
        /// </summary>
        protected override void OnCreated() => (Home, Transform.Position) = (Transform.Position.XY, Vector3.Zero);
    }
}
