namespace Screens;

/// <summary>The tab of one period. While another is chosen, it tells of missions that wait to be claimed.</summary>
public sealed class MissionTabView : Component
{
    public UpdateMissionType UpdateType;
    public TabLook Look = null!;
    public NewItemsIndicator NewItemIndicator = null!;

    public void Select()
    {
        Look.IsChosen = true;
        NewItemIndicator.SetText(false);
    }

    public void Unselect()
    {
        Look.IsChosen = false;
        NewItemIndicator.SetText(ServiceLocator.GetManager<MissionManager>().GetUnclaimedMissions(UpdateType));
    }
}
