using Game;
using static Content.Feedbacks;
using static Content.Rig;

namespace Content;

/// <summary>Where a piece of a plan stands: x and z from the plan's middle, its yaw in degrees, and its scale.</summary>
public readonly record struct Spot(float X, float Z, float Yaw = 0, float Scale = 1)
{
    public Vector2 Point => new(X, Z);

    public static implicit operator Spot((float X, float Z) at) => new(at.X, at.Z);
    public static implicit operator Spot((float X, float Z, float Yaw) at) => new(at.X, at.Z, at.Yaw);
    public static implicit operator Spot((float X, float Z, float Yaw, float Scale) at) => new(at.X, at.Z, at.Yaw, at.Scale);

    /// <summary>Evenly round the middle, each with its length along the ring.</summary>
    /// <param name="first">The yaw from the middle to the first.</param>
    public static Spot[] Ring(int count, float radius, float first = 0) =>
    [
        .. from i in Enumerable.Range(0, count)
           let yaw = first + 360f * i / count
           let at = Vector3.FromYaw(yaw) * radius
           select new Spot(at.X, at.Z, yaw),
    ];

    public SceneObject Place(SceneObject thing) => thing.At(X, 0, Z).Turned(0, Yaw, 0).Scaled(Scale);
}

/// <summary>A kind of obstacle. Its footprint is a disc or a box, so nobody can be caught in it.</summary>
/// <param name="Half">Of the footprint, in x and z.</param>
public sealed record ObstacleKind(Mesh Mesh, Vector2 Half, bool IsRound)
{
    /// <summary>The height of the collider, half of it below the ground: its rounded ends must be out of everybody's reach.</summary>
    const float Height = 24;

    public static ObstacleKind Round(float radius, Action<MeshBuilder> shapes) => new(Rig.Mesh(shapes), new(radius), IsRound: true);

    /// <param name="length">Along x.</param>
    public static ObstacleKind Long(float length, float width, Action<MeshBuilder> shapes) =>
        new(Rig.Mesh(shapes), new Vector2(length, width) / 2, IsRound: false);

    /// <summary>From the footprint of one that stands at the spot; zero or less inside it.</summary>
    public float Distance(Spot spot, Vector2 point)
    {
        var local = (Quaternion.FromYaw(-spot.Yaw) * (point - spot.Point).OnGround).XZ;
        var half = Half * spot.Scale;
        return IsRound ? local.Length() - half.X : Vector2.Max(Vector2.Abs(local) - half, Vector2.Zero).Length();
    }

    public SceneObject Build()
    {
        Collider body = IsRound
            ? new CapsuleCollider { Radius = Half.X, Height = Height }
            : new BoxCollider { Size = new(2 * Half.X, Height, 2 * Half.Y) };
        var obstacle = Objects.New("Obstacle").OnLayer(GameLayers.Obstacle).Holding(Part("Model", Mesh).As(out var model)).With(body);
        var dust = obstacle.Playing(Burst(BattleEffects.Puff, Warnings.Dust, scale: 1 + Half.X, height: 0.4f));
        return obstacle.With(new Obstacle { Body = body, Model = model.Transform, SinkFeedback = dust });
    }
}

/// <summary>A kind of small thing that the robot or its shots smash in passing. It stops nobody and hides nothing.</summary>
/// <param name="Colour">Of the shards that fly, and that stay lying.</param>
public sealed record BreakableKind(uint Colour, Action<MeshBuilder> Shapes)
{
    const float Radius = 0.6f;
    const int Shards = 6;

    readonly Mesh whole = Mesh(Shapes);

    readonly Mesh broken = Mesh(m =>
    {
        for (int i = 0; i < Shards; i++)
        {
            var at = Vector3.FromYaw(i * 137) * (0.2f + 0.11f * i) + Vector3.Up * Floor.Top;
            m.Disc(Colour, at, new(0.22f, 0.42f - 0.03f * i), new(0, i * 80, 0), segments: 3);
        }
    });

    public SceneObject Build()
    {
        var thing = Objects.New("Breakable").OnLayer(GameLayers.Breakable)
            .Holding(Part("Whole", whole).As(out var origin), Part("Broken", broken).Inactive().As(out var shards))
            .With(new CapsuleCollider { IsTrigger = true, Radius = Radius, Height = 4 * Radius, Centre = Vector3.Up * Radius })
            .With(new BreakableObject { Origin = origin, Breakable = shards });
        var smash = thing.Playing(
            Sound("stone-crumble", volume: 0.45f, pitch: 1.7f),
            Burst(BattleEffects.Pop, Engine.Colour.Hex(Colour), scale: 0.9f, height: 0.5f));
        return thing.With(new BreaksOnTouch { Feedback = smash });
    }
}
