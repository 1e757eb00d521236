namespace Screens;

public enum InfoType { Equipment = 0, Talents = 1, Merge = 2, Forge = 3 }

/// <summary>Stands next to a feature and opens the explanation of it.</summary>
public sealed class TutorialInfoButton : Component
{
    static readonly Dictionary<InfoType, (string Title, string Description)> Terms = new()
    {
        [InfoType.Equipment] = ("ui.feature.equipment.title", "ui.feature.equipment"),
        [InfoType.Talents] = ("ui.feature.talents.title", "ui.feature.talents"),
        [InfoType.Merge] = ("merge", "ui.feature.merge"),
        [InfoType.Forge] = ("ui.equipment.reforge.title", "ui.feature.forge"),
    };

    public InfoType Type;
    public AssetRef<Sprite> Picture;

    public void OnShowInfoClick()
    {
        var (title, description) = Terms[Type];
        GUIManager.ShowPopupOnce<TutorialInfoPopup>(PopupType.TutorialInfoPopup, popup => popup.Initialize(title, description, Picture));
    }
}

/// <summary>Explains a feature in a few sentences.</summary>
public sealed class TutorialInfoPopup : GUIPopup
{
    public Label TitleText = null!, DescriptionText = null!;
    public Image Picture = null!;

    public void Initialize(string titleKey, string descriptionKey, AssetRef<Sprite> picture)
    {
        Picture.Sprite = Assets.Load(picture);
        TitleText.Text = Texts.Translate(titleKey);
        DescriptionText.Text = Texts.Translate(descriptionKey);
    }
}
