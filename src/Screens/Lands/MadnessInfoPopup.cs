/*
 * Reads the madness modifiers from the config while building, and lays them out in two halves of a
 * popup. The first half holds the explanation and the first few modifiers, the second half the
 * rest. Term and Row only make pieces for Build, and the content is not updated afterwards.
 */
namespace Screens;

/// <summary>Explains madness, from the map: what it asks and pays, and each of its modifiers.</summary>
public sealed class MadnessInfoPopup : GUIPopup
{
    /// <summary>
    /// Picture and TextWidth also set the explanation's width, 124 + 680 = 804, so changing either
    /// resizes it along with the rows.
    /// </summary>
    const float Picture = 124, TextWidth = 680, WideWidth = 1860;

    /// <summary>Modifiers in the first half, under the explanation.</summary>
    const int FirstRows = 2;

    public static SceneObject Build()
    {
        var modifiers = Assets.Load<MadnessConfig>(GameTables.Madness).AllModifiers;
        var terms = Ui.Column(
                Ui.Row(Term("icons/skull", "madness.enemies", Theme.Red), Term("icons/coins", "madness.rewards", Theme.Green)),
                Ui.Paragraph("madness.about", Theme.BodyText + 4).Wide(TextWidth + Picture))
            .Padded(Theme.Gap).Backed(Plates.Well());
        // Five modifiers would split into two and three; with two or fewer the second column is
        // empty.
        var content = Ui.Halves(
            Ui.Column([terms, .. modifiers.Take(FirstRows).Select(Row)]), Ui.Column(modifiers.Skip(FirstRows).Select(Row)));
        return Ui.Popup(PopupType.MadnessInfoPopup, "ui.lands.madness", content, new MadnessInfoPopup(), Theme.Purple, width: 940)
            .Widening(WideWidth);
    }

    static SceneObject Term(AssetRef<Sprite> icon, string term, Swatch swatch) =>
        Ui.Column(gap: Theme.Lift, Ui.Icon(icon, 130), Ui.Text(term).Tinted(swatch.Top).Wide(380));

    static SceneObject Row(MadnessModifierData modifier) => Ui.Row(
        Ui.Tile(Theme.Purple, Picture, modifier.SpriteReference),
        Ui.Column(gap: 0,
            Ui.Text(modifier.TitleKey, Theme.BodyText + 4).Tinted(Theme.Gold).Wide(TextWidth).Aligned(Alignment.Left),
            Ui.Paragraph(modifier.DescriptionKey, Theme.SmallText + 2).Wide(TextWidth).Aligned(Alignment.Left)));
}
