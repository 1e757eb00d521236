namespace Game;

/// <summary>Keeps a projectile's look as large as its damage area.</summary>
public sealed class ProjectileVisualScaler : Component
{
    public required SphereCollider SourceCollider;

    /// <summary>Further areas that get the same radius.</summary>
    public SphereCollider[] TargetColliders = [];

    public required Transform Target;

    /// <summary>The radius at which the target has scale 1.</summary>
    public float NormalizedRadius = 1;

    /// <summary>Along the other axes its scale is 1.</summary>
    public bool FollowX, FollowY, FollowZ;

    public void UpdateState(float newRadius)
    {
        SourceCollider.Radius = newRadius;
        foreach (var collider in TargetColliders) collider.Radius = newRadius;
        float scale = newRadius / NormalizedRadius;
        Target.LocalScale = new(FollowX ? scale : 1, FollowY ? scale : 1, FollowZ ? scale : 1);
    }
}
