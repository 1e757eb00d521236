namespace Screens;

/// <summary>A ring of slots for copies of one item, which its button turns into one item of the next rarity.</summary>
public class MergeView : Script
{
    public const int RequiredAmount = 3;

    const float ShakeStrength = 20, ShakeSeconds = 0.4f, FlightSeconds = 0.3f, FusionSeconds = 0.2f;

    /// <summary>Seconds before the result's popup takes a press.</summary>
    const float PopupDelay = 0.1f;

    /// <summary>How much a slot swells when an item lands in it.</summary>
    const float LandingPunch = 0.15f, LandingSeconds = 0.25f;

    public List<CircularHolder> MergeElements = [];
    public CircularHolder CenterpieceElement = null!;
    public Button MergeButton = null!;
    public TwoStateSpriteImage MergeTwoStateSpriteBackground = null!;

    /// <summary>Played when an item is placed, and along with the animation.</summary>
    public AssetRef<AudioClip> PlaceSound, WorkSound;

    ForgeIndex?[] slots = [];

    /// <summary>The button was pressed; nothing in the ring can be changed until <see cref="OnMerged"/>.</summary>
    public event Action? OnMergeStarted;

    /// <summary>With the id of the new item, once its popup is up.</summary>
    public event Action<string>? OnMerged;

    /// <summary>An item was taken out of a slot.</summary>
    public event Action? OnElementClicked;

    public MergeData MergeData { get; private set; } = new();
    public bool IsMerging { get; private set; }
    public int ElementsCount => MergeElements.Count;
    public int EmptyElementsCount => slots.Count(slot => slot is null);

    protected static EquipmentManager Equipment => ServiceLocator.GetManager<EquipmentManager>();

    protected virtual PopupType ResultPopup => PopupType.EquipmentMerge;

    /// <summary>What a merge makes of the item; none at the highest rarity.</summary>
    public static IEquipment? UpgradeEquipmentRarity(string id) =>
        Equipment.TryGetEquipmentById(Equipment.GetHigherRarityId(id), out var higher) ? higher : null;

    public void Initialize()
    {
        foreach (var holder in MergeElements.Append(CenterpieceElement)) holder.Initialize(LifeToken);
        RemoveElements();
        UpdateView();
    }

    public bool AddElement(string id, int index)
    {
        if (slots.Length == 0) Initialize();
        int free = Array.IndexOf(slots, null);
        if (free < 0)
        {
            CustomDebug.Log($"[{GetType().Name}] Cannot add more items, already have {ElementsCount} slots filled");
            return false;
        }

        var item = Equipment.GetEquipmentById(id);
        slots[free] = new(id, item.Type, index);
        if (free == 0) MergeData = StartSelection(item);
        MergeData.State = EmptyElementsCount == 0 ? MergeState.Filled : MergeState.Initialized;
        UpdateView();

        var landed = MergeElements[free].Transform;
        Tweens.KillOf(landed, complete: true);
        landed.PunchScale(LandingPunch, LandingSeconds);
        Audio.Play(PlaceSound);
        return true;
    }

    public void RemoveElement(string id, int index)
    {
        int slot = FindIndexOfElement(id, index);
        if (slot < 0 || IsMerging) return;
        slots[slot] = null;
        MergeData.State = EmptyElementsCount == ElementsCount ? MergeState.Empty : MergeState.Initialized;
        UpdateView();
        OnMergeElementClicked();
    }

    public void RemoveElements()
    {
        slots = new ForgeIndex?[ElementsCount];
        MergeData = new();
    }

    public void ClearAllElements()
    {
        foreach (var holder in MergeElements) holder.ResetTransform();
        RemoveElements();
        UpdateView();
    }

    /// <summary>The slot that holds the item, or -1.</summary>
    public int FindIndexOfElement(string id, int index) => Array.FindIndex(slots, slot => slot?.Id == id && slot.Value.Index == index);

    public bool IsInsideMerge(string id, int index) => FindIndexOfElement(id, index) >= 0;

    public void OnMergeElementClicked() => OnElementClicked?.Invoke();
    public void OnMergeInvoke(string id) => OnMerged?.Invoke(id);

    /// <summary>The items are exchanged here and now. The animation only shows it, so nothing is lost if that is cut short.</summary>
    public void OnMergeButtonClicked()
    {
        if (MergeData.State != MergeState.Filled || IsMerging) return;
        if (Exchange([.. slots.OfType<ForgeIndex>()]) is not { } resultId)
        {
            ClearAllElements();
            OnMergeElementClicked();
            return;
        }

        PlayerProfile.SaveSoon();
        IsMerging = true;
        MergeButton.Interactable = false;
        OnMergeStarted?.Invoke();
        PlayMergeAnimation().OnComplete(() => OnMergeAnimationFinished(resultId).Forget());
    }

    protected override void OnActivated() => Listen(MergeButton.Clicked, OnMergeButtonClicked);

    protected virtual MergeData StartSelection(IEquipment first) =>
        new() { EquipmentId = first.Id, EquipmentType = first.Type, RarityType = first.Rarity };

    /// <returns>The id of the new item; none when the inventory refuses.</returns>
    protected virtual string? Exchange(IReadOnlyList<ForgeIndex> items) =>
        Equipment.MergeItems(MergeData.EquipmentId, MergeData.EquipmentType, items.Select(item => item.Index));

    protected virtual void UpdateCenter() => CenterpieceElement.SetupCenter(MergeData, UpgradeEquipmentRarity(MergeData.EquipmentId));

    /// <summary>What becomes of an icon that has reached the centre.</summary>
    protected virtual Tween Fuse(CircularHolder holder, float seconds) =>
        holder.Element.TweenScale(CenterpieceElement.Element.Height / holder.Element.Height, seconds);

    void UpdateView()
    {
        foreach (var (holder, slot) in MergeElements.Zip(slots))
        {
            if (slot is { } item) holder.SetItem(item.Index, item.Id, () => RemoveElement(item.Id, item.Index));
            else holder.SetEmpty(MergeData.State, MergeData.EquipmentId);
            holder.Button.Interactable = slot is not null;
        }
        UpdateCenter();
        MergeButton.Interactable = MergeData.State == MergeState.Filled;
        MergeTwoStateSpriteBackground.SetState(MergeButton.Interactable);
    }

    Sequence PlayMergeAnimation()
    {
        Audio.Play(WorkSound);
        var sequence = Tweens.Sequence();
        foreach (var holder in MergeElements)
        {
            holder.DisableMask();
            sequence.Insert(0, holder.Element.ShakePosition(ShakeStrength, ShakeSeconds))
                .Insert(ShakeSeconds, holder.Element.TweenPosition(CenterpieceElement.Element.Position, FlightSeconds))
                .Insert(ShakeSeconds + FlightSeconds, Fuse(holder, FusionSeconds));
        }
        return sequence.BindTo(this);
    }

    async Task OnMergeAnimationFinished(string resultId)
    {
        // The ring is cleared only behind the popup, so the centre is not seen empty while that loads.
        foreach (var holder in MergeElements) holder.Element.Object.Active = false;
        try
        {
            var shown = GUIPopupManager.InstanceIfExist is { } popups ? await popups.ShowPopup(ResultPopup, PopupDelay) : null;
            (shown as EquipmentMergePopup)?.Initialize(MergeData.EquipmentId, resultId);
        }
        finally
        {
            IsMerging = false;
            if (this.IsLive()) OnMergeInvoke(resultId);
        }
    }
}
