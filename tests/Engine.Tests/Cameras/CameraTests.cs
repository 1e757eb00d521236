/*
 * Checks a camera that looks down from above, with the engine's own screen and random numbers. The
 * projections between world, viewport and screen are compared with one another, with the matrices
 * and with the six planes, so that an error in one of them shows as a disagreement. The other
 * tests cover narrow windows and the choice of the main camera.
 */
namespace Engine.Tests;

public class CameraTests : EngineTest
{
    readonly Camera camera = Objects.New("Camera").At(0, 17, -10).Turned(57, 0, 0).Add<Camera>();

    [Fact]
    public void Seen_from_above_x_runs_right_and_z_up_the_screen()
    {
        var origin = camera.WorldToScreen(Vector3.Zero);

        Assert.True(camera.WorldToScreen(Vector3.Right).X > origin.X);
        Assert.True(camera.WorldToScreen(Vector3.Forward).Y > origin.Y);
        // Z of a projected point is its distance in depth, and it is negative behind the camera,
        // as for the last point.
        Assert.True(camera.WorldToScreen(Vector3.Forward).Z > origin.Z);
        Assert.True(camera.WorldToViewport(new(0, 30, -20)).Z < 0);
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(1600, 900)]
    [InlineData(300, 1000)]
    public void Matrices_projections_and_planes_agree(int width, int height)
    {
        Screen.Resize(width, height);
        // Turned about all three axes, so that no swapped axis or sign goes unnoticed.
        camera.Transform.Euler = new(40, 25, 10);
        var planes = new Plane[6];
        camera.Planes(planes);

        for (int i = 0; i < 200; i++)
        {
            // Reaches half a screen beyond each edge, so points fall on both sides of the planes.
            var point = camera.ViewportToWorld(new(Rand.Range(-0.5f, 1.5f), Rand.Range(-0.5f, 1.5f), Rand.Range(5f, 300)));
            var seen = camera.WorldToViewport(point);
            var clip = Vector4.Transform(point, camera.ViewFrom(Vector3.Zero) * camera.Projection);

            // Divided by W, clip space runs from -1 to 1; halving and adding 0.5 turns it into the
            // viewport's 0 to 1.
            Assert.True(Vector2.Distance(seen.XY, clip.AsVector2() / clip.W / 2 + new Vector2(0.5f)) < 1e-4f);
            Assert.True(Vector3.Distance(point, camera.ScreenToWorld(camera.WorldToScreen(point))) < 0.01f);
            // The order must be that of the planes: left, right, bottom, top, near, far. Depth
            // runs from -W to W, and zero or more means inside.
            bool[] inside = [seen.X >= 0, seen.X <= 1, seen.Y >= 0, seen.Y <= 1, clip.Z >= -clip.W, clip.Z <= clip.W];
            Assert.Equal(inside, planes.Select(plane => Plane.DotCoordinate(plane, point) >= 0));
        }
    }

    [Fact]
    public void A_window_narrower_than_portrait_loses_nothing_at_the_sides()
    {
        Screen.Resize(540, 960);
        float usual = camera.WorldToViewport(new(4, 0, 0)).X;
        Screen.Resize(300, 960);

        // The point keeps its share of the width although the window is narrower, so the
        // horizontal angle of view stays the same.
        Assert.Equal(usual, camera.WorldToViewport(new(4, 0, 0)).X, 1e-4f);
    }

    [Fact]
    public void The_main_camera_is_the_last_that_still_runs()
    {
        var second = Objects.New("Second").Add<Camera>();
        Assert.Same(second, Camera.Main);
        second.Enabled = false;
        Assert.Same(camera, Camera.Main);
        // Main is static, so a new engine must forget the camera of the old one.
        Restart();
        Assert.Null(Camera.Main);
    }
}
