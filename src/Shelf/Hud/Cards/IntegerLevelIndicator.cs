namespace Game;

/// <summary>A level as a bare number.</summary>
public sealed class IntegerLevelIndicator
{
    public Label Text = null!;

    public void SetLevel(int level) => Text.SetNumber(level);
}
