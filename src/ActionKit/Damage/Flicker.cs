namespace ActionKit;

/// <summary>Flashes the meshes of something that was hit: white at once, then fading.</summary>
sealed class Flicker
{
    /// <summary>Short of 1, so that what is hit without a break keeps its shape.</summary>
    const float Brightest = 0.85f;

    readonly List<MeshView> meshes = [];
    float seconds, left;

    public void Start(SceneObject model, float duration)
    {
        if (meshes.Count == 0) OwnParts.Collect(model, meshes);
        seconds = left = duration;
        Show(Brightest);
    }

    /// <summary>Tells whether it goes on.</summary>
    public bool Step(float dt)
    {
        left -= dt;
        if (left <= 0) Stop();
        else Show(Brightest * MathF.Sqrt(left / seconds));
        return left > 0;
    }

    public void Stop()
    {
        Show(0);
        meshes.Clear();
    }

    void Show(float flash)
    {
        foreach (var mesh in meshes) mesh.Material.Flash = flash;
    }
}
