namespace Game;

/// <summary>The robot's magnet for pickups.</summary>
public sealed class CharacterAttractPickups : Script
{
    public float Radius;
}
