/*
 * Shows a robot's stats as a scrolling list of boxes, each with a header line and a line for every
 * source. Build makes the empty popup, and its opener then calls Initialize with the robot, which
 * works out the data and creates the boxes. Each RobotStatsGroupElement creates its own lines, and
 * header and sources alike are drawn by RobotStatElement.
 */
namespace Screens;

/// <summary>Every stat of a robot in a box of its own, and what each of its sources adds.</summary>
public sealed class RobotStatsPopup : GUIPopup, IFilledByOpener
{
    const float TallHeight = 1200, WideHeight = 960;

    /// <summary>
    /// Sets both which stats appear and their order from the top.
    /// </summary>
    static readonly StatType[] StatsOrder =
    [
        StatType.Damage, StatType.Health, StatType.Speed, StatType.RateOfFire, StatType.Armor, StatType.CriticalChance,
        StatType.CriticalDamage,
    ];

    SceneObject groups = null!;

    public static SceneObject Build()
    {
        var list = Ui.List(gap: Theme.Gap / 2).ByShape((it, wide) => it.High(wide ? WideHeight : TallHeight));
        // The boxes go under the list's child named "Content", which is looked up by that name.
        var popup = new RobotStatsPopup { groups = list.Find("Content")!, TouchBlockerCanClose = true };
        return Ui.Popup(PopupType.RobotStatsPopup, "robot.stats", Ui.Column(list.Filling(), Ui.Paragraph("robot.stats.about").Filling()),
            popup);
    }

    /// <summary>
    /// Call it after Build, which sets groups, and once for each popup, as boxes are only added.
    /// </summary>
    public void Initialize(RobotNameType robot)
    {
        foreach (var stat in StatsOrder.Select(RobotStatsContext.GetStat))
        {
            var whole = stat.GetStatViewData(robot);
            // Optional sources may decline for this robot; all others are listed. ToList allows
            // the line for shots to be added.
            var parts = stat.StatsSources.Where(source => source is not IOptionalStatSource optional || optional.CanShow(robot))
                .Select(source => stat.GetStatSourceViewData(whole, source, robot)).ToList();
            // The doubled braces leave a literal {0} after the prefix, so with 3 shots the 3 goes
            // there. A single shot gets no line.
            if (whole.Times > 1) parts.Add(new(whole.Times, new(Format: $"{CountConverter.XPrefix}{{0}}"), "stat.shots", "icons/bullets"));
            // A stat without any line gets no box.
            if (parts.Count > 0) Objects.Create<RobotStatsGroupElement>(new(RobotStatsGroupElement.Build), groups).Show(whole, parts);
        }
    }
}

/// <summary>A stat, and beneath it its sources.</summary>
public sealed class RobotStatsGroupElement : Component
{
    RobotStatElement header = null!;

    // The arrow keys scroll a list by walking over its controls, so each box is one.
    public static SceneObject Build()
    {
        var group = new RobotStatsGroupElement();
        // Holding declares ring, so ButtonLook can only take it further along the chain.
        return RobotWidgets.Section(RobotStatElement.Build(Theme.LabelText, Theme.Gold).As(out group.header))
            .Holding(Ui.Highlight(Theme.SmallRadius).As(out UiGroup ring))
            .With(new Button()).With(new ButtonLook { Highlight = ring }).With(group);
    }

    /// <summary>
    /// Lines are added to the box that already holds the header, in the order of the sources.
    /// </summary>
    public void Show(StatViewData stat, IEnumerable<StatViewData> sources)
    {
        header.Show(stat);
        foreach (var source in sources)
            Objects.Create<RobotStatElement>(new(() => RobotStatElement.Build(Theme.BodyText, Theme.Pale)), Object).Show(source);
    }
}

/// <summary>The icon, name and value of a stat or of one of its sources.</summary>
public sealed class RobotStatElement : Component
{
    Image icon = null!;
    Label name = null!, value = null!;

    public static SceneObject Build(float textSize, Colour colour)
    {
        var element = new RobotStatElement();
        var line = RobotWidgets.Line(textSize, out element.icon, out element.name, out element.value);
        element.name.Colour = element.value.Colour = colour;
        return line.With(element);
    }

    public void Show(StatViewData data)
    {
        name.Text = Texts.Translate(data.NameKey);
        value.Text = data.Written;
        // The load is given the LifeToken of this line's object, not of the popup.
        data.IconReference.SetLoadedSprite(icon, Object.LifeToken);
    }
}
