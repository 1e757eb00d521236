/*
 * Shows a land's card pictures in a row under a caption. ShowCards drops invalid references before
 * it counts, so a list with only invalid ones hides the caption and the row just as an empty list
 * does.
 */
namespace Screens;

/// <summary>The strip of cards that a land brings into battles. Without any it is hidden.</summary>
public sealed class UnlockedCardsUIElement : Component
{
    const float CardSize = 100;

    readonly Template card = new(() => Ui.Picture(Theme.Slate, CardSize));
    SceneObject strip = null!;

    internal static SceneObject Build()
    {
        var cards = new UnlockedCardsUIElement();
        return Ui.Column(gap: 6,
                Ui.Text("ui.lands.newCards", Theme.SmallText + 2).Tinted(Theme.Sky),
                Ui.Row(gap: 10).High(CardSize).As(out cards.strip))
            .With(cards);
    }

    public void ShowCards(List<AssetRef<Sprite>> pictures, CancellationToken token)
    {
        var shown = pictures.FindAll(picture => picture.IsValid);
        strip.ShowPictures(shown, card, token);
        Object.Active = shown.Count > 0;
    }
}
