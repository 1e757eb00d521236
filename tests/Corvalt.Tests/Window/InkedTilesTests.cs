/*
 * Checks that InkedTiles reports a picture as opaque only while each pixel is, even when just a
 * part is updated.
 */
using SkiaSharp;

namespace Corvalt.Tests;

public class InkedTilesTests
{
    [Fact]
    public void A_picture_hides_the_world_only_while_not_one_pixel_lets_it_through()
    {
        const int Width = 70, Height = 40;
        var (tiles, pixels) = (new InkedTiles(Width, Height), new uint[Width * Height]);
        var lastPixel = SKRectI.Create(Width - 1, Height - 1, 1, 1);

        Array.Fill(pixels, 0xFF102030);
        tiles.Update(pixels, SKRectI.Create(Width, Height));
        tiles.Update(pixels, lastPixel);
        Assert.True(tiles.IsOpaque);

        // Alpha falls from 255 to 254 in one corner pixel. The strips must still cover all 2800
        // pixels.
        pixels[^1] = 0xFE102030;
        tiles.Update(pixels, lastPixel);
        Assert.False(tiles.IsOpaque);
        Assert.Equal(Width * Height, tiles.Strips().Sum(strip => strip.Width * strip.Height));
    }
}
