/*
 * Checks when a view uses the common material and when its own. Reading Material gives a view its
 * own copy, while SharedMaterial and ShownMaterial let the tests see what is shared and what is
 * drawn.
 */
namespace Engine.Tests;

public class MaterialTests : EngineTest
{
    readonly Material common = new() { Glow = 0.5f };

    [Fact]
    public void An_own_material_starts_as_the_common_one_and_leaves_it_alone()
    {
        var (hit, other) = (NewView(), NewView());
        hit.Material.SetColour("_Color", Colour.Black);
        hit.Material.SetFloat(StableHash.Of("_FillProgress"), 0.3f);
        // Set after the view got its own material, so the copy must still show a Flash of 0, while
        // the Glow of 0.5 was taken over.
        common.Flash = 1;

        Assert.Equal((Colour.Black, 0.3f, 0.5f, 0f), (hit.Material.Tint, hit.Material.Fill, hit.Material.Glow, hit.ShownMaterial.Flash));
        Assert.Equal(Colour.White, common.Tint);
        // The other view never asked for its own material and therefore still draws with the
        // common one.
        Assert.Same(common, other.ShownMaterial);
    }

    [Fact]
    public void A_copy_shares_mesh_and_common_material_but_not_the_own_one()
    {
        var view = NewView();
        view.Material.SetVector("_Scale", Vector4.One);
        var copy = Objects.Copy(view.Object, null).Require<MeshView>();
        // Changed after copying: the copy has to keep the value from the moment it was made.
        view.Material.SetVector("_Scale", Vector4.Zero);

        Assert.Same(view.Mesh, copy.Mesh);
        Assert.Same(common, copy.SharedMaterial);
        Assert.Equal(Vector4.One, copy.Material.GetVector("_Scale"));
    }

    [Fact]
    public void An_unknown_sorting_layer_is_refused() => Assert.Throws<ArgumentException>(() => NewView().SortingLayer = "Top");

    MeshView NewView() =>
        Objects.New("View").With(new MeshView { Mesh = new MeshBuilder().Build(), SharedMaterial = common }).Require<MeshView>();
}
