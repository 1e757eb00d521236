/*
 * Starts a profile with 25 energy and 5 advertisements, both timers already long past.
 */
namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The energy that battles cost.</summary>
public sealed class EnergyModel : Model
{
    public EnergyData Data = new() { EnergyCount = EnergyModelController.MaxEnergyCount, RemainingAdViewedCount = EnergyData.AdAllowance };
}
