using System.Diagnostics.CodeAnalysis;

namespace Screens;

/// <summary>Builds the grids of one tab of the album, and answers taps on them.</summary>
public interface ICollectionContext : IDisposable
{
    /// <summary>Takes several frames, so that none of them is long.</summary>
    Task Initialize(SceneObject root, CancellationToken token);

    /// <summary>The first entry that has something to collect.</summary>
    bool TryFindNewElement([NotNullWhen(true)] out UiRect? element);

    int CountNewElements();

    /// <summary>Takes the coins of all new entries at once.</summary>
    /// <param name="from">Where the coins begin to fly.</param>
    void TakeAll(Component from);
}

/// <summary>What the tabs share: groups of cells under headings, and coins for the first look at an entry.</summary>
abstract class CollectionContext<TElement> : ICollectionContext where TElement : GridFillableGroupElement
{
    const int CellsPerFrame = 8;

    readonly List<GridFillableGroup<TElement>> groups = [];

    public abstract Task Initialize(SceneObject root, CancellationToken token);

    IEnumerable<TElement> NewElements => groups.SelectMany(group => group.Elements).Where(CanCollect);

    public bool TryFindNewElement([NotNullWhen(true)] out UiRect? element)
    {
        element = NewElements.FirstOrDefault()?.UiRect;
        return element is not null;
    }

    public int CountNewElements() => NewElements.Count();

    public void TakeAll(Component from)
    {
        long before = Till.Balance(Currency.Coins);
        foreach (var element in NewElements.ToList())
        {
            if (TryOpen(element, out int coins)) Prizes.Give(new Prize.Coins(coins), BestiaryManager.SourceName);
            TakeRest(element);
            UpdateElementState(element);
        }
        PrizeFlight.Play(new Prize.Coins((int)(Till.Balance(Currency.Coins) - before)), from);
    }

    public void Dispose()
    {
        foreach (var group in groups) group.OnAnyElementClicked.Remove(OnElementClicked);
        groups.Clear();
    }

    protected abstract bool CanCollect(TElement element);

    /// <summary>Marks a new entry as seen, and says what that is worth.</summary>
    protected abstract bool TryOpen(TElement element, out int coins);

    /// <summary>Gives what an entry holds beyond the coins for the first look.</summary>
    protected virtual void TakeRest(TElement element)
    {
    }

    protected abstract void UpdateElementState(TElement element);

    protected abstract void ShowDescriptionPopup(TElement element);

    protected static void AddHeader(SceneObject root, AssetRef<Template> template, string text) =>
        Objects.Create<HeaderElement>(Assets.Load(template), root).ChangeText(text);

    protected async Task Fill<TEntry>(GridFillableGroup<TElement> group, IReadOnlyList<TEntry> entries,
        Action<TElement, TEntry> initialize, CancellationToken token)
    {
        groups.Add(group);
        group.OnAnyElementClicked.Add(OnElementClicked);
        for (int done = 0; done < entries.Count; done += CellsPerFrame)
        {
            group.FillElements(Math.Min(done + CellsPerFrame, entries.Count));
            foreach (var (element, entry) in group.Elements.Zip(entries).Skip(done))
            {
                initialize(element, entry);
                UpdateElementState(element);
            }
            await Tasks.NextFrame(token);
        }
    }

    void OnElementClicked(TElement element)
    {
        if (!TryOpen(element, out int coins))
        {
            ShowDescriptionPopup(element);
            return;
        }
        var prize = new Prize.Coins(coins);
        Prizes.Give(prize, BestiaryManager.SourceName);
        UpdateElementState(element);
        GiftPopup.Show([prize], element);
    }
}
