using Game;
using static Content.SpotParts;
using static Content.Sprays;

namespace Content;

/// <summary>Rocky's double of light: rings close in on it while it draws the crowd, and at the end of its time it bursts.</summary>
static class Hologram
{
    static readonly uint Light = WeaponStyle.Rocky.Main;

    static readonly Template Charge = new(SkillWeapons.GroundCharge);

    public static SceneObject Build()
    {
        var figure = RockyModel.Build().Scaled(0.9f).Turned(0, 180, 0);
        var glow = new Material { Tint = Colour.Hex(Light, 0.85f), Glow = 0.7f, Flash = 0.2f };
        foreach (var part in figure.AllInChildren<MeshView>()) part.SharedMaterial = glow;

        var rings = Wave(10, 0.7f, Light, Curve.Linear((0, 1), (1, 0.1f))).Steady(3).Carried();
        var ground = Layered("Lure", rings).At(0, AboveGround).Holding(Mark(Light, inside: 0.45f).Scaled(1.2f));
        return AllyBody.Build("Hologram", Charge, Objects.New("Model").Holding(figure), ground)
            .With(new TargetAttractor { ScanInterval = 0.15f, TargetLayerMask = GameLayers.Enemies })
            .With(new PartingShot())
            .Growing(WeaponStyle.Rocky, figure, sizeStep: 0.08f);
    }
}
