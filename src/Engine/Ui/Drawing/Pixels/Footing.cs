namespace Engine;

/// <summary>How the rasters of one element stand in the picture. Their pixels count right and down from its top left corner.</summary>
/// <param name="Density">Their pixels per canvas unit.</param>
/// <param name="Aligned">Neither turned nor scaled: they are copied pixel for pixel.</param>
readonly record struct Footing(Matrix3x2 ToPicture, float Density, bool Aligned)
{
    /// <summary>What grows and shrinks is resampled, and drawn anew at twice the size only when enlarged by more than this.</summary>
    const float MostEnlargement = 1.2f;

    /// <summary>Bounds the rasters of something scaled to nearly nothing, or far beyond the window.</summary>
    const int MostHalvings = 3, MostDoublings = 2;

    const float Tolerance = 1e-4f;

    /// <param name="unitsToPicture">From the element's units, y pointing down.</param>
    /// <param name="scale">Pixels per unit of its canvas.</param>
    public static Footing Of(Matrix3x2 unitsToPicture, float scale)
    {
        var (right, down) = (unitsToPicture.X / scale, unitsToPicture.Y / scale);
        if ((right - Vector2.UnitX).Length() + (down - Vector2.UnitY).Length() < Tolerance)
            return new(Matrix3x2.CreateTranslation(unitsToPicture.Translation), scale, Aligned: true);

        float zoom = MathF.Max(right.Length(), down.Length());
        int doublings = Maths.Clamp(Maths.CeilToInt(MathF.Log2(zoom / MostEnlargement)), -MostHalvings, MostDoublings);
        float density = MathF.ScaleB(scale, doublings);
        return new(Matrix3x2.CreateScale(1 / density) * unitsToPicture, density, Aligned: false);
    }

    /// <summary>Aligned rasters start at a whole pixel, which keeps them sharp.</summary>
    public Footing Snapped() => Aligned ? this with { ToPicture = Matrix3x2.CreateTranslation(Snap(ToPicture.Translation)) } : this;

    /// <summary>Not to the even neighbour: equal things half a pixel off must all move the same way.</summary>
    public static Vector2 Snap(Vector2 point) => Vector2.Round(point + new Vector2(0.51f), MidpointRounding.ToNegativeInfinity);
}
