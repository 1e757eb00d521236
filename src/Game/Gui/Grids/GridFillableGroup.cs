using System.Collections;

namespace Game;

/// <summary>Keeps a grid at the wanted number of cells, tells of taps on them, and fills its last row with placeholders.</summary>
public class GridFillableGroup<TElement> : Script where TElement : GridFillableGroupElement
{
    /// <summary>Its object is the parent of the cells.</summary>
    public Grid GridLayout = null!;

    public Template ElementTemplate = null!;

    /// <summary>Carries an <see cref="EmptyGridGroupElement"/>.</summary>
    public Template EmptyTemplate = null!;

    readonly List<TElement> elements = [];
    readonly List<EmptyGridGroupElement> placeholders = [];
    Routine? padding;

    public Signal<TElement> OnAnyElementClicked { get; } = new();

    public IReadOnlyList<TElement> Elements => elements;

    /// <summary>The owner then fills each of the <see cref="Elements"/> with its item.</summary>
    public void FillElements(int count)
    {
        StopListening();
        UIExtensions.MaintainElementsCount(count, elements, ElementTemplate, GridLayout.Object);
        foreach (var element in elements) element.OnClicked.Add(Forward);

        foreach (var placeholder in placeholders) placeholder.Object.Active = false;
        FillLastRow();
    }

    public int GetColumnCount()
    {
        if (GridLayout.Columns > 0) return GridLayout.Columns;
        float gap = GridLayout.Spacing.X;
        float fitting = (GridLayout.UiRect.Width - GridLayout.Padding.Total.X + gap) / (GridLayout.CellSize.X + gap);
        return float.IsFinite(fitting) ? Math.Max(1, (int)fitting) : 1;
    }

    // While it was hidden, the window may have got another shape.
    protected override void OnActivated() => FillLastRow();

    protected override void OnDestroyed() => StopListening();

    void FillLastRow()
    {
        Stop(padding);
        if (IsRunning) padding = Run(KeepLastRowFull());
    }

    IEnumerator KeepLastRowFull()
    {
        while (true)
        {
            // The width is known only when the layout has settled.
            yield return Wait.EndOfFrame;
            yield return Wait.EndOfFrame;

            int columns = GetColumnCount();
            int missing = (columns - elements.Count % columns) % columns;
            UIExtensions.MaintainElementsCount(missing, placeholders, EmptyTemplate, GridLayout.Object);
            foreach (var placeholder in placeholders) (placeholder.Object.Active, placeholder.Object.ChildIndex) = (true, int.MaxValue);
            yield return Wait.Until(() => GetColumnCount() != columns);
        }
    }

    void Forward(GridFillableGroupElement element) => OnAnyElementClicked.Raise((TElement)element);

    void StopListening()
    {
        foreach (var element in elements) element.OnClicked.Remove(Forward);
    }
}

/// <summary>Marks a cell that only keeps the grid in shape.</summary>
public sealed class EmptyGridGroupElement : Component;
