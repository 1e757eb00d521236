namespace Engine;

/// <summary>Draws a mesh that has no object of its own, in this frame's picture only.</summary>
public static class ImmediateMeshes
{
    public static void Draw(Mesh mesh, Material material, Vector3 position, Quaternion rotation, Vector3 scale)
    {
        var carrier = Objects.New(nameof(ImmediateMeshes));
        carrier.Transform.Position = position;
        carrier.Transform.Rotation = rotation;
        carrier.Transform.LocalScale = scale;
        carrier.With(new MeshView { Mesh = mesh, SharedMaterial = material });
        RemoveAfterThePicture(carrier).Forget();
    }

    static async Task RemoveAfterThePicture(SceneObject carrier)
    {
        await Tasks.NextFrame();
        Objects.DestroyNow(carrier);
    }
}
