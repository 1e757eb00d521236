/*
 * Follows a dungeon's rooms from the moment it joins the battle: each clearing rewrites the
 * counter and raises an alert, while a change of language rewrites the counter alone.
 */
namespace Screens;

/// <summary>Counts the cleared rooms, and calls out each, and the opening of the boss's gate.</summary>
public sealed class DungeonProgress : Script, IBattleParticipant
{
    public RogueLikeEntryPoint Dungeon = null!;
    public Label Counter = null!;
    public AlertView Alert = null!;
    public AssetRef<AudioClip> ClearedSound, UnlockedSound;

    List<Room> rooms = [];

    public void JoinBattle(BattleStart start)
    {
        // Without a rooms root the list stays empty, and the counter is given 0/0.
        rooms = Dungeon.RoomsRoot?.AllInChildren<Room>().FindAll(room => room is BasicRoom) ?? [];
        foreach (var room in rooms) room.OnRoomCleared += Announce;
        LocalizationItemManager.OnLanguageChanged += Show;
        Show();
    }

    protected override void OnDestroyed() => LocalizationItemManager.OnLanguageChanged -= Show;

    void Announce()
    {
        Show();
        // Of three rooms, only the clearing that leaves none open announces the gate.
        bool isLast = rooms.TrueForAll(room => room.IsCleared);
        Alert.Show(Texts.Translate(isLast ? "hud.dungeon.gate" : "hud.dungeon.cleared"), sound: isLast ? UnlockedSound : ClearedSound);
    }

    void Show() => Counter.Text = Texts.Format("hud.dungeon.rooms", $"{rooms.Count(room => room.IsCleared)}/{rooms.Count}");
}
