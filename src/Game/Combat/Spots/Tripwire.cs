namespace Game;

/// <summary>What sets off a <see cref="DamageSpot"/> that lies in wait.</summary>
public sealed class Tripwire
{
    /// <summary>A collider of these layers trips it by coming within <see cref="Radius"/>.</summary>
    public LayerSet Layers;

    public float Radius;

    /// <summary>Seconds after the spot is laid in which nothing trips it.</summary>
    public float ArmingTime;

    readonly Collider[] found = new Collider[1];

    public bool IsTripped(Vector3 place, float age) => age >= ArmingTime && Physics.InSphere(place, Radius, Layers, found) > 0;
}
