/*
 * Gives the one distance that its creator has to set.
 */
namespace Game;

public sealed class ConstMaxDistance : IMaxDistanceStrategy
{
    public required float MaxDistance;

    public float GetDistance() => MaxDistance;
}
