/*
 * Turns saved missions into subscribed handlers, one for each that is unfinished at setup. Every
 * setup first unsubscribes the old set, or one event would count twice.
 */
namespace Game;

/// <summary>Keeps one listening handler for each unfinished mission.</summary>
sealed class MissionController
{
    readonly List<IMissionHandler> handlers = [];

    public void SetupHandlers(MissionManager manager, IEnumerable<MissionSaveData> missions)
    {
        DisableHandlers();
        foreach (var saved in missions)
        {
            var mission = manager.GetMissionData(saved.MissionId);
            // A type without a handler is skipped like a finished mission.
            if (saved.Progress >= mission.Target || MissionHandlerDeterminer.GetMissionHandler(mission.MissionType) is not { } handler)
                continue;
            handler.Init(saved.MissionId);
            handler.Subscribe();
            handlers.Add(handler);
        }
    }

    public void DisableHandlers()
    {
        foreach (var handler in handlers) handler.Unsubscribe();
        handlers.Clear();
    }
}
