namespace Game;

/// <summary>The ground on which a battle is fought.</summary>
public interface ILocation
{
    IPointSelector EnemyPointSelector { get; }
}
