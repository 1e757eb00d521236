namespace Game;

/// <summary>An item that goes into the forge.</summary>
/// <param name="Index">Among the owned items of its slot.</param>
public readonly record struct ForgeIndex(string Id, EquipmentType Type, int Index);
