namespace Content;

/// <summary>What is drawn on the ground around a robot.</summary>
static class RobotMarks
{
    public static void Register(Catalogue catalogue)
    {
        catalogue.AddTemplate("robots/marks/reach", Reach);
        catalogue.AddTemplate("robots/marks/aim", Aim);
    }

    /// <summary>Only a rim: filled, it would tint half of the picture.</summary>
    static SceneObject Reach() => Objects.New("Reach")
        .Holding(Objects.New("Ring").With(new GroundMark { Shape = MarkShape.Circle, Inside = 0 }).With(new TargetIndicator()));

    /// <summary>Shown while the player aims by hand.</summary>
    static SceneObject Aim() => Objects.New("Aim")
        .With(new GroundMark { Shape = MarkShape.Arc, Radius = 7, Angle = 15 })
        .With(new TargetIndicator { RadialSize = 14, MainColour = Colour.Hex(0xFFFFFF, 0.5f) });
}
