namespace Game;

/// <summary>The number of cards left in a chest, which grows into sight with its <see cref="AnimateScale"/>.</summary>
public sealed class CardCounter : Script
{
    public Label CounterText = null!;

    public void UpdateCounter(int count)
    {
        CounterText.Text = $"{count}";
        Run(Require<AnimateScale>().Animate(0, null));
    }
}
