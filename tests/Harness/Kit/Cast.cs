using ActionKit;

namespace Harness;

/// <summary>Bare characters and scenery. Each is a builder: add to it, and wake it with <see cref="Objects.Build"/>.</summary>
public static class Cast
{
    public const int WallLayer = 8, GroundLayer = 9, PlayerLayer = 10, EnemyLayer = 13;

    public static readonly LayerSet Walls = LayerSet.Of(WallLayer), Players = LayerSet.Of(PlayerLayer), Enemies = LayerSet.Of(EnemyLayer);

    /// <summary>Needs no ground, and no wall stops it.</summary>
    public static SceneObject Player(float health = 100) =>
        Walker("Player", CharacterKind.Player, health, new CapsuleCollider(), new CapsuleBody(), radius: 0.5f).OnLayer(PlayerLayer);

    /// <summary>A player that stands on <see cref="Ground"/> and that walls stop.</summary>
    public static SceneObject Robot(float health = 100)
    {
        var mover = new CharacterMover { Obstacles = LayerSet.Of(WallLayer, GroundLayer) };
        return Walker("Robot", CharacterKind.Player, health, mover, new MoverBody(), radius: 0.5f).OnLayer(PlayerLayer);
    }

    public static SceneObject Enemy(float health = 30, float radius = 0.45f) =>
        Walker("Enemy", CharacterKind.AI, health, new CapsuleCollider(), new CapsuleBody(), radius).OnLayer(EnemyLayer);

    public static SceneObject Ground() => Objects.New("Ground").OnLayer(GroundLayer).With(new GroundCollider());

    public static SceneObject Wall(float x, float z, float width, float depth) =>
        Objects.New("Wall").OnLayer(WallLayer).At(x, 1, z).With(new BoxCollider { Size = new(width, 2, depth) });

    /// <summary>Builds and wakes a character at that place on the ground.</summary>
    public static Character Spawn(Func<SceneObject> build, float x = 0, float z = 0) =>
        Objects.Build(build, position: new(x, 0, z)).Require<Character>();

    static SceneObject Walker(string name, CharacterKind kind, float health, CapsuleCollider capsule, CapsuleBody body, float radius)
    {
        (capsule.Radius, capsule.Height) = (radius, MathF.Max(2, 2 * radius));
        capsule.Centre = Vector3.Up * (capsule.Height / 2);
        return Objects.New(name)
            .Holding(Objects.New("Model").As(out var model))
            .With(capsule)
            .With(body)
            .With(new Character { Kind = kind, Model = model })
            .With(new Health { Initial = health, Maximum = health })
            .With(new CharacterMotor())
            .With(new MovementAbility())
            .With(new OrientationAbility());
    }
}
