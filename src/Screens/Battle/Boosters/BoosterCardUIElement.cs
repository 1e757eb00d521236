namespace Screens;

/// <summary>One booster of the offer.</summary>
public sealed class BoosterCardUIElement : Script
{
    public Button Button = null!;
    public ButtonKeys Keys = null!;
    public Label TitleText = null!, IncreaseText = null!, KeyText = null!;
    public Image CardBackground = null!, IconBackground = null!, BoosterIcon = null!;
    /// <summary>Shown if a video must be watched.</summary>
    public SceneObject AdIcon = null!;

    public event Action<BoosterCardUIElement>? OnCardSelected;

    public string Id { get; private set; } = "";

    /// <param name="digit">The number key that picks it.</param>
    public void SetupCardVisual(BoosterCard card, BoosterPalette palette, bool adSkipped, int digit)
    {
        Id = card.Id;
        TitleText.Text = Texts.Translate(card.MetaData.Description);
        IncreaseText.Text = card.MetaData.BuffIncrease;
        card.MetaData.IconReference.SetLoadedSprite(BoosterIcon, LifeToken);
        CardBackground.Sprite = palette.CardBackground;
        IconBackground.Sprite = palette.IconBackground;
        AdIcon.Active = !adSkipped;
        (Keys.Keys, KeyText.Text) = ([Key.D0 + digit], $"{digit}");
    }

    protected override void OnCreated() => Button.Clicked.AddFixed(() => OnCardSelected?.Invoke(this));
}
