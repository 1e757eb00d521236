namespace Game;

/// <summary>Runs the modifiers of a madness battle.</summary>
public sealed class MadnessManager : Script
{
    public MadnessConfig Config = new();
    /// <summary>The explosions of kamikaze bombs; set while that modifier runs.</summary>
    public ActionKit.ObjectPool? KamikazePool;

    float baseDamage;

    public bool IsMadnessOn { get; set; }

    /// <summary>Hazards hit for a share of the robot's health.</summary>
    public void SetBaseDamage(CommonStats stats) => baseDamage = stats.Health;

    public float GetDamageValue(MadnessModifier modifier) => baseDamage * Config.GetModifierData(modifier).BaseDamageMultiplier;
}
