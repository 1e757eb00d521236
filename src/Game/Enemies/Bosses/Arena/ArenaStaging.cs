namespace Game;

/// <summary>While a location has a boss's arena: dresses it, darkens all round it, and fetches in the pickups that it shut out.</summary>
public sealed class ArenaStaging : Script
{
    public TilemapLocation Location = null!;
    /// <summary>Shown in the arena's middle.</summary>
    public SceneObject Dressing = null!;
    /// <summary>Lies on the ground about the arena's middle; it fades in and out.</summary>
    public MeshView Gloom = null!;
    public float FadeSeconds = 1.2f;
    /// <summary>Of the pickups, in units a second.</summary>
    public float FetchSpeed = 14;
    /// <summary>They come to rest between these shares of the way from the fence to any point of the arena.</summary>
    public float LeastWayIn = 0.3f, MostWayIn = 0.9f;

    readonly List<(SceneObject Item, Vector3 Goal)> strays = [];
    float gloom;

    protected override void OnFrame(float dt)
    {
        bool isClosed = Location.GetBossBorder().IsSet;
        if (isClosed && !Dressing.Active) Close(Location.OpenGround);
        Dressing.Active = isClosed;

        gloom = Maths.MoveTowards(gloom, isClosed ? 1 : 0, dt / FadeSeconds);
        (Gloom.Visible, Gloom.Material.Tint.A) = (gloom > 0, gloom);
        Fetch(FetchSpeed * dt);
    }

    void Close(Bounds arena)
    {
        Dressing.Transform.Position = Gloom.Transform.Position = arena.Centre;
        Dressing.Transform.Rotation = Gloom.Transform.Rotation = Quaternion.FromYaw(arena.Size.X < arena.Size.Z ? 90 : 0);
        foreach (var item in Objects.All<PickableItemTypeMarker>())
        {
            var at = item.Transform.Position;
            var nearest = arena.ClosestPoint(at);
            if (nearest.XZ == at.XZ) continue;
            var anywhere = arena.Centre + arena.Extents * new Vector3(Rand.Range(-1f, 1f), 0, Rand.Range(-1f, 1f));
            strays.Add((item.Object, Vector3.Lerp(nearest, anywhere, Rand.Range(LeastWayIn, MostWayIn)) with { Y = at.Y }));
        }
    }

    void Fetch(float step)
    {
        for (int i = strays.Count - 1; i >= 0; i--)
        {
            var (item, goal) = strays[i];
            bool isTaken = !item.IsLive() || !item.Active || item.Get<PickableObjectMover>() is { IsFollowing: true };
            if (isTaken || item.Transform.Position == goal) strays.RemoveAt(i);
            else item.Transform.Position = Vector3.MoveTowards(item.Transform.Position, goal, step);
        }
    }
}
