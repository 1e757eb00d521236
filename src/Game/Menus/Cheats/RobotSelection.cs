namespace Game;

/// <summary>A developer's choice of a robot.</summary>
public sealed class RobotSelection : Script
{
    public OptionPicker Dropdown = null!;
    public RobotNameType[] Robots = [];

    /// <summary>An index into <see cref="Robots"/>.</summary>
    public int CurrentRobot { get; private set; }

    protected override void OnCreated() => Dropdown.SetOptions(Robots);
    protected override void OnActivated() => Listen(Dropdown.Chosen, index => CurrentRobot = index);
}
