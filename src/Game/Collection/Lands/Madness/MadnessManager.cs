namespace Game;

/// <summary>What the rest of a battle asks about madness: whether it is on, how a modifier is shown, and how hard it hits.</summary>
public sealed class MadnessManager : Script
{
    public MadnessConfig Config = new();

    /// <summary>The explosions of kamikaze bombs.</summary>
    public ActionKit.ObjectPool? KamikazePooler;

    float baseDamage;

    public bool IsMadnessOn { get; set; }
    [Dormant] public string? LocationId { get; private set; }

    public void SetLocationId(string? id) => LocationId = id;

    /// <summary>Hazards hit for a share of the robot's health.</summary>
    public void SetBaseDamage(CommonStats stats) => baseDamage = stats.Health;

    public MadnessModifierData GetModifierData(MadnessModifier modifier) => Config.GetModifierData(modifier);

    public float GetDamageValue(MadnessModifier modifier) => baseDamage * GetModifierData(modifier).BaseDamageMultiplier;
}
