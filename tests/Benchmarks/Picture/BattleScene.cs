/*
 * Build sets up camera, scenery, hero, enemies, shots, gems, ground marks and a light in turn, and
 * AddEffects adds looping particles and a circling trail. Places drawn by chance come from one
 * generator that is seeded afresh on each call. The order of the draws is therefore part of the
 * picture: an extra call of Between shifts everything placed after it.
 */
using Content;

namespace Benchmarks;

/// <summary>A robot in a forest with spiders closing in, shots in the air and pickups on the ground.</summary>
static class BattleScene
{
    static readonly Vector3 Hero = new(0, 0, -2);

    /// <summary>Its own, so that every run measures the same picture.</summary>
    static Random chance = new(0);

    public static void Build(int enemies, int shots)
    {
        chance = new(0);
        Objects.New("Camera").With(new Camera()).At(0, 17, -10.5f).Transform.LookAt(new(0, 0, 0.6f));
        Scenery.Build(ForestPlace.Noon, new(6.5f, 10));
        Place(Objects.New("Hero").Holding(RockyModel.Build()), Hero, -14);

        for (int i = 0; i < enemies; i++)
        {
            // A ring squeezed sideways: at most about 6.1 to the left or right, but up to 9.4
            // ahead or behind.
            var at = Vector3.FromYaw(Between(0, 360)) * Between(4.4f, 9.4f) * new Vector3(0.65f, 0, 1);
            var spider = Place(SpiderModel.Build(Coat.Forest), at, (Hero - at).Yaw);
            // One spider in sixteen, numbers 1, 17, 33 and so on, is shown in the flash of a hit.
            if (i % 16 != 1) continue;
            foreach (var part in spider.AllInChildren<MeshView>()) part.Material.Flash = 0.8f;
        }

        var shot = new MeshBuilder().Ball(Paint.Glowing(0xFFE27A), default, new(0.26f, 0.26f, 0.7f), segments: 6).Build();
        for (int i = 0; i < shots; i++)
        {
            // The division is between integers, so each seven shots form a row in one direction,
            // and the next row turns by 25 degrees. Shot 9 flies at yaw 10, and as the third of
            // its row it is 1.5 + 2 * 1.5 = 4.5 out.
            float yaw = -15 + i / 7 * 25;
            Place(Rig.Part("Shot", shot), Hero + new Vector3(-1, 1.2f, 0) + Vector3.FromYaw(yaw) * (1.5f + i % 7 * 1.5f), yaw);
        }

        var gem = new MeshBuilder().Block(Paint.Glowing(0x59F0A8), default, new(0.28f), new(45, 0, 35)).Build();
        for (int i = 0; i < 9; i++) Place(Rig.Part("Gem", gem), new(Between(-4f, 4), 0.4f, Between(-5f, 4)), i * 40);

        Mark(new GroundMark { Radius = 1.6f }).At(2, 0, 2.5f);
        Mark(new GroundMark { Shape = MarkShape.Arc, Radius = 2.5f }).At(-0.5f, 0, 4).Turned(0, -20, 0);
        Mark(new GroundMark { Shape = MarkShape.Strip, Length = 3 }).At(-2.4f, 0, -3).Turned(0, 20, 0);
        Objects.New("Muzzle").With(new Light { Colour = Colour.Hex(0xFFC060), Intensity = 0.5f, Range = 3 }).At(-1.3f, 1.2f, -0.8f);
        AddEffects();
    }

    static void AddEffects()
    {
        Emit(new() { Look = ParticleLook.Glow, StartSize = 1.6f, StartSpeed = 1, Colour = Colour.Hex(0xFF7A28), Rate = 6 });
        Emit(new() { Look = ParticleLook.Spark, StartSize = 0.12f, StartSpeed = 5, Stretch = 0.08f, Rate = 30 });
        Emit(new() { Look = ParticleLook.Ring, Flat = true, StartSize = 3, Colour = Colour.Hex(0xFFF0C0), Rate = 2 });
        Emit(new() { Look = ParticleLook.Smoke, StartSize = 0.7f, StartSpeed = 2, Lift = 3, Colour = Colour.Hex(0xD8D8E4), Rate = 8 });
        Emit(new() { Look = ParticleLook.Chunk, StartSpeed = 4, Spin = 400, Bounce = 0.4f, Colour = Colour.Hex(0xE2474B), Rate = 12 });

        // The blade is a child two units off the axis, so turning the parent sweeps it round the
        // hero once a second. Its trail of 0.4 seconds then covers about 144 degrees.
        var orbit = Objects.New("Orbit").With(new Spinner()).At(Hero.X, 1, Hero.Z);
        Objects.New("Blade", orbit).At(2, 0).With(new Trail { Life = 0.4f, Width = 0.4f, Colour = Colour.Hex(0x59C8FF) });

        static void Emit(ParticleEffect effect)
        {
            // Looping from the start keeps each effect in the picture, whichever frame is
            // measured.
            effect.Loops = effect.PlaysWhenActivated = true;
            Objects.New("Blast").At(-1.2f, 0.3f, -5.3f).With(effect);
        }
    }

    static float Between(float least, float most) => float.Lerp(least, most, chance.NextSingle());

    static SceneObject Place(SceneObject thing, Vector3 at, float yaw) => thing.At(at.X, at.Y, at.Z).Turned(0, yaw, 0);

    static SceneObject Mark(GroundMark mark)
    {
        mark.Material = new() { Tint = Colour.Hex(0xFF4A32), Fill = 0.6f };
        return Objects.New("Mark").With(mark);
    }

    sealed class Spinner : Script
    {
        protected override void OnFrame(float dt) => Transform.Rotate(new(0, 360 * dt, 0));
    }
}
