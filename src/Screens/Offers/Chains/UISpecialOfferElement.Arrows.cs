/*
 * Builds three arrows at a card's edges and shows at most one, so that the cards read as a snake.
 * BuildArrows must run first, since the other methods use the images it stores.
 */
namespace Screens;

// The arrows that lead from a step to the next. They stand in the gap between the cards.
public sealed partial class UISpecialOfferElement
{
    /// <summary>Between two cards.</summary>
    public const float Gap = 64;

    const float ArrowSize = 76;

    /// <summary>
    /// Shared by all steps and keyed by angle, so each direction is drawn once.
    /// </summary>
    static readonly Dictionary<float, Sprite> ArrowSprites = [];

    internal Image ArrowRight = null!, ArrowDown = null!, ArrowLeft = null!;

    Image[] Arrows => [ArrowRight, ArrowDown, ArrowLeft];

    public void SetArrowDirection(bool isLeftColumn, int row)
    {
        // Even rows run right and then down from the right column; odd rows run left and then down
        // from the left one.
        if (row % 2 == 0) ShowOnly(isLeftColumn ? ArrowRight : ArrowDown);
        else if (isLeftColumn) ShowOnly(ArrowDown);
        else SetArrowLeft();
    }

    public void HideArrow() => ShowOnly(null);

    SceneObject[] BuildArrows() =>
    [
        Arrow(Alignment.Right, new(1, 0), out ArrowRight),
        Arrow(Alignment.Left, new(-1, 0), out ArrowLeft),
        Arrow(Alignment.Bottom, new(0, -1), out ArrowDown),
    ];

    void SetArrowLeft() => ShowOnly(ArrowLeft);

    void SetArrowColor(Colour colour)
    {
        foreach (var arrow in Arrows) arrow.Colour = colour;
    }

    void ShowOnly(Image? shown)
    {
        foreach (var arrow in Arrows) arrow.Object.Active = arrow == shown;
    }

    static SceneObject Arrow(Alignment edge, Vector2 towards, out Image image)
    {
        // The icon points left, and turns clockwise.
        float degrees = 180 - MathF.Atan2(towards.Y, towards.X) / Maths.ToRadians;
        // Right gives 180 degrees, left 0 and down 180 + 90 = 270.
        var sprite = ArrowSprites.TryGetValue(degrees, out var known) ? known
            : ArrowSprites[degrees] = new IconArt().Turned(degrees).Part(ControlIcons.Arrow, Theme.Paper, 2.5f).ToSprite();
        // Moves the arrow outwards by half the gap, 32, less the border.
        var offset = towards * (Gap / 2 - Theme.Border);
        return Ui.Image(sprite).Named("Arrow").Sized(ArrowSize).Pinned(edge, offset.X, offset.Y).Inactive().As(out image);
    }
}
