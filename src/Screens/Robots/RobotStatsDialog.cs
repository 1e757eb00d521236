namespace Screens;

/// <summary>A list of the stats, each in a box with its sources.</summary>
static class RobotStatsDialog
{
    public static SceneObject Build()
    {
        var script = new RobotStatsPopup
        {
            StatsGroupTemplate = new(Group),
            StatsOrder =
            [
                StatType.Damage, StatType.Health, StatType.Speed, StatType.RateOfFire, StatType.Armor, StatType.CriticalChance,
                StatType.CriticalDamage,
            ],
            TouchBlockerCanClose = true,
        };
        var list = Ui.List(gap: Theme.Gap / 2).ByShape((it, wide) => it.High(wide ? 1040 : 1280));
        script.SpawnRoot = list.Find("Content")!;
        return Ui.Popup(PopupType.RobotStatsPopup, "robot.stats", list, script);
    }

    // The arrow keys scroll a list by walking over its controls, so each box is one.
    static SceneObject Group()
    {
        var group = new RobotStatsGroupElement { RowTemplate = new(() => Line(Theme.BodyText, Theme.Pale)) };
        return RobotWidgets.Section(Line(Theme.LabelText, Theme.Gold).As(out group.Header)).As(out group.SpawnRoot)
            .With(new Button()).With(group);
    }

    static SceneObject Line(float textSize, Colour colour)
    {
        var element = new RobotStatElement();
        var line = RobotWidgets.Line(textSize, out element.Icon, out element.NameText, out element.ValueText);
        element.NameText.Colour = element.ValueText.Colour = colour;
        return line.With(element);
    }
}
