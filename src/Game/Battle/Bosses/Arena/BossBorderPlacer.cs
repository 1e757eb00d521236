using System.Collections;
using ActionKit;

namespace Game;

/// <summary>Fences the robot in with the boss for as long as that lives.</summary>
public sealed class BossBorderPlacer : Script, IBusListener<BossArrived>, IBusListener<BossFell>
{
    /// <summary>In cells, as the location has it; the arena is two more than twice this across.</summary>
    public Cell BossAreaHalfSize;

    /// <summary>In an upright window the arena lies upright too, so that it is seen whole.</summary>
    public bool TurnsWithWindow;

    /// <summary>The yaw of the pieces on the left side; all have the arena on the same hand.</summary>
    [Dormant] public float ForwardBorderAngle;

    /// <summary>By how many cells the rows run past the corners.</summary>
    [Dormant] public int BorderOverSize;

    readonly List<SceneObject> borders = [];
    IBattleGround? ground;
    ObjectPool? pool;

    /// <summary>The middle of the arena, while there is one. When the battle is continued, the fence rises round it again.</summary>
    public Vector3? Arena { get; set; }

    /// <summary>Whether it stands upright. It stays so in a window of another shape, or what waits within would lie outside.</summary>
    public bool? IsUpright { get; set; }

    public void Initialize(IBattleGround ground, ObjectPool borderPool) => (this.ground, pool) = (ground, borderPool);

    public void OnBusEvent(BossArrived e)
    {
        if (ground is not null) Close(ground, e.Boss);
    }

    public void OnBusEvent(BossFell e)
    {
        ground?.RemoveBossBorder();
        (Arena, IsUpright) = (null, null);
        Run(Sink([.. borders]));
        borders.Clear();
    }

    protected override void OnActivated() => this.ListenToBus();

    void Close(IBattleGround ground, SceneObject boss)
    {
        var (place, robot) = (boss.Transform.Position, (LevelManager.Player?.Transform ?? boss.Transform).Position);
        bool isUpright = IsUpright ??= TurnsWithWindow && Camera.Aspect < 1;
        var half = isUpright ? new(BossAreaHalfSize.Y, BossAreaHalfSize.X) : BossAreaHalfSize;
        var (centre, around) = (Cell.At(Arena ?? (place + robot) / 2), Cell.At(robot));

        // The first cell of an arena lies one farther from the centre's than the last.
        centre = new(
            Math.Clamp(centre.X, around.X - half.X, around.X + half.X + 1),
            Math.Clamp(centre.Y, around.Y - half.Y, around.Y + half.Y + 1));
        int left = centre.X - half.X - 2, right = centre.X + half.X + 1;
        int near = centre.Y - half.Y - 2, far = centre.Y + half.Y + 1;

        // Cut off by the field's wall, the arena would be a pen with no room to dodge in.
        (left, right) = SlideIntoField(left, right, x => ground.IsInsideLocation(new(x, centre.Y)));
        (near, far) = SlideIntoField(near, far, z => ground.IsInsideLocation(new(centre.X, z)));
        Arena = new(left + half.X + 2, ground.GroundHeight, near + half.Y + 2);

        // A fast robot may have run on since the boss was announced, and with the fence between them neither could reach the other.
        float room = boss.Get<CharacterMotor>()?.Radius ?? 0;
        boss.Transform.Position = Vector3.Clamp(
            place, new(left + 1 + room, place.Y, near + 1 + room), new(right - room, place.Y, far - room));

        for (int z = near - BorderOverSize; z <= far + BorderOverSize; z++)
        {
            Place(ground, new(left, z), ForwardBorderAngle);
            Place(ground, new(right, z), ForwardBorderAngle + 180);
        }
        for (int x = left - BorderOverSize; x <= right + BorderOverSize; x++)
        {
            Place(ground, new(x, near), ForwardBorderAngle - 90);
            Place(ground, new(x, far), ForwardBorderAngle + 90);
        }
        ground.SetBossBorder(new(left + 1, near + 1, right - 1, far - 1));
    }

    static (int Low, int High) SlideIntoField(int low, int high, Func<int, bool> isInside)
    {
        while (!isInside(low + 1) && isInside(high)) (low, high) = (low + 1, high + 1);
        while (!isInside(high - 1) && isInside(low)) (low, high) = (low - 1, high - 1);
        return (low, high);
    }

    void Place(IBattleGround ground, Cell cell, float yaw)
    {
        if (pool?.Take() is not { } piece) return;
        piece.Turned(0, yaw, 0).Transform.Position = ground.GetAnchoredPosition(new(cell.X, ground.GroundHeight, cell.Y));
        piece.Active = true;
        borders.Add(piece);
    }

    static IEnumerator Sink(SceneObject[] fence)
    {
        foreach (var piece in fence)
            foreach (var part in piece.AllInChildren<RiseFromGround>()) part.Sink();
        yield return Wait.Seconds(RiseFromGround.SinkSeconds);
        foreach (var piece in fence) piece.Active = false;
    }
}
