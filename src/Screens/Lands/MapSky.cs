namespace Screens;

/// <summary>The sky behind the map. The farther the player scrolls the later the day, and near clouds pass faster than far ones.</summary>
public sealed class MapSky : Script
{
    /// <summary>How far the nearest clouds move over the whole map, in canvas units.</summary>
    const float Travel = 4200;

    const int CloudsPerLayer = 26;

    /// <summary>Wider than the widest window.</summary>
    const float Breadth = 3800;

    /// <summary>The sky's height in a wide window.</summary>
    const float WideHeight = 1440;

    /// <summary>From the first land to the last.</summary>
    static readonly Colour[] Hours = [Colour.Hex(0x5CC0FF), Colour.Hex(0x4C8CF0), Colour.Hex(0x9A68D8), Colour.Hex(0x40308C)];

    MapRoute map = null!;
    Image air = null!;
    UiRect far = null!, near = null!;

    internal static SceneObject Build(MapRoute map)
    {
        var sky = new MapSky { map = map };
        return Ui.Image(Plates.Wash(new(0xC4CCF0, 0xFFFFFF))).Named("Sky").Stretched().As(out sky.air)
            .Holding(Clouds(width: 260, alpha: 0.2f, Travel / 2).As(out sky.far), Clouds(width: 460, alpha: 0.42f, Travel).As(out sky.near))
            .With(sky);
    }

    protected override void OnLateFrame(float dt)
    {
        float progress = map.Progress, hour = progress * (Hours.Length - 1);
        int before = Math.Min((int)hour, Hours.Length - 2);
        air.Colour = Colour.Lerp(Hours[before], Hours[before + 1], hour - before);
        var shift = -progress * Travel * (map.IsSideways ? Vector2.UnitX : Vector2.UnitY);
        (far.AnchoredPosition, near.AnchoredPosition) = (shift / 2, shift);
    }

    // Steps of the golden ratio scatter them evenly, and the same way every time.
    static SceneObject Clouds(float width, float alpha, float travel) => Ui.Box("Clouds").Pinned(Alignment.Bottom).Holding(
        Enumerable.Range(0, CloudsPerLayer).Select(i => Ui.Image(MapArt.Cloud).Tinted(Colour.White.WithAlpha(alpha))
            .Sized(width, width * 0.4f).ByShape((cloud, wide) =>
            {
                float aside = (i * 0.618f + alpha) % 1, along = (float)i / CloudsPerLayer;
                if (wide) cloud.Pinned(Alignment.Centre, (travel + Breadth) * along - Breadth / 2, aside * WideHeight);
                else cloud.Pinned(Alignment.Centre, (aside - 0.5f) * Breadth, 100 + (travel + 2200) * along);
            })));
}
