/*
 * Keeps a small ring of translucent copies of the figure and reuses them as it moves. OnStarted
 * builds them inactive, OnLateFrame fades them and calls Leave once the figure is far enough from
 * the last spot, and Leave poses the next copy and shows it. The alpha of a copy's material
 * doubles as its remaining life.
 */
namespace Content;

/// <summary>Leaves pale copies of its figure standing along its way, each in the pose of its moment.</summary>
sealed class FadingCopies : Script
{
    const int Count = 2;

    /// <summary>Units between two copies.</summary>
    const float Spacing = 1.3f;

    /// <summary>Seconds that a copy is seen.</summary>
    const float Life = 0.65f;

    /// <summary>How solid a copy is at first.</summary>
    const float Alpha = 0.55f;

    public Colour Colour = Colour.White;

    /// <summary>
    /// A material for each copy, since the copies fade at different times.
    /// </summary>
    readonly List<(SceneObject Copy, Material Material)> copies = [];
    List<MeshView> parts = [];
    Vector3 lastPlace;
    int next;

    protected override void OnStarted()
    {
        (parts, lastPlace) = (Object.AllInChildren<MeshView>(), Transform.Position);
        for (int i = 0; i < Count; i++)
        {
            var material = new Material { Translucent = true, Glow = 0.6f, Flash = 0.15f };
            // The children are made from parts in order, which lets Leave match them by index.
            // Meshes added to the figure later are not copied.
            var copy = Objects.Build(() => Objects.New("FadingCopy").Inactive()
                .Holding(parts.Select(part => Rig.Part("Part", part.Mesh!, material))));
            copies.Add((copy, material));
        }
    }

    protected override void OnLateFrame(float dt)
    {
        foreach (var (copy, material) in copies)
        {
            // Takes off a share of Alpha in proportion to the frame, so 0.55 runs out after 0.65
            // seconds at any frame rate.
            material.Tint = Colour.WithAlpha(material.Tint.A - Alpha * dt / Life);
            // The &= can switch a copy off but never on; that is left to Leave.
            copy.Active &= material.Tint.A > 0;
        }
        if (Vector3.Distance(lastPlace, Transform.Position) >= Spacing) Leave();
    }

    /// <summary>
    /// Without late frames nothing would fade them, and they would stay standing. Live guards
    /// against copies already destroyed.
    /// </summary>
    protected override void OnDeactivated() => copies.ForEach(fading => fading.Copy.Live()?.Active = false);

    /// <summary>
    /// The copies are not held by the figure, so they have to be destroyed separately.
    /// </summary>
    protected override void OnDestroyed() => copies.ForEach(fading => Objects.Destroy(fading.Copy));

    void Leave()
    {
        // Takes the copies in turn, 0, 1, 0, even if one is still visible: above about 4 units a
        // second, 2.6 units pass within its 0.65 seconds.
        var (copy, material) = copies[next++ % Count];
        for (int i = 0; i < parts.Count; i++)
        {
            var (from, to) = (parts[i].Transform, copy.Children[i].Transform);
            to.Position = from.Position;
            to.Rotation = from.Rotation;
            // World scale goes into local scale, which is right as long as the copy's root is not
            // scaled itself.
            to.LocalScale = from.WorldScale;
        }
        copy.Active = true;
        material.Tint = Colour.WithAlpha(Alpha);
        lastPlace = Transform.Position;
    }
}
