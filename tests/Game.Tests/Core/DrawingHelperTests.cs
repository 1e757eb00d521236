using SkiaSharp;

namespace Game.Tests;

public sealed class DrawingHelperTests : EngineTest
{
    [Fact]
    public void A_rendered_tree_stands_in_one_picture_at_the_given_place()
    {
        var root = Objects.New("Root");
        var mesh = new MeshBuilder().Block(Colour.White, default, Vector3.One).Build();
        Objects.New("Part", root).With(new MeshView { Mesh = mesh }).Transform.LocalPosition = new(1, 0, 0);
        root.Transform.Position = new(5, 0, 0);
        root.Active = false;

        Tasks.NextFrame().ContinueWith(_ => root.Render(new(0, 0, 9), Quaternion.Identity), TaskContinuationOptions.ExecuteSynchronously);
        Step();
        Assert.Equal(new(1, 0, 9), Assert.Single(Visual.All).Transform.Position);
        Step();
        Assert.Empty(Visual.All);
    }

    [Theory]
    [InlineData("UI", 10, true)]
    [InlineData("UI", 1001, false)]
    [InlineData("Nowhere", 10, false)]
    public void Interface_particles_rise_above_the_canvases_below_their_order(string layer, int coverOrder, bool seen)
    {
        var sparks = new ParticleEffect { Look = ParticleLook.Spark, BurstCount = 1, StartSize = 80, Life = 1, Colour = Colour.White };
        var holder = Objects.New<UiRect>("Sparks", Objects.New<UiRect>("Below").With(new Canvas())).With(sparks);
        var cover = Objects.New<UiRect>("Above").With(new Canvas { Order = coverOrder });
        cover.With(new Image { Sprite = Sprite.White, Colour = Colour.Black });
        holder.With(new UIParticleHelper { SortingLayerName = layer });
        sparks.Play();
        Step(3);

        using var picture = Picture();
        Assert.Equal(seen, picture.At(holder) != SKColors.Black);
    }

    [Fact]
    public void A_lightmap_goes_only_into_a_slot_that_the_material_has()
    {
        var (plain, occluded) = (new Material(), new Material());
        occluded.SetTexture(MaterialExtension.AO_KEY, null);
        plain.SetLightmapTexture(Sprite.White);
        occluded.SetLightmapTexture(Sprite.White);
        Assert.Equal((null, Sprite.White), (plain.GetLightmapTexture(), occluded.GetLightmapTexture()));
    }
}
