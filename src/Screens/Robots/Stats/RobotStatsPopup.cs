/*
 * Lists a robot's stats in the order of StatsOrder, one group per stat with a row for each source.
 * Initialize only adds groups under SpawnRoot, so a second call would append to the first.
 */
namespace Screens;

/// <summary>Every stat of a robot, and what each of its sources adds.</summary>
public sealed class RobotStatsPopup : GUIPopup
{
    public SceneObject SpawnRoot = null!;

    /// <summary>Carries a <see cref="RobotStatsGroupElement"/>.</summary>
    public Template StatsGroupTemplate = null!;

    public List<StatType> StatsOrder = [];

    public void Initialize(RobotNameType robot)
    {
        foreach (var stat in StatsOrder.Select(RobotStatsContext.GetStat))
        {
            var whole = stat.GetStatViewData(robot);
            // Sources that are not optional always pass; an optional one must agree to show for
            // this robot.
            var parts = stat.StatsSources.Where(source => source is not IOptionalStatSource optional || optional.CanShow(robot))
                .Select(source => stat.GetStatSourceViewData(whole, source, robot)).ToList();
            // A stat left without sources gets no group, not even its header.
            if (parts.Count > 0) Objects.Create<RobotStatsGroupElement>(StatsGroupTemplate, SpawnRoot).Show(whole, parts);
        }
    }

    public override void CloseButton_OnClick()
    {
        UIEffectManager.PlayClickDefaultButtonEffects();
        Hide();
    }
}
