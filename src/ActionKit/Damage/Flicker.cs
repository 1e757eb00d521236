namespace ActionKit;

/// <summary>Flashes the meshes of a model: white at once, then fading.</summary>
sealed class Flicker
{
    /// <summary>Short of 1, so that what is hit without a break keeps its shape.</summary>
    public const float UsualStrength = 0.85f;

    /// <summary>Room for those of a usual enemy, so that its first hit makes no garbage.</summary>
    const int UsualMeshes = 8;

    readonly List<MeshView> meshes = new(UsualMeshes);

    public void Start(SceneObject model)
    {
        if (meshes.Count == 0) OwnParts.Collect(model, meshes);
    }

    /// <param name="share">Of the flash that is over; at 1 nothing is left.</param>
    public void Show(float share, float strength = UsualStrength)
    {
        foreach (var mesh in meshes) mesh.Material.Flash = strength * (1 - share * share);
    }

    public void Stop()
    {
        Show(1);
        meshes.Clear();
    }
}
