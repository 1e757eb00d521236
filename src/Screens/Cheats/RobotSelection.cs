/*
 * Offers every robot except None in a picker and remembers the index of the last choice, which is
 * 0 until one is made.
 */
namespace Screens;

/// <summary>A developer's choice of a robot.</summary>
public sealed class RobotSelection : Script
{
    public readonly RobotNameType[] Robots = [.. Enum.GetValues<RobotNameType>().Where(robot => robot != RobotNameType.None)];

    OptionPicker dropdown = null!;

    /// <summary>An index into <see cref="Robots"/>.</summary>
    public int CurrentRobot { get; private set; }

    /// <summary>
    /// The dropdown is set before the script is attached, since OnCreated fills it.
    /// </summary>
    public SceneObject Picker(string name) => Ui.Picker(name).As(out dropdown).With(this);

    protected override void OnCreated() => dropdown.SetOptions(Robots);
    protected override void OnActivated() => Listen(dropdown.Chosen, index => CurrentRobot = index);
}
