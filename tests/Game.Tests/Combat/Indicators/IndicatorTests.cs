/*
 * Checks the marks that warn of attacks, the aim ring, a flickering lamp and the trail toggle.
 * Indicators are given a time to fill, the clock is run part of the way, and sizes are compared
 * with the share of time that has passed. A second, longer run shows what happens at the end: the
 * circle vanishes, while the arrows and the arc stay full.
 */
using ActionKit;

namespace Game.Tests;

public class IndicatorTests : SpotTest
{
    [Fact]
    public void A_circle_fills_in_its_time_leaves_soon_after_and_starts_empty_again()
    {
        var circle = Objects.Build(() => Objects.New("Circle")
            .With(new GroundMark()).As(out GroundMark mark).With(new PooledObject()).As(out PooledObject life)
            .With(new CircularPoolableIndicatorDecal { CircleRegion = mark, MaxSize = 3, PoolableObject = life }));
        circle.Require<IFillableIndicator>().SetTimeToFill(2);
        // The variables in the builder exist only inside the lambda, so the mark is looked up on
        // the built object.
        var region = circle.Require<GroundMark>();

        Play(1);
        // One of two seconds has passed, so the radius is half of 3.
        Assert.Equal(1.5f, region.Radius, 0.001f);
        Play(1.25f);
        // At 2.25 s the circle is full and still shown; by 2.35 s it is gone, so it lingers for
        // between 0.25 and 0.35 s.
        Assert.Equal((3, true), (region.Radius, circle.Active));
        Play(0.1f);
        Assert.False(circle.Active);
        circle.Active = true;
        // No frame runs after activation, so the radius must be reset by the activation itself;
        // otherwise a reused circle would show full at first.
        Assert.Equal(0, region.Radius);
    }

    [Fact]
    public void A_dash_arrow_runs_to_its_end_and_stays()
    {
        var (head, body) = (Objects.New("Head").Add(new GroundMark { Width = 1.5f }), Objects.New("Body").Add<GroundMark>());
        Objects.New("Arrow").Add(new DashArrow { ArrowHead = head, ArrowBody = body }).UpdateDashValues(8, 0.5f);

        Play(0.25f);
        // Half of the 0.5 s has passed, so the head is at half of 8.
        Assert.Equal(4, head.Transform.LocalPosition.Z, 0.001f);
        Play(1);
        Assert.Equal((8, 1), (head.Transform.LocalPosition.Z, body.Material.Fill));
        // The body takes its width from the head, and its pivot lies at half its length, 8 / 2 =
        // 4.
        Assert.Equal((1.5f, 8, 4), (body.Width, body.Length, body.Pivot.Y));
    }

    [Fact]
    public void An_arc_and_an_authored_arrow_fill_together_and_stay_full()
    {
        var arc = Objects.New("Arc").Add(new GroundMark { Shape = MarkShape.Arc });
        arc.Object.Add(new ArcIndicatorDecal { ArcRegionProjector = arc, TimeToFill = 0.7f, MaxRadius = 3 });
        var (head, body) = (Objects.New("Head").Add(new GroundMark { HalfSize = 1 }), Objects.New("Body").Add<GroundMark>());
        Objects.New("Arrow").Add(new FixedDashArrow { ArrowHead = head, ArrowBody = body, Length = 4, TimeToCharge = 0.7f });
        // Read before any frame: the arc begins empty, and the head begins at 0.5 and not at 0. It
        // travels 8 from there and ends at 8.5.
        Assert.Equal((0, 0.5f), (arc.Radius, head.Transform.LocalPosition.Z));

        Play(0.35f);
        Assert.Equal(1.5f, arc.Radius, 0.001f);
        Play(1);
        Assert.Equal((3, 8.5f, 1), (arc.Radius, head.Transform.LocalPosition.Z, body.Material.Fill));
    }

    [Fact]
    public void The_aim_ring_follows_the_radius_only_while_enabled()
    {
        var aim = Cast.Spawn(() => Cast.Player().With(new CharacterAutoAim())).Require<CharacterAutoAim>();
        var indicator = Objects.New("Indicator").Holding(Objects.New("Ring").With(new TargetIndicator()).As(out TargetIndicator ring));
        var wrapper = indicator.Add<AimIndicatorWrapper>();
        wrapper.Initialize(indicator, aim, multiplier: 0.5f);

        aim.Radius = 5;
        wrapper.Enabled = false;
        aim.Radius = 7;

        // No frame is stepped, so the ring must take the radius at the moment it changes. It keeps
        // the 5 set while enabled, and its mark shows 5 × 0.5 = 2.5.
        Assert.Equal((5, 2.5f), (ring.RadialSize, ring.Require<GroundMark>().Radius));
    }

    [Fact]
    public void A_flickering_light_wavers_below_its_own_intensity()
    {
        var light = Objects.New("Lamp").With(new Light { Intensity = 2 }).With(new LightFlicker()).Require<Light>();
        HashSet<float> seen = [];
        // The intensity is added in the loop's iterator, so it is read after each Step. The set
        // drops repeated values, which is why its count below measures how much the light varies.
        for (int i = 0; i < 60; i++, seen.Add(light.Intensity)) Step();

        Assert.All(seen, intensity => Assert.InRange(intensity, 1.5f, 2));
        Assert.True(seen.Count > 30);
    }

    [Fact]
    public void Trails_and_particles_begin_switched_off_and_follow_their_toggle()
    {
        // Both are created outside the builder so that the test can inspect them. The particles
        // ask to play when activated, yet must stay silent until the toggle is enabled.
        var (trail, sparks) = (new Trail(), new ParticleEffect { Rate = 60, Loops = true, PlaysWhenActivated = true });
        var toggle = Objects.Build(() => Objects.New("Exhaust").With(new TrailToggle())
            .Holding(Objects.New("Jet").With(trail).With(sparks))).Require<TrailToggle>();
        Play(0.2f);
        Assert.Equal((false, 0), (trail.Enabled, sparks.Count));

        toggle.Enable();
        Play(0.2f);
        Assert.True(trail.Enabled && sparks.Count > 0);
        toggle.Disable();
        Assert.Equal((false, false), (trail.Enabled, sparks.IsPlaying));
    }
}
