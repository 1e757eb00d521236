using SkiaSharp;

namespace Screens;

/// <summary>The striped cloth over the shop, with a scalloped hem. It has as many stripes as its width takes.</summary>
static class Awning
{
    const float StripeWidth = 128, Hem = 40;

    static readonly Swatch RedCloth = new(0xB82E44, 0xF0585A), PaleCloth = new(0xD8C2B4, 0xFFF3DC);

    public static Sprite Sprite { get; } = new(new(512, 128), (canvas, size) =>
    {
        for (int stripe = 0; stripe * StripeWidth < size.X; stripe++)
        {
            var area = SKRect.Create(stripe * StripeWidth, -Hem, StripeWidth, size.Y + Hem);
            canvas.Box(area.Inset(-Theme.Border / 2, bottom: Theme.Border / 2), Hem + Theme.Border, Theme.Ink);
            canvas.Box(area.Inset(Theme.Border / 3, bottom: Theme.Lift), Hem, stripe % 2 == 0 ? RedCloth : PaleCloth);
        }
    });
}
