namespace ActionKit;

/// <summary>Walks a course, round the walls in its way, for as long as its state lasts.</summary>
public abstract class SteeringAction : CharacterAction
{
    /// <summary>The share of the character's speed.</summary>
    public float Pace = 1;

    Detour detour;

    // Also on entry, or a character would falter between two states in which it walks.
    public override void OnEnterState()
    {
        detour = default;
        Steer();
    }

    public override void Perform() => Steer();

    public override void OnExitState() => Movement?.Direction = Vector3.Zero;

    /// <summary>From here to where it wants to be; zero to stand.</summary>
    protected abstract Vector3 Course();

    void Steer()
    {
        var course = Course().Flat;
        if (course != Vector3.Zero && Character.Controller is { } motor) course = detour.Lead(motor, course);
        Movement?.Direction = course.Normalized * Pace;
    }
}
