namespace Engine;

/// <summary>Two solid colliders against each other, as one of them sees it.</summary>
/// <param name="Collider">The other one.</param>
/// <param name="Normal">Out of the other one.</param>
public readonly record struct Contact(Collider Collider, Vector3 Point, Vector3 Normal);
