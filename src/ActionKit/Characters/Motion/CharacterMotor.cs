namespace ActionKit;

/// <summary>Moves a character through its <see cref="ICharacterBody"/>: by its own velocity, by blows, and with the crowd.</summary>
public sealed partial class CharacterMotor : Script, ILifeListener
{
    /// <summary>Units a second that count as standing.</summary>
    const float Standstill = 0.01f;

    /// <summary>Units a second at which a blow has spent itself.</summary>
    const float SpentImpact = 0.1f;

    /// <summary>How sharply a blow fades: it carries the character force / this many units, most of them at once.</summary>
    public const float ImpactFading = 9;

    /// <summary>The share of a blow that it feels; 0 for what no hit moves.</summary>
    public float ImpactShare = 1;

    Vector3 impact;

    public ICharacterBody Body => field ??= Object.Require<ICharacterBody>();

    /// <summary>The level velocity it is asked for, until that is written again. Freezing, a stun and death set it to zero.</summary>
    public Vector3 Velocity { get; set => field = value.Flat; }

    /// <summary>What became of <see cref="Velocity"/> in the last step; zero when it stands.</summary>
    public Vector3 CurrentMovement { get; private set; }

    public bool IsGrounded => Body.IsGrounded;

    /// <summary>In the world, as is <see cref="ColliderTop"/>.</summary>
    public float Radius => Body.Radius * Transform.WorldScale.X;

    public Vector3 ColliderTop => Transform.PointToWorld(Body.Centre + Vector3.Up * (Body.Height / 2));

    protected override int Order => FrameOrder.Motors;

    internal Character Character => field ??= Require<Character>();

    /// <summary>A blow of that many units a second, which fades. Blows at the same time are no stronger than the strongest.</summary>
    public void Impact(Vector3 direction, float force)
    {
        if (Character.IsDead || Character.Condition.Current == CharacterCondition.Frozen) return;
        var blow = direction.Flat.Normalized * (force * ImpactShare);
        impact = (impact + blow).Limited(MathF.Max(impact.Length(), blow.Length()));
    }

    /// <summary>By a displacement and at once, unless it is frozen, stunned or dead.</summary>
    public void Move(Vector3 displacement)
    {
        if (Character.CanAct) Body.Move(Transform, displacement);
    }

    /// <summary>Moves it level out of a ball that it stands in, and no farther.</summary>
    /// <param name="speed">Units a second, by how deep it stands inside.</param>
    public void LeaveBall(Vector3 centre, float radius, Func<float, float> speed, float dt)
    {
        var apart = (Transform.Position - centre).Flat;
        float depth = radius + Radius - apart.Length();
        if (depth > 0) Move((apart == Vector3.Zero ? Vector3.Right : apart.Normalized) * MathF.Min(depth, speed(depth) * dt));
    }

    public void OnDeath() => Halt();

    public void OnRevive() => Halt();

    protected override void OnDeactivated() => Halt();

    protected override void OnFrame(float dt)
    {
        if (dt <= 0) return;
        JoinCrowd();
        (stepStart, steppedIn) = (Transform.Position, Clock.Frame);
        if (!Character.CanAct)
        {
            Halt();
            return;
        }

        var velocity = RegainSpeed(dt);
        Body.SimpleMove(Transform, velocity, dt);
        var made = (Transform.Position - stepStart).Flat / dt;
        CurrentMovement = velocity == Vector3.Zero || made.Length() < Standstill ? Vector3.Zero : made;

        if (impact != Vector3.Zero) GiveWayToImpact(dt);
    }

    void GiveWayToImpact(float dt)
    {
        float spent = Maths.Damp(ImpactFading, dt);
        Body.Move(Transform, impact * (spent / ImpactFading));
        impact *= 1 - spent;
        if (impact.Length() < SpentImpact) impact = Vector3.Zero;
    }

    void Halt()
    {
        Velocity = CurrentMovement = impact = Vector3.Zero;
        headway = FullHeadway;
    }
}
