namespace Screens;

/// <summary>The field in which gift codes are typed. An unknown or used code only empties it.</summary>
public sealed class CodeChecker : Script
{
    public TextField InputField = null!;
    public GiftCodeCollectionConfig Config = new();

    public void CheckCode()
    {
        string text = InputField.Text.ToUpperInvariant();
        if (Config.TryRedeem(text) && ServiceLocator.TryGetManager(out AnalyticsManager? analytics))
            analytics.TrackEvent("GiftCodeRedeemed", "CodeId", text);
        InputField.Text = "";
    }

    // The typing also ends by Escape or a click elsewhere, which confirm nothing.
    protected override void OnActivated() => Listen(InputField.EditEnded, _ =>
    {
        if (Input.WasPressed(Key.Enter)) CheckCode();
    });
}
