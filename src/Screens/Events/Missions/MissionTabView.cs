namespace Screens;

/// <summary>The tab of one period. While another is chosen, it tells of missions that wait to be claimed.</summary>
public sealed class MissionTabView : Component
{
    internal UpdateMissionType UpdateType { get; private init; }
    internal NewItemsIndicator NewItemIndicator = null!;
    TabLook look = null!;

    static MissionManager Missions => ServiceLocator.GetManager<MissionManager>();

    public static SceneObject Build(UpdateMissionType period, string term)
    {
        var tab = new MissionTabView { UpdateType = period };
        return TaskBoard.Tab(MissionsPopup.Plate, Theme.Blue, out tab.look,
                Ui.Text(term).Stretched(TaskBoard.Gap), Ui.QuietIndicator().As(out tab.NewItemIndicator))
            .Named(term).Filling().Flexible().With(tab).Calls<MissionsPopup>(popup => popup.SwitchTab(tab));
    }

    /// <summary>Its missions or their points have won something.</summary>
    internal bool HasGift => Missions.GetUnclaimedMissions(UpdateType) > 0 || Missions.GetUnclaimedProgressRewards(UpdateType).Count > 0;

    public void Select()
    {
        look.IsChosen = true;
        NewItemIndicator.SetText(false);
    }

    public void Unselect()
    {
        look.IsChosen = false;
        ShowWaiting(NewItemIndicator, Missions.GetUnclaimedMissions(UpdateType), UpdateType);
        Require<Button>().Gives = HasGift;
    }

    /// <summary>A mark counts missions. Where none waits, a dot tells of a prize that their points have won.</summary>
    internal static void ShowWaiting(NewItemsIndicator mark, int missions, params UpdateMissionType[] periods)
    {
        if (missions > 0) mark.SetText(missions);
        else mark.SetText(Array.Exists(periods, period => Missions.GetUnclaimedProgressRewards(period).Count > 0));
    }
}
