using ActionKit;

namespace Content;

/// <summary>
/// Lets the outline of an item show through the crowd while it can be picked, and so not through a boss who is being presented.
/// </summary>
sealed class Beacon : Script
{
    static readonly Halo Light = new(Rim: Colour.Hex(0xC8FFDC), Silhouette: Colour.Clear);

    List<MeshView> parts = [];
    bool shines;

    protected override void OnCreated()
    {
        parts = Object.AllInChildren<MeshView>(inactiveToo: true);
        Shine(true);
    }

    protected override void OnFrame(float dt)
    {
        bool wanted = LevelManager.Player is not { PicksUp: false };
        if (wanted != shines) Shine(wanted);
    }

    void Shine(bool on)
    {
        shines = on;
        foreach (var part in parts) part.Material.Halo = on ? Light : null;
    }
}
