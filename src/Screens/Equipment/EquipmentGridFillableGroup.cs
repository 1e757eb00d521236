namespace Screens;

/// <summary>The grid of the player's items.</summary>
public sealed class EquipmentGridFillableGroup : GridFillableGroup<ExtendedEquipmentGridFillableGroupElement>;
