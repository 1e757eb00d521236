namespace Game;

/// <summary>Raised on the level bus as a shock wave begins to run over the field, before the boss himself comes.</summary>
/// <param name="Place">From which it runs, and where he will stand.</param>
public readonly record struct BossHeralded(Vector3 Place);

/// <summary>Raised on the level bus as a boss enters the battle.</summary>
public readonly record struct BossArrived(SceneObject Boss);

/// <summary>Raised on the level bus as a boss changes at half health.</summary>
/// <param name="Places">Where his bodies come to stand; at least one.</param>
public readonly record struct BossTurned(IReadOnlyList<Vector3> Places)
{
    public Vector3 Middle => Places.Aggregate(Vector3.Zero, (sum, place) => sum + place) / Places.Count;
}

/// <summary>Raised on the level bus as a boss dies.</summary>
public readonly record struct BossFell(SceneObject Boss);
