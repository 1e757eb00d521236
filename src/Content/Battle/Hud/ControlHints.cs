using Game;

namespace Content;

/// <summary>The controls in words: one at a time on the lower edge for a newcomer, and all together in the pause.</summary>
static class ControlHints
{
    public static SceneObject Lessons(BaseDraggableButton skill)
    {
        var lessons = new ControlLessons { SkillButton = skill };
        return Ui.Box("Lessons").Stretched().With(lessons).Holding(
            Floating(Keycaps.Walking(), "hud.hint.move").As(out lessons.Move),
            Floating(Keycaps.Letter("Q"), "hud.hint.skill").As(out lessons.Skill),
            Floating(Keycaps.Mouse(), "hud.hint.aim").As(out lessons.Aim));
    }

    public static SceneObject Legend() => Ui.Column(gap: 16,
            Listed(Keycaps.Walking(), "hud.hint.move"),
            Listed(Keycaps.Letter("Q"), "hud.hint.skill"),
            Listed(Keycaps.Mouse(), "hud.hint.aim"))
        .Named("Legend").Padded(Theme.Gap).Backed(Plates.Well());

    static SceneObject Floating(SceneObject keys, string term) => Ui.Row(Theme.Gap + Theme.Lift, keys, Words(term)).Named("Hint")
        .Padded(new Padding(Theme.Margin, Theme.Margin, 16, 20))
        .ByShape((it, wide) => it.Anchored(Alignment.Bottom, y: Theme.Gap + (wide ? 0 : SkillHud.Height)))
        .With(new Image { Sprite = Plates.Rounded(Theme.Radius), Colour = Theme.Ink.WithAlpha(0.72f), TakesTouches = false })
        .With(new UiGroup { TakesTouches = false });

    static SceneObject Listed(SceneObject keys, string term) =>
        Ui.Row(Ui.Row(keys).Wide(4.2f * Keycaps.Size), Words(term).Wide(480));

    static SceneObject Words(string term) => Ui.Column(gap: 0,
            Ui.Title(term, Theme.LabelText).Aligned(Alignment.Left),
            Ui.Paragraph($"{term}.how", Theme.BodyText - 2).Aligned(Alignment.Left))
        .Aligned(Alignment.Left);
}
