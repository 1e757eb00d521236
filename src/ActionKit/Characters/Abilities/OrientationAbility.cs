namespace ActionKit;

/// <summary>Turns the model to the forced direction, else to the aim, else to where the character is going.</summary>
public sealed class OrientationAbility : CharacterAbility
{
    /// <summary>The last degrees of a turn are eased this sharply.</summary>
    const float Easing = 25;

    /// <summary>Degrees that nobody would see.</summary>
    const float CloseEnough = 0.2f;

    /// <summary>Degrees a second, at most.</summary>
    public float RotationSpeed = 900;

    /// <summary>Turns to <see cref="ForcedDirection"/> whatever else goes on; to none means not at all.</summary>
    public bool ForcedRotation;

    public Vector3 ForcedDirection;

    /// <summary>Written by whoever aims, and set back to zero when there is nothing to aim at.</summary>
    public Vector3 AimDirection { get; set; }

    /// <summary>Where the model looks.</summary>
    public Vector3 Forward => (Character.Model?.Transform ?? Transform).Forward;

    /// <summary>At once.</summary>
    public void Face(float yaw) => Character.Model?.Transform.Rotation = Quaternion.FromYaw(yaw);

    /// <summary>At once; no direction changes nothing.</summary>
    public void Face(Vector3 direction)
    {
        if (direction.Flat != Vector3.Zero) Face(direction.Yaw);
    }

    public override void OnRevive() => AimDirection = Vector3.Zero;

    protected override void OnDeactivated() => AimDirection = Vector3.Zero;

    protected override void Process(float dt)
    {
        if (!Character.CanMove || Character.Model is null) return;

        // The wish and not the outcome: a character that is jostled or slides along a wall keeps its eyes on its goal.
        var going = Character.Controller?.Velocity ?? Vector3.Zero;
        var wanted = (ForcedRotation ? ForcedDirection : AimDirection != Vector3.Zero ? AimDirection : going).Flat;
        if (wanted == Vector3.Zero) return;

        float yaw = Forward.Yaw, left = Maths.DeltaAngle(yaw, wanted.Yaw), most = RotationSpeed * dt;
        if (MathF.Abs(left) > CloseEnough) Face(yaw + Maths.Clamp(left * Maths.Damp(Easing, dt), -most, most));
    }
}
