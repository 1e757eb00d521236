/*
 * Each click flips a flag and sends the chosen pace to the label and the time manager.
 */
using ActionKit;

namespace Game;

/// <summary>Switches the battle between its normal pace and a faster one.</summary>
public sealed class GameSpeedupButton : Component
{
    const float Fast = 1.5f;

    public Label MultiplierText = null!;

    bool applied;

    public void OnClick()
    {
        applied = !applied;
        SetGameplaySpeed(applied ? Fast : 1);
    }

    public void SetGameplaySpeed(float speed)
    {
        // The invariant format keeps a decimal point in every language: 1.5 gives "x1.5".
        MultiplierText.Text = FormattableString.Invariant($"x{speed}");
        TimeManager.Instance?.NormalTimeScale = speed;
        TimeManager.Instance?.SetTimeScale(speed);
    }
}
