/*
 * Checks what Sighting picks for drawing and for casting shadows, and how ShadowFit follows the
 * camera. The camera looks down at the origin from (0, 17, -10), and the poles are 4 high, so
 * their places along X decide whether they or their shadows are in the picture.
 */
namespace Engine.Tests;

public class SightingTests : EngineTest
{
    static readonly Mesh Pole = new MeshBuilder().Block(0xFFFFFF, new(0, 2, 0), new(0.2f, 4, 0.2f)).Build();
    /// <summary>
    /// Points towards the light: at 45 degrees, a pole's shadow reaches 4 to the right.
    /// </summary>
    static readonly Vector3 FromTheLeft = new(-1, 1, 0);

    readonly Camera camera = Objects.New("Camera").At(0, 17, -10).Turned(57, 0, 0).Add<Camera>();
    readonly Sighting sighting = new();

    public SightingTests() => Screen.Resize(540, 960);

    [Fact]
    public void What_is_outside_the_picture_is_left_out_unless_its_shadow_falls_in()
    {
        // Three stand at the same visible spot, so that only the flag and the destruction explain
        // the missing two. The shadow of the pole at -7 reaches -3, into the picture; that of the
        // pole at 7 falls away from it.
        var (hidden, gone, seen, sunward, _) = (PoleAt(0, 0), PoleAt(0, 0), PoleAt(0, 0), PoleAt(-7, 0), PoleAt(7, 0));
        hidden.Visible = false;
        Objects.DestroyNow(gone.Object);
        sighting.Look(camera, FromTheLeft);

        Assert.Equal([seen], sighting.Opaque);
        // Sorted here because the order of casters is not part of the promise.
        Assert.Equal([seen, sunward], sighting.Casters.OrderBy(view => view.Serial));
    }

    [Fact]
    public void Translucent_things_come_by_order_then_marks_first_then_from_far_to_near_without_garbage()
    {
        var (onTop, near, far) = (PoleAt(0, 5), PoleAt(0, -2), PoleAt(0, 3));
        onTop.Material.Translucent = near.Material.Translucent = true;
        onTop.SortingOrder = 1;
        // A tint that is not opaque makes a thing translucent even without the flag.
        far.Material.Tint = Colour.White.WithAlpha(0.5f);
        var mark = Objects.New("Mark").At(0, 0, -3).Add<GroundMark>();
        sighting.Look(camera, FromTheLeft);

        // The first Look may allocate its lists; the second, with the same scene, may not.
        Assert.Equal(0, Garbage.Of(() => sighting.Look(camera, FromTheLeft)));
        // The pole with the higher order is the farthest away and still comes last. The mark is
        // the nearest and still comes before the poles of its order.
        Assert.Equal([mark, far, near, onTop], sighting.Translucent.Select(entry => entry.Visual));
        Assert.Empty(sighting.Casters);
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(1600, 900)]
    public void Shadows_cover_the_picture_and_stay_on_their_texels_while_the_camera_travels(int width, int height)
    {
        const int Texels = 1024;
        Screen.Resize(width, height);
        var (fit, air, everywhere) = (new ShadowFit(Texels), new Atmosphere(), new Bounds(default, new(200, 4, 200)));
        fit.Fit(camera, air, everywhere);
        // The world's origin serves as a fixed point whose place in the shadow map can be
        // followed.
        var start = Vector3.Transform(default, fit.ToClip).XY;

        for (int i = 0; i < 40; i++)
        {
            camera.Transform.Position += new Vector3(0.137f, 0, 0.071f);
            fit.Fit(camera, air, everywhere);
            // Clip space is 2 wide, so half of Texels turns a shift into texels. Anything but a
            // whole number would make shadow edges shimmer.
            var shift = (Vector3.Transform(default, fit.ToClip).XY - start) * Texels / 2;
            Assert.True(Vector2.Distance(shift, Vector2.Round(shift)) < 0.01f);

            var eye = camera.Transform.Position;
            // The two lowest bits of i go through the four corners of the picture.
            var ray = camera.ViewportToWorld(new(i & 1, i >> 1 & 1, 1)) - eye;
            // Follows the corner's ray down to height 0. That point has to lie in clip space,
            // between -1 and 1 on the three axes.
            Assert.True(new Bounds(default, new(2)).Contains(Vector3.Transform(eye - ray * eye.Y / ray.Y, fit.ToClip)));
        }
    }

    static MeshView PoleAt(float x, float z) => Objects.New("Pole").At(x, 0, z).With(new MeshView { Mesh = Pole }).Require<MeshView>();
}
