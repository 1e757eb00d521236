/*
 * Builds the pause's legend, a column of rows that each pair keycaps with a title and an
 * explanation.
 */
namespace Content;

/// <summary>The controls in words, for the pause.</summary>
static class ControlHints
{
    public static SceneObject Legend() => Ui.Column(gap: 16,
            Listed(Keycaps.Walking(), "hud.hint.move"),
            Listed(Keycaps.Letter("Q"), "hud.hint.skill"),
            Listed(Keycaps.Mouse(), "hud.hint.aim"))
        .Named("Legend").Padded(Theme.Gap).Backed(Plates.Well());

    /// <summary>
    /// The fixed width for the keys makes the words of all rows start at one line.
    /// </summary>
    static SceneObject Listed(SceneObject keys, string term) =>
        Ui.Row(Ui.Row(keys).Wide(4.2f * Keycaps.Size), Words(term).Wide(480));

    /// <summary>
    /// Needs two texts: "hud.hint.move" and "hud.hint.move.how".
    /// </summary>
    static SceneObject Words(string term) => Ui.Column(gap: 0,
            Ui.Title(term, Theme.LabelText).Aligned(Alignment.Left),
            Ui.Paragraph($"{term}.how", Theme.BodyText - 2).Aligned(Alignment.Left))
        .Aligned(Alignment.Left);
}
