namespace Screens;

/// <summary>The tab of one period. While another is chosen, it tells of missions that wait to be claimed.</summary>
public sealed class MissionTabView : Component
{
    internal UpdateMissionType UpdateType { get; private init; }
    internal NewItemsIndicator NewItemIndicator = null!;
    TabLook look = null!;

    public static SceneObject Build(UpdateMissionType period, string term)
    {
        var tab = new MissionTabView { UpdateType = period };
        return TaskBoard.Tab(MissionsPopup.Plate, Theme.Blue, out tab.look,
                Ui.Text(term).Stretched(TaskBoard.Gap), Ui.QuietIndicator().As(out tab.NewItemIndicator))
            .Named(term).Filling().Flexible().With(tab).Calls<MissionsPopup>(popup => popup.SwitchTab(tab));
    }

    public void Select()
    {
        look.IsChosen = true;
        NewItemIndicator.SetText(false);
    }

    public void Unselect()
    {
        look.IsChosen = false;
        int waiting = ServiceLocator.GetManager<MissionManager>().GetUnclaimedMissions(UpdateType);
        NewItemIndicator.SetText(waiting);
        Require<Button>().Gives = waiting > 0;
    }
}
