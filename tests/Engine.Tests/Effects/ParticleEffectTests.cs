/*
 * Checks when particle effects emit, where their particles go and when they end. Made puts an
 * effect on a new object; Play then starts its timed course, while Emit drops a burst at a place
 * at once. Tests advance time with Step or Play(seconds) and read Count, Particles and the shared
 * list ParticleEffect.Running, which holds nothing before the first play and after the last
 * particle is gone.
 */
namespace Engine.Tests;

public class ParticleEffectTests : EngineTest
{
    static ParticleEffect Made(ParticleEffect effect, SceneObject? parent = null) => Objects.New("Effect", parent).Add(effect);

    [Fact]
    public void It_waits_bursts_trickles_plays_out_and_then_costs_nothing()
    {
        var effect = Made(new() { StartDelay = 0.5f, BurstCount = 5, LaterBursts = [new(0.75f, 100)], Rate = 10, Life = 2 });
        Assert.Empty(ParticleEffect.Running);
        effect.Play();
        Play(0.45f);
        Assert.Equal((true, 0), (effect.IsPlaying, effect.Count));
        // Less the delay, 1.05 - 0.5 = 0.55 seconds have run: the burst of 5 and, at 10 a second,
        // 5 more.
        Play(0.6f);
        Assert.Equal(10, effect.Count);
        Play(1);
        // The bursts make 105, which leaves 9 or 10 for the trickle: it has ended after about a
        // second, and no particle has yet reached its life of 2.
        Assert.InRange(effect.Count, 114, 115);
        Play(2);
        Assert.False(effect.IsPlaying);
        Assert.Empty(ParticleEffect.Running);
    }

    [Fact]
    public void Play_stop_and_clear_reach_the_children()
    {
        var parent = Made(new());
        var child = Made(new() { Loops = true, Duration = 0.2f, BurstCount = 1, Life = 9 }, parent.Object);
        parent.Play();
        Play(0.5f);
        parent.Stop();
        Play(0.5f);
        // Loops begin at 0, 0.2 and 0.4 seconds, a burst of one each. The half second after Stop
        // adds none, and a life of 9 keeps the three.
        Assert.Equal(3, child.Count);
        parent.Clear();
        Assert.False(child.IsPlaying);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 5)]
    public void Particles_stay_behind_unless_they_are_local(bool local, float x)
    {
        var effect = Made(new() { BurstCount = 1, LocalSpace = local });
        effect.Object.At(1, 0).Scaled(2);
        effect.Play();
        Step();
        // The step before has already emitted the particle at x = 1, so this move tells whether it
        // stays there or goes along to 5.
        effect.Object.At(5, 0);
        Assert.Equal((new(x, 0, 0), 0.6f), (effect.Particles[0].Position, effect.Particles[0].Size));
    }

    [Fact]
    public void One_effect_pops_anywhere_in_any_colour_and_direction()
    {
        var effect = Made(new() { BurstCount = 20, Shape = EmitterShape.Cone, ConeAngle = 10, StartSpeed = (2, 3) });
        effect.Emit(new(5, 0, 0), Colour.Hex(0xFF0000), direction: Vector3.Right);
        effect.Emit(new(0, 0, 9));
        // Particles lie in the order of their emission: the first 20 belong to the first call, and
        // index 20 begins the second.
        var particles = effect.Particles.ToArray();
        Assert.All(particles[..20], p => Assert.Equal((new(5, 0, 0), Colour.Hex(0xFF0000)), (p.Position, p.Colour)));
        Assert.All(particles[..20], p => Assert.InRange(Vector3.Angle(p.Velocity, Vector3.Right), 0, 10.01f));
        Assert.Equal((new(0, 0, 9), Colour.White), (particles[20].Position, particles[20].Colour));
    }

    [Fact]
    public void A_chunk_bounces_and_comes_to_rest_on_the_ground()
    {
        var effect = Made(new() { BurstCount = 1, Gravity = 20, Bounce = 0.5f, StartSize = 0.4f, Life = 9 });
        effect.Emit(new(0, 2, 0));
        // Falling from 2 to 0.2 under a gravity of 20 gives a speed of about 8.5, and the bounce
        // returns half, 4.2. An upward speed above 3 thus proves a bounce.
        PlayUntil(() => effect.Particles[0].Velocity.Y > 3);
        Play(3);
        // At rest the centre lies half the size, 0.2, above the ground.
        Assert.Equal(0.2f, effect.Particles[0].Position.Y, 0.01f);
    }

    [Fact]
    public void A_chunk_that_is_thrown_up_from_the_ground_is_not_seen_in_it()
    {
        var effect = Made(new() { BurstCount = 1, Lift = 1, Bounce = 0.5f, StartSize = 0.4f, Life = 9 });
        effect.Emit(Vector3.Zero);
        Step();
        // The chunk is emitted at height 0 but lifted to half its size, and the ground must not
        // take its upward speed of 1 for an impact.
        Assert.InRange(effect.Particles[0].Position.Y, 0.2f, 0.25f);
        Assert.Equal(1, effect.Particles[0].Velocity.Y, 0.01f);
    }

    [Fact]
    public void A_stopped_clock_holds_the_world_but_not_an_effect_under_a_canvas()
    {
        var world = Made(new() { BurstCount = 1 });
        var canvas = Objects.New<UiRect>("Canvas").With(new Canvas());
        var onCanvas = Made(new() { BurstCount = 1, StartSpeed = 100, Duration = 0.1f }, canvas);
        Clock.Scale = 0;
        world.Emit(Vector3.Zero);
        onCanvas.Play();
        Play(0.25f);
        // Under a canvas particles stay in its plane, even at a speed of 100.
        Assert.Equal(0, onCanvas.Particles[0].Position.Z);
        Play(0.5f);
        Assert.Equal((true, false), (world.IsPlaying, onCanvas.IsPlaying));
    }

    [Fact]
    public void A_pooled_copy_starts_empty_and_plays_each_time_it_is_activated()
    {
        var copy = Objects.Copy(Made(new() { PlaysWhenActivated = true, BurstCount = 4 }).Object).Require<ParticleEffect>();
        Step();
        copy.Object.Active = false;
        Assert.Equal(0, copy.Count);
        copy.Object.Active = true;
        Step();
        Assert.Equal(4, copy.Count);
    }

    [Fact]
    public void Effects_trails_and_tweens_make_no_garbage_once_warm()
    {
        var effect = Made(new() { PlaysWhenActivated = true, Loops = true, Rate = 200, Gravity = 9, Bounce = 0.3f });
        var trail = effect.Object.Add<Trail>();
        Tweens.Sequence().Append(effect.Transform.TweenX(20, 0.5f)).Call(() => effect.Emit(Vector3.One)).Looped();
        // The first run warms up whatever is allocated once; the second is measured. Its count
        // must not be zero, or the test would pass with nothing drawn.
        Run();
        int drawn = 0;
        Assert.Equal(0, Garbage.Of(() => drawn = Run()));
        Assert.NotEqual(0, drawn);

        int Run()
        {
            int count = 0;
            for (int i = 0; i < 120; i++)
            {
                Step();
                count += effect.Particles.Length + trail.Points.Length;
            }
            return count;
        }
    }
}
