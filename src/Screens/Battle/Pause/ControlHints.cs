namespace Screens;

/// <summary>The controls in words, for the pause.</summary>
static class ControlHints
{
    public static SceneObject Legend() => Ui.Column(gap: 16,
            Listed(Keycaps.Walking(), Keycaps.Stick("L"), "hud.hint.move"),
            Listed(Keycaps.Letter("Q"), Keycaps.Letter("LT"), "hud.hint.skill"),
            Listed(Keycaps.Mouse(), Keycaps.Stick("R"), "hud.hint.aim"),
            Listed(Keycaps.Letter("F11"), Keycaps.Letter("F11"), "hud.hint.screen"))
        .Named("Legend").Padded(Theme.Gap).Backed(Plates.Well());

    /// <param name="desk">For keyboard and mouse.</param>
    static SceneObject Listed(SceneObject desk, SceneObject pad, string term) => Ui.Row(
        Ui.Row(desk, pad).Wide(4.2f * Keycaps.Size).With(new DeviceHint(desk, desk, pad)),
        Words(term).Wide(480));

    static SceneObject Words(string term) => Ui.Column(gap: 0,
            Ui.Title(term, Theme.LabelText).Aligned(Alignment.Left),
            Ui.Paragraph($"{term}.how", Theme.BodyText - 2).Aligned(Alignment.Left))
        .Aligned(Alignment.Left);
}
