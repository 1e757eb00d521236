namespace ActionKit;

/// <summary>An auto-aim that the player can point: it takes the nearest target in that direction, else the direction itself.</summary>
public sealed class SteerableAutoAim : CharacterAutoAim
{
    /// <summary>Degrees a second.</summary>
    const float TopTurnSpeed = 1260;

    /// <summary>Degrees: the whole opening round the input in which targets are taken.</summary>
    public float SightAngle = 30;

    /// <summary>Turns to the aim while the rest of the model keeps facing its way; unset, the whole model turns.</summary>
    public Transform? TopPart;

    /// <summary>Shown while the player points, and turned that way.</summary>
    public SceneObject? Indicator;

    Vector3 steering;
    float? topYaw;

    /// <summary>Screen right is +x and up is +z. While it is zero, a player follows the input manager's aim.</summary>
    public Vector2 InputDirection { get; set; }

    public override Aim Aim => new(Found, steering, IsPointed: steering != Vector3.Zero);

    protected override bool TurnsWholeModel => TopPart is null;

    public override void OnDeath()
    {
        base.OnDeath();
        (InputDirection, steering) = (Vector2.Zero, Vector3.Zero);
    }

    protected override Collider? Scan() =>
        steering == Vector3.Zero ? base.Scan() : Targets.NearestInCone(Transform.Position, Radius, TargetLayers, steering, SightAngle);

    protected override void Process(float dt)
    {
        var input = InputDirection;
        if (input == Vector2.Zero && Character.Kind == CharacterKind.Player) input = InputManager.Instance?.Aim ?? Vector2.Zero;

        var pointed = Character.IsDead ? Vector3.Zero : input.OnGround.Normalized;
        if (pointed != steering) ScanAtOnce();
        steering = pointed;
        base.Process(dt);
    }

    // After the animator, which may sway what the top part stands on.
    protected override void OnLateFrame(float dt)
    {
        if (Indicator.IsLive())
        {
            Indicator.Active = steering != Vector3.Zero;
            if (Indicator.Active) Indicator.Transform.Forward = steering;
        }
        if (TopPart.IsLive() && Character.CanAct) TurnTop(TopPart, dt);
    }

    void TurnTop(Transform top, float dt)
    {
        float below = top.Parent?.Forward.Yaw ?? 0, yaw = topYaw ?? below, most = TopTurnSpeed * dt;
        float wanted = Aim.IsSet ? Aim.From(Transform.Position).Yaw : below;
        topYaw = yaw + Maths.Clamp(Maths.DeltaAngle(yaw, wanted), -most, most);
        top.LocalRotation = Quaternion.FromYaw(topYaw.Value - below);
    }
}
