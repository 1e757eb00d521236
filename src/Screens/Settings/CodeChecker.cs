namespace Screens;

/// <summary>The field in which gift codes are typed. An unknown or used code only empties it.</summary>
public sealed class CodeChecker : Script
{
    const int LongestCode = 32;

    internal TextField InputField = null!;

    internal static SceneObject Build()
    {
        var checker = new CodeChecker();
        var field = Ui.TextField("giftCode.placeholder", LongestCode).Named("GiftCode").Wide(0).Flexible().As(out checker.InputField);
        var redeem = Ui.Button("giftCode.redeem", Theme.Green, textSize: Theme.LabelText).Named("Redeem")
            .Sized(240, SettingsPopup.RowHeight).Calls<CodeChecker>(it => it.CheckCode());
        return Ui.Row(Ui.Icon("icons/gift", SettingsPopup.IconSize), field, redeem)
            .Padded(new Padding(Theme.Gap, Theme.Gap, 0, 0)).Filling().With(checker);
    }

    // The typing also ends by Escape or a click elsewhere, which confirm nothing.
    protected override void OnActivated() => Listen(InputField.EditEnded, _ =>
    {
        if (Input.WasPressed(Key.Enter)) CheckCode();
    });

    void CheckCode()
    {
        string text = InputField.Text.ToUpperInvariant();
        var codes = Assets.Load<GiftCodeCollectionConfig>(GameTables.GiftCodes);
        if (codes.TryRedeem(text) && ServiceLocator.TryGetManager(out AnalyticsManager? analytics))
            analytics.TrackEvent("GiftCodeRedeemed", "CodeId", text);
        InputField.Text = "";
    }
}
