using ActionKit;
using Game;

namespace Content;

/// <summary>
/// Lets the larger things of one layer slide apart where several come to lie: in a heap none can be told from the others.
/// </summary>
sealed class ElbowRoom : Script
{
    /// <summary>From middle to middle.</summary>
    const float Room = 2;

    /// <summary>From a middle to the next wall.</summary>
    const float FromWall = 0.8f;

    /// <summary>Units a second.</summary>
    const float Speed = 5;

    static readonly List<ElbowRoom> lying = [];

    /// <summary>What slides, if this is only a part of it.</summary>
    public Transform? Whole;

    /// <summary>From its pivot to the middle of its figure.</summary>
    public float Ahead;

    PickableObjectMover? mover;

    bool IsCalled => mover is { IsFollowing: true };

    Transform Sliding => Whole ?? Transform;
    Vector3 Middle => Sliding.Position + Sliding.Forward * Ahead;

    protected override void OnCreated() => mover = Get<PickableObjectMover>();
    protected override void OnActivated() => lying.Add(this);
    protected override void OnDeactivated() => lying.Remove(this);

    protected override void OnFrame(float dt)
    {
        if (IsCalled) return;
        for (int i = 0; i < lying.Count; i++)
        {
            var other = lying[i];
            if (other == this || other.IsCalled || other.Object.Layer != Object.Layer) continue;
            var way = (Middle - other.Middle).Flat;
            float distance = way.Length();
            if (distance >= Room) continue;

            // Two in one place part sideways, each its own way.
            way = distance > 0.01f ? way / distance : Vector3.Right * (lying.IndexOf(this) < i ? -1 : 1);
            var ahead = Middle - Sliding.Position;
            Sliding.Position = Terrain.NearestOpen(Middle + way * MathF.Min(Speed * dt, (Room - distance) / 2), FromWall) - ahead;
        }
    }
}
