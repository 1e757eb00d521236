namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The equipment, which all robots share.</summary>
public sealed class EquipmentModel : Model
{
    public EquipmentData RobotsEquipment = new();
}
