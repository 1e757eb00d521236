using ActionKit;

namespace Game;

/// <summary>Sets up one more part of an ally; nothing happens to an ally without that part.</summary>
public interface IAdditionalCharacterModule
{
    void Configure(Character character);
}

/// <summary>How far it sees enemies.</summary>
public sealed class SphereTargetScanModule : IAdditionalCharacterModule
{
    public float Radius;

    public void Configure(Character character) => character.Ability<TargetInRadiusDecision>()?.Radius = Radius;
}

/// <summary>How far and how hard it pulls.</summary>
public sealed class TargetAttractorModule : IAdditionalCharacterModule
{
    public float PullRadius, PullStrength;

    public void Configure(Character character)
    {
        if (character.Get<TargetAttractor>() is { } attractor) (attractor.Radius, attractor.PullStrength) = (PullRadius, PullStrength);
    }
}
