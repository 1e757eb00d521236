/*
 * Keeps a label and an alert in step with the basic rooms' IsCleared flags. Build makes the view,
 * JoinBattle collects the rooms and subscribes, and from then on a cleared room or a change of
 * language rewrites the count.
 */
using Content;
using ActionKit;

namespace Screens;

/// <summary>Counts the cleared rooms, and calls out each, and the opening of the boss's gate.</summary>
public sealed class DungeonProgress : Script, IBattleParticipant
{
    AlertView banner = null!;
    RogueLikeEntryPoint dungeon = null!;
    Label counter = null!;
    List<Room> rooms = [];

    public static SceneObject Build(RogueLikeEntryPoint dungeon, AlertView banner)
    {
        var progress = new DungeonProgress { dungeon = dungeon, banner = banner };
        return TopBar.Pill(Theme.Margin, Theme.Margin, Ui.Label().As(out progress.counter)).Named("Rooms")
            .Anchored(Alignment.TopLeft, x: Theme.Margin, y: -Theme.Margin).With(progress);
    }

    public void JoinBattle(BattleStart start)
    {
        // Other kinds of room are not counted; without a rooms root the list is empty and the
        // count reads 0/0.
        rooms = dungeon.RoomsRoot?.AllInChildren<Room>().FindAll(room => room is BasicRoom) ?? [];
        foreach (var room in rooms) room.OnRoomCleared.Add(Announce);
        LocalizationItemManager.OnLanguageChanged.Add(Show);
        Show();
    }

    /// <summary>
    /// The event is static and can outlive the scene, so a handler left behind would write to a
    /// destroyed label.
    /// </summary>
    protected override void OnDestroyed() => LocalizationItemManager.OnLanguageChanged.Remove(Show);

    void Announce()
    {
        Show();
        bool isLast = rooms.TrueForAll(room => room.IsCleared);
        banner.Show(Texts.Translate(isLast ? "hud.dungeon.gate" : "hud.dungeon.cleared"),
            sound: isLast ? "sounds/wave-start" : "sounds/reward");
    }

    void Show() => counter.Text = Texts.Format("hud.dungeon.rooms", $"{rooms.Count(room => room.IsCleared)}/{rooms.Count}");
}
