/*
 * Checks by rendered picture whether interface particles are drawn above or below a covering
 * canvas, depending on sorting layer and order.
 */
using SkiaSharp;

namespace Game.Tests;

public sealed class DrawingHelperTests : EngineTest
{
    [Theory]
    [InlineData("UI", 10, true)]
    [InlineData("UI", 1001, false)]
    [InlineData("Nowhere", 10, false)]
    public void Interface_particles_rise_above_the_canvases_below_their_order(string layer, int coverOrder, bool seen)
    {
        var sparks = new ParticleEffect { Look = ParticleLook.Spark, BurstCount = 1, StartSize = 80, Life = 1, Colour = Colour.White };
        var holder = Objects.New<UiRect>("Sparks", Objects.New<UiRect>("Below").With(new Canvas())).With(sparks);
        var cover = Objects.New<UiRect>("Above").With(new Canvas { Order = coverOrder });
        // The cover is plain black, so any other colour at the holder's place can only come from
        // the particles. An unknown layer name leaves them hidden even under order 10.
        cover.With(new Image { Sprite = Sprite.White, Colour = Colour.Black });
        holder.With(new UIParticleHelper { SortingLayerName = layer });
        sparks.Play();
        Step(3);

        using var picture = Picture();
        Assert.Equal(seen, picture.At(holder) != SKColors.Black);
    }
}
