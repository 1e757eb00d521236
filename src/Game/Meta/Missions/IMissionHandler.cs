namespace Game;

/// <summary>Listens to the one event that advances a mission, and reports it to the <see cref="MissionManager"/>.</summary>
interface IMissionHandler
{
    void Init(string missionId);
    void Subscribe();
    void Unsubscribe();
}

/// <summary>A handler whose event is raised by a controller of the profile.</summary>
abstract class MissionHandler<TController> : IMissionHandler where TController : class
{
    readonly List<string> missionIds = [];

    protected TController Source { get; } = PlayerProfile.GetModelController<TController>();

    public void Init(string missionId) => missionIds.Add(missionId);
    public abstract void Subscribe();
    public abstract void Unsubscribe();

    protected void Report(int progress) => ServiceLocator.GetManager<MissionManager>().IncreaseMissionProgress(missionIds, progress);

    /// <summary>Spending takes nothing back.</summary>
    protected void ReportGain(long change)
    {
        if (change > 0) Report(int.CreateSaturating(change));
    }
}
