using System.Collections;

namespace Game;

/// <summary>Lets each spot drift its own way over the ground.</summary>
public sealed class RandomMovement : IContinuesSpawnerBehaviour
{
    /// <summary>Units a second, at most.</summary>
    public required float MovementSpeed;

    /// <summary>Seconds.</summary>
    public required float MovementTime;

    public IEnumerator Run(IReadOnlyList<DamageSpot> spots, Transform spawner)
    {
        var drifts = spots.Select(spot => (Spot: spot, spot.Life, Velocity: Rand.InCircle.OnGround * MovementSpeed)).ToArray();
        for (float elapsed = 0; elapsed < MovementTime && drifts.Length > 0; elapsed += Clock.Delta)
        {
            foreach (var (spot, life, velocity) in drifts)
                if (spot.Life == life) spot.Transform.Position += velocity * Clock.Delta;
            yield return null;
        }
    }
}
