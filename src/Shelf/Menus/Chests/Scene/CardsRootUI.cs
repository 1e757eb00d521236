/*
 * InitializeCard draws a reward and runs Reveal, which notes it as owed, fills the flying card and
 * a hidden copy, and waits for the flight. ShowEnding then gives the reward and pops up the claim
 * button. The place stays taken after that: ResetCards, also run on deactivation, must come before
 * the next card.
 */
using Content;
using System.Collections;
using static Game.ServiceLocator;

namespace Game;

/// <summary>Reveals one card, as a rule an item with its description, and gives it when it has landed. It takes no price.</summary>
public sealed class CardsRootUI : Script
{
    const float PopSeconds = 0.2f;

    /// <summary>The card that flies.</summary>
    public CardUI CardUI = null!;

    /// <summary>
    /// Carries a <see cref="Screens.CardUI"/>; a hidden copy of the revealed card is kept under <see cref="AchievedCardsUI"/>.
    /// </summary>
    public Template CardTemplate = null!;

    public SceneObject AchievedCardsUI = null!, ClaimButton = null!;
    public SceneObject? EquipmentDescription;
    public DescriptionOfAbilityElement DescriptionOfAbility = null!;

    /// <summary>Drawn, and not given yet.</summary>
    RewardCard? owed;

    bool hasCard;

    public Signal OnCardsReset { get; } = new();

    public void InitializeCard(OfferedReward type, int amount, RobotNameType robot)
    {
        if (hasCard)
        {
            Log.Error("There is no place for another card.");
            return;
        }
        hasCard = true;
        ClaimButton.Transform.LocalScale = Vector3.Zero;
        Run(Reveal(Draw(type, amount, robot)));
    }

    /// <summary>
    /// May be called during the flight to cut it short. Clearing owed makes the reward be given
    /// once, and StopAll keeps Reveal from coming here a second time.
    /// </summary>
    public void ShowEnding()
    {
        // An item is one copy, whatever the amount.
        if (owed is { } card) (card.Equipment is null ? card : card with { Count = 1 }).Give();
        owed = null;
        StopAll();
        ClaimButton.Transform.TweenScale(1, PopSeconds).Eased(Ease.OutBack);
    }

    public void ResetCards()
    {
        // Stopped first, so that Reveal cannot go on to ShowEnding with a card that is being
        // cleared. An owed card is dropped here, not given.
        StopAll();
        foreach (var card in AchievedCardsUI.Children.ToArray()) Objects.Destroy(card);
        owed = null;
        hasCard = false;
        EquipmentDescription?.Active = false;
        EquipmentDescription?.Transform.LocalScale = Vector3.Zero;
        // Raised last, when hasCard is already false, so a listener may start the next card at
        // once.
        OnCardsReset.Raise();
    }

    protected override void OnDeactivated() => ResetCards();

    /// <summary>
    /// Robot types keep the robot passed in, item types draw a random item and ignore it, and other
    /// types carry only type and amount, without a picture.
    /// </summary>
    static RewardCard Draw(OfferedReward type, int amount, RobotNameType robot)
    {
        var chests = GetManager<ChestRewardManager>();
        var card = new RewardCard(type, amount);
        if (ChestRewardManager.IsRobotRewardType(type))
            return card with { Robot = robot, Picture = chests.GetOfferRobotSprite(type, robot).Sprite };
        if (!ChestRewardManager.EquippedItem(type)) return card;
        var item = chests.GetRandomEquipment(type);
        return card with { Equipment = item, Picture = item.Icon };
    }

    IEnumerator Reveal(RewardCard card)
    {
        owed = card;
        var kept = Objects.Create(CardTemplate, AchievedCardsUI);
        kept.Require<CardUI>().SetCard(card);
        kept.Active = false;
        CardUI.SetCard(card);
        // Types that Prizes.Of knows get their picture here, provided that SetCard left the image
        // object active.
        if (CardUI.CardImageObj.Active && Prizes.Of(card.Type, card.Count) is { } plain)
            PrizeTile.ShowPicture(plain, CardUI.CardImage, LifeToken);
        if (card.Equipment?.Id is { } id) Describe(GetManager<EquipmentManager>().GetEquipmentById(id));

        var animator = Require<CardThrow>();
        yield return CardUI.IsEquippedCard() ? animator.StartAnimationEquipment(0) : animator.StartAnimationNew(0);
        ShowEnding();
    }

    void Describe(IEquipment item)
    {
        EquipmentDescription?.Active = true;
        EquipmentDescription?.Transform.TweenScale(1, PopSeconds).Eased(Ease.OutBack);
        DescriptionOfAbility.InitializeDescriptionOfAbilityElement(item, onlyStats: false);
    }
}
