using Game;

namespace Content;

/// <summary>
/// Behind a tree or a rock the robot is only a silhouette: shaded as ever it would seem to stand on top. In front of everything else it
/// is drawn whole.
/// </summary>
sealed class SeenThroughCover : Script
{
    /// <summary>Nothing that stands farther away hides the robot from the battle's high camera.</summary>
    const float Farthest = 6;

    /// <summary>Half the robot's width.</summary>
    const float Breadth = 0.9f;

    /// <summary>At which the robot is looked for.</summary>
    const float Height = 0.8f;

    static readonly Collider[] near = Scenes.Scratch<Collider>(8);

    public SceneObject Figure = null!;
    public Colour Silhouette, Sign;

    bool isHidden;

    protected override void OnLateFrame(float dt)
    {
        if (IsHidden() == isHidden) return;
        isHidden = !isHidden;
        foreach (var part in Figure.AllInChildren<MeshView>(inactiveToo: true))
        {
            if (part.ShownMaterial.Halo is { } halo)
                part.Material.Halo = halo with { Silhouette = isHidden ? Silhouette : null, Sign = isHidden ? Sign : null };
        }
    }

    bool IsHidden()
    {
        if (Camera.Main is not { } camera) return false;
        var from = Transform.Position + Vector3.Up * Height;
        var toEye = (camera.Transform.Position - from).Normalized;
        int count = Physics.InSphere(Transform.Position, Farthest, GameLayers.Obstacles, near);
        for (int i = 0; i < count; i++)
        {
            if (near[i].Get<Obstacle>()?.Model.Get<MeshView>() is { } view && Hides(view.Bounds, from, toEye)) return true;
        }
        return false;
    }

    /// <summary>Does the way to the eye, which leads up and back, enter the box?</summary>
    static bool Hides(Bounds cover, Vector3 from, Vector3 toEye)
    {
        var (nearest, farthest) = (cover.Min - from, cover.Max - from);
        float enters = MathF.Max(nearest.Y / toEye.Y, farthest.Z / toEye.Z);
        float leaves = MathF.Min(farthest.Y / toEye.Y, nearest.Z / toEye.Z);
        float aside = toEye.X * enters;
        return enters > 0 && enters < leaves && aside > nearest.X - Breadth && aside < farthest.X + Breadth;
    }
}
