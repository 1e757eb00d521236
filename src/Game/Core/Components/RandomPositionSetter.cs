namespace Game;

/// <summary>Lets an event put its object somewhere in a cube round its parent.</summary>
public sealed class RandomPositionSetter : Script
{
    /// <summary>Half the cube's edge.</summary>
    public float Radius;

    public void SetRandomPosition() => Transform.LocalPosition = new(Draw(), Draw(), Draw());

    float Draw() => Rand.Range(-Radius, Radius);
}
