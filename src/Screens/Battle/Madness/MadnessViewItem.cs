namespace Screens;

/// <summary>One modifier of madness, by picture and name.</summary>
public sealed class MadnessViewItem : Script
{
    public Label TitleText = null!;
    public Image Icon = null!;
    /// <summary>The roulette lights it on its result.</summary>
    public Image? FocusImage;

    public MadnessModifier Type { get; private set; }
    public UiRect Rect => Object.UiRect;

    public void Initialize(MadnessModifier modifier, CancellationToken token)
    {
        Type = modifier;
        var data = ServiceLocator.GetManager<MadnessManager>().GetModifierData(modifier);
        data.SpriteReference.SetLoadedSprite(Icon, token);
        TitleText.Text = Texts.Translate(data.TitleKey);
        Rect.Pivot = new(0, 0.5f);
    }
}
