namespace Game;

/// <summary>A developer's choice of the robot's level.</summary>
public sealed class RobotLevelSelection : Script
{
    public OptionPicker Dropdown = null!;
    public int LevelCount = 10;

    /// <summary>0 for the first level.</summary>
    public int CurrentRobotLevel { get; private set; }

    protected override void OnCreated() => Dropdown.SetOptions(Enumerable.Range(1, LevelCount));
    protected override void OnActivated() => Listen(Dropdown.Chosen, index => CurrentRobotLevel = index);
}

/// <summary>A developer's choice of a map.</summary>
public sealed class LocationSelection : Script
{
    public OptionPicker Dropdown = null!;
    public LevelMap[] Levels = [];

    /// <summary>An index into <see cref="Levels"/>.</summary>
    public int CurrentLocation { get; private set; }

    protected override void OnCreated() => Dropdown.SetOptions(Levels);
    protected override void OnActivated() => Listen(Dropdown.Chosen, index => CurrentLocation = index);
}
