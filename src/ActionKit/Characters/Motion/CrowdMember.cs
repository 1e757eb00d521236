namespace ActionKit;

/// <summary>A character as the <see cref="Crowd"/> sees it during one step: a circle on the ground.</summary>
struct CrowdMember(CharacterMotor motor)
{
    /// <summary>Neighbours and walls are looked up once a step; this covers how far the pushes may then move it.</summary>
    public const float Margin = 0.1f;

    /// <summary>How far the hind one of two equals gives way. Even shares would add up the pressure of all rows at the front.</summary>
    const float ShareOfTheOneBehind = 0.65f;

    /// <summary>Who has that many times the other's mass does not give way at all, or enough small ones would carry off a boss.</summary>
    const float Overwhelming = 4;

    /// <summary>A character in a dash counts as so many times its mass.</summary>
    const float Momentum = 8;

    /// <summary>How far it may press into a player, so that touching is no matter of rounding.</summary>
    const float Bite = 0.08f;

    /// <summary>What ends lower above its feet is floor and no wall.</summary>
    const float KneeHeight = 0.3f;

    /// <summary>A longer step is tested against the walls in no more pieces than this.</summary>
    const int MostPieces = 16;

    public Vector2 Position;
    public float Radius, Left;

    /// <summary>Rises with the distance from the player.</summary>
    public float Rank;

    public bool TakesRoom, IsPlayer, IsAtWall;

    bool yields;
    float mass, height, wallOffset;
    Vector2 start, stepped, wallNormal;
    LayerSet walls;

    public readonly CharacterMotor Motor => motor;

    public static void KeepApart(ref CrowdMember a, ref CrowdMember b)
    {
        var apart = b.Position - a.Position;
        float reach = a.Radius + b.Radius, squared = apart.LengthSquared();
        if (squared >= reach * reach) return;

        // Two at the very same place may part in any direction, but a whole heap must not part along one line.
        float distance = MathF.Sqrt(squared);
        var direction = distance > 0 ? apart / distance : Vector3.FromYaw(Rand.Range(0f, 360f)).XZ;
        if (a.IsPlayer) b.KeepOff(a, direction, distance);
        else if (b.IsPlayer) a.KeepOff(b, -direction, distance);
        else if (a.yields || b.yields)
        {
            var push = direction * (reach - distance);
            float share = ShareOf(a, b);
            a.Position -= push * share;
            b.Position += push * (1 - share);
        }
    }

    public void Measure()
    {
        var character = motor.Character;
        var position = motor.Transform.Position;
        Position = stepped = position.XZ;
        start = motor.StepStart.XZ;
        height = position.Y + KneeHeight;
        Rank = 0;
        Radius = motor.Radius;
        IsPlayer = character.Kind == CharacterKind.Player;
        TakesRoom = motor.KeepsApart && !character.IsDead;
        yields = !IsPlayer && character.CanAct;
        mass = motor.Weight * Radius * Radius * (character.CanMove || !yields ? 1 : Momentum);

        walls = yields ? motor.SolidWalls : LayerSet.None;
        IsAtWall = false;
        if (walls != LayerSet.None) FindWall();
        Left = Position.X - Radius;
    }

    public void KeepOutOfWall()
    {
        float depth = wallOffset - Vector2.Dot(Position, wallNormal);
        if (depth > 0) Position += wallNormal * depth;
    }

    public void Settle(float dt)
    {
        if (!yields) return;

        // The flat stand-in for the wall knows no corners, and a hard push may have reached a wall that was not looked up.
        if (walls != LayerSet.None && (IsAtWall || Vector2.Distance(Position, stepped) > Margin)) Position = Slide(start, Position);
        if (Position != stepped) motor.Settle((Position - stepped).OnGround, dt);
    }

    static float ShareOf(in CrowdMember a, in CrowdMember b)
    {
        if (!a.yields || !b.yields) return a.yields ? 1 : 0;
        if (a.mass > Overwhelming * b.mass) return 0;
        if (b.mass > Overwhelming * a.mass) return 1;

        float behind = a.Rank == b.Rank ? 0.5f : a.Rank > b.Rank ? ShareOfTheOneBehind : 1 - ShareOfTheOneBehind;
        return a.mass == b.mass ? behind : behind * b.mass / (behind * b.mass + (1 - behind) * a.mass);
    }

    void KeepOff(in CrowdMember player, Vector2 away, float distance)
    {
        if (!yields) return;
        float least = Radius + player.Radius - Bite;

        // A giant stops at the player, but the player does not shove it.
        if (mass > Overwhelming * player.mass) least = MathF.Min(least, Vector2.Distance(start, player.Position));
        if (distance < least) Position += away * (least - distance);
    }

    /// <summary>Takes the walls near it as one straight wall, which the passes can keep it out of cheaply.</summary>
    void FindWall()
    {
        if (Vector2.Distance(start, Position) > Radius / 2) Position = Slide(start, Position);

        var push = PushedOut(Position, Radius + Margin) - Position;
        wallNormal = push.Normalized;
        wallOffset = Vector2.Dot(Position + push, wallNormal) - Margin;
        IsAtWall = wallNormal != Vector2.Zero;
    }

    /// <summary>In pieces, or a dash or a hard blow would end on the far side of a thin wall.</summary>
    readonly Vector2 Slide(Vector2 from, Vector2 to)
    {
        int pieces = Maths.Clamp(Maths.CeilToInt(Vector2.Distance(from, to) / (Radius / 2)), 1, MostPieces);
        var piece = (to - from) / pieces;
        for (int i = 0; i < pieces; i++) from = PushedOut(from + piece, Radius);
        return from;
    }

    readonly Vector2 PushedOut(Vector2 centre, float radius) => Physics.PushOut(new(centre.X, height, centre.Y), radius, walls).XZ;
}
