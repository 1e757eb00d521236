namespace Content;

/// <summary>One of a list of texts, chosen by two arrows that go round it.</summary>
public sealed class OptionPicker : Component
{
    public Label Caption = null!;

    string[] options = [];
    int index;

    /// <summary>With the index of the option.</summary>
    public Signal<int> Chosen { get; } = new();

    /// <summary>Replaces the options and shows the first.</summary>
    public void SetOptions<T>(IEnumerable<T> values)
    {
        (options, index) = ([.. values.Select(value => $"{value}")], 0);
        Caption.Text = options.FirstOrDefault("");
    }

    public void Step(int by)
    {
        if (options.Length == 0) return;
        index = (index + by + options.Length) % options.Length;
        Caption.Text = options[index];
        Chosen.Raise(index);
    }
}
