/*
 * Keeps a texture in step with the painter's pixels and blends it over the screen, skipping tiles
 * that are clear. Refresh uploads the changed areas and updates the tile map; Draw then takes its
 * strips from that map. A change of the painter's size replaces texture, staging buffer and tile
 * map together, as all three depend on it.
 */
using Raylib_cs;
using SkiaSharp;

namespace Corvalt;

/// <summary>Lays the painter's picture of the UI over the 3D picture. Only what changed is uploaded.</summary>
sealed class UiOverlay : IDisposable
{
    Texture2D texture = new() { Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
    InkedTiles inked = new(0, 0);
    uint[] staging = [];

    /// <summary>
    /// True before the first Refresh too: a map of 0 by 0 has 0 tiles, all of them opaque.
    /// </summary>
    public bool HidesWorld => inked.IsOpaque;

    public void Refresh(Func<bool>? isOutOfTime)
    {
        var changed = UiPainter.Refresh(isOutOfTime);
        // Has to precede the uploads, which compute their offsets from the texture's width.
        if ((texture.Width, texture.Height) != (UiPainter.Width, UiPainter.Height)) MakeTexture();
        foreach (var area in changed) Upload(area);
    }

    public void Draw()
    {
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, texture.Width, texture.Height);
        // Top and bottom are swapped so that y grows downwards, as in the painter's rows.
        Rlgl.SetMatrixProjection(Raymath.MatrixOrtho(0, texture.Width, texture.Height, 0, -1, 1));
        Rlgl.SetMatrixModelView(Matrix4x4.Identity);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();

        Raylib.BeginBlendMode(BlendMode.AlphaPremultiply);
        foreach (var strip in inked.Strips())
            Raylib.DrawTextureRec(texture, ToRectangle(strip), new Vector2(strip.Left, strip.Top), Color.White);
        // Raylib batches quads; leaving the blend mode flushes them while culling is still off.
        Raylib.EndBlendMode();
        Rlgl.EnableBackfaceCulling();
    }

    public void Dispose() => Raylib.UnloadTexture(texture);

    unsafe void MakeTexture()
    {
        Raylib.UnloadTexture(texture);
        (texture.Width, texture.Height) = (UiPainter.Width, UiPainter.Height);
        fixed (uint* pixels = UiPainter.Pixels) texture.Id = Rlgl.LoadTexture(pixels, texture.Width, texture.Height, texture.Format, 1);
        // As large as the whole picture, so that any area fits.
        staging = new uint[texture.Width * texture.Height];
        inked = new InkedTiles(texture.Width, texture.Height);
        inked.Update(UiPainter.Pixels, SKRectI.Create(texture.Width, texture.Height));
    }

    void Upload(SKRectI area)
    {
        // Raylib takes an area only as rows without gaps.
        for (int row = 0; row < area.Height; row++)
            UiPainter.Pixels.Slice((area.Top + row) * texture.Width + area.Left, area.Width).CopyTo(staging.AsSpan(row * area.Width));
        Raylib.UpdateTextureRec(texture, ToRectangle(area), staging);
        inked.Update(UiPainter.Pixels, area);
    }

    static Rectangle ToRectangle(SKRectI area) => new(area.Left, area.Top, area.Width, area.Height);
}
