namespace Screens;

/// <summary>A golden reward of the season pass. Until it is reached, it leads to the offer.</summary>
public sealed class UIGoldenPassElement : SeasonPassCell
{
    protected override string Track => "golden";

    public static SceneObject Build() => Step(PassLane.Golden, new UIGoldenPassElement(), y: -84, it => it.ButtonPressed());

    public void Initialize(GoldenPassStruct data, int id, int minValue) =>
        Show(new(data.RewardType, data.GoldRewardAmount), data.GoldenRewardImage, id, minValue, data.CountToUnlock);

    void ButtonPressed()
    {
        if (Cell.State == PassElementState.Locked) Navigation.Open(PopupType.EscortPassOfferPopup);
        else PurchaseOfferButtonPressed();
    }

    void PurchaseOfferButtonPressed() => Claim();
}
