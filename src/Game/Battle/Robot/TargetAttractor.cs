namespace Game;

/// <summary>Pulls enemies towards its character.</summary>
public sealed class TargetAttractor : Script
{
    public float Radius, PullStrength;
}
