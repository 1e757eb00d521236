namespace Benchmarks;

/// <summary>A robot in a forest with spiders closing in, shots in the air and pickups on the ground.</summary>
static class BattleScene
{
    const uint Blue = 0x2F7FE8, Slate = 0x2A3350;

    static readonly Vector3 Hero = new(0, 0, -2);

    /// <summary>Its own, so that every run measures the same picture.</summary>
    static Random chance = new(0);

    public static void Build(int enemies, int shots)
    {
        chance = new(0);
        Objects.New("Air").With(new Atmosphere { Sky = Colour.Hex(0x78BE6E) });
        Objects.New("Camera").With(new Camera()).At(0, 17, -10.5f).Transform.LookAt(new(0, 0, 0.6f));
        PlantForest();
        Show(Robot(), Hero, -14);

        var spider = Spider();
        for (int i = 0; i < enemies; i++)
        {
            var at = Vector3.FromYaw(Between(0f, 360)) * Between(4.4f, 9.4f) * new Vector3(0.8f, 0, 1);
            Show(spider, at, (Hero - at).Yaw).Material.Flash = i % 16 == 1 ? 0.8f : 0;
        }

        var shot = new MeshBuilder().Ball(Paint.Glowing(0xFFE27A), default, new(0.26f, 0.26f, 0.7f), segments: 6).Build();
        for (int i = 0; i < shots; i++)
        {
            float yaw = -15 + i / 7 * 25;
            Show(shot, Hero + new Vector3(-1, 1.2f, 0) + Vector3.FromYaw(yaw) * (1.5f + i % 7 * 1.5f), yaw);
        }

        var gem = new MeshBuilder().Block(Paint.Glowing(0x59F0A8), default, new(0.28f), new(45, 0, 35)).Build();
        for (int i = 0; i < 9; i++) Show(gem, new(Between(-4f, 4), 0.4f, Between(-5f, 4)), i * 40);

        Mark(new GroundMark { Radius = 1.6f }).At(2, 0, 2.5f);
        Mark(new GroundMark { Shape = MarkShape.Arc, Radius = 2.5f }).At(-0.5f, 0, 4).Turned(0, -20, 0);
        Mark(new GroundMark { Shape = MarkShape.Strip, Length = 3 }).At(-2.4f, 0, -3).Turned(0, 20, 0);
        Objects.New("Muzzle").With(new Light { Colour = Colour.Hex(0xFFC060), Intensity = 0.5f, Range = 3 }).At(-1.3f, 1.2f, -0.8f);
        AddEffects();
    }

    static void AddEffects()
    {
        Emit(new() { Look = ParticleLook.Glow, StartSize = 1.6f, StartSpeed = 1, Colour = Colour.Hex(0xFF7A28), Rate = 6 });
        Emit(new() { Look = ParticleLook.Spark, StartSize = 0.12f, StartSpeed = 5, Stretch = 0.08f, Colour = Colour.Hex(0xFFD24A), Rate = 30 });
        Emit(new() { Look = ParticleLook.Ring, Flat = true, StartSize = 3, Colour = Colour.Hex(0xFFF0C0), Rate = 2 });
        Emit(new() { Look = ParticleLook.Smoke, StartSize = 0.7f, StartSpeed = 2, Lift = 3, Colour = Colour.Hex(0xD8D8E4), Rate = 8 });
        Emit(new() { Look = ParticleLook.Chunk, StartSpeed = 4, Spin = 400, Bounce = 0.4f, Colour = Colour.Hex(0xE2474B), Rate = 12 });

        var orbit = Objects.New("Orbit").With(new Spinner()).At(Hero.X, 1, Hero.Z);
        Objects.New("Blade", orbit).At(2, 0).With(new Trail { Life = 0.4f, Width = 0.4f, Colour = Colour.Hex(0x59C8FF) });

        static void Emit(ParticleEffect effect)
        {
            effect.Loops = effect.PlaysWhenActivated = true;
            Objects.New("Blast").At(-1.2f, 0.3f, -5.3f).With(effect);
        }
    }

    static float Between(float least, float most) => float.Lerp(least, most, chance.NextSingle());

    static MeshView Show(Mesh mesh, Vector3 at, float yaw, float size = 1) =>
        Objects.New("Thing").With(new MeshView { Mesh = mesh }).At(at.X, at.Y, at.Z).Turned(0, yaw, 0).Scaled(size).Require<MeshView>();

