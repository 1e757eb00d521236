/*
 * Builds the shield over the base and its mark on the ground. Skin and Grid are unit-sized meshes
 * whose transparency Clearness works out once, from the fixed direction of the camera. Template
 * wraps them in an object with health, a trigger and a force field, and leaves the scale of the
 * model to SphereShield. Ground makes a separate mark that ScaledByMaterial resizes by a value in
 * its material.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Rig;

namespace Content;

/// <summary>The sphere over a base: clear in the middle and bright at its rim, as the camera sees it, with a ring on the ground.</summary>
static class ShieldDome
{
    const uint Energy = 0x58D4FF;
    const int Cells = 90;

    /// <summary>From the sphere to the camera, which never turns.</summary>
    static readonly Vector3 ToCamera = Quaternion.FromEuler(BattleCamera.Pitch, 0, 0) * -Vector3.Forward;

    /// <summary>
    /// The bright rim is part of the mesh, so it would turn away from the camera if the dome were
    /// rotated.
    /// </summary>
    static readonly Mesh Skin = Mesh(m => m.Washed(Clearness, () => m
        .Ball(Paint.Glowing(Energy, 0.6f), Vector3.Zero, Vector3.One, segments: 40, rings: 24)));

    /// <summary>Hexagons that are spread evenly over the upper half.</summary>
    static readonly Mesh Grid = Mesh(m => m.Washed(at => Clearness(at) with { A = 0.16f + 0.4f * Clearness(at).A }, () =>
    {
        const float Turn = 137.508f;
        for (int i = 0; i < Cells; i++)
        {
            // Equal steps in height cut a sphere into bands of equal area, which keeps the cells
            // evenly dense. The first lies at 0.994, tilted by 6 degrees, and the last at 0.006,
            // almost upright.
            float height = 1 - (i + 0.5f) / Cells;
            // The root makes the horizontal part just long enough for a normal of length 1.
            var normal = Vector3.FromYaw(i * Turn) * MathF.Sqrt(1 - height * height) + Vector3.Up * height;
            float tilt = MathF.Acos(height) * Maths.ToDegrees;
            // Half the normal reaches the surface of a ball with diameter 1, and the tilt lays the
            // ring flat against it.
            m.In(normal / 2, new(tilt, i * Turn, 0), () => m
                .Torus(Paint.Glowing(Sprays.White), Vector3.Zero, new(0.105f, 0.004f, 0.105f), segments: 6, sides: 3));
        }
    }));

    public static readonly Template Template = new(() =>
    {
        // Scale 0 keeps the dome unseen until SphereShield, which gets this transform, opens it.
        var model = Objects.New("Model").Scaled(0).Holding(
            Part("Skin", Skin, new Material { Translucent = true, CastsShadow = false }),
            Part("Grid", Grid, new Material { Translucent = true, CastsShadow = false }));
        var shield = new SphereShield { Model = model.Transform, ScaleDuration = 0.7f };
        var sphere = Objects.New("Shield").OnLayer(GameLayers.Player).Holding(model)
            .With(new SphereCollider { IsTrigger = true }).As(out shield.Collider)
            .With(new BodyRadius())
            // Its level says how much it really bears.
            .With(new Health { Initial = 1, Maximum = 1, FlashStrength = 0.35f, ShowsNumbers = false })
            .With(new ForceField { KeepsOut = GameLayers.Enemies })
            .With(shield);
        return sphere.With(new HealthFeedbacks
        {
            Hit = sphere.Playing(Sound("shield-hit")),
            Death = sphere.Playing(
                Sound("shield-down"), new CameraShakeFeedback(1),
                Burst(BattleEffects.Shockwave, Colour.Hex(Energy), scale: 1.6f, height: 0.5f),
                Burst(BattleEffects.Bang, Colour.Hex(Energy), scale: 4, height: 2),
                Burst(BattleEffects.Puff, Colour.Hex(0x3A3F5C, 0.85f), scale: 5, height: 1)),
        });
    });

    /// <summary>The ground that the shield covers.</summary>
    public static SceneObject Ground(SphereBase over)
    {
        // With half of UnitsPerScale as its radius, the mark is UnitsPerScale wide at scale 1.
        var mark = new GroundMark
        {
            Radius = GroundVisualUpdater.UnitsPerScale / 2, Inside = 0.12f,
            SharedMaterial = new Material { Tint = Colour.Hex(Energy, 0.8f) },
        };
        // Updater and scaler must share this one mark, as the size passes between them through its
        // material.
        return Objects.New("ShieldGround").With(mark).With(new GroundVisualUpdater { Renderer = mark, SphereBase = over })
            .With(new ScaledByMaterial { Visual = mark });
    }

    /// <summary>
    /// Takes the position as the normal, which holds for a sphere around the origin. Alpha is 0.05
    /// where the surface faces the camera, about 0.15 at a facing of 0.5 and 0.62 at the rim. The
    /// lower limit of 0 gives the whole far side the rim's value.
    /// </summary>
    static Colour Clearness(Vector3 at)
    {
        const float Least = 0.05f, Most = 0.62f;
        float facing = MathF.Max(0, Vector3.Dot(at.Normalized, ToCamera));
        return Colour.White.WithAlpha(Maths.Lerp(Least, Most, MathF.Pow(1 - facing, 2.5f)));
    }

    /// <summary>The renderer knows no masks: the mark itself grows to the scale in its material.</summary>
    sealed class ScaledByMaterial : Script
    {
        const float Sharpness = 6;

        public MaterialVisual Visual = null!;

        /// <summary>
        /// Covers a share of the remaining distance each frame, so a jump in the material's value
        /// shows as smooth growth.
        /// </summary>
        protected override void OnLateFrame(float dt) => Transform.LocalScale = Vector3.Lerp(
            Transform.LocalScale, new(Visual.Material.GetFloat(GroundVisualUpdater.MaskSize)), Maths.Damp(Sharpness, dt));
    }
}
