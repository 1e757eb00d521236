/*
 * Tests the small parts of the equipment screens alone, without opening the screens themselves.
 * Slot, Node and Part build a component with just the references it needs, and each test then
 * calls its methods directly and reads the resulting images, labels and flags. The merge popup is
 * the exception and is opened through GUIManager. The last test joins the parts to the game's
 * rules: it compares the gain an item's description promises with what the robot's statistics show
 * once it is worn.
 */
namespace Screens.Tests;

public class EquipmentWidgetTests : GameTest
{
    const string Mortar = "siege-mortar", RareMortar = "siege-mortar+";

    static CancellationToken Token => TestContext.Current.CancellationToken;

    [Fact]
    public void A_slot_emptied_while_its_item_loads_keeps_the_empty_look()
    {
        var slot = Slot();
        slot.Initialize(Manager<EquipmentManager>().GetEquipmentById(Mortar), Token);
        Assert.True(slot is { HasEquipment: true, EmptyEquipmentShading.Active: false, EquipmentImage.Object.Active: true });

        // The slot is emptied before any frame is played, so the first item's sprite may still be
        // loading. The wait gives it time to arrive, and it must then not bring the image back.
        slot.Initialize(null, Token);
        Play(0.2f);
        Assert.True(slot is { HasEquipment: false, EmptyEquipmentShading.Active: true, EquipmentImage.Object.Active: false });
        Assert.True(slot is { TypeBadge.Active: false, SetBadge.Active: false, EmptyTypeIcon.Object.Active: true });
        Assert.Same(Sprite.White, slot.RarityImage.Sprite);
        // Slot() sets the type to Body, so an empty slot shows that type's icon.
        Assert.Same(Finish(Manager<SpriteManager>().GetEquipmentTypeSprite(EquipmentType.Body)), slot.EmptyTypeIcon!.Sprite);
    }

    [Fact]
    public void A_ring_slot_answers_only_for_the_item_it_holds_now()
    {
        var slot = Slot();
        var holder = Part(new CircularHolder
        {
            EquipmentElement = slot, Button = Part(new Button()), Placeholder = Node(), Silhouette = Node(), WornMark = Node(),
            SilhouetteMask = Part(new Mask()), Element = slot.EquipmentImage.UiRect, ElementImage = slot.EquipmentImage,
        });
        List<string> taps = [];
        holder.Initialize(Token);
        holder.SetItem(0, Mortar, () => taps.Add(Mortar));
        // The second item replaces the first along with its callback. A click must therefore
        // report only the rare mortar, and the click after SetEmpty must report nothing; both are
        // checked together in the taps list.
        holder.SetItem(2, RareMortar, () => taps.Add(RareMortar));
        holder.Button.Clicked.Raise();
        Assert.Equal((RareMortar, 2), (slot.Id, slot.Index));

        holder.SetEmpty(MergeState.Initialized, Mortar);
        holder.Button.Clicked.Raise();
        Assert.Equal([RareMortar], taps);
        // An empty place in a merge that has begun shows the wanted item as a silhouette, so the
        // slot's object stays active. In the Empty state there is only the placeholder.
        Assert.Equal((true, true, false), (slot.Object.Active, holder.Silhouette.Active, holder.Placeholder.Active));
        holder.SetEmpty(MergeState.Empty, Mortar);
        Assert.Equal((false, false, true), (slot.Object.Active, holder.Silhouette.Active, holder.Placeholder.Active));

        holder.Element.AnchoredPosition = new(40, 40);
        holder.Initialize(Token);
        // A holder that is set up again must return its element to the centre, wherever it had
        // been moved.
        Assert.Equal(Vector2.Zero, holder.Element.AnchoredPosition);
    }

