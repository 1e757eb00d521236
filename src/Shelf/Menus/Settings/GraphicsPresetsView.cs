namespace Game;

/// <summary>A button that goes round a list of presets, and the name of the present one. Its owner applies them.</summary>
public sealed class GraphicsPresetsView : Script
{
    public Label? NameText;
    public Button SwitchButton = null!;

    /// <summary>Their names are terms.</summary>
    string[] presets = [];

    int current;

    public Signal<string> OnPresetChanged { get; } = new();

    /// <summary>Starts at the first when the current one is not among them.</summary>
    public void SetPresets(IEnumerable<string> presetNames, string currentPresetName)
    {
        presets = [.. presetNames];
        if (presets.Length == 0) return;
        current = Math.Max(0, Array.IndexOf(presets, currentPresetName));
        Show();
    }

    /// <summary>Moves on without telling or showing it. False when there are no presets.</summary>
    public bool TrySetNextPreset()
    {
        if (presets.Length == 0) return false;
        current = (current + 1) % presets.Length;
        return true;
    }

    protected override void OnActivated() => SwitchButton.Clicked.Add(Switch);
    protected override void OnDeactivated() => SwitchButton.Clicked.RemoveAll();

    void Switch()
    {
        if (!TrySetNextPreset()) return;
        OnPresetChanged.Raise(presets[current]);
        Show();
    }

    void Show() => NameText?.Text = Texts.Translate(presets[current]);
}
