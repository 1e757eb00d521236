namespace ActionKit;

/// <summary>Hurts whatever has a health and touches a collider of its object.</summary>
public sealed partial class TouchDamage : Script
{
    /// <summary>Each hit draws its damage between the two.</summary>
    public float MinDamage = 10, MaxDamage = 10;

    public LayerSet TargetLayers;

    /// <summary>Gets the credit, and is never hit.</summary>
    public SceneObject? Owner;

    /// <summary>Gets the credit for what has no owner, since it pushes away from itself and not from who threw it.</summary>
    public SceneObject? Thrower;

    /// <summary>Seconds in which the victim then takes no damage at all. With 0 it is hit once each time it enters.</summary>
    public float InvincibilityDuration;

    /// <summary>Seconds for which the victim flashes.</summary>
    public float FlickerDuration = 0.12f;

    public NumberColour NumberColour;

    /// <summary>Read at each hit, so several may share one list.</summary>
    public List<IHitMultiplier> HitMultipliers = [];

    public KnockbackStyle Knockback;
    public KnockbackDirection KnockbackDirection;

    /// <summary>Only its length counts, in units a second.</summary>
    public Vector3 KnockbackForce;

    /// <summary>Read after <see cref="HitDamageable"/>, so a listener can set it for each victim.</summary>
    public Vector3 ScriptDirection;

    /// <summary>A hit comes again <see cref="RepeatCount"/> times, also when the area is long gone.</summary>
    public bool Repeats;

    public int RepeatCount = 3;

    /// <summary>Seconds.</summary>
    public float RepeatInterval = 1;

    Vector3 lastPosition;

    /// <summary>It hit something that could take damage, even if the damage was 0. The victim may be dead by now.</summary>
    public Signal<Health> HitDamageable { get; } = new();

    /// <summary>Who gets the credit: whatever belongs to nobody is a part of its bearer.</summary>
    internal SceneObject? Dealer => Owner ?? Thrower ?? InParents<Character>()?.Object;

    public void SetDamage(float damage) => MinDamage = MaxDamage = damage;

    public void SetKnockback(KnockbackStyle style, KnockbackDirection direction, Vector3 force)
    {
        Knockback = style;
        KnockbackDirection = direction;
        KnockbackForce = force;
    }

    /// <summary>Hits without asking about layers or contacts; tells whether the target could take damage.</summary>
    public bool Strike(Health target)
    {
        if (!target.CanTakeDamage) return false;

        float damage = DrawDamage(target, out bool critical);
        target.Damage(damage, Dealer, FlickerDuration, InvincibilityDuration, DirectionTo(target), critical, NumberColour);
        if (Repeats && damage > 0 && !target.IsDead) target.GetOrAdd<DamageOverTime>().Add(this, damage);
        HitDamageable.Raise(target);

        if (Knockback == KnockbackStyle.AddForce) target.Character?.Controller?.Impact(DirectionTo(target), KnockbackForce.Length());
        return true;
    }

    float DrawDamage(Health target, out bool critical)
    {
        critical = false;
        float damage = Rand.Range(MinDamage, MaxDamage);
        for (int i = 0; i < HitMultipliers.Count; i++)
        {
            float factor = HitMultipliers[i].GetMultiplier(target);
            critical |= factor != 1 && HitMultipliers[i] is CriticalHitMultiplier;
            damage *= factor;
        }
        return damage;
    }

    Vector3 DirectionTo(Health target)
    {
        var here = Transform.Position;
        var direction = KnockbackDirection switch
        {
            KnockbackDirection.Speed => here - lastPosition,
            KnockbackDirection.Direction => Transform.Forward,
            KnockbackDirection.Script => ScriptDirection,
            _ => target.Transform.Position - (Owner.Live()?.Transform.Position ?? here),
        };
        bool standsStill = KnockbackDirection == KnockbackDirection.Speed && direction.Flat == Vector3.Zero;
        direction = (standsStill ? target.Transform.Position - here : direction).Flat.Normalized;

        // What was landed on squarely must still be thrown clear.
        bool isUnderneath = direction == Vector3.Zero && KnockbackDirection == KnockbackDirection.OwnerPosition;
        return isUnderneath ? Transform.Forward.Flat.Normalized : direction;
    }
}
