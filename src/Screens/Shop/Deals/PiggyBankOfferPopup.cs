namespace Screens;

/// <summary>The frame in which the lobby shows the piggy banks.</summary>
public sealed class PiggyBankOfferPopup : NoticePopup
{
    const float TallWidth = 1000, WideWidth = 1860;

    public static SceneObject Build() => Ui.Popup(PopupType.PiggyBankOfferPopup, "shop.tab.savings",
            PiggyButtonElement.Build(PiggyBankUIElement.UsualHeight), new PiggyBankOfferPopup(), Theme.Red, width: TallWidth)
        .Widening(WideWidth);
}
