/*
 * Builds one offer for each available biome and turns the scroll position, a share from 0 to 1,
 * into an offer's index and back. InitializeBioms fills the list; an offer that has presented its
 * rewards calls RemoveBiomElement to leave it. Both return to the start and end in
 * OnOffersChanged, which refreshes the arrows and reports an empty list.
 */
namespace Game;

/// <summary>The offers of the biomes that are earned and not taken: one in view at a time, with arrows to the others.</summary>
public sealed class BiomRoot : Script
{
    /// <summary>Within this share of either end, the list counts as standing on its first or last offer.</summary>
    const float EndShare = 0.05f;

    public SceneObject BiomsRoot = null!;

    /// <summary>Carries a <see cref="BiomUIElementOffer"/>.</summary>
    public Template OfferTemplate = null!;

    public ScrollView Scroll = null!;
    public Button LeftArrowButton = null!, RightArrowButton = null!;

    readonly List<BiomUIElementOffer> createdBiomElements = [];

    /// <summary>
    /// Raised after a removal that leaves no offers, and also when a layout finds none to begin
    /// with.
    /// </summary>
    public static event Action? OnBiomsEmpty;

    /// <summary>
    /// It is -1 without offers and 0 with one; in both cases the current index is 0 and the arrows
    /// are hidden.
    /// </summary>
    int LastIndex => createdBiomElements.Count - 1;
    int CurrentIndex => GetCurrentElementIndex(Scroll.HorizontalPosition);

    public void InitializeBioms()
    {
        foreach (var old in createdBiomElements) Objects.DestroyNow(old.Object);
        createdBiomElements.Clear();
        if (!ServiceLocator.TryGetManager(out BiomsManager? manager))
        {
            Log.Error("BiomRoot.InitializeBioms: ServiceLocator.GetManager<BiomsManager>() равен null!");
            return;
        }

        int completed = PlayerProfile.GetModelController<LandsModelController>().CompletedCount;
        // The index is taken before duplicates are dropped, so it can skip numbers: identifiers A,
        // A, B give offers with indices 0 and 2. It is therefore not a position in
        // createdBiomElements.
        foreach (var (index, biome) in manager.GetAvailableBiomesForProgress(completed).Index().DistinctBy(it => it.Item.BiomeId))
        {
            var offer = Objects.Create<BiomUIElementOffer>(OfferTemplate, BiomsRoot);
            createdBiomElements.Add(offer);
            offer.Initialize(biome, index, this);
        }
        Scroll.HorizontalPosition = 0;
        OnOffersChanged();
    }

    public void RemoveBiomElement(string biomeId)
    {
        // An unknown identifier gives index -1, for which ElementAtOrDefault returns null.
        if (createdBiomElements.ElementAtOrDefault(IndexOf(biomeId)) is not { } offer)
        {
            Log.Warning($"BiomRoot.RemoveBiomElement: Биом с ID {biomeId} не найден для удаления");
            return;
        }
        // Leaves the list before it is destroyed, since OnLateFrame touches the rectangle of each
        // listed offer.
        createdBiomElements.Remove(offer);
        Objects.DestroyNow(offer.Object);
        Scroll.HorizontalPosition = 0;
        OnOffersChanged();
    }

    public void ScrollLeft() => CenterOnElement(CurrentIndex - 1);
    public void ScrollRight() => CenterOnElement(CurrentIndex + 1);

    public void CenterOnElement(int index)
    {
        // With four offers, index 1 goes to 1/3, which GetCurrentElementIndex turns back into 1.
        // The first check prevents a division by zero; an index beyond either end leaves the
        // position alone.
        if (LastIndex > 0 && createdBiomElements.InRange(index)) Scroll.HorizontalPosition = (float)index / LastIndex;
        UpdateScrollArrowsState();
    }

    /// <param name="position">0 at the start, 1 at the end. Halfway between two offers counts for the left one.</param>
    public int GetCurrentElementIndex(float position) => LastIndex < 1 || position <= EndShare ? 0
        : position >= 1 - EndShare ? LastIndex
        : (int)MathF.Ceiling(position * LastIndex - 0.5f);

    protected override void OnActivated() => Listen(Scroll.Changed, _ => UpdateScrollArrowsState());

    protected override void OnLateFrame(float dt)
    {
        // Equal widths let index / LastIndex stand for an offer's position. They are set again
        // each frame to follow the window's size.
        foreach (var offer in createdBiomElements) offer.UiRect.Width = Scroll.Window.Width;
    }

    internal int IndexOf(string biomeId) => createdBiomElements.FindIndex(offer => offer.GetCurrentBiomeData().BiomeId == biomeId);

    void OnOffersChanged()
    {
        UpdateScrollArrowsState();
        if (createdBiomElements.Count == 0) OnBiomsEmpty?.Invoke();
    }

    void UpdateScrollArrowsState()
    {
        LeftArrowButton.Object.Active = RightArrowButton.Object.Active = LastIndex > 0;
        LeftArrowButton.Interactable = CurrentIndex > 0;
        RightArrowButton.Interactable = CurrentIndex < LastIndex;
    }
}
