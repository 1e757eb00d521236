using ActionKit;

namespace Game;

/// <summary>A growing circle that returns to its pool shortly after it is full.</summary>
public sealed class CircularPoolableIndicatorDecal : CircularIndicatorDecal
{
    const float SecondsFull = 0.3f;

    public PooledObject PoolableObject = null!;

    public override void SetTimeToFill(float timeToFill)
    {
        base.SetTimeToFill(timeToFill);
        PoolableObject.Lifetime = timeToFill + SecondsFull;
    }
}
