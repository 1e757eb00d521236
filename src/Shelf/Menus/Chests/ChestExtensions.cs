/*
 * Lets callers show reward cards from loose values such as type, amount and robot. The popup
 * members turn these into a Prize, by Prizes.Of when the type decides and by Known when the exact
 * content is given, and pass it to the popup. The private InitializeCard is where the instance
 * members meet: it makes the card, has it owed and presents it.
 */
namespace Game;

public static class ChestExtensions
{
    extension(CardUI card)
    {
        /// <summary>For pictures that are loaded already.</summary>
        public void SetCard(Sprite? cardSprite, int rewardAmount, OfferedReward rewardType, string? id,
            Sprite? equipmentImageSprite, RobotNameType equipmentRobotName, EquipmentType equipmentType)
        {
            var image = card.Arrange(rewardAmount, rewardType, id, equipmentRobotName, equipmentType);
            // Asked only after Arrange has been given the reward type; an equipped card takes the
            // equipment picture, any other the card picture.
            image.Sprite = card.IsEquippedCard() ? equipmentImageSprite : cardSprite;
        }
    }

    extension(SingleCardsPopup popup)
    {
        public static void Show(OfferedReward type, int amount, RobotNameType robot, Action? onClosed = null) =>
            SingleCardsPopup.Show(Prizes.Of(type, amount, robot), onClosed);

        /// <summary>The cards of a robot, or for none a known item.</summary>
        public static void ShowVisual(
            OfferedReward type, int amount, string? itemId, RobotNameType robot, Sprite? icon, Action? onClosed = null) =>
            SingleCardsPopup.Show(Known(amount, itemId, robot), onClosed);

        public void InitializeCard(OfferedReward rewardType, int rewardAmount, RobotNameType robotNameType)
        {
            // The type must be one that Prizes.Of can turn into a prize, as a null would be passed
            // on to RewardCard.Of.
            var prize = Prizes.Of(rewardType, rewardAmount, robotNameType)!;
            // Random equipment is drawn here, and the first item drawn is the one shown, since the
            // popup presents a single card.
            popup.InitializeCard(prize is Prize.RandomEquipment items ? Prizes.Draw(items)[0] : prize);
        }

        public void InitializeFromMegaChest(OfferedReward rewardType, int rewardAmount, RobotNameType robotNameType) =>
            popup.InitializeCard(rewardType, rewardAmount, robotNameType);

        public void InitializeVisualReward(
            OfferedReward rewardType, int rewardAmount, string? itemId, RobotNameType robotNameType, Sprite? icon) =>
            popup.InitializeCard(Known(rewardAmount, itemId, robotNameType));

        void InitializeCard(Prize prize)
        {
            var card = RewardCard.Of(prize);
            popup.Present(card, SingleCardsPopup.Owe(card));
        }

        // The robot decides: Miner with 5 gives five cards of Miner, while None gives 5 of the
        // item, and then itemId must not be null.
        static Prize Known(int amount, string? itemId, RobotNameType robot) =>
            robot != RobotNameType.None ? new Prize.Cards(robot, amount) : new Prize.Equipment(itemId!, amount);
    }
}
