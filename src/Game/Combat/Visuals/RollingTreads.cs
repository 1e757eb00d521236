namespace Game;

/// <summary>Scrolls the texture of the mesh beside it by the way that it travels.</summary>
public sealed class RollingTreads : Script
{
    /// <summary>The offset starts again here.</summary>
    const float Round = 10;

    /// <summary>How far the texture moves for each unit of that way: with as much as one unit of the mesh shows, nothing slips.</summary>
    public required float ScrollSpeed;

    Vector3 oldPosition;
    float offset;

    Material Material => field ??= Require<MeshView>().Material;

    protected override void OnFrame(float dt)
    {
        offset = (offset + Vector3.Distance(oldPosition, Transform.Position) * ScrollSpeed) % Round;
        oldPosition = Transform.Position;
        Material.SetTextureOffset("_MainTex", new(0, offset));
        Material.SetTextureOffset("_BumpMap", new(0, offset));
    }
}
