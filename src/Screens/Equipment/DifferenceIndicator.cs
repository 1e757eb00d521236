/*
 * Shows the sign of a comparison as one arrow image: Build makes the icon and ties it to the
 * component, and UpdateState then colours and turns it.
 */
namespace Screens;

public enum DifferenceType { Worse = -1, Equal = 0, Better = 1 }

/// <summary>An arrow that says whether an item is better or worse than the one worn.</summary>
public sealed class DifferenceIndicator : Component
{
    internal Image ArrowImage = null!;

    public static SceneObject Build(float size)
    {
        var indicator = new DifferenceIndicator();
        return Ui.Icon("gear/arrow", size).As(out indicator.ArrowImage).With(indicator);
    }

    /// <summary>
    /// Only exactly 1 or -1 shows the arrow; any other number, such as 0, makes it fully
    /// transparent.
    /// </summary>
    public void UpdateState(int difference)
    {
        if (difference == (int)DifferenceType.Better) Point(Theme.Good, degrees: 0);
        else if (difference == (int)DifferenceType.Worse) Point(Theme.Bad, degrees: 180);
        else ArrowImage.Colour = new(0, 0, 0, 0);
    }

    void Point(Colour colour, float degrees)
    {
        ArrowImage.Colour = colour;
        ArrowImage.UiRect.LocalRotation = Quaternion.Around(Vector3.UnitZ, degrees);
    }
}
