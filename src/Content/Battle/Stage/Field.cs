using Game;

namespace Content;

/// <summary>What a place is to those who walk and shoot in it. None of it is seen.</summary>
public static class Field
{
    /// <summary>Too thick for any dash or blow, too high for any throw.</summary>
    const float WallThickness = 4, WallHeight = 12;

    public static SceneObject Ground() => Objects.New("Ground").OnLayer(GameLayers.Ground).With(new GroundCollider());

    /// <param name="half">Half the width and depth of the open ground.</param>
    public static SceneObject Walled(Vector2 half)
    {
        var (middle, length) = (half + new Vector2(WallThickness / 2), 2 * (half + new Vector2(WallThickness)));
        return Objects.New("Field").Holding(
            Ground(),
            Wall(new(-middle.X, 0), new(WallThickness, length.Y)),
            Wall(new(middle.X, 0), new(WallThickness, length.Y)),
            Wall(new(0, -middle.Y), new(length.X, WallThickness)),
            Wall(new(0, middle.Y), new(length.X, WallThickness)));
    }

    public static SceneObject Wall(Vector2 centre, Vector2 size) => Objects.New("Wall").OnLayer(GameLayers.Wall)
        .At(centre.X, WallHeight / 2, centre.Y).With(new BoxCollider { Size = new(size.X, WallHeight, size.Y) });
}
