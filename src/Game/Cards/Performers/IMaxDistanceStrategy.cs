using ActionKit;

namespace Game;

/// <summary>How far a performer reaches.</summary>
public interface IMaxDistanceStrategy
{
    float GetDistance();
}

/// <summary>As far as the robot sees, so cards that widen its sight lengthen the reach.</summary>
public sealed class FromCharacterAutoAimStrategy : IMaxDistanceStrategy
{
    public required CharacterAutoAim CharacterAutoAim;

    public float GetDistance() => CharacterAutoAim.Radius;
}
