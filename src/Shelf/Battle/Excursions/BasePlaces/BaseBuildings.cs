/*
 * Assembles the core and the two buildings from one recipe: a look, a solid body, a plate on the
 * ground and the scripts that show payment, growth and ruin. The scripts look for their building
 * on their own object, so they are added to the same root as it. GunPit and Barracks are templates
 * around that recipe, while Core runs it at each call.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>The three buildings as templates. Before each lies a plate: whoever stands there pays.</summary>
static class BaseBuildings
{
    const uint Energy = 0x58D4FF;
    const float PlateRadius = 0.95f;

    /// <summary>The height of the invisible walls: above anything that the robot could be pushed over.</summary>
    const float WallHeight = 6;

    public static readonly Template
        GunPit = new(() => Building(new TurretBuilding(), BuildingModels.GunPit(), radius: 1.2f, height: 2.6f)),
        Barracks = new(() => Building(new SpawnerBuilding(), BuildingModels.Barracks(), radius: 1.25f, height: 2.5f));

    public static SceneObject Core() => Building(new SphereBase(), BuildingModels.Core(), radius: 1.45f, height: 3.4f)
        .Holding(Objects.New("Glow").At(0, 3).With(new Light { Colour = Colour.Hex(Energy), Intensity = 0.75f, Range = 10 }));

    /// <param name="radius">Of the body that stands in the way.</param>
    static SceneObject Building(Building building, SceneObject look, float radius, float height)
    {
        // The plate's near edge stays 0.1 clear of the body: with a radius of 1.2 its centre lies
        // 1.2 + 0.95 + 0.1 = 2.25 away.
        var plate = -Vector3.Forward * (radius + PlateRadius + 0.1f);
        var mark = new GroundMark { Radius = PlateRadius, Inside = 0.35f, SharedMaterial = new Material { Tint = Colour.Hex(Energy) } };
        // The trigger belongs to the root, beside the building script, and is shifted to where the
        // Plate child lies. The body's capsule is centred on the ground, so it needs twice
        // WallHeight to rise 6 above it.
        var whole = Objects.New(building.GetType().Name).OnLayer(GameLayers.Room).Holding(
                look,
                Objects.New("Body").OnLayer(GameLayers.Obstacle).With(new CapsuleCollider { Radius = radius, Height = 2 * WallHeight }),
                Objects.New("Plate").At(0, 0, plate.Z).With(mark))
            .With(new SphereCollider { IsTrigger = true, Radius = PlateRadius, Centre = plate })
            .With(building)
            .With(new BuildingGrowth { Pad = mark })
            .With(new BuildingRuin())
            .With(new CrystalFlow { Inlet = Vector3.Up * (height / 2) })
            .With(new BuildingSign { Height = height });
        // Feedbacks play on the finished object, so they can only be assigned once the chain above
        // has built it.
        building.StartFeedback = whole.Playing(Sound("building-up"), Burst(BattleEffects.Puff, Warnings.Dust, scale: 2, height: 0.4f));
        building.StartConsumingFeedback = whole.Playing(
            Sound("servo"), new PunchFeedback(look.Transform) { Amount = new(0.03f, -0.05f, 0.03f) });
        building.UpgradeFeedback = whole.Playing(
            Sound("building-up"), new PunchFeedback(look.Transform) { Amount = new(0.16f, -0.2f, 0.16f), Seconds = 0.5f },
            Burst(BattleEffects.Shockwave, Colour.Hex(Energy), scale: 0.6f, height: 0.3f), Burst(BattleEffects.Uplift, Colour.Hex(Energy)));
        return whole;
    }
}
