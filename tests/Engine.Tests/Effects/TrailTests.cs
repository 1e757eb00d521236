/*
 * Checks the line a trail draws behind a moving object, from its newest point, Points[0], to its
 * oldest, Points[^1].
 */
namespace Engine.Tests;

public class TrailTests : EngineTest
{
    readonly Trail trail = Objects.New("Shot").Add(new Trail { Life = 0.5f, Width = 2, WidthFactor = 0.5f });

    void Fly(float seconds)
    {
        trail.Transform.TweenX(trail.Transform.Position.X + 10 * seconds, seconds).Eased(Ease.Linear);
        // The extra frame lets the tween reach its end.
        Play(seconds + FrameTime);
    }

    [Fact]
    public void It_tapers_over_the_way_of_its_life_and_vanishes_when_the_object_rests()
    {
        Fly(2);
        Assert.Equal(new TrailPoint(new(20, 0, 0), 1, Colour.White), trail.Points[0]);
        // At 10 units a second a life of 0.5 leaves a tail 5 behind the head at 20.
        Assert.Equal(15, trail.Points[^1].Position.X, 0.01f);
        Assert.Equal(0, trail.Points[^1].Width, 0.01f);
        Play(0.6f);
        Assert.Equal(0, trail.Points.Length);
    }

    [Fact]
    public void A_pooled_object_draws_no_line_from_where_it_last_was()
    {
        Fly(1);
        trail.Object.Active = false;
        trail.Object.At(100, 0).Active = true;
        Fly(0.2f);
        // The flight of 0.2 seconds is shorter than the trail's life, so the oldest point is still
        // where the object was activated again.
        Assert.Equal(100, trail.Points[^1].Position.X);
        Assert.Single(Trail.Running);
    }
}
