using ActionKit;

namespace Game;

/// <summary>Makes a damage number larger and hotter the more it exceeds the robot's base damage.</summary>
public sealed class DamageTextScaler : Script
{
    /// <summary>The range of damage, in multiples of the base damage.</summary>
    public float MinGauge = 0.1f, MaxGauge = 5;

    /// <summary>Size and colour at the two ends of that range.</summary>
    public float MinScale = 0.5f, MaxScale = 2;

    public Colour MinColor = Colour.White, MaxColor = Colour.White;

    // One serves all numbers: the spawner reads it at once.
    readonly Gradient plain = Gradient.Of(Colour.White, Colour.White);
    float baseDamage;

    public void SetupBaseDamage(IBaseStatsSource source) =>
        baseDamage = source.GetCurrentStats().Damage * TalentsExtensions.GetAbilityDamageMultiplier() * FloatingTextSpawner.DisplayFactor;

    public void ScaleWithBaseDamage(ReadOnlySpan<char> text, ref float intensity, ref bool forceColour, ref Gradient gradient)
    {
        if (!int.TryParse(text, out int number)) return;

        var (low, high) = (baseDamage * MinGauge, baseDamage * MaxGauge);
        float ratio = high > low ? ((int)Maths.Clamp(number, low, high) - low) / (high - low) : 0;
        intensity = MinScale + (MaxScale - MinScale) * ratio;
        if (forceColour) return;

        plain.Stops[0].Colour = plain.Stops[1].Colour = Colour.Lerp(MinColor, MaxColor, ratio);
        (forceColour, gradient) = (true, plain);
    }

    // The spawner stands beside it, so neither outlives the other.
    protected override void OnCreated() => Require<FloatingTextSpawner>().PrepareSpawn += ScaleWithBaseDamage;
}
