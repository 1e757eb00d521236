namespace Screens;

/// <summary>An item in the frame of its rarity, with the badges of its slot and its set; or the slot while it stands empty.</summary>
public sealed class EquippedEquipmentElement : Script
{
    public Image EquipmentImage = null!, RarityImage = null!;
    public Image? TypeBadge, TypeIcon, SetBadge, SetIcon;
    public NewItemsIndicator? NewIndicator;

    /// <summary>None where the item is only looked at.</summary>
    public Button? Button;

    /// <summary>The slot whose sign it shows while empty.</summary>
    public EquipmentType ElementType;

    /// <summary>The empty look, which a widget that always holds an item does without.</summary>
    public Image? EmptyTypeIcon;
    public Sprite? EmptyEquipmentSprite;
    public SceneObject? EmptyEquipmentShading;

    CancellationTokenSource? loading;

    public event Action<EquippedEquipmentElement>? OnClicked;

    /// <summary>None while it is empty.</summary>
    public string? Id { get; private set; }

    /// <summary>Counts the owned items of its slot.</summary>
    public int Index { get; private set; }

    public bool HasEquipment => Id is not null;

    static SpriteManager Sprites => ServiceLocator.GetManager<SpriteManager>();

    public void Initialize(IEquipment? item, CancellationToken token)
    {
        // The frame of an earlier item must not arrive on top of the empty one.
        StopLoading();
        loading = CancellationTokenSource.CreateLinkedTokenSource(token);

        Id = item?.Id;
        EquipmentImage.Object.Active = HasEquipment;
        TypeBadge?.Object.Active = HasEquipment;
        EmptyTypeIcon?.Object.Active = !HasEquipment;
        EmptyEquipmentShading?.Active = !HasEquipment;
        if (item is null) ShowEmpty(loading.Token);
        else ShowItem(item, loading.Token);
    }

    public void SetIndex(int index) => Index = index;

    /// <summary>A slot never announces new items, whatever their number.</summary>
    public void SetHasNewItems(int count) => NewIndicator?.SetText(false);

    protected override void OnCreated()
    {
        Button?.Clicked.Add(OnTap);
        SetHasNewItems(0);
    }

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

    void OnTap() => OnClicked?.Invoke(this);

    void ShowEmpty(CancellationToken token)
    {
        RarityImage.Sprite = EmptyEquipmentSprite;
        SetBadge?.Object.Active = false;
        if (EmptyTypeIcon is not null) Sprites.SetEquipmentTypeSprite(ElementType, EmptyTypeIcon, token);
    }

    void ShowItem(IEquipment item, CancellationToken token)
    {
        var set = ServiceLocator.GetManager<EquipmentManager>().GetEquipmentSetDataByInvolvedEquipment(item.Id);
        item.IconReference.SetLoadedSprite(EquipmentImage, token);
        foreach (var frame in new[] { RarityImage, TypeBadge, SetBadge }.OfType<Image>())
            Sprites.SetEquipmentRaritySprite(item.Rarity, frame, token);
        if (TypeIcon is not null) Sprites.SetEquipmentTypeSprite(item.Type, TypeIcon, token);
        SetBadge?.Object.Active = set is not null;
        if (SetIcon is not null) set?.IconReference.SetLoadedSprite(SetIcon, token);
    }
}
