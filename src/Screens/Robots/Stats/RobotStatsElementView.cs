namespace Screens;

/// <summary>One number of a robot, and beside it what is about to be added.</summary>
public sealed class RobotStatsElementView : Component
{
    const string UpgradeColor = "green";

    public Label Text = null!;

    /// <summary>From the value of the rules to the number that the player reads.</summary>
    public float TextMultiplier = 1;

    public void UpdateText(float from, float add = 0) =>
        Text.Text = Rounded(add) > 0 ? $"{Rounded(from)} <color={UpgradeColor}>+{Rounded(add)}</color>" : $"{Rounded(from)}";

    int Rounded(float value) => Maths.RoundToInt(value * TextMultiplier);
}
