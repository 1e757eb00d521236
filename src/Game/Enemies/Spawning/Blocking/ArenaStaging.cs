namespace Game;

/// <summary>While a location has a boss's arena: dresses it, darkens all round it, and fetches in the pickups that it shut out.</summary>
public sealed class ArenaStaging : Script
{
    public TilemapLocation Location = null!;
    /// <summary>Shown in the arena's middle.</summary>
    public SceneObject Dressing = null!;
    /// <summary>Added to the land's vignette, and the seconds that takes.</summary>
    public float Gloom = 0.4f, GloomSeconds = 1.5f;
    /// <summary>Of the pickups, in units a second.</summary>
    public float FetchSpeed = 14;
    /// <summary>They come to rest between these shares of the way from the fence to the middle.</summary>
    public float LeastWayIn = 0.12f, MostWayIn = 0.45f;

    readonly List<(SceneObject Item, Vector3 Goal)> strays = [];
    float gloom;

    protected override void OnFrame(float dt)
    {
        bool isClosed = Location.GetBossBorder().IsSet;
        if (isClosed && !Dressing.Active) Close(Location.OpenGround);
        Dressing.Active = isClosed;

        float next = Maths.MoveTowards(gloom, isClosed ? Gloom : 0, Gloom / GloomSeconds * dt);
        Atmosphere.Current.Vignette += next - gloom;
        gloom = next;
        Fetch(FetchSpeed * dt);
    }

    void Close(Bounds arena)
    {
        Dressing.Transform.Position = arena.Centre;
        foreach (var item in Objects.All<PickableItemTypeMarker>())
        {
            var at = item.Transform.Position;
            var nearest = arena.ClosestPoint(at);
            if (nearest.XZ == at.XZ) continue;
            strays.Add((item.Object, Vector3.Lerp(nearest, arena.Centre, Rand.Range(LeastWayIn, MostWayIn)) with { Y = at.Y }));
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
