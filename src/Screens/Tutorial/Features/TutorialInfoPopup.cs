/*
 * Gives a feature an info button and the popup that explains it. The button keeps its feature and
 * picture; a press looks up two text keys and opens the popup with a callback that passes them on.
 * Initialize then translates the keys and fills the controls that Build has caught, so it relies
 * on Build having run.
 */
namespace Screens;

public enum InfoType { Equipment = 0, Talents = 1, Merge = 2, Forge = 3 }

/// <summary>Stands next to a feature and opens the explanation of it.</summary>
public sealed class TutorialInfoButton : Component
{
    /// <summary>
    /// Holds translation keys, not texts: Merge gives "merge" for the title and "ui.feature.merge"
    /// for the description. A new InfoType needs an entry here, or the press on its button throws
    /// KeyNotFoundException.
    /// </summary>
    static readonly Dictionary<InfoType, (string Title, string Description)> Terms = new()
    {
        [InfoType.Equipment] = ("ui.feature.equipment.title", "ui.feature.equipment"),
        [InfoType.Talents] = ("ui.feature.talents.title", "ui.feature.talents"),
        [InfoType.Merge] = ("merge", "ui.feature.merge"),
        [InfoType.Forge] = ("ui.equipment.reforge.title", "ui.feature.forge"),
    };

    InfoType type;
    AssetRef<Sprite> picture;

    public static SceneObject Build(InfoType feature, AssetRef<Sprite> picture, float size) =>
        Ui.IconButton("icons/info", Theme.Night, size).Named("Info").With(new TutorialInfoButton { type = feature, picture = picture })
            .Calls<TutorialInfoButton>(it => it.OnShowInfoClick());

    void OnShowInfoClick()
    {
        var (title, description) = Terms[type];
        GUIManager.ShowPopupOnce<TutorialInfoPopup>(PopupType.TutorialInfoPopup, popup => popup.Initialize(title, description, picture));
    }
}

/// <summary>Explains a feature in a few sentences.</summary>
public sealed class TutorialInfoPopup : GUIPopup, IFilledByOpener
{
    Label titleText = null!, descriptionText = null!;
    Image picture = null!;

    public static SceneObject Build()
    {
        var popup = new TutorialInfoPopup();
        var ok = Ui.Button("notice.ok", Theme.Blue).Named("Ok").Calls<TutorialInfoPopup>(it => it.CloseButton_OnClick());
        var content = Ui.Column(gap: Theme.Margin,
            NoticeDialogs.Lit(default, Theme.Cyan).Having(out popup.picture, "Icon"),
            Ui.Paragraph(size: Theme.LabelText).Filling().As(out popup.descriptionText),
            ok);
        // This title is only a first filling, whatever the feature: Initialize overwrites it
        // through titleText.
        return Ui.Popup(PopupType.TutorialInfoPopup, "ui.feature.equipment.title", content, popup)
            .Having(out popup.titleText, "Title").Focusing(ok.Require<Button>());
    }

    public void Initialize(string titleKey, string descriptionKey, AssetRef<Sprite> image)
    {
        image.SetLoadedSprite(picture, LifeToken);
        titleText.Text = Texts.Translate(titleKey);
        descriptionText.Text = Texts.Translate(descriptionKey);
    }
}
