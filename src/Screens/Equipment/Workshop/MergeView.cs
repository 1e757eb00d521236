/*
 * Keeps the choice of items for a merge and draws it as a ring of holders around a centre. Build
 * creates the holders, and Initialize must follow it to size the slots and reset the icons.
 * AddElement and RemoveElement then change the slots and the state in MergeData together, and
 * UpdateView redraws the holders, centre, button and texts from these. A full ring enables the
 * button, whose click starts the exchange and its animation. The virtual members let a subclass
 * change the look, the selection rule and the outcome without touching the slot handling.
 */
namespace Screens;

/// <summary>A ring of slots for copies of one item, which its button turns into one item of the next rarity.</summary>
public partial class MergeView : Script
{
    /// <summary>
    /// Decides how many holders Ring creates; the other counts follow from the length of
    /// MergeElements.
    /// </summary>
    public const int RequiredAmount = 3;

    const float RingRadius = 236, RingX = -188, RingY = -44, SlotSize = 156, CentreSize = 196, SideWidth = 360, HintHeight = 250;

    /// <summary>How much a slot swells when an item lands in it.</summary>
    const float LandingPunch = 0.15f, LandingSeconds = 0.25f;

    public Button MergeButton = null!;
    /// <summary>
    /// In ring order: the holder at an index draws the slot at the same index.
    /// </summary>
    internal readonly List<CircularHolder> MergeElements = [];
    TwoStateSpriteImage buttonFace = null!;

    /// <summary>Beside the button: how it works, or once it can be pressed, what it gives, if that needs words.</summary>
    SceneObject hint = null!;

    /// <inheritdoc cref="hint"/>
    SceneObject promise = null!;

    /// <inheritdoc cref="hint"/>
    TranslatedText promised = null!;

    /// <summary>Under those: what it would cost the robot.</summary>
    internal SceneObject Warning = null!;

    /// <summary>
    /// Null marks a vacant slot. The array has no entries until Initialize or RemoveElements sizes
    /// it by the holders, so it must not be sized before Build.
    /// </summary>
    ForgeIndex?[] slots = [];

    /// <summary>An item was taken out of a slot.</summary>
    public Signal OnElementClicked { get; } = new();

    /// <summary>
    /// Replaced by a new object whenever the ring is reset or its first slot is filled, so a
    /// reference kept elsewhere goes stale.
    /// </summary>
    public MergeData MergeData { get; private set; } = new();
    public int ElementsCount => MergeElements.Count;
    /// <summary>
    /// The filled slots in ring order; OfType drops the vacant ones, because an empty nullable
    /// boxes to null.
    /// </summary>
    protected IEnumerable<ForgeIndex> Chosen => slots.OfType<ForgeIndex>();
    int EmptyElementsCount => slots.Count(slot => slot is null);

    protected static EquipmentManager Equipment => ServiceLocator.GetManager<EquipmentManager>();

    protected CircularHolder CenterpieceElement { get; private set; } = null!;

    protected virtual Look Style => new(InfoType.Merge, "merge", "gear.merge", "gear/merge",
        Plate: new(0x54409A, 0x2B2358), Accent: Theme.Purple, WorkSound: "sounds/gear-merge");

    /// <param name="Term">Has a hint and a button's caption under it.</param>
    /// <param name="WorkSound">Played along with the animation.</param>
    protected sealed record Look(
        InfoType Info, string Title, string Term, AssetRef<Sprite> Icon, Swatch Plate, Swatch Accent, AssetRef<AudioClip> WorkSound);

    /// <summary>The ring, and beside it what it is for.</summary>
    public SceneObject Build()
    {
        // To be called once per view: each call appends another three holders to MergeElements.
        var look = Style;
        var button = Ui.Button($"{look.Term}.do", Theme.Green).Sized(SideWidth, 124).As(out MergeButton).Quieting(out buttonFace);
        MergeButton.IsOnlyByChoice = true;
        // The title is only a first text for the label; UpdateView sets the real term when the
        // view has a promise.
        promise = Ui.Column(gap: 0,
            Ui.Paragraph("gear.forge.gives"), Ui.Text(look.Title).Filling().As(out promised).As(out Label promisedName));
        promisedName.Wraps = false;
        var side = Ui.Column(Theme.Gap / 2,
            Ui.Icon(look.Icon, 148),
            Ui.Title(look.Title, 58).Filling(),
            Ui.Column(Theme.Gap / 2,
                Ui.Paragraph($"{look.Term}.hint", Theme.SmallText + 2).Filling().As(out hint),
                promise.Filling().Inactive(),
                Ui.Text("gear.forge.warning", Theme.BodyText).Tinted(Theme.Bad).Filling().Inactive().As(out Warning))
                .High(HintHeight).Filling(),
            button);
        return Ui.Panel(look.Plate).Named($"{look.Info}Panel").Stretched(Theme.Gap / 2, Theme.Gap / 2, 0, 0).With(this)
            .With(new Arrival { FromScale = 0.92f }).Holding(
                Ring(look.Accent).Pinned(Alignment.Centre, RingX, RingY),
                side.Wide(SideWidth).Anchored(Alignment.BottomRight, -Theme.Margin + Theme.Lift, Theme.Margin + Theme.Gap),
                Ui.InfoButton(look.Info, look.Icon, 80).Anchored(Alignment.TopLeft, Theme.Gap, -Theme.Gap),
                Ui.IconButton("icons/close", Theme.Red, 80).Named("ClosePanel").Anchored(Alignment.TopRight, -Theme.Gap, -Theme.Gap)
                    .Calls<MergeHandler>(it => it.Hide()));
    }

    /// <summary>What a merge makes of the item; none at the highest rarity.</summary>
    public static IEquipment? UpgradeEquipmentRarity(string id) =>
        Equipment.TryGetEquipmentById(Equipment.GetHigherRarityId(id), out var higher) ? higher : null;

