namespace Screens;

/// <summary>What an item's cell in the grid, its slot on the robot and its place in a workshop's ring have in common.</summary>
static class EquipmentCells
{
    const float WornHeight = 44;

    public static readonly Colour Shade = Theme.Ink.WithAlpha(0.68f);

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

    /// <summary>The shape of the item's slot, faint in a corner. It belongs behind the item's picture.</summary>
    public static SceneObject SlotSign() => Ui.Icon(size: 48).Tinted(Theme.Ink.WithAlpha(0.6f)).Pinned(Alignment.TopLeft, 36, -35);

    /// <summary>The crest of the item's set. The corners on the right tell whether an item is new or better.</summary>
    public static SceneObject SetSign() => Ui.Icon(size: 64).Pinned(Alignment.BottomLeft, 30, 36);
}
