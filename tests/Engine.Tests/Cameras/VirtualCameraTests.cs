/*
 * Checks how virtual cameras steer the real one: which of them wins, how the picture blends, and
 * how framing, margins, lag and shake place it. A test builds views with At, which cuts at once,
 * or Following, which frames the hero, lets frames pass with Step or Play, and then reads the
 * camera. A change reaches the camera in a frame, so a Step has to come before a reading.
 */
namespace Engine.Tests;

public class VirtualCameraTests : EngineTest
{
    readonly Camera camera = Objects.New("Camera").Add<Camera>();
    readonly Transform hero = Objects.New("Hero").At(3, 0, 4).Transform;

    float X => camera.Transform.Position.X;

    [Fact]
    public void The_highest_priority_wins_and_on_a_tie_the_latest()
    {
        var (first, second, _) = (At(1, priority: 10), At(2, priority: 10), At(3, priority: 5));
        Step();
        Assert.Equal(2, X);

        // Setting the priority away and back makes the first view the latest of the two with 10,
        // so it takes over from the second.
        first.Priority = 0;
        first.Priority = 10;
        Step();
        Assert.Equal(1, X);

        first.Enabled = second.Object.Active = false;
        Step();
        Assert.Equal(3, X);
    }

    /// <summary>
    /// The area reaches 50 to each side of the origin, so the hero stands in a corner. One corner
    /// shows at the margins themselves, 0.1 and 0.2, the opposite one at 1 - 0.1 = 0.9 across and 1
    /// - 0.3 = 0.7 up.
    /// </summary>
    [Theory, InlineData(-50, -50, 0.1f, 0.2f), InlineData(50, 50, 0.9f, 0.7f)]
    public void A_confined_one_shows_a_target_in_the_corner_of_its_area_at_the_margins(float x, float z, float across, float up)
    {
        var confiner = new Confiner { Area = new(default, new(100)), Sides = 0.1f, Top = 0.3f, Bottom = 0.2f };
        Objects.New("Follower").Turned(60, 0, 0).With(new Framing()).With(confiner).With(new VirtualCamera { FollowTarget = hero });
        hero.Position = new(x, 0, z);
        Step();
        Assert.InRange(Vector2.Distance(new(across, up), camera.WorldToViewport(hero.Position).XY), 0, 0.001f);

        // An area just 2 wide cannot hold the view, so the camera centres on it, at x + 1, and not
        // on the hero at x.
        confiner.Area = new(new(x + 1, 0, z), new(2));
        Step();
        Assert.Equal(x + 1, X, tolerance: 0.001);
    }

    [Fact]
    public void It_blends_while_time_stands_still_and_turns_back_without_a_jump()
    {
        At(0, priority: 1).BlendTime = 1;
        // Blends run on real time: with the scale at zero, half of the one second still leads from
        // 0 to 5.
        Clock.Scale = 0;
        Step();
        var boss = At(10, priority: 2);
        boss.BlendTime = 1;
        Play(0.5f);
        Assert.Equal(5, X, 0.1f);

        Objects.Destroy(boss.Object);
        Step(2);
        Assert.Equal(5, X, 0.4f);
        Play(1);
        Assert.Equal(0, X);
    }

    [Theory]
    [InlineData(1f / 30)]
    [InlineData(1f / 120)]
    public void It_starts_on_its_target_and_lags_alike_at_any_frame_rate(float frameTime)
    {
        var follower = Following();
        follower.Lag = 0.5f;
        Step();
        Assert.Equal(20, Vector3.Distance(camera.Transform.Position, hero.Position), 1e-3f);
        Assert.Equal(3, X, 1e-3f);

        // After one lag of 0.5 seconds 1 - 1/e = 0.632 of the way is made, 6.32 of the 10, whether
        // in 15 frames or in 60.
        follower.LookAhead = new(10, 0, 0);
        Play(0.5f, frameTime);
        Assert.Equal(3 + 6.32f, X, 0.01f);
    }

    [Fact]
    public void A_new_field_of_view_does_not_make_the_picture_jump()
    {
        var follower = Following();
        (follower.Lag, follower.FieldOfView) = (0.5f, 40);
        Step();
        Assert.Equal(40, camera.FieldOfView, 1e-3f);

        follower.FieldOfView = 50;
        Step();
        Assert.InRange(camera.FieldOfView, 40.1f, 41);
        Play(5);
        Assert.Equal(50, camera.FieldOfView, 0.01f);
    }

    [Theory]
    [InlineData(0.5f, 0.65f, 540, true)]
    [InlineData(0.2f, 0.3f, 1600, true)]
    [InlineData(0.8f, 0.9f, 1600, false)]
    public void A_composer_measures_from_the_left_and_the_top(float x, float y, int width, bool framed)
    {
        Screen.Resize(width, 960);
        var follower = Following();
        follower.WideZoom = 1.4f;
        follower.Object.With(new Composer { ScreenX = x, ScreenY = y }).Require<Framing>().Enabled = framed;
        follower.ForcePosition(new(1, 5, -9));
        Step(2);

        Assert.True(Vector2.Distance(new(x, 1 - y), camera.WorldToViewport(hero.Position).XY) < 1e-3f);
        Assert.Equal(0, camera.Transform.Right.Y, 1e-4f);
        // With Framing off the composer may turn the camera but not move it, so the forced
        // position has to hold.
        Assert.Equal(!framed, camera.Transform.Position == new Vector3(1, 5, -9));
    }

    [Fact]
    public void It_stays_where_it_was_when_its_target_is_destroyed()
    {
        Following();
        Step();
        var before = camera.Transform.Position;
        hero.Position = default;
        Objects.DestroyNow(hero.Object);
        Step();

        Assert.Equal(before, camera.Transform.Position);
    }

    [Fact]
    public void A_shake_follows_its_size_however_many_come_at_once_and_dies_away()
    {
        At(0, priority: 1);
        Assert.True(Throw(1) > 3 * Throw(0.2f));
        // Exact equality means that shakes do not add up, and that one of a given size runs the
        // same course again.
        Assert.Equal(Throw(0.2f), Throw(0.2f, times: 5));
        Assert.Equal(Vector3.Zero, camera.Transform.Position);

        float Throw(float size, int times = 1)
        {
            for (int i = 0; i < times; i++) CameraShake.Add(size);
            // Max runs the 60 frames as it enumerates. The view stands at the origin, so the
            // camera's distance from there is the throw.
            return Enumerable.Range(0, 60).Max(_ =>
            {
                Step();
                return camera.Transform.Position.Length();
            });
        }
    }

    static VirtualCamera At(float x, int priority) =>
        Objects.New("View").At(x, 0).With(new VirtualCamera { Priority = priority, BlendTime = 0 }).Require<VirtualCamera>();

    VirtualCamera Following() =>
        Objects.New("View").Turned(40, 0, 0).With(new Framing()).With(new VirtualCamera { FollowTarget = hero }).Require<VirtualCamera>();
}
