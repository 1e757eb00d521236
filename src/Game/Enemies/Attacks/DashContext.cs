using ActionKit;

namespace Game;

/// <summary>One way to dash.</summary>
public sealed class DashData
{
    public string Id = "";

    /// <summary>Dashes in a row.</summary>
    public int Count = 1;

    public float MaxDistance = 10;

    /// <summary>Seconds of the warning, and of the dash.</summary>
    public float BeforeDashDuration = 10, DashDuration = 2;

    /// <summary>Always goes the full distance.</summary>
    public bool DashToDirection;

    public float DashDamage;

    public DashData Clone(Multipliers multipliers)
    {
        var clone = (DashData)MemberwiseClone();
        clone.DashDamage *= multipliers.DamageMultiplier;
        return clone;
    }
}

/// <summary>Sets warning, dash and damage to the variant that the brain chooses, and counts its dashes.</summary>
public sealed class DashContext : Script
{
    /// <summary>Ends the warning.</summary>
    public TimeInStateDecision BeforeDashTime = null!;

    public DashDamageAction Dash = null!;
    public DashArrow DashIndicator = null!;
    public TouchDamage DashDamageZone = null!;
    public List<DashData> DashVariants = [];

    int remaining;

    public bool CanDash() => remaining > 0;

    public void UpdateDashData(string dashId)
    {
        var variant = Find(dashId);
        remaining = variant.Count;
        BeforeDashTime.MinTime = BeforeDashTime.MaxTime = variant.BeforeDashDuration;
        Dash.MaxDistance = variant.MaxDistance;
        Dash.Duration = variant.DashDuration;
        Dash.ToDirection = variant.DashToDirection;
        DashIndicator.UpdateDashValues(variant.MaxDistance, variant.BeforeDashDuration);
        DashDamageZone.SetDamage(variant.DashDamage);
    }

    protected override void OnCreated() => Dash.DashEnded.Add(() => remaining--);
    protected override void OnActivated() => remaining = 0;

    DashData Find(string dashId)
    {
        foreach (var variant in DashVariants)
            if (variant.Id == dashId) return variant;
        throw new ContentException($"{this}, {nameof(DashVariants)}: expected a variant \"{dashId}\".");
    }
}

/// <summary>Chooses a variant, with all of its dashes to come.</summary>
public sealed class AIActionUpdateDashData : BrainAction
{
    public string DashId = "";
    public DashContext DashContext = null!;

    public override void Perform() => DashContext.UpdateDashData(DashId);
}

/// <summary>Is a dash of the chosen variant left?</summary>
public sealed class AIDecisionCanDash : BrainDecision
{
    public DashContext DashContext = null!;

    public override bool Decide() => DashContext.CanDash();
}
