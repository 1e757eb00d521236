namespace Game;

/// <summary>A moment at which an escorted cargo stops or moves on.</summary>
public sealed class CargoData
{
    public double StartTime;
    public bool IsStop;

    /// <summary>The stage begins without waiting for the player.</summary>
    [Dormant] public bool IgnorePlayerAround;
}
