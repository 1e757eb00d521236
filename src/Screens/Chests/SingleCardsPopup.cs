using static Game.ServiceLocator;

namespace Screens;

/// <summary>
/// Shows one reward as a card, and gives it when the card has landed. Whoever opens it has taken the price already.
/// </summary>
public sealed class SingleCardsPopup : GUIPopup
{
    const float CardScale = 2, ClaimSeconds = 0.2f;

    CardUI face = null!;
    CardTurn turn = null!;
    AnimateAToBUi cardAnimator = null!;
    SceneObject claimButton = null!;

    /// <summary>Behind the card, in the colour of its rarity.</summary>
    Image rays = null!;

    PendingGrant? grant;

    /// <summary>The popup has gone, and the reward is the player's.</summary>
    public event Action? OnCardsReset;

    public static SceneObject Build()
    {
        var popup = new SingleCardsPopup();
        var card = CardUI.Build().As(out popup.face).As(out popup.turn).As(out popup.cardAnimator);
        var content = Ui.Box("Reveal").Sized(Theme.PhoneWidth, 1200).Holding(
            TurningRays.Build(Theme.Gold).Sized(1500).Pinned(Alignment.Centre, y: 30).As(out popup.rays),
            Ui.Title("chest.yours", 84).Across(Alignment.Top, 110),
            CardUI.Table(card, popup.cardAnimator).Pinned(Alignment.Centre, y: 30).Scaled(CardScale),
            Ui.Button("chest.claim", Theme.Green, textSize: 60).Named("Claim").Sized(520, 152).Pinned(Alignment.Bottom, y: 90)
                .Calls<SingleCardsPopup>(it => it.Hide()).As(out popup.claimButton).As(out popup.BackButton));
        return Ui.Overlay(PopupType.SingleCardsPopup, content, popup).Dimming(0.95f).With(new PopupZoom { Frame = content.UiRect });
    }

    /// <summary>The usual way to open it: the reward is given even if the popup does not come. An item is drawn here.</summary>
    /// <param name="onClosed">Runs after the reward was given, with or without a popup.</param>
    public static void Show(RewardType type, int amount, RobotNameType robot, Action? onClosed = null) =>
        Open(Drawn(type, amount, robot), onClosed);

    /// <summary>The same for a known item, or the cards of a robot; the type only colours the card.</summary>
    public static void ShowVisual(
        RewardType type, int amount, string? itemId, RobotNameType robot, Sprite? icon, Action? onClosed = null) =>
        Open(Known(type, amount, itemId, robot, icon), onClosed);

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        ResetCards();
    }

    static void Open(Reveal reveal, Action? onClosed) => GUIManager.ShowPopupOnce<SingleCardsPopup>(PopupType.SingleCardsPopup,
        popup =>
        {
            popup.Present(reveal);
            popup.OnCardsReset += onClosed;
        },
        otherwise: () =>
        {
            reveal.Grant.Give();
            onClosed?.Invoke();
        });

    internal static Reveal Drawn(RewardType type, int amount, RobotNameType robot)
    {
        var chests = GetManager<ChestRewardManager>();
        if (ChestRewardManager.IsRobotRewardType(type))
        {
            return new(new(type, amount) { Robot = robot, Picture = chests.GetOfferRobotSprite(type, robot).Sprite },
                () => Prizes.Give(new Prize.Cards(robot, amount)));
        }
        var card = new RewardCard(type, amount);
        if (ChestRewardManager.EquipedItem(type))
        {
            var item = chests.GetEquipment(type, robot);
            card = new(type, 1) { Equipment = item, Picture = item.Icon };
        }
        return new(card, card.Give);
    }

    internal static Reveal Known(RewardType type, int amount, string? itemId, RobotNameType robot, Sprite? icon)
    {
        EquipmentDetails? details = GetManager<EquipmentManager>().TryGetEquipmentById(itemId, out var item)
            ? new(item.Id, item.IconReference, robot, item.Type)
            : null;
        return new(new(type, amount) { Robot = robot, Equipment = details }, Give) { Icon = icon };

        void Give()
        {
            if (robot != RobotNameType.None) Prizes.Give(new Prize.Cards(robot, amount));
            else if (item is not null) Prizes.Give(new Prize.Equipment(item.Id));
        }
    }

    internal void Present(Reveal reveal)
    {
        if (grant is not null)
        {
            Log.Error("Ошибка: превышено количество возможных карт!");
            reveal.Grant.Give();
            return;
        }
        grant = reveal.Grant;
        ShowFace(reveal.Card, reveal.Icon);
        turn.LayFaceDown(reveal.Card.Type);
        rays.Colour = turn.Shown.Light.WithAlpha(rays.Alpha);
        claimButton.Transform.LocalScale = Vector3.Zero;
        var flight = face.IsEquipedCard() ? cardAnimator.StartAnimationEquipment(0) : cardAnimator.StartAnimationNew(0);
        flight?.OnComplete(Land);
    }

    void ShowFace(RewardCard card, Sprite? icon)
    {
        var slot = card.Equipment?.Slot ?? EquipmentType.None;
        if (icon is not null) face.SetCard(icon, card.Count, card.Type, card.Equipment?.Id, icon, card.Robot ?? default, slot);
        else face.SetCard(card);

        if (icon is null && face.CardImageObj.Active && Prizes.Of(card.Type, card.Count) is { } plain)
            PrizeTile.ShowPicture(plain, face.CardImage, LifeToken);
    }

    void Land()
    {
        grant?.Give();
        face.DiactiateTrail(false);
        turn.TurnOver(isDrawnOut: true);
        claimButton.Transform.TweenScale(1, ClaimSeconds).Eased(Ease.OutBack);
    }

    void ResetCards()
    {
        grant?.Give();
        grant = null;
        claimButton.Transform.LocalScale = Vector3.Zero;
        OnCardsReset?.Invoke();
    }

    /// <summary>A card, and its reward, which is owed from now on: the popup may still be on its way.</summary>
    internal sealed class Reveal(RewardCard card, Action give)
    {
        public RewardCard Card => card;
        public Sprite? Icon { get; init; }
        public PendingGrant Grant { get; } = new(GetManager<ChestRewardManager>(), give);
    }
}
