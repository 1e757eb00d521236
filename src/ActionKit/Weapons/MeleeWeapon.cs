namespace ActionKit;

/// <summary>A weapon whose shot is a damage area that is there for a moment.</summary>
public class MeleeWeapon : Weapon
{
    /// <summary>Each hit draws its damage between the two, unless the weapon overrides them.</summary>
    public float MinDamage = 10, MaxDamage = 10;

    /// <summary>Seconds for which the area is there; a frame at least.</summary>
    public float ActiveTime = 0.15f;

    public KnockbackStyle Knockback;
    public KnockbackDirection KnockbackDirection;

    /// <summary>Only its length counts, in units a second.</summary>
    public Vector3 KnockbackForce;

    /// <summary>With a box or a sphere beside it. Unset, the weapon makes one from the fields below.</summary>
    public TouchDamage? DamageArea;

    public MeleeAreaShape AreaShape;

    /// <summary>In the weapon's own space; a sphere's radius is the size's x.</summary>
    public Vector3 AreaOffset = Vector3.Forward, AreaSize = Vector3.One;

    public LayerSet TargetLayers;

    /// <summary>Seconds in which a victim then takes no damage at all.</summary>
    public float InvincibilityDuration;

    float activeFor;

    /// <summary>With the new size.</summary>
    public Signal<Vector3> AreaChanged { get; } = new();

    Collider? Area => DamageArea?.Get<Collider>();

    public override void Initialization()
    {
        base.Initialization();
        if (DamageArea is null) MakeArea();
    }

    /// <summary>Writes offset and size into the area's collider.</summary>
    public void ApplyArea()
    {
        Area?.Centre = AreaOffset;
        if (Area is BoxCollider box) box.Size = AreaSize;
        if (Area is SphereCollider sphere) sphere.Radius = AreaSize.X;
        AreaChanged.Raise(AreaSize);
    }

    /// <summary>Writes the knockback into the area.</summary>
    public void ApplyKnockback() => DamageArea?.SetKnockback(Knockback, KnockbackDirection, KnockbackForce);

    protected override void OnActivated() => OnInterrupted();

    // Also while time stands still: whoever adds status effects looks for the area a frame after the start.
    protected override void OnStarted() => Initialization();

    protected override void OnFrame(float dt)
    {
        if (activeFor > 0 && (activeFor -= dt) <= 0) OnInterrupted();
        base.OnFrame(dt);
    }

    protected override void Fire()
    {
        base.Fire();
        if (DamageArea is not { } area) return;
        (area.MinDamage, area.MaxDamage) = OverridesDamage ? (Damage, Damage) : (MinDamage, MaxDamage);
        (area.HitMultipliers, area.Owner) = (HitMultipliers, Carrier);
        ApplyKnockback();

        // Off first, so that a blow on the heels of another is a new contact.
        OnInterrupted();
        Area?.Enabled = true;
        activeFor = MathF.Max(ActiveTime, float.Epsilon);
    }

    protected override void OnInterrupted()
    {
        activeFor = 0;
        Area.Live()?.Enabled = false;
    }

    void MakeArea()
    {
        Collider shape = AreaShape == MeleeAreaShape.Sphere ? new SphereCollider() : new BoxCollider();
        (shape.IsTrigger, shape.Enabled) = (true, false);
        DamageArea = new TouchDamage { TargetLayers = TargetLayers, InvincibilityDuration = InvincibilityDuration };
        Objects.New("DamageArea", Object).With(shape).With(DamageArea);
        ApplyKnockback();
        ApplyArea();
    }
}

public enum MeleeAreaShape { Box, Sphere }
