using System.Collections;

namespace ActionKit;

/// <summary>Brings the player into the battle, and back into it after a death.</summary>
public sealed class LevelManager : KitSingleton<LevelManager>, IBusListener<LevelEvent>
{
    /// <summary>Each has a <see cref="Character"/> with a health on its root.</summary>
    public List<Template> PlayerTemplates = [];

    /// <summary>None is the origin.</summary>
    public Checkpoint? InitialSpawnPoint;

    /// <summary>Follows the first player.</summary>
    public VirtualCamera? PlayerCamera;

    long wokeAt;
    Routine? respawn;

    /// <summary>Empty before the spawn; the dead stay in it.</summary>
    public List<Character> Players { get; } = [];

    /// <summary>The first player of the running battle, if there is one yet.</summary>
    public static Character? Player => Instance is { Players: [var first, ..] } ? first.Live() : null;

    /// <summary>The routine that spawns the players. It also runs while time stands still.</summary>
    public IEnumerator Initialise()
    {
        if (PlayerTemplates.Count == 0) throw new ContentException($"{this}, {nameof(PlayerTemplates)}: expected at least one template.");

        LevelBus.Raise(new LevelEvent(LevelEventKind.LevelStart));
        var place = InitialSpawnPoint.Live()?.Transform.Position ?? Vector3.Zero;
        foreach (var template in PlayerTemplates) Players.Add(Spawn(template, place));

        // The caller prepares the rest of the battle in this frame, and the players' start hooks hand them their weapons.
        yield return null;

        foreach (var player in Players)
        {
            player.Get<Collider>()?.Enabled = true;
            player.Require<Health>().Revive();
        }

        if (PlayerCamera.IsLive())
        {
            PlayerCamera.FollowTarget = Players[0].Transform;
            PlayerCamera.Snap();
        }
        LevelBus.Raise(new LevelEvent(LevelEventKind.SpawnComplete, Players[0]));
    }

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind == LevelEventKind.RespawnStarted && Players.Count > 0 && respawn is not { IsOver: false }) respawn = Run(Respawn());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        wokeAt = LevelBus.Moment;
        TimeManager.Instance?.NormalTimeScale = 1;
    }

    protected override void OnActivated() => this.ListenToBus();

    protected override void OnDestroyed()
    {
        base.OnDestroyed();

        // Some listeners are plain objects that never learn that their battle is over.
        LevelBus.DropSince(wokeAt);
    }

    static Character Spawn(Template template, Vector3 place)
    {
        var player = Objects.Create<Character>(template, position: place, rotation: Quaternion.Identity);
        // It touches nothing before its spawn is complete: a battle that is continued has yet to put it back in its old place.
        player.Get<Collider>()?.Enabled = false;
        player.Object.Active = true;
        return player;
    }

    IEnumerator Respawn()
    {
        // Everybody else hears that the respawn has started before it completes.
        yield return null;

        foreach (var player in Players) player.Require<Health>().Revive();
        LevelBus.Raise(new LevelEvent(LevelEventKind.RespawnComplete, Players[0]));
    }
}
