/*
 * Builds the panel that tells what each key, stick or mouse movement does, with the desk's and the
 * pad's pictures given to one hint. Legend makes its rows through Listed, which takes its text
 * from Words, or from Name alone where nothing is explained. The skill's explanation depends on
 * the robot of the current run, so a script on it picks the wording at activation.
 */
namespace Screens;

/// <summary>The controls in words, for the pause.</summary>
static class ControlHints
{
    /// <param name="hasPace">The battle can be made faster.</param>
    public static SceneObject Legend(bool hasPace)
    {
        // Without pace the array is empty, and the spread below adds no row.
        SceneObject[] pace = hasPace ? [Listed(Keycaps.Letter(Key.F), Keycaps.Letter("View"), "hud.hint.pace", isExplained: false)] : [];
        var skill = Listed(Keycaps.Letter(Key.Q), Keycaps.Letter("LT"), "hud.hint.skill");
        // Relies on Words naming its paragraph "How"; a row with isExplained false has none to
        // find.
        skill.Find("How")!.With(new SkillWords());
        return Ui.Column(gap: 8, [
                Listed(Keycaps.Walking(), Keycaps.Stick("L"), "hud.hint.move"),
                skill,
                Listed(Keycaps.Mouse(), Keycaps.Stick("R"), "hud.hint.aim"),
                .. pace,
                Listed(Keycaps.Letter("F11"), Keycaps.Letter("F11"), "hud.hint.screen")])
            .Named("Legend").Padded(Theme.Gap).Backed(Plates.Well());
    }

    /// <summary>
    /// The explanation's term is derived: "hud.hint.move" also needs "hud.hint.move.how".
    /// </summary>
    internal static SceneObject Words(string term) => Ui.Column(gap: 0,
            Name(term),
            Ui.Paragraph($"{term}.how", Theme.BodyText - 2).Named("How").Aligned(Alignment.Left))
        .Aligned(Alignment.Left);

    /// <param name="desk">For keyboard and mouse.</param>
    static SceneObject Listed(SceneObject desk, SceneObject pad, string term, bool isExplained = true) => Ui.Row(
        Ui.Row(desk, pad).Wide(4.2f * Keycaps.Size).With(new DeviceHint(desk, desk, pad)),
        (isExplained ? Words(term) : Name(term)).Wide(480));

    static SceneObject Name(string term) => Ui.Title(term, Theme.LabelText).Aligned(Alignment.Left);

    /// <summary>Some robots' skills strike at once, and cannot be aimed.</summary>
    sealed class SkillWords : Script
    {
        protected override void OnActivated()
        {
            var skills = ServiceLocator.GetManager<VehicleManager>().GetSkills(CurrentRun.Record.Robot);
            // The first skill alone decides; a robot without skills gets the wording for aiming.
            Require<TranslatedText>().Term = skills is [{ IsDraggable: false }, ..] ? "hud.hint.skill.once" : "hud.hint.skill.how";
        }
    }
}
