using ActionKit;

namespace Game;

/// <summary>The two ways in which the game gives a character another amount of health.</summary>
public static class HealthExtensions
{
    /// <summary>Makes it full at that much, and tells nobody.</summary>
    public static void SetFull(this Health health, float maximum) => health.Current = health.Initial = health.Maximum = maximum;

    /// <summary>Leaves it as full as it was.</summary>
    public static void Rescale(this Health health, float maximum)
    {
        if (maximum != health.Maximum) health.Current = health.Maximum > 0 ? health.Current / health.Maximum * maximum : maximum;
        health.Initial = health.Maximum = maximum;
    }
}
