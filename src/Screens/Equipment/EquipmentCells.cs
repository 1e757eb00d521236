namespace Screens;

/// <summary>What an item's cell in the grid, its slot on the robot and its place in a workshop's ring have in common.</summary>
static class EquipmentCells
{
    const float BadgeSize = 52, SmallBadgeSize = 42, BadgeInwards = 18, WornHeight = 44;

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
        return Badge(BadgeSize, out plate, out icon).Pinned(corner, shift.X, shift.Y);
    }

    /// <summary>In the first corner, side by side and small: what an item is matters less than whether it is new or better.</summary>
    public static SceneObject SmallBadge(int place, out Image plate, out Image icon) =>
        Badge(SmallBadgeSize, out plate, out icon)
            .Pinned(Alignment.TopLeft, BadgeInwards + place * (SmallBadgeSize - Theme.Border), -BadgeInwards / 2);

    static SceneObject Badge(float size, out Image plate, out Image icon) => Ui.Image().Sized(size).As(out plate)
        .Holding(Ui.Icon(size: size * 0.74f).Pinned(Alignment.Centre, y: 2).As(out icon));
}
