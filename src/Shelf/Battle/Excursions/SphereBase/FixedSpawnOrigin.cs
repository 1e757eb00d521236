/*
 * Answers each request for a spawn origin with the place given at construction.
 */
namespace Game;

public sealed class FixedSpawnOrigin(Vector3 place) : ISpawnOrigin
{
    public Vector3 GetSpawnOrigin() => place;
}
