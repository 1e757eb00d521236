using System.Runtime.InteropServices;

namespace Corvalt;

/// <summary>Draws all particles of the world: chunks and balls as solid meshes, the rest with light on top of smoke.</summary>
sealed class ParticlePass(Device device, MeshBatches batches) : IDisposable
{
    /// <summary>Keeps a level particle clear of the ground and its marks.</summary>
    const float LowestFlat = 0.06f;

    static readonly Mesh Chunk = new MeshBuilder().Block(Colour.White, default, new(0.9f, 0.7f, 0.8f), taper: 0.6f).Build();
    static readonly Mesh Ball = new MeshBuilder().Ball(new Paint(Colour.White, Glow: 0.3f), default, Vector3.One, segments: 7).Build();

    readonly Shader shader = new(device.Gl, "Particle");
    readonly Geometry square = Geometry.Square(device);
    readonly List<Instance> stains = [], smoke = [], lights = [];

    public void Gather(in View view)
    {
        stains.Clear();
        smoke.Clear();
        lights.Clear();
        var facing = view.Camera.Transform.Rotation;
        for (int i = 0; i < ParticleEffect.Running.Count; i++)
        {
            var effect = ParticleEffect.Running[i];
            if (effect.IsOnCanvas) continue;
            var sprites = effect.Look switch { ParticleLook.Stain => stains, ParticleLook.Smoke => smoke, _ => lights };
            foreach (ref readonly var particle in effect.Particles)
            {
                if (effect.Look == ParticleLook.Chunk) AddSolid(Chunk, particle, effect.Outlined);
                else if (effect.Look == ParticleLook.Ball) AddSolid(Ball, particle, effect.Outlined);
                else sprites.Add(effect.Look == ParticleLook.Stain ? StainOf(particle) : SpriteOf(particle, effect, view.Eye, facing));
            }
        }
    }

    /// <summary>What the ground remembers lies below all that weapons and enemies put on it.</summary>
    public void DrawStains(in View view)
    {
        if (stains.Count > 0) Draw(view, stains);
    }

    public void Draw(in View view)
    {
        smoke.AddRange(lights);
        Draw(view, smoke);
    }

    public void Dispose()
    {
        shader.Dispose();
        square.Dispose();
    }

    void Draw(in View view, List<Instance> sprites)
    {
        view.Use(shader);
        device.Draw(square, square.IndexCount, CollectionsMarshal.AsSpan(sprites));
    }

    // A star is turned by the shader and the rest are round, so only stretched sparks and flames need a direction.
    static Instance SpriteOf(in Particle particle, ParticleEffect effect, Vector3 eye, Quaternion facing)
    {
        float radius = particle.Size / 2;
        var (right, up) = effect.Flat ? (Vector3.Right, Vector3.Forward) : (facing * Vector3.Right, facing * Vector3.Up);
        var normal = Vector3.Cross(right, up);
        var streak = (particle.Velocity - normal * Vector3.Dot(particle.Velocity, normal)) * effect.Stretch / 2;
        if (effect.Look is ParticleLook.Spark or ParticleLook.Flame && streak.Normalized is var along && along != Vector3.Zero)
            (right, up) = (along, Vector3.Cross(normal, along));
        else streak = default;

        // Nearer by its radius and smaller to match, it looks the same but is not cut by the ground it sits on.
        float nearer = effect.Flat ? 1 : MathF.Max(0.5f, 1 - radius / MathF.Max(Vector3.Distance(eye, particle.Position), 0.01f));
        var centre = Vector3.Lerp(eye, particle.Position, nearer);
        if (effect.Flat) centre.Y = MathF.Max(centre.Y, LowestFlat);
        return new(
            new(centre, 0), new((right * radius + streak) * nearer, 0), new(up * radius * nearer, 0),
            particle.Colour, new((int)effect.Look, particle.Angle * Maths.ToRadians, radius, 0));
    }

    static Instance StainOf(in Particle particle)
    {
        var right = Vector3.FromYaw(particle.Angle) * (particle.Size / 2);
        return new(
            new(particle.Position with { Y = LowestFlat }, 0), new(right, 0), new(-right.Z, 0, right.X, 0),
            particle.Colour, new((int)ParticleLook.Stain, 0, particle.Size / 2, 0));
    }

    // A solid cannot fade, so it shrinks instead.
    void AddSolid(Mesh mesh, in Particle particle, bool outlined)
    {
        var world = Matrix4x4.CreateScale(particle.Size * particle.Colour.A)
            * Matrix4x4.CreateFromQuaternion(Quaternion.Around(particle.Axis, particle.Angle));
        world.Translation = particle.Position;
        var (batch, instance) = (batches.For(mesh, world), Instance.At(world, particle.Colour, default));
        batch.Lit.Add(instance);
        if (outlined) batch.Outlined.Add(instance);
    }
}
