namespace Game;

/// <summary>Appends a percentage to the text of its label, once.</summary>
public sealed class UIProfitText : Script
{
    public int ProfitValue;

    protected override void OnStarted() => Object.Require<Label>().Text += $" {ProfitValue}%";
}
