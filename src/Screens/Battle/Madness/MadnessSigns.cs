namespace Screens;

/// <summary>A row of modifiers, by picture and name; hidden while there are none.</summary>
public sealed class MadnessSigns : Component
{
    static readonly Template SignTemplate = new(MadnessViewItem.BuildSmall);

    public static SceneObject Build() => Ui.Row(gap: 12).With(new MadnessSigns());

    public void Show(IReadOnlyList<MadnessModifier> modifiers, CancellationToken token)
    {
        Object.Active = modifiers.Count > 0;
        foreach (var (modifier, sign) in modifiers.Zip(Object.KeepChildren<MadnessViewItem>(modifiers.Count, SignTemplate)))
            sign.Initialize(modifier, token);
    }
}
