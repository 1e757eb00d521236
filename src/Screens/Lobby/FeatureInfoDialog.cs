/*
 * Builds the popup that explains a garage feature, binding picture, title and description to a
 * TutorialInfoPopup script.
 */
namespace Screens;

/// <summary>Explains a feature of the garage to whoever pressed the sign next to it.</summary>
static class FeatureInfoDialog
{
    public static SceneObject Build()
    {
        var script = new TutorialInfoPopup();
        var ok = Ui.Button("notice.ok", Theme.Blue).Named("Ok").Calls<TutorialInfoPopup>(popup => popup.CloseButton_OnClick());
        var content = Ui.Column(gap: Theme.Margin,
            NoticeDialogs.Lit(default, Theme.Cyan).Having(out script.Picture, "Icon"),
            Ui.Paragraph(size: Theme.LabelText).Filling().As(out script.DescriptionText),
            ok);
        // The equipment term is just the title's starting text; the script holds the label named
        // "Title" and can replace it.
        return Ui.Popup(PopupType.TutorialInfoPopup, "ui.feature.equipment.title", content, script)
            .Having(out script.TitleText, "Title").Focusing(ok.Require<Button>());
    }
}
