namespace Content;

/// <summary>
/// Gives what stands in the same place of all cells letters of one size: that of the text which needs the smallest. Otherwise each
/// label would shrink by itself, and a grid would look as if some of its cells mattered less. Numbers keep to themselves: a long word
/// must not make a price smaller.
/// </summary>
/// <param name="buttonsOnly">Leaves alone what stands between buttons.</param>
public sealed class EvenLetters(bool buttonsOnly = false) : Script
{
    /// <summary>The least share of their size to which one long text shrinks the others. From there it goes on alone.</summary>
    public float LeastShare;

    /// <summary>The labels of each cell, in the order in which they were built.</summary>
    readonly List<List<Label>> cells = [];

    int seen, children;

    protected override void OnLateFrame(float dt)
    {
        if (children != Object.Children.Count || cells.Exists(cell => cell.Exists(label => label.IsDestroyed))) FindLabels();
        int look = Look();
        if (look == seen) return;
        seen = look;
        int places = cells.Select(cell => cell.Count).DefaultIfEmpty().Max();
        for (int place = 0; place < places; place++)
            Even([.. cells.Where(cell => place < cell.Count).Select(cell => cell[place])]);
    }

    void FindLabels()
    {
        cells.Clear();
        children = Object.Children.Count;
        foreach (var cell in Object.Children)
            if (!buttonsOnly || cell.Get<Button>() is not null) cells.Add(cell.AllInChildren<Label>(inactiveToo: true));
    }

    /// <summary>Changes with every text and every room for one.</summary>
    int Look()
    {
        var hash = new HashCode();
        foreach (var cell in cells)
            foreach (var label in cell)
                hash.Add((label.Text, label.IsRunning, label.UiRect.Width, label.UiRect.Height));
        return hash.ToHashCode();
    }

    void Even(List<Label> labels)
    {
        foreach (var label in labels) label.SizeLimit = float.PositiveInfinity;
        var shown = labels.Where(label => label is { IsRunning: true, Text: not "" });
        foreach (var alike in shown.GroupBy(label => (label.Size, IsWord(label.Text))))
        {
            float smallest = MathF.Max(alike.Min(label => label.ShownSize), LeastShare * alike.Key.Size);
            foreach (var label in alike) label.SizeLimit = smallest;
        }
    }

    // The unit after a number makes no word of it.
    static bool IsWord(string text) => char.IsLetter(text.FirstOrDefault(char.IsLetterOrDigit));
}
