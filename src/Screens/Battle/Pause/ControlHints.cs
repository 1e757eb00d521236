namespace Screens;

/// <summary>The controls in words, for the pause.</summary>
static class ControlHints
{
    /// <param name="hasPace">The battle can be made faster.</param>
    public static SceneObject Legend(bool hasPace)
    {
        SceneObject[] pace = hasPace ? [Listed(Keycaps.Letter(Key.F), Keycaps.Letter("View"), "hud.hint.pace", isExplained: false)] : [];
        return Ui.Column(gap: 8, [
                Listed(Keycaps.Walking(), Keycaps.Stick("L"), "hud.hint.move"),
                Listed(Keycaps.Letter(Key.Q), Keycaps.Letter("LT"), "hud.hint.skill"),
                Listed(Keycaps.Mouse(), Keycaps.Stick("R"), "hud.hint.aim"),
                .. pace,
                Listed(Keycaps.Letter("F11"), Keycaps.Letter("F11"), "hud.hint.screen", isExplained: false)])
            .Named("Legend").Padded(Theme.Gap).Backed(Plates.Well());
    }

    /// <param name="desk">For keyboard and mouse.</param>
    static SceneObject Listed(SceneObject desk, SceneObject pad, string term, bool isExplained = true) => Ui.Row(
        Ui.Row(desk, pad).Wide(4.2f * Keycaps.Size).With(new DeviceHint(desk, desk, pad)),
        (isExplained ? Words(term) : Name(term)).Wide(480));

    static SceneObject Words(string term) => Ui.Column(gap: 0,
            Name(term),
            Ui.Paragraph($"{term}.how", Theme.BodyText - 2).Aligned(Alignment.Left))
        .Aligned(Alignment.Left);

    static SceneObject Name(string term) => Ui.Title(term, Theme.LabelText).Aligned(Alignment.Left);
}
