namespace ActionKit;

/// <summary>Lets the weapon on its object find its own targets, whatever its holder aims at.</summary>
public sealed class WeaponAutoAim : Script
{
    /// <summary>Seconds; a lost target is replaced at once.</summary>
    const float TimeBetweenScans = 0.2f;

    /// <summary>How far it sees.</summary>
    public float ScanRadius = 15;

    /// <summary>From the weapon to the centre of the scan, along the world's axes.</summary>
    public Vector3 OriginOffset;

    public LayerSet TargetLayers;

    Weapon? weapon;
    Collider? found;
    float untilScan;

    /// <summary>None as soon as it is dead, inactive or off the layers.</summary>
    public Transform? Target => Targets.Still(found, TargetLayers)?.Transform;

    protected override int Order => FrameOrder.Weapons - 1;

    protected override void OnActivated() => (weapon, untilScan) = (Get<Weapon>(), 0);

    protected override void OnDeactivated() => found = null;

    protected override void OnFrame(float dt)
    {
        if (dt <= 0) return;
        untilScan -= dt;
        if (untilScan <= 0 || found is not null && Target is null)
            (found, untilScan) = (Targets.Nearest(Transform.Position + OriginOffset, ScanRadius, TargetLayers), TimeBetweenScans);

        // A held weapon without a target keeps the aim that its handler has just given it.
        if (found is not null || weapon?.Owner is null) weapon?.Aim = Aim.At(found);
    }
}
