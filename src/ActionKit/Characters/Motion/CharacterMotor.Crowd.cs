namespace ActionKit;

// What the crowd needs to know of a character, and what it does to its walk.
public sealed partial class CharacterMotor
{
    /// <summary>One that was held up takes this long to get going, or the crowd would squeeze itself flat.</summary>
    const float SecondsToFullSpeed = 0.2f;

    static readonly Vector2 FullHeadway = Vector2.UnitX;

    /// <summary>Pushes other characters and is pushed by them. Off for what flies or leaps over their heads.</summary>
    public bool KeepsApart = true;

    /// <summary>Multiplies the ground it covers to give its mass in the crowd. Nobody shoves what is four times as massive.</summary>
    public float Weight = 1;


    // The velocity that the crowd left it, in shares of the one it asked for: along that, and across it to the right.
    Vector2 headway = FullHeadway;
    [Authored] LayerSet? walls;
    Vector3 stepStart;
    int steppedIn;

    /// <summary>
    /// The layers whose solids keep it out, for an AI character whose body passes through everything. Unless set, all that touch its
    /// own layer and have no characters on them.
    /// </summary>
    public LayerSet Walls
    {
        get => walls ?? Physics.Layers.Touching(Object.Layer) & ~(Crowd?.Layers ?? LayerSet.All);
        set => walls = value;
    }

    /// <summary>While it is set, the terrain's obstacles do not stop it; other walls do.</summary>
    public bool IsAirborne { get; set; }

    /// <summary>The walls that count now. One that is parked on the layer of the walls must not push itself out of itself.</summary>
    internal LayerSet SolidWalls =>
        Walls & ~LayerSet.Of(Object.Layer) & ~(IsAirborne ? Terrain.Instance?.Obstacles ?? LayerSet.None : LayerSet.None);

    /// <summary>Where it stood before this frame's step. One that came out of its pool in this frame has made none.</summary>
    internal Vector3 StepStart => steppedIn == Clock.Frame ? stepStart : Transform.Position;

    internal Crowd? Crowd { get; set; }

    /// <summary>Takes the crowd's push, and what that leaves of the step as its velocity.</summary>
    internal void Settle(Vector3 push, float dt)
    {
        Body.Move(Transform, push);
        float speed = Velocity.Length();
        if (speed < Standstill) return;
        CurrentMovement = (CurrentMovement + push / dt).Limited(speed);
        headway = new Vector2(Vector3.Dot(CurrentMovement, Velocity), Vector3.Dot(CurrentMovement, RightOf(Velocity))) / (speed * speed);
    }

    static Vector3 RightOf(Vector3 forward) => new(forward.Z, 0, -forward.X);

    void JoinCrowd()
    {
        if (!Crowd.IsLive()) Crowd.Join(this);
    }

    Vector3 RegainSpeed(float dt)
    {
        // A dash does not lose its momentum to those it runs into.
        headway = Character.CanMove ? Vector2.Lerp(headway, FullHeadway, MathF.Min(1, dt / SecondsToFullSpeed)) : FullHeadway;
        return Velocity * headway.X + RightOf(Velocity) * headway.Y;
    }
}
