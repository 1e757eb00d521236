namespace Screens;

/// <summary>An item in the frame of its rarity, with the badges of its slot and its set; or the slot while it stands empty.</summary>
public sealed class EquippedEquipmentElement : Script
{
    const float SlotSize = 188, ShowpieceSize = 240, ShowpieceBadge = 84;

    internal Image EquipmentImage = null!, RarityImage = null!;
    internal SceneObject? TypeBadge, SetBadge;
    Image? typeIcon, setIcon;

    /// <summary>Around the two badges where they stand out from the item.</summary>
    Image? typeFrame, setFrame;

    /// <summary>None where the item is only looked at.</summary>
    internal Button? Button;

    /// <summary>The slot whose sign it shows while empty.</summary>
    internal EquipmentType ElementType;

    /// <summary>The empty look, which a widget that always holds an item does without.</summary>
    internal Image? EmptyTypeIcon;

    internal Sprite? EmptyEquipmentSprite;
    internal SceneObject? EmptyEquipmentShading;

    CancellationTokenSource? loading;

    public Signal<EquippedEquipmentElement> OnClicked { get; } = new();

    /// <summary>None while it is empty.</summary>
    public string? Id { get; private set; }

    /// <summary>Counts the owned items of its slot.</summary>
    public int Index { get; private set; }

    public bool HasEquipment => Id is not null;

    static SpriteManager Sprites => ServiceLocator.GetManager<SpriteManager>();

    /// <summary>One of the robot's slots.</summary>
    public static SceneObject Slot(EquipmentType type)
    {
        var slot = new EquippedEquipmentElement { ElementType = type, EmptyEquipmentSprite = Plates.Well(Theme.SmallRadius) };
        return EquipmentCells.Pressable(
                Ui.Image().Stretched().As(out slot.RarityImage),
                EquipmentCells.SlotSign().As(out slot.typeIcon).As(out slot.TypeBadge),
                Ui.Icon(size: SlotSize * 0.78f).Pinned(Alignment.Centre, y: 4).As(out slot.EquipmentImage),
                Ui.Icon(size: SlotSize * 0.56f).Pinned(Alignment.Centre, y: 4).As(out slot.EmptyTypeIcon),
                EquipmentCells.Shading().Tinted(Theme.Ink.WithAlpha(0.45f)).Stretched().As(out slot.EmptyEquipmentShading),
                EquipmentCells.SetSign().As(out slot.setIcon).As(out slot.SetBadge))
            .Sized(SlotSize).As(out slot.Button).With(slot);
    }

    /// <summary>An item that a popup presents.</summary>
    public static SceneObject Showpiece()
    {
        var item = new EquippedEquipmentElement();
        return Framed(ShowpieceSize, out item.RarityImage, out item.EquipmentImage).With(item).Holding(
            Framed(ShowpieceBadge, out item.typeFrame, out item.typeIcon).As(out item.TypeBadge)
                .Pinned(Alignment.TopLeft, Theme.Lift, -Theme.Gap),
            Framed(ShowpieceBadge, out item.setFrame, out item.setIcon).As(out item.SetBadge)
                .Pinned(Alignment.TopRight, -Theme.Lift, -Theme.Gap));

        static SceneObject Framed(float size, out Image frame, out Image icon) =>
            Ui.Tile(Theme.Steel, size, Ui.Icon(size: size * 0.7f).As(out icon)).As(out frame);
    }

    /// <summary>Only the frame; whoever builds it puts the icon in.</summary>
    public static SceneObject Bare(float iconSize, out SceneObject icon)
    {
        var item = new EquippedEquipmentElement();
        icon = Ui.Icon(size: iconSize).As(out item.EquipmentImage);
        return Ui.Image().Stretched().As(out item.RarityImage).With(item);
    }

    public void Initialize(IEquipment? item, CancellationToken token)
    {
        // The frame of an earlier item must not arrive on top of the empty one.
        StopLoading();
        loading = CancellationTokenSource.CreateLinkedTokenSource(token);

        Id = item?.Id;
        EquipmentImage.Object.Active = HasEquipment;
        TypeBadge?.Active = HasEquipment;
        EmptyTypeIcon?.Object.Active = !HasEquipment;
        EmptyEquipmentShading?.Active = !HasEquipment;
        if (item is null) ShowEmpty(loading.Token);
        else ShowItem(item, loading.Token);
    }

    public void SetIndex(int index) => Index = index;

    protected override void OnCreated() => Button?.Clicked.Add(OnTap);

    protected override void OnDestroyed()
    {
        Button?.Clicked.Remove(OnTap);
        StopLoading();
    }

    void StopLoading()
    {
        loading?.Cancel();
        loading?.Dispose();
        loading = null;
    }

    void OnTap() => OnClicked.Raise(this);

    void ShowEmpty(CancellationToken token)
    {
        RarityImage.Sprite = EmptyEquipmentSprite;
        SetBadge?.Active = false;
        if (EmptyTypeIcon is not null) Sprites.SetEquipmentTypeSprite(ElementType, EmptyTypeIcon, token);
    }

    void ShowItem(IEquipment item, CancellationToken token)
    {
        var set = ServiceLocator.GetManager<EquipmentManager>().GetEquipmentSetDataByInvolvedEquipment(item.Id);
        item.IconReference.SetLoadedSprite(EquipmentImage, token);
        foreach (var frame in new[] { RarityImage, typeFrame, setFrame }.OfType<Image>())
            Sprites.SetEquipmentRaritySprite(item.Rarity, frame, token);
        if (typeIcon is not null) Sprites.SetEquipmentTypeSprite(item.Type, typeIcon, token);
        SetBadge?.Active = set is not null;
        if (setIcon is not null) set?.IconReference.SetLoadedSprite(setIcon, token);
    }
}
