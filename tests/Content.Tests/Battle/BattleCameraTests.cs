/*
 * Checks that the first four planes of the battle camera, rounded, face right, left, forward and
 * back in tall and wide windows.
 */
namespace Content.Tests;

public class BattleCameraTests() : EngineTest(GameContent.Catalogue())
{
    [Theory, InlineData(540, 960), InlineData(540, 1200), InlineData(1600, 900)]
    public void The_rounded_planes_of_the_camera_point_across_the_field_in_any_window(int width, int height)
    {
        Restart(options => options with { ScreenSize = (width, height) });
        var camera = BattleCamera.Main().Require<Camera>();
        BattleCamera.Following();
        Step();

        var planes = new Plane[6];
        camera.Planes(planes);
        // Only X and Z are compared, so the tilt of the normals doesn't matter.
        Assert.Equal([new(1, 0), new(-1, 0), new(0, 1), new(0, -1)], planes[..4].Select(plane => Vector2.Round(plane.Normal.XZ)));
    }
}
