namespace Screens;

/// <summary>A place on the ring of the merge and forge panels, or its centre: an item, the shape of one still wanted, or nothing.</summary>
public sealed class CircularHolder : Component
{
    internal EquippedEquipmentElement EquipmentElement = null!;
    internal Button Button = null!;
    internal SceneObject Placeholder = null!, Silhouette = null!, WornMark = null!;
    internal Mask SilhouetteMask = null!;

    /// <summary>The icon, which the panel moves, scales and fades during a merge.</summary>
    internal UiRect Element = null!;

    internal Image ElementImage = null!;

    CancellationToken token;
    Vector2? initialPosition;

    static EquipmentManager Equipment => ServiceLocator.GetManager<EquipmentManager>();

    /// <param name="sign">Stands in it while it is empty.</param>
    public static SceneObject Build(float size, SceneObject sign)
    {
        var holder = new CircularHolder { SilhouetteMask = new() };
        var item = EquippedEquipmentElement.Bare(size * 0.76f, out var icon).As(out holder.EquipmentElement)
            .Holding(Ui.Box().Stretched().With(holder.SilhouetteMask).Holding(icon.As(out holder.ElementImage).As(out holder.Element)));
        var place = EquipmentCells.Pressable(
            Ui.Image(Plates.Well()).Stretched().Holding(sign).As(out holder.Placeholder),
            item,
            EquipmentCells.Shading().Stretched().As(out holder.Silhouette),
            EquipmentCells.WornMark().Inactive().As(out holder.WornMark));
        place.Require<Button>().Interactable = false;
        return place.Sized(size).As(out holder.Button).With(holder);
    }

    public void Initialize(CancellationToken ownerToken)
    {
        token = ownerToken;
        initialPosition ??= Element.AnchoredPosition;
        ResetTransform();
    }

    /// <summary>Undoes what a merge did to the icon.</summary>
    public void ResetTransform()
    {
        ElementImage.Alpha = 1;
        Element.LocalScale = Vector3.One;
        if (initialPosition is { } position) Element.AnchoredPosition = position;
        SilhouetteMask.Enabled = true;
        Element.Object.Active = true;
    }

    public void DisableMask() => SilhouetteMask.Enabled = false;

    public void SetItem(int index, string id, Action onClick)
    {
        var item = Equipment.GetEquipmentById(id);
        Show(item);
        WornMark.Active = EquipmentScreen.IsWorn(item, index);
        EquipmentElement.SetIndex(index);
        Button.Clicked.RemoveAll();
        Button.Clicked.Add(onClick);
    }

    /// <param name="id">The item that belongs here, if only one will do.</param>
    public void SetEmpty(MergeState state, string? id = null)
    {
        Button.Clicked.RemoveAll();
        if (state == MergeState.Empty || string.IsNullOrEmpty(id)) ShowPlaceholder();
        else Show(Equipment.GetEquipmentById(id), asSilhouette: true);
    }

    public void SetupCenter(MergeData data, IEquipment? result)
    {
        if (data.State == MergeState.Empty) ShowPlaceholder();
        else Show(result);
    }

    /// <summary>What the forge gives is chance, so there is nothing to show beforehand.</summary>
    public void SetupCenterForge() => ShowPlaceholder();

    void ShowPlaceholder() =>
        (Placeholder.Active, Silhouette.Active, EquipmentElement.Object.Active, WornMark.Active) = (true, false, false, false);

    void Show(IEquipment? item, bool asSilhouette = false)
    {
        Placeholder.Active = WornMark.Active = false;
        Silhouette.Active = asSilhouette;
        EquipmentElement.Object.Active = true;
        EquipmentElement.Initialize(item, token);
    }
}
