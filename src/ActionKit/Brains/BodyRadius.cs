namespace ActionKit;

/// <summary>Stands on what is too large to be walked up to its middle: brains go by the rim of the sphere beside it.</summary>
[Dormant]
public sealed class BodyRadius : Component
{
    SphereCollider? sphere;

    public float Radius => (sphere ??= Require<SphereCollider>()).Radius;
}