    [Theory]
    [InlineData(true, -1, false, false, false)]
    [InlineData(false, -1, true, false, false)]
    [InlineData(true, 0, true, true, true)]
    [InlineData(true, 2, true, true, false)]
    public void A_cell_shows_its_part_in_a_merge_until_that_ends(bool canMerge, int slot, bool shading, bool picked, bool lead)
    {
        var cell = new InventoryCell
        {
            MergeShading = Node(), PickedMark = Node(), LeadMark = Node(), Advice = Node(),
        };
        // A slot of -1 means not picked, and 0 is the lead. A picked cell is shaded even if it
        // could be merged: slot 2 gives shading and the picked mark, but no lead mark.
        cell.UpdateMergeState(canMerge, slot);
        Assert.Equal((shading, picked, lead), (cell.MergeShading.Active, cell.PickedMark.Active, cell.LeadMark.Active));
        // Advice gives way to the shading and must return when the merge ends.
        Assert.Equal(!shading, cell.Advice.Active);
        cell.HideMergeState();
        Assert.True(cell.Advice.Active);
        Assert.False(cell.MergeShading.Active || cell.PickedMark.Active || cell.LeadMark.Active);
    }

    [Fact]
    public void The_arrow_points_down_for_worse_up_for_better_and_is_unseen_otherwise()
    {
        var arrow = Part(new DifferenceIndicator { ArrowImage = Part(new Image()) });
        foreach (var (difference, colour) in new[] { (-1, Theme.Bad), (1, Theme.Good) })
        {
            // Zero comes before each difference, so in the second round it also has to hide an
            // arrow that was already coloured.
            arrow.UpdateState(0);
            Assert.Equal(0, arrow.ArrowImage.Alpha);
            arrow.UpdateState(difference);
            Assert.Equal(colour, arrow.ArrowImage.Colour);
            // The upward unit vector is turned by the arrow's rotation: its Y becomes -1 for worse
            // and stays 1 for better, the same number as the difference.
            Assert.Equal(difference, Vector3.Transform(Vector3.UnitY, arrow.ArrowImage.UiRect.LocalRotation).Y, 0.001f);
        }
    }

    [Fact]
    public void Every_filter_has_a_translated_name_and_an_unknown_one_is_refused()
    {
        var filter = Part(new EquipmentTypeFilterButton { Button = Part(new Button()), Caption = Part(new Label()) });
        var names = Enum.GetValues<EquipmentType>().Select(NameOf).ToArray();
        Assert.Equal(["Left cannon", "Right cannon", "Body", "Chassis", "All"], names);
        // The value 9 is not defined in the enum and must raise an exception instead of giving a
        // blank caption.
        Assert.Throws<ArgumentOutOfRangeException>(() => NameOf((EquipmentType)9));

        string NameOf(EquipmentType type)
        {
            // One button serves for all types, so each call must replace the caption left by the
            // one before.
            filter.SelectedType = type;
            filter.InitializeView(Token);
            return filter.Caption.Text;
        }
    }

    [Theory]
    [InlineData(Mortar)]
    [InlineData(null)]
    public void The_result_of_a_merge_is_compared_with_its_forerunner_if_it_has_one(string? merged)
    {
        var popup = (EquipmentMergePopup)Finish(GUIManager.ShowPopup(PopupType.EquipmentMergePopup))!;
        // A null first id stands for a result without a forerunner. The popup must accept it and
        // leave the old count empty, while the new count is shown either way.
        popup.Initialize(merged, RareMortar);
        var (before, after) = (popup.OldDescription.EquipmentStatsView.CountText, popup.NewDescription.EquipmentStatsView.CountText);

        Assert.Equal((RareMortar, Theme.Blue.Bottom), (popup.Element.Id, popup.NewDescription.RarityPlate!.Colour));
        Assert.StartsWith("+", after.Text);
        Assert.NotEqual(before.Text, after.Text);
        Assert.Equal(merged is null, string.IsNullOrEmpty(before.Text));
    }

