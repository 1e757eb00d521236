/*
 * Fills a popup with the picture, name, amount and explanation of a single reward. Build creates
 * empty parts, and the opener must then call InitializeScreen, as UISpecialOfferElement does when
 * its details are asked for. The reward's type decides both the text, through TermOf, and whether
 * the plain picture or an equipment cell is shown.
 */
namespace Screens;

/// <summary>Explains the reward of one step of a chain.</summary>
public sealed class UIElementDescriptionPopup : GUIPopup, IFilledByOpener
{
    const string CoinsTerm = "chain.about.coins", GemsTerm = "chain.about.gems";
    const string CardsTerm = "chain.about.cards", EquipmentTerm = "chain.about.equipment";

    /// <summary>
    /// The rays behind the picture are 1.6 times as wide, 512.
    /// </summary>
    const float PictureSize = 320;

    internal Label RewardCountText = null!;
    Label nameText = null!, aboutText = null!;
    Image picture = null!;
    EquipmentUIElementForOffer cell = null!, smallCell = null!;

    public static SceneObject Build()
    {
        var popup = new UIElementDescriptionPopup();
        var content = Ui.Column(
            Ui.Box().High(PictureSize + Theme.Margin).Filling().Holding(
                Ui.Image(Lights.Rays).Tinted(Theme.Gold).Sized(PictureSize * 1.6f),
                Ui.Icon(size: PictureSize).As(out popup.picture),
                EquipmentUIElementForOffer.Build(PictureSize).As(out popup.cell)),
            Ui.Row(
                EquipmentUIElementForOffer.Build(96).As(out popup.smallCell),
                Ui.Label(size: Theme.TitleText).As(out popup.nameText),
                Ui.Label(size: Theme.TitleText).Tinted(Theme.Gold).As(out popup.RewardCountText)),
            Ui.Paragraph(size: 40).Filling().As(out popup.aboutText));
        return Ui.Popup(PopupType.UIElementDescriptionPopup, "chain.gift", content, popup, Theme.Purple);
    }

    /// <param name="rewardCount">Coins are counted in coin units.</param>
    public void InitializeScreen(
        Sprite? rewardSprite, string nameOfUIElement, int rewardCount, OfferedReward rewardType, RobotNameType robot)
    {
        nameText.Text = EquipmentUIElementForOffer.NameOf(rewardType, robot, nameOfUIElement);
        picture.Sprite = rewardSprite;
        RewardCountText.SetConvertedValue(RobotChains.AmountOf(rewardType, rewardCount), CountConverter.XPrefix);
        smallCell.TryShow(rewardType, robot);
        // The large cell and the plain picture exclude each other: if the cell can show the
        // reward, the picture and the count go.
        picture.Object.Active = RewardCountText.Object.Active = !cell.TryShow(rewardType, robot);
        // A type without a term gets an empty text, and no translation is looked up.
        string about = TermOf(rewardType, robot) is { } term ? Texts.Translate(term) : "";
        bool isGear = EquipmentUIElementForOffer.IsEquipment(rewardType);
        // Only the gear text has its placeholder filled, with the translated name of the piece.
        // Other texts skip string.Format, so braces in them would stay as they are.
        aboutText.Text = isGear ? string.Format(about, Texts.Translate($"chest.reward.{rewardType}")) : about;
    }

    /// <summary>
    /// The order matters: cards are tested before equipment. For cards the text also depends on the
    /// robot, with another term once its StarPrice is no longer above 0.
    /// </summary>
    static string? TermOf(OfferedReward type, RobotNameType robot) => type switch
    {
        OfferedReward.Coins => CoinsTerm,
        OfferedReward.Gems => GemsTerm,
        _ when EquipmentUIElementForOffer.IsCards(type) => new RobotStanding(robot).StarPrice > 0 ? CardsTerm : "robotCards.enough",
        _ when EquipmentUIElementForOffer.IsEquipment(type) => EquipmentTerm,
        _ => null,
    };
}
