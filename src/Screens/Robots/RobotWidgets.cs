namespace Screens;

/// <summary>What the screens and popups about robots and their things share.</summary>
static class RobotWidgets
{
    /// <summary>An icon, a name, and at the far end a value.</summary>
    public static SceneObject Line(float textSize, out Image icon, out Label name, out Label value) => Ui.Row(gap: Theme.Gap / 2,
            Ui.Icon(size: textSize * 1.45f).As(out icon),
            Ui.Label(size: textSize).Aligned(Alignment.Left).Filling().Flexible().As(out name),
            Ui.Label(size: textSize).As(out value))
        .High(textSize * 1.55f).Filling();

    /// <summary>For a row with spacers, in which long ones give way.</summary>
    public static SceneObject Number(float textSize, out Label number)
    {
        var text = Ui.Label(size: textSize).Filling().Flexible(1e-6f).As(out number);
        number.Wraps = false;
        return text;
    }

    public static SceneObject Section(params IEnumerable<SceneObject> lines) =>
        Ui.Column(gap: Theme.Lift, lines).Padded(Theme.Gap).Backed(Plates.Well()).Filling();
}