    [Fact]
    public void Bars_fill_within_their_own_range()
    {
        var pair = new DoubleSlider { BackSlider = Part(new Slider()), FrontSlider = Part(new Slider()) };
        pair.SetRange(100, 300);
        pair.SetValues(250, 150);
        // The fractions are measured from the lower end: (250 - 100) / 200 is 0.75 and (150 - 100)
        // / 200 is 0.25.
        Assert.Equal((0.75f, 0.25f), (pair.BackSlider.Fraction, pair.FrontSlider.Fraction));

        var bar = Part(new StatisticElement { Slider = Part(new Slider { Max = 50 }) });
        Play(0.1f);
        bar.SetProgressBarValue01(7);
        // The value is taken on a scale from 0 to 1 and cut off at 1. Measured against the
        // slider's first maximum of 50, 7 would have filled only 0.14.
        Assert.Equal(1, bar.Slider.Fraction);
    }

    /// <summary>
    /// The empty sprite is Sprite.White, so a test can recognise the empty look by reference.
    /// </summary>
    static EquippedEquipmentElement Slot() => Part(new EquippedEquipmentElement
    {
        EquipmentImage = Part(new Image()), RarityImage = Part(new Image()), TypeBadge = Node(), SetBadge = Node(),
        ElementType = EquipmentType.Body, EmptyTypeIcon = Part(new Image()),
        EmptyEquipmentSprite = Sprite.White, EmptyEquipmentShading = Node(),
    });

    static SceneObject Node() => Objects.New<UiRect>("Part");

    static T Part<T>(T component) where T : Component
    {
        // Each component gets a node of its own, as it needs a scene object before its Object can
        // be used.
        Node().With(component);
        return component;
    }

    [Fact]
    public void Every_item_promises_what_the_page_of_each_robot_and_its_stats_then_show()
    {
        var equipment = Manager<EquipmentManager>();
        var description = Part(new DescriptionOfAbilityElement
        {
            EquipmentStatsView = new() { Icon = Part(new Image()), CountText = Part(new Label()) },
        });
        var numbers = RobotStatsView.Build().Require<RobotStatsView>();
        foreach (var robot in Manager<VehicleManager>().Looks.Select(look => look.RobotNameType))
        {
            // The robot must be selected before anything is described, because the description is
            // not told which robot it is for.
            Manager<GarageManager>().UpdateGarageVehicle(robot);
            Assert.Equal(robot, Manager<VehicleManager>().GetSelectedRobot());
            foreach (var item in equipment.Config.AllEquipments)
            {
                // Everything is taken off first, so the whole equipment gain comes from the one
                // item under test.
                equipment.GetEquipment().EquipedItems.Clear();
                var (type, line) = item.Type switch
                {
                    EquipmentType.Body => (StatType.Health, numbers.HealthView),
                    EquipmentType.Motion => (StatType.Speed, numbers.MovementSpeedView),
                    _ => (StatType.Damage, numbers.DamageView),
                };
                var stat = RobotStatsContext.GetStat(type);
                // The bare statistics are shown first, which gives the later update a state
                // without the item to start from.
                numbers.ForceUpdateStats(robot);
                float before = stat.GetValue(robot);
                // The promise is written before the item is put on; doing it afterwards would
                // compare the item with itself.
                description.InitializeDescriptionOfAbilityElement(item, onlyStats: true);
                equipment.EquipItem(item.Type, item.Id, 0);

                var whole = stat.GetStatViewData(robot);
                // Single also demands that the statistic has exactly one equipment source, and
                // throws otherwise.
                var gain = stat.GetStatSourceViewData(whole, stat.StatsSources.OfType<EquipmentStatSource>().Single(), robot);
                Assert.Equal($"+{gain.Written}", description.EquipmentStatsView.CountText.Text);
                // A gain that is written as 0 would make the matching texts meaningless.
                Assert.NotEqual("0", gain.Written);
                numbers.UpdateStats(robot);
                Assert.EndsWith($" <color=green>+{gain.Written}</color>", line.Text.Text);
                // The gain is a plain addition to the value without equipment; the tolerance only
                // absorbs float rounding.
                Assert.Equal(before + gain.Value, whole.Value, tolerance: 0.001f);
            }
        }
    }
}
