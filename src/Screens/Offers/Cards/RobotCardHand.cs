using static Game.ServiceLocator;

namespace Screens;

/// <summary>A robot's cards, fanned out like a hand of playing cards: the more of them, the wider.</summary>
public sealed class RobotCardHand : Script
{
    const float Tallness = 1.32f, PortraitShare = 0.94f;
    const float DegreesApart = 11, WidthsApart = 0.27f, Sag = 0.03f;

    /// <summary>From the back to the front. Each card takes the colour of the robot's rarity.</summary>
    readonly List<Image> cards = [], portraits = [];

    public static SceneObject Build(float cardWidth, int most = 5)
    {
        var hand = new RobotCardHand();
        var root = Ui.Box("Hand").Sized(cardWidth, cardWidth * Tallness);
        for (int index = 0; index < most; index++)
        {
            var portrait = Ui.Icon(size: cardWidth * PortraitShare);
            var card = Ui.Image().Named("Card").Sized(cardWidth, cardWidth * Tallness).Pinned(Alignment.Centre);
            root.Holding(card.Holding(portrait));
            hand.cards.Add(card.Require<Image>());
            hand.portraits.Add(portrait.Require<Image>());
        }
        return root.With(hand);
    }

    /// <summary>It shows one card at least, and no more than it has.</summary>
    public void Show(RobotNameType robot, int count)
    {
        var vehicles = GetManager<VehicleManager>();
        int shown = Math.Clamp(count, 1, cards.Count);
        foreach (var (index, card) in cards.Index())
        {
            card.Object.Active = index < shown;
            if (index >= shown) continue;
            float place = index - (shown - 1) / 2f;
            card.UiRect.AnchoredPosition = new Vector2(place * WidthsApart, -place * place * Sag) * card.UiRect.Width;
            card.Transform.LocalRotation = Quaternion.Around(Vector3.UnitZ, -place * DegreesApart);
            GetManager<SpriteManager>().SetEquipmentRaritySprite(vehicles.GetRarity(robot), card, LifeToken);
            vehicles.GetRobotSpriteReference(robot).SetLoadedSprite(portraits[index], LifeToken);
        }
    }
}
