namespace Screens;

/// <summary>Writes what a choice changes: the old value, and after it the new one in the colour of a gain or a loss.</summary>
static class Comparison
{
    /// <param name="difference">Above 0 for a gain, below for a loss.</param>
    public static string Write(string before, string after, int difference)
    {
        string colour = difference switch { > 0 => "green", < 0 => "red", _ => "white" };
        return $"<color=white>{before} →</color> <color={colour}>{after}</color>";
    }
}

/// <summary>A new robot's damage and health, beside those of the robot that fights.</summary>
public sealed class RobotComparison : Component
{
    static readonly Vector2 Cell = new(460, 84);

    readonly Dictionary<StatType, Label> lines = [];
    Label comparedWith = null!;

    public static SceneObject Build()
    {
        var view = new RobotComparison();
        return Ui.Column(gap: Theme.Gap / 2,
                Ui.Label().Tinted(Theme.Sky).As(out view.comparedWith),
                Ui.Grid(columns: 2, Cell, Theme.Gap, view.Line(StatType.Damage, "icons/swords"), view.Line(StatType.Health, "icons/heart"))
                    .InColumns(tall: 2, wide: 1))
            .Named("Comparison").With(view);
    }

    public void Show(RobotNameType robot, RobotNameType fighting)
    {
        var titles = ServiceLocator.GetManager<LocalizationItemManager>();
        comparedWith.Text = Texts.Format("robot.compared", titles.VehicleRobotNameTitle(fighting));
        foreach (var (type, line) in lines)
        {
            var stat = RobotStatsContext.GetStat(type);
            var (before, after) = (stat.GetStatViewData(fighting), stat.GetStatViewData(robot));
            line.Text = Comparison.Write(before.Written, after.Written, Math.Sign(after.Total - before.Total));
        }
    }

    SceneObject Line(StatType type, AssetRef<Sprite> icon)
    {
        var line = Ui.Row(gap: Theme.Gap / 2,
                Ui.Spacer(), Ui.Icon(icon, 64), RobotWidgets.Number(Theme.LabelText, out var text), Ui.Spacer())
            .Padded(new Padding(Theme.Gap, Theme.Gap, 0, 0)).Backed(Plates.Panel(Theme.Night, Theme.SmallRadius));
        lines[type] = text;
        return line;
    }
}
