namespace Screens;

/// <summary>The strip of cards that a land brings into battles. Without any it is hidden.</summary>
public sealed class UnlockedCardsUIElement : Component
{
    public SceneObject Content = null!;

    /// <summary>Carries an <see cref="ImageElement"/>.</summary>
    public Template CardTemplate = null!;

    public void ShowCards(List<AssetRef<Sprite>> pictures, CancellationToken token)
    {
        var shown = pictures.FindAll(picture => picture.IsValid);
        Content.ShowPictures(shown, CardTemplate, token);
        Object.Active = shown.Count > 0;
    }
}
