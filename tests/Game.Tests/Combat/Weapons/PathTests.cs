/*
 * Checks path followers without any weapon: a bare beam object is led from the origin, and its
 * place is compared at chosen times. The count of end events tells a finished path from a
 * cancelled one.
 */
namespace Game.Tests;

public sealed class PathTests : EngineTest
{
    readonly SceneObject beam = Objects.New("Beam");
    int ends;

    [Fact]
    public void A_spiral_winds_outwards_and_ends_once()
    {
        Follow(new SpiralPathFollower { TimeToPass = 3 }, CancellationToken.None);
        // Half the time brings half a turn at half the final distance of 10, hence Z = -5.
        Play(1.5f);
        At(0, -5);
        Play(1.6f);
        At(0, 10);
        Assert.Equal((1, false), (ends, beam.Active));
    }

    [Fact]
    public void A_zigzag_swings_across_its_start_point()
    {
        Follow(new ZigZagPathFollower { PeriodLength = 2, Amplitude = 1, TimeOnOneLine = 1 }, CancellationToken.None);
        // Holds before any frame has played, so starting a path already places its target.
        At(-0.5f, 0.5f);
        Play(1);
        At(0.5f, -0.5f);
        Play(1);
        At(-0.5f, -1.5f);
    }

    [Fact]
    public void A_cancelled_path_stops_where_it_is_and_does_not_end()
    {
        using var run = new CancellationTokenSource();
        Follow(new SpiralPathFollower { TimeToPass = 3 }, run.Token);
        Play(1.5f);
        run.Cancel();
        Play(2);
        At(0, -5);
        Assert.Equal(0, ends);
    }

    void Follow(PathFollower path, CancellationToken token)
    {
        path.SetTarget(new MovableSceneObject(beam));
        // Subscribed before the start, so that an end raised at once would still be counted.
        path.OnPathFollowEnd.Add(() => ends++);
        path.StartFollowPath(Vector3.Zero, token).Forget();
    }

    void At(float x, float z) => Assert.InRange(Vector3.Distance(new(x, 0, z), beam.Transform.Position), 0, 0.02f);
}
