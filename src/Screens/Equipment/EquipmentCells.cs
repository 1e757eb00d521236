namespace Screens;

/// <summary>What an item's cell in the grid, its slot on the robot and its place in a workshop's ring have in common.</summary>
static class EquipmentCells
{
    const float BadgeSize = 52, BadgeInwards = 18, WornHeight = 44;

    static readonly Colour Shade = Theme.Ink.WithAlpha(0.68f);

    public static SceneObject Pressable(params SceneObject[] content)
    {
        var button = Ui.Ringed(Theme.SmallRadius, content);
        button.Require<ButtonLook>().GreysWhenOff = false;
        return button;
    }

    public static SceneObject Shading() => Ui.Image(Plates.Rounded(Theme.SmallRadius)).Tinted(Shade);

    /// <summary>Across the foot of an item that the robot has on.</summary>
    public static SceneObject WornMark() => Ui.Image(Plates.Face(Theme.Green, 20, glossy: false)).Named("Worn")
        .Across(Alignment.Bottom, WornHeight, y: -Theme.Border, margin: Theme.Gap / 2)
        .Holding(Ui.Text("gear.worn", Theme.SmallText).Stretched(Theme.Lift, Theme.Lift, 0, 2));

    public static SceneObject Badge(Alignment corner, out Image plate, out Image icon)
    {
        var shift = (Vector2.One - 2 * corner.Anchor) * BadgeInwards;
        return Badge(out plate, out icon).Pinned(corner, shift.X, shift.Y);
    }

    /// <summary>In the first corner, side by side: the others tell whether an item is new or better.</summary>
    public static SceneObject CornerBadge(int place, out Image plate, out Image icon) =>
        Badge(out plate, out icon).Pinned(Alignment.TopLeft, BadgeInwards + place * (BadgeSize - Theme.Border), -BadgeInwards / 2);

    static SceneObject Badge(out Image plate, out Image icon) => Ui.Image().Sized(BadgeSize).As(out plate)
        .Holding(Ui.Icon(size: BadgeSize * 0.74f).Pinned(Alignment.Centre, y: 2).As(out icon));
}
