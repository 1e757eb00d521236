/*
 * Builds the item popup and wires its parts to an InfoOfFramentPopup and the
 * DescriptionOfAbilityElement that it uses. The description is made first, and the pieces below
 * then store their labels and views in it as they are built. Buttons for all four operations are
 * created, and the popup's Initialize later activates those that are available. Description,
 * Gains, SetLine, Rarity and Item can also be called from elsewhere to assemble a similar view.
 */
namespace Screens;

/// <summary>An item of equipment, what it gives, and what can be done with it.</summary>
static class ItemDialog
{
    public static SceneObject Build()
    {
        // Must exist before the column, whose pieces write into its fields.
        var description = Description();
        var script = new InfoOfFramentPopup { Description = description };
        var content = Ui.Column(
            Item().As(out script.Element),
            Ui.Label(size: Theme.ButtonText).Filling().As(out description.NameText),
            Rarity(description, out script.RarityText),
            Gains(description),
            SetLine(description),
            Ui.Row(
                Operation(EquipmentOperationType.Equip, "item.equip", Theme.Green).As(out Button equip),
                Operation(EquipmentOperationType.Unequip, "item.unequip", Theme.Steel),
                Operation(EquipmentOperationType.Merge, "merge", Theme.Yellow),
                Operation(EquipmentOperationType.Forge, "ui.equipment.reforge.title", Theme.Purple)).Filling());
        // The description is a component of the content, so it lives in the same scene as the
        // views it fills.
        return Ui.Popup(PopupType.FragmentDescriptionPopup, "stat.equipmentStat", content.With(description), script).Focusing(equip)
            .ClosedBy<InfoOfFramentPopup>(popup => popup.OnBackButtonClicked());
    }

    /// <summary>Still without its lines.</summary>
    public static DescriptionOfAbilityElement Description() => new()
    {
        DamageSprite = Assets.Load<Sprite>("icons/swords"),
        HealthSprite = Assets.Load<Sprite>("icons/heart"),
        SpeedSprite = Assets.Load<Sprite>("icons/speed"),
    };

    /// <summary>
    /// Assigns both views, so an item's status effect has a line of its own, which is hidden when
    /// there is no effect.
    /// </summary>
    public static SceneObject Gains(DescriptionOfAbilityElement description) =>
        RobotWidgets.Section(Gain().As(out description.EquipmentStatsView), Gain().As(out description.StatusEffectsView));

    public static SceneObject SetLine(DescriptionOfAbilityElement description)
    {
        // One view is both kept by the description and attached to the column, so hiding the
        // view's object hides the heading along with the set's text.
        var set = description.EquipmentSetView = new() { AlfaWhenNotActive = 0.75f };
        return Ui.Column(gap: 4,
                Ui.Paragraph("item.setBonus", Theme.SmallText + 2).Tinted(Theme.Gold).Filling(),
                Ui.Paragraph().Tinted(Colour.White).Filling().As(out set.NameText).With(new UiGroup()).As(out set.Group))
            .Filling().With(set);
    }

    /// <summary>White on a plate, since the colours of the rarities are too dark for lettering on a popup.</summary>
    public static SceneObject Rarity(DescriptionOfAbilityElement description, out Graphic coloured)
    {
        const float Height = 68;
        // The inset and the radius shrink by the same border, which keeps the ends round: the
        // outer plate is 68 high with radius 34, and the inner one loses a border on each side and
        // a border of radius.
        var plate = Ui.Image(Plates.Rounded(Height / 2 - Theme.Border)).Stretched(Theme.Border)
            .Holding(Ui.Label().Stretched(Theme.Gap, Theme.Gap, 0, 0).As(out description.RarityNameText));
        // Hands out the plate and not the label, so the popup's rarity colour lands beneath the
        // white text.
        coloured = plate.Require<Image>();
        return Ui.Image(Plates.Rounded(Height / 2)).Tinted(Theme.Ink).Sized(360, Height).Holding(plate);
    }

    /// <summary>Carries an <see cref="EquippedEquipmentElement"/>.</summary>
    public static SceneObject Item()
    {
        const float Size = 240, Badge = 84;
        var item = new EquippedEquipmentElement();
        return Framed(Size, out item.RarityImage, out item.EquipmentImage).With(item).Holding(
            Framed(Badge, out item.TypeBadge, out item.TypeIcon).Pinned(Alignment.TopLeft, Theme.Lift, -Theme.Gap),
            Framed(Badge, out item.SetBadge, out item.SetIcon).Pinned(Alignment.TopRight, -Theme.Lift, -Theme.Gap));
    }

    /// <summary>
    /// The icon takes 0.7 of the frame: 168 in the item's frame of 240, and 58.8 in a badge of 84.
    /// </summary>
    static SceneObject Framed(float size, out Image frame, out Image icon) =>
        Ui.Tile(Theme.Steel, size, Ui.Icon(size: size * 0.7f).As(out icon)).As(out frame);

    static SceneObject Gain()
    {
        var view = new EquipmentStatsView();
        var line = RobotWidgets.Line(Theme.LabelText, out view.Icon, out view.DescriptionText, out view.CountText);
        view.CountText.Colour = Theme.Good;
        return line.With(view);
    }

    /// <summary>
    /// The operation is given twice: the component lets Initialize match the button against the
    /// available operations, and the handler passes the same value on when it is clicked. The two
    /// must agree.
    /// </summary>
    static SceneObject Operation(EquipmentOperationType operation, string term, Swatch swatch) =>
        Ui.Button(term, swatch, textSize: Theme.LabelText).Flexible().With(new EquipmentOperationButton { Operation = operation })
            .Sounding(default).Calls<InfoOfFramentPopup>(popup => popup.OnOperationButtonClicked(operation));
}
