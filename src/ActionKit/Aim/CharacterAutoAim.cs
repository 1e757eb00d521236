namespace ActionKit;

/// <summary>Keeps the nearest living target in the character's sights; its weapons aim there, and it turns there.</summary>
public class CharacterAutoAim : CharacterAbility
{
    /// <summary>Seconds; a lost target is replaced at once.</summary>
    public float TimeBetweenScans = 0.1f;

    public LayerSet TargetLayers;

    [Authored] float radius = 10;

    Collider? found;
    OrientationAbility? orientation;
    float untilScan;
    bool turnsModel;

    /// <summary>With the new radius.</summary>
    public Signal<float> RadiusChanged { get; } = new();

    /// <summary>How far it sees.</summary>
    public float Radius
    {
        get => radius;
        set
        {
            if (radius == value) return;
            radius = value;
            RadiusChanged.Raise(value);
        }
    }

    /// <summary>None as soon as it is dead, inactive or off the layers.</summary>
    public Transform? Target => Found?.Transform;

    public virtual Aim Aim => Aim.At(Found);

    // The handlers take the aim in the same frame.
    protected override int Order => FrameOrder.Abilities - 1;

    protected Collider? Found => Targets.Still(found, TargetLayers);

    /// <summary>False when only a part of the model turns to the aim.</summary>
    protected virtual bool TurnsWholeModel => true;

    public override void OnDeath() => Forget();

    /// <summary>For one who stands elsewhere all at once: it looks round anew.</summary>
    public void Forget()
    {
        (found, untilScan) = (null, 0);
        TurnModel(Vector3.Zero);
    }

    protected virtual Collider? Scan() => Targets.Nearest(Transform.Position, Radius, TargetLayers);

    protected void ScanAtOnce() => untilScan = 0;

    protected override void OnActivated() => orientation = InParents<Character>()?.Ability<OrientationAbility>();

    protected override void OnDeactivated() => Forget();

    protected override void Process(float dt)
    {
        if (Character.IsDead) return;
        untilScan -= dt;
        if (untilScan <= 0 || found != Found) (found, untilScan) = (Scan(), TimeBetweenScans);
        TurnModel(TurnsWholeModel ? Aim.From(Transform.Position) : Vector3.Zero);
    }

    /// <summary>With nothing to aim at it takes back only its own wish: a brain may be aiming too.</summary>
    void TurnModel(Vector3 direction)
    {
        if (turnsModel || direction != Vector3.Zero) orientation?.AimDirection = direction;
        turnsModel = direction != Vector3.Zero;
    }
}
