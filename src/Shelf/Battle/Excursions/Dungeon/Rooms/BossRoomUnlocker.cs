/*
 * Recounts the cleared rooms at each room's signal, from construction until Dispose, to unlock the
 * boss's room.
 */
namespace Game;

/// <summary>Opens the boss's room once all the others are cleared.</summary>
public sealed class BossRoomUnlocker : IDisposable
{
    readonly List<Room> rooms;
    readonly BossRoom? bossRoom;

    public BossRoomUnlocker(SceneObject root)
    {
        rooms = root.AllInChildren<Room>();
        bossRoom = rooms.OfType<BossRoom>().FirstOrDefault();
        foreach (var room in rooms) room.OnRoomCleared.Add(UnlockIfLast);
    }

    public void Dispose()
    {
        foreach (var room in rooms) room.OnRoomCleared.Remove(UnlockIfLast);
    }

    void UnlockIfLast()
    {
        // The entrance always counts as cleared: with it, two basic rooms and the boss, 3 of 4
        // unlocks.
        if (rooms.Count(room => room.IsCleared) == rooms.Count - 1) bossRoom?.Unlock();
    }
}
