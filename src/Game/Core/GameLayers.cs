namespace Game;

/// <summary>The layers of a battle, and which of them touch. Damage and aim ask with masks of their own.</summary>
public static class GameLayers
{
    /// <summary>A boss waits on <see cref="Default"/> during its entrance, so no weapon may hit that layer.</summary>
    public const int Default = 0, Wall = 8, Ground = 9, Player = 10, PlayerShot = 11, EnemyShot = 12, Enemy = 13, Pickup = 14, Chest = 15;

    /// <summary>An obstacle stops whoever walks, and no shot; a breakable stops nothing.</summary>
    public const int Obstacle = 6, Breakable = 7;

    /// <summary>Only feels for the robot.</summary>
    public const int Room = 5;

    /// <summary>What floats over an enemy or a building is drawn below the rest of the battle's interface.</summary>
    public const int GaugeOrder = -1;

    public static readonly LayerSet Players = LayerSet.Of(Player), Enemies = LayerSet.Of(Enemy), Pickups = LayerSet.Of(Pickup);

    /// <summary>The field's edge and the boss's fence: what ends a shot.</summary>
    public static readonly LayerSet Borders = LayerSet.Of(Wall);

    public static readonly LayerSet Obstacles = LayerSet.Of(Obstacle), Walls = Borders | Obstacles, Scenery = Walls | LayerSet.Of(Ground);

    /// <summary>All that the player's weapons hurt.</summary>
    public static readonly LayerSet Prey = LayerSet.Of(Enemy, Chest);

    static readonly (int Layer, string Name, LayerSet Touches)[] Table =
    [
        (Wall, "Wall", LayerSet.None),
        (Room, "Room", LayerSet.Of(Player)),
        (Obstacle, "Obstacle", LayerSet.None),
        (Breakable, "Breakable", LayerSet.Of(Player, PlayerShot)),
        (Ground, "Ground", LayerSet.None),
        (Player, "Player", Scenery | Prey),
        (PlayerShot, "PlayerShot", LayerSet.Of(Wall, Ground) | Prey),
        (EnemyShot, "EnemyShot", LayerSet.Of(Wall, Ground) | Players),
        (Enemy, "Enemy", Scenery),
        (Pickup, "Pickup", Players),
        (Chest, "Chest", Scenery),
    ];

    public static void Register(Catalogue catalogue)
    {
        var named = LayerSet.Of([.. Table.Select(row => row.Layer)]);
        catalogue.Layers.SetTouching(named, named, touch: false);
        foreach (var (layer, name, touches) in Table)
        {
            catalogue.Layers.Name(layer, name);
            catalogue.Layers.SetTouching(LayerSet.Of(layer), touches, touch: true);
        }
    }
}