    public void Initialize()
    {
        // Puts back the position, scale, alpha and mask that a merge animation may have changed,
        // so this has to run again after each merge.
        foreach (var holder in MergeElements.Append(CenterpieceElement)) holder.Initialize(LifeToken);
        RemoveElements();
        UpdateView();
    }

    public bool AddElement(string id, int index)
    {
        if (slots.Length == 0) Initialize();
        // The first vacant slot, not the next after the last filled one: with slots 0 and 2 taken,
        // the item goes into 1.
        int free = Array.IndexOf(slots, null);
        if (free < 0)
        {
            CustomDebug.Log($"[{GetType().Name}] Cannot add more items, already have {ElementsCount} slots filled");
            return false;
        }

        var item = Equipment.GetEquipmentById(id);
        slots[free] = new(id, item.Type, index);
        // Slot 0 sets the terms for the rest, also when it is refilled later. The selection is a
        // new object whose state starts as Empty, so the state has to be worked out after this.
        if (free == 0) MergeData = StartSelection(item);
        MergeData.State = EmptyElementsCount == 0 ? MergeState.Filled : MergeState.Initialized;
        UpdateView();

        var landed = MergeElements[free].Transform;
        // Finishes a punch still running on this slot, or the new one would start from a swollen
        // scale.
        Tweens.KillOf(landed, complete: true);
        landed.PunchScale(LandingPunch, LandingSeconds);
        Audio.Play("sounds/gear-place");
        return true;
    }

    public void RemoveElement(string id, int index)
    {
        int slot = FindIndexOfElement(id, index);
        if (slot < 0 || IsMerging) return;
        slots[slot] = null;
        // With three slots, taking out the only item leaves 3 of 3 vacant, hence Empty; otherwise
        // it is Initialized. The selection itself stays, so the vacated slots still ask for the
        // same item.
        MergeData.State = EmptyElementsCount == ElementsCount ? MergeState.Empty : MergeState.Initialized;
        UpdateView();
        OnElementClicked.Raise();
    }

    /// <summary>
    /// Changes only the data; whoever leaves the panel visible has to call UpdateView afterwards.
    /// </summary>
    public void RemoveElements()
    {
        slots = new ForgeIndex?[ElementsCount];
        MergeData = new();
    }

    /// <summary>The slot that holds the item, or -1.</summary>
    public int FindIndexOfElement(string id, int index) => Array.FindIndex(slots, slot => slot?.Id == id && slot.Value.Index == index);

    public bool IsInsideMerge(string id, int index) => FindIndexOfElement(id, index) >= 0;

    protected virtual MergeData StartSelection(IEquipment first) =>
        new() { EquipmentId = first.Id, EquipmentType = first.Type, RarityType = first.Rarity };

    /// <summary>
    /// The upgrade is looked up for an empty ring too, but SetupCenter then ignores it and shows
    /// the sign.
    /// </summary>
    protected virtual void UpdateCenter() => CenterpieceElement.SetupCenter(MergeData, UpgradeEquipmentRarity(MergeData.EquipmentId));

    /// <summary>Stands in the centre while the ring is empty.</summary>
    protected virtual SceneObject CentreSign() => Ui.Icon("gear/arrow", 110);

    /// <summary>
    /// Used when the inventory refuses the exchange: the panel stays open, with an empty ring.
    /// </summary>
    void ClearAllElements()
    {
        foreach (var holder in MergeElements) holder.ResetTransform();
        RemoveElements();
        UpdateView();
    }

    void UpdateView()
    {
        foreach (var (holder, slot) in MergeElements.Zip(slots))
        {
            if (slot is { } item) holder.SetItem(item.Index, item.Id, () => RemoveElement(item.Id, item.Index));
            else holder.SetEmpty(MergeData.State, MergeData.EquipmentId);
            // A click on a filled slot takes its item out, so a vacant one has nothing to offer.
            holder.Button.Interactable = slot is not null;
        }
        UpdateCenter();
        MergeButton.Interactable = MergeData.State == MergeState.Filled;
        buttonFace.SetState(MergeButton.Interactable);
        // Loss and Promise count only once the ring is full. A plain merge has neither, so its
        // hint stays in place.
        Warning.Active = MergeButton.Interactable && Loss is not null;
        promise.Active = MergeButton.Interactable && Promise is not null;
        hint.Active = !promise.Active;
        if (Promise is { } term) promised.Term = term;
    }

    SceneObject Ring(Swatch accent)
    {
        var ring = Ui.Box("Ring").Holding(
            Ui.Image(Lights.Glow).Tinted(accent.Top.WithAlpha(0.8f)).Sized(2.6f * RingRadius),
            Ui.Image(Plates.Outline(RingRadius)).Tinted(accent.Top).Sized(2 * RingRadius),
            CircularHolder.Build(CentreSize, CentreSign().Tinted(accent.Top)).Named("Centre").As(out CircularHolder centre));
        CenterpieceElement = centre;
        for (int i = 0; i < RequiredAmount; i++)
        {
            // Sine serves as x and cosine as y, so slot 0 is at the top and the rest follow
            // clockwise: about (0, 236), (204, -118) and (-204, -118).
            var (x, y) = MathF.SinCos(MathF.Tau * i / RequiredAmount);
            var slot = CircularHolder.Build(SlotSize, Ui.Icon("icons/plus", 64).Tinted(Colour.White.WithAlpha(0.3f)));
            ring.Holding(slot.Named($"RingSlot{i}").Pinned(Alignment.Centre, x * RingRadius, y * RingRadius));
            MergeElements.Add(slot.Require<CircularHolder>());
        }
        return ring;
    }
}
