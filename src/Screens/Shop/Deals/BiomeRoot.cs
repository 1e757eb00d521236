/*
 * Keeps one banner for each earned biome in a horizontal scroll view and moves between them by
 * arrows. InitializeBiomes rebuilds the list from the player's progress, and RemoveBiomeElement
 * takes one banner out once its offer is done. The scroll position is the only record of which
 * banner is in view: CurrentIndex is worked out from it, and the arrows follow from that. Build
 * must have filled the fields before any of this runs.
 */
namespace Screens;

/// <summary>The offers of the biomes that are earned and not taken: one in view at a time, with arrows to the others.</summary>
public sealed class BiomeRoot : Script
{
    const float WideHeight = 480, TallHeight = 600, ArrowSize = 88;

    /// <summary>Within this share of either end, the list counts as standing on its first or last offer.</summary>
    const float EndShare = 0.05f;

    static readonly Template Banner = new(BiomeUIElementOffer.Build);

    internal Button LeftArrowButton = null!, RightArrowButton = null!;
    SceneObject row = null!;
    ScrollView scroll = null!;

    readonly List<BiomeUIElementOffer> createdBiomeElements = [];

    public static Signal OnBiomesEmpty { get; } = new();

    int LastIndex => createdBiomeElements.Count - 1;
    /// <summary>
    /// With four offers LastIndex is 3: position 0.5 gives ceiling(1.5 - 0.5) = 1, the left of the
    /// two neighbours, and 0.6 gives ceiling(1.3) = 2.
    /// </summary>
    int CurrentIndex => GetCurrentElementIndex(scroll.HorizontalPosition);

    public static SceneObject Build()
    {
        var biomes = new BiomeRoot();
        return Ui.Box("Biomes").ByShape((it, wide) => it.High(wide ? WideHeight : TallHeight)).Holding(
                Ui.Scroll(Ui.Row().Aligned(Alignment.Left).As(out biomes.row)).Stretched().As(out biomes.scroll),
                Arrow("PreviousBiome", "icons/back", Alignment.Left, Theme.Gap).As(out biomes.LeftArrowButton)
                    .Calls<BiomeRoot>(it => it.ScrollLeft()),
                Arrow("NextBiome", "icons/forward", Alignment.Right, -Theme.Gap).As(out biomes.RightArrowButton)
                    .Calls<BiomeRoot>(it => it.ScrollRight()))
            .With(biomes);

        static SceneObject Arrow(string name, AssetRef<Sprite> icon, Alignment side, float inwards) =>
            Ui.IconButton(icon, Theme.Yellow, ArrowSize).Named(name).Anchored(side, inwards);
    }

    public void InitializeBiomes()
    {
        // The old banners are destroyed before the list forgets them, since the list is what finds
        // them here.
        foreach (var old in createdBiomeElements) Objects.DestroyNow(old.Object);
        createdBiomeElements.Clear();

        int completed = LandsManager.Model.CompletedCount;
        var earned = ServiceLocator.GetManager<BiomesManager>().GetAvailableBiomesForProgress(completed);
        // Places are numbered before repeated biomes are dropped, so the index can skip: A, A, B
        // gives offers with 0 and 2. It is therefore not always the place in createdBiomeElements.
        foreach (var (index, biome) in earned.Index().DistinctBy(it => it.Item.BiomeId))
        {
            var offer = Objects.Create<BiomeUIElementOffer>(Banner, row);
            createdBiomeElements.Add(offer);
            offer.Initialize(biome, index, this);
        }
        scroll.HorizontalPosition = 0;
        OnOffersChanged();
    }

    public void RemoveBiomeElement(string biomeId)
    {
        // An unknown biome has index -1, for which ElementAtOrDefault returns null, so nothing is
        // removed and no signal is raised.
        if (createdBiomeElements.ElementAtOrDefault(IndexOf(biomeId)) is not { } offer) return;
        createdBiomeElements.Remove(offer);
        Objects.DestroyNow(offer.Object);
        scroll.HorizontalPosition = 0;
        OnOffersChanged();
    }

    internal void CenterOnElement(int index)
    {
        // Of four offers, index 2 stands at 2 / 3 of the way. The first test prevents a division
        // by zero with a single offer; an index outside the list leaves the position alone.
        if (LastIndex > 0 && createdBiomeElements.InRange(index)) scroll.HorizontalPosition = (float)index / LastIndex;
        UpdateScrollArrowsState();
    }

    protected override void OnActivated() => Listen(scroll.Changed, _ => UpdateScrollArrowsState());

    protected override void OnLateFrame(float dt)
    {
        // Banners of equal width, as wide as the window, make index / LastIndex bring a whole one
        // into view. Setting it each frame keeps this true when the window changes.
        foreach (var offer in createdBiomeElements) offer.UiRect.Width = scroll.Window.Width;
    }

    internal int IndexOf(string biomeId) => createdBiomeElements.FindIndex(offer => offer.GetCurrentBiomeData().BiomeId == biomeId);

    void ScrollLeft() => CenterOnElement(CurrentIndex - 1);
    void ScrollRight() => CenterOnElement(CurrentIndex + 1);

    /// <param name="position">0 at the start, 1 at the end. Halfway between two offers counts for the left one.</param>
    int GetCurrentElementIndex(float position) => LastIndex < 1 || position <= EndShare ? 0
        : position >= 1 - EndShare ? LastIndex
        : (int)MathF.Ceiling(position * LastIndex - 0.5f);

    /// <summary>
    /// Runs after a rebuild as well as a removal, so OnBiomesEmpty is also raised when no biome was
    /// earned to begin with.
    /// </summary>
    void OnOffersChanged()
    {
        UpdateScrollArrowsState();
        if (createdBiomeElements.Count == 0) OnBiomesEmpty.Raise();
    }

    void UpdateScrollArrowsState()
    {
        // LastIndex is -1 for an empty list and 0 for a single offer; both hide the two arrows.
        LeftArrowButton.Object.Active = RightArrowButton.Object.Active = LastIndex > 0;
        LeftArrowButton.Interactable = CurrentIndex > 0;
        RightArrowButton.Interactable = CurrentIndex < LastIndex;
    }
}
