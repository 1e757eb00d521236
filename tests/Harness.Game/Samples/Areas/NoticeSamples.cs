using Game;

namespace Harness;

public sealed class NoticeSamples : SampleArea
{
    public override Sample[] Samples =>
    [
        Sample.Popup<ConfirmPopup>("confirm", PopupType.ConfirmPopup,
            popup => popup.Initialize("ConfirmPurchase", Texts.Translate("ui.loading.advice"), null, null)),
    ];
}
