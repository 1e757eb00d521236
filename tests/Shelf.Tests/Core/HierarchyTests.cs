/*
 * Checks helpers that work on the scene tree: component searches, moving a rectangle into view,
 * rendering a tree as a picture, and lightmaps on materials.
 */
namespace Shelf.Tests;

public sealed class HierarchyTests : EngineTest
{
    [Fact]
    public void Searches_take_the_first_component_of_each_object_and_mind_inactive_ones()
    {
        var root = Objects.New("Root").With(new FocusPoint()).With(new FocusPoint());
        var hidden = Objects.New("Hidden", root).With(new FocusPoint()).Inactive();
        var leaf = Objects.New("Leaf", hidden).With(new FocusPoint());
        List<FocusPoint> found = [];

        // The root carries two points but adds one, so three are found, those under the inactive
        // object included. The search of the whole scene further down counts all four.
        root.FindComponentsInChildren(found);

        Assert.Equal([root, hidden, leaf], found.Select(point => point.Object));
        // The search upwards passes over the leaf's own point and the one on the inactive parent,
        // and ends at the root's first.
        Assert.Same(found[0], leaf.GetComponentOnlyInParent<FocusPoint>());
        Assert.Equal(4, SceneObjectExtension.GetAllObjectsInScene<FocusPoint>().Count);
    }

    [Fact]
    public void A_rectangle_beyond_a_corner_comes_just_into_view()
    {
        var tip = Objects.New<UiRect>("Tip", Objects.New<UiRect>("Canvas").With(new Canvas())).UiRect;
        tip.SetSize(100, 100);
        tip.AnchoredPosition = new(5000, -5000);

        tip.MoveToFitOnScreen();

        // The rectangle measures 100 by 100 around its centre, so (50, -50) is its lower right
        // corner. It must land exactly on the lower right corner of the screen, no further in than
        // needed.
        Assert.Equal(0, Vector2.Distance(new(Screen.Width, 0), tip.ToScreen(new(50, -50))), tolerance: 0.01);
    }

    [Fact]
    public void A_rendered_tree_stands_in_one_picture_at_the_given_place()
    {
        var root = Objects.New("Root");
        var mesh = new MeshBuilder().Block(Colour.White, default, Vector3.One).Build();
        Objects.New("Part", root).With(new MeshView { Mesh = mesh }).Transform.LocalPosition = new(1, 0, 0);
        root.Transform.Position = new(5, 0, 0);
        root.Active = false;

        // Running the continuation synchronously puts Render inside the frame of the first Step.
        // The picture is there after that step and gone after the next.
        Tasks.NextFrame().ContinueWith(_ => root.Render(new(0, 0, 9), Quaternion.Identity), TaskContinuationOptions.ExecuteSynchronously);
        Step();
        // The part's offset of (1, 0, 0) is added to the requested place (0, 0, 9). The root's own
        // position of (5, 0, 0) does not count, nor does its being inactive.
        Assert.Equal(new(1, 0, 9), Assert.Single(Visual.All).Transform.Position);
        Step();
        Assert.Empty(Visual.All);
    }

    [Fact]
    public void A_lightmap_goes_only_into_a_slot_that_the_material_has()
    {
        var (plain, occluded) = (new Material(), new Material());
        // Setting even a null texture creates the slot, and that alone separates the two
        // materials.
        occluded.SetTexture(MaterialExtension.AO_KEY, null);
        plain.SetLightmapTexture(Sprite.White);
        occluded.SetLightmapTexture(Sprite.White);
        Assert.Equal((null, Sprite.White), (plain.GetLightmapTexture(), occluded.GetLightmapTexture()));
    }
}
