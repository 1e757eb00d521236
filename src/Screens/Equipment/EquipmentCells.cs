namespace Screens;

/// <summary>An item as the equipment screen shows it: in the grid, in a slot of the robot, and in the ring of a workshop.</summary>
static class EquipmentCells
{
    const float SlotSize = 188, BadgeSize = 52;

    static readonly Colour Shade = Theme.Ink.WithAlpha(0.68f);

    /// <summary>Carries an <see cref="ExtendedEquipmentGridFillableGroupElement"/>; its grid gives it a size.</summary>
    public static SceneObject Cell()
    {
        var cell = new ExtendedEquipmentGridFillableGroupElement
        {
            DifferenceIndicator = new() { BetterColor = Theme.Good, WorseColor = Theme.Bad },
        };
        var worn = Ui.Image(Plates.Face(Theme.Green, 20, glossy: false))
            .Across(Alignment.Bottom, 44, y: -Theme.Border, margin: Theme.Gap / 2)
            .Holding(Ui.Text("gear.worn", Theme.SmallText).Stretched(Theme.Lift, Theme.Lift, 0, 2));
        return Pressable(
                Ui.Image().Stretched().As(out cell.RarityImage),
                Ui.Icon().Stretched(20, 20, 16, 24).As(out cell.EquipmentImage),
                Badge(Alignment.TopLeft, out cell.TypeBadge, out cell.TypeIcon),
                Badge(Alignment.BottomLeft, out cell.SetBadge, out cell.SetIcon),
                Ui.Icon("gear/arrow", BadgeSize).Pinned(Alignment.BottomRight, -Theme.Gap, Theme.Gap + Theme.Border)
                    .As(out cell.DifferenceIndicator.ArrowImage).With(cell.DifferenceIndicator),
                worn.Inactive().As(out cell.EquippedMark),
                Ui.Indicator().As(out cell.NewIndicator),
                Shading().Stretched(-Theme.Lift).Inactive().As(out cell.MergeShading),
                Ui.Icon("gear/hammer", 104).With(new Arrival { FromScale = 1.8f }).Inactive().As(out cell.HammerImage),
                Ui.Icon("gear/arrow", 60).Tinted(Theme.Gold).Pinned(Alignment.BottomRight, -32, 36).Inactive().As(out cell.ArrowImage))
            .Named("Cell").As(out cell.BackgroundButton).With(cell);
    }

    /// <summary>One of the robot's slots, with an <see cref="EquippedEquipmentElement"/>.</summary>
    public static SceneObject Slot(EquipmentType type)
    {
        var slot = new EquippedEquipmentElement { ElementType = type, EmptyEquipmentSprite = Plates.Tile(Theme.Night) };
        return Pressable(
                Ui.Image().Stretched().As(out slot.RarityImage),
                Ui.Icon(size: SlotSize * 0.78f).Pinned(Alignment.Centre, y: 4).As(out slot.EquipmentImage),
                Ui.Icon(size: SlotSize * 0.56f).Pinned(Alignment.Centre, y: 4).As(out slot.EmptyTypeIcon),
                Shading().Tinted(Theme.Ink.WithAlpha(0.45f)).Stretched().As(out slot.EmptyEquipmentShading),
                Badge(Alignment.TopLeft, out slot.TypeBadge, out slot.TypeIcon),
                Badge(Alignment.TopRight, out slot.SetBadge, out slot.SetIcon))
            .Sized(SlotSize).Sounding(default).As(out slot.Button).With(slot);
    }

    /// <summary>A place of a ring, with a <see cref="CircularHolder"/>.</summary>
    /// <param name="sign">Stands in it while it is empty.</param>
    public static SceneObject Holder(float size, SceneObject sign)
    {
        var (holder, item) = (new CircularHolder(), new EquippedEquipmentElement());
        var icon = Ui.Icon(size: size * 0.76f).As(out item.EquipmentImage).As(out holder.ElementImage).As(out holder.Element);
        var place = Pressable(
            Ui.Image(Plates.Well()).Stretched().Holding(sign).As(out holder.Placeholder),
            Ui.Image().Stretched().As(out item.RarityImage).With(item).As(out holder.EquipmentElement)
                .Holding(Ui.Box().Stretched().With(holder.SilhouetteMask = new()).Holding(icon)),
            Shading().Stretched().As(out holder.Silhouette));
        place.Require<Button>().Interactable = false;
        return place.Sized(size).As(out holder.Button).With(holder);
    }

    static SceneObject Pressable(params SceneObject[] content)
    {
        var button = Ui.Ringed(Theme.SmallRadius, content);
        button.Require<ButtonLook>().GreysWhenOff = false;
        return button;
    }

    static SceneObject Shading() => Ui.Image(Plates.Rounded(Theme.SmallRadius)).Tinted(Shade);

    static SceneObject Badge(Alignment corner, out Image plate, out Image icon)
    {
        const float Inwards = 18;
        var shift = (Vector2.One - 2 * corner.Anchor) * Inwards;
        return Ui.Image().Sized(BadgeSize).As(out plate).Pinned(corner, shift.X, shift.Y)
            .Holding(Ui.Icon(size: BadgeSize * 0.74f).Pinned(Alignment.Centre, y: 2).As(out icon));
    }
}
