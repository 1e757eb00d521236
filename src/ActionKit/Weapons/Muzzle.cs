namespace ActionKit;

/// <summary>One of the places that a weapon's shots leave from in turn.</summary>
/// <param name="Name">Of an object below the weapon or on the character that carries it.</param>
/// <param name="Trigger">Set on the owner's animator at each shot from here, for the recoil; empty for none.</param>
[Shared]
public sealed record Muzzle(string Name, string Trigger = "");