    static SceneObject Mark(GroundMark mark)
    {
        mark.Material = new() { Tint = Colour.Hex(0xFF4A32), Fill = 0.6f };
        return Objects.New("Mark").With(mark);
    }

    static void PlantForest()
    {
        var ground = new MeshBuilder();
        for (int x = -13; x <= 13; x++)
            for (int z = -7; z <= 9; z++) ground.Quad((x + z) % 2 == 0 ? 0x8FCE6Cu : 0x86C463u, new(x * 2, 0, z * 2), new(2));
        Show(ground.Build(), default, 0);

        var fir = new MeshBuilder()
            .Cylinder(0x6B4A35, new(0, 0.45f, 0), new(0.4f, 0.9f, 0.4f), segments: 6)
            .Cone(0x2F8F5B, new(0, 1.45f, 0), new(2.2f, 1.5f, 2.2f))
            .Cone(0x3AA868, new(0, 2.2f, 0), new(1.7f, 1.4f, 1.7f))
            .Cone(0x4FC27A, new(0, 2.9f, 0), new(1.1f, 1.2f, 1.1f)).Build();
        for (int i = 0; i < 26; i++)
            Show(fir, Vector3.FromYaw(i * 137) * Between(8.8f, 14.8f) * new Vector3(0.75f, 0, 1.2f), i * 57, Between(0.8f, 1.4f));

        var rock = new MeshBuilder().Box(0x8D93A6, default, new(0.7f, 0.5f, 0.6f), new(12, 0, 6), bevel: 0.1f, faceted: true).Build();
        for (int i = 0; i < 12; i++) Show(rock, new(Between(-6f, 6), 0.1f, Between(-8f, 10)), i * 57);
    }

    static Mesh Robot()
    {
        var (m, light) = (new MeshBuilder(), Paint.Glowing(0x7DF3FF));
        return m.Mirrored(() => m
                .Box(Slate, new(0.42f, 0.55f, 0), new(0.3f, 0.7f, 0.34f))
                .Box(Blue, new(0.42f, 0.17f, 0.08f), new(0.42f, 0.34f, 0.74f))
                .Box(Blue, new(0.98f, 1.55f, 0.02f), new(0.46f, 0.5f, 0.62f))
                .Cylinder(Slate, new(1, 1.22f, 0.57f), new(0.36f, 0.95f, 0.36f), new(90, 0, 0))
                .Cylinder(light, new(1, 1.22f, 1.06f), new(0.24f, 0.12f, 0.24f), new(90, 0, 0)))
            .Box(Slate, new(0, 0.98f, 0), new(0.72f, 0.3f, 0.5f))
            .Box(Blue, new(0, 1.45f, 0), new(1.35f, 0.85f, 0.95f), bevel: 0.12f)
            .Box(Slate, new(0, 1.45f, 0.46f), new(0.7f, 0.4f, 0.16f))
            .Block(light, new(0, 1.45f, 0.55f), new(0.42f, 0.16f, 0.06f))
            .Box(Blue, new(0, 2.06f, 0.06f), new(0.66f, 0.42f, 0.62f))
            .Block(light, new(0, 2.08f, 0.38f), new(0.48f, 0.13f, 0.06f))
            .Box(Slate, new(0, 1.5f, -0.58f), new(0.9f, 0.6f, 0.34f)).Build();
    }

    static Mesh Spider()
    {
        var m = new MeshBuilder();
        return m.Ball(0xE2474B, new(0, 0.5f, -0.22f), new(0.95f, 0.75f, 1))
            .Ball(0xE2474B, new(0, 0.45f, 0.42f), new(0.6f, 0.5f, 0.55f), segments: 8)
            .Mirrored(() =>
            {
                m.Block(Paint.Glowing(0xFFF06A), new(0.14f, 0.55f, 0.64f), new(0.12f));
                for (int i = -1; i <= 1; i++) m.Block(0x3B2F45, new(0.55f, 0.25f, i * 0.36f), new(0.6f, 0.1f, 0.1f), new(0, i * -20, -28));
            }).Build();
    }

    sealed class Spinner : Script
    {
        protected override void OnFrame(float dt) => Transform.Rotate(new(0, 360 * dt, 0));
    }
}
