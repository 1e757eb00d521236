using Game;

namespace Harness;

public sealed class ShopSamples : SampleArea
{
    public override Sample[] Samples =>
    [
        Sample.Popup("shop-chests", PopupType.ShopPopup).Given(stage => stage.Give(gems: 200)),
    ];
}
