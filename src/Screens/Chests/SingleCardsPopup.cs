using static Game.ServiceLocator;

namespace Screens;

/// <summary>
/// Shows one reward as a card, and gives it when the card has landed. Whoever opens it has taken the price already.
/// </summary>
public sealed class SingleCardsPopup : GUIPopup, IFilledByOpener
{
    const float CardScale = 2, ClaimSeconds = 0.2f;

    CardUI face = null!;
    CardTurn turn = null!;
    CardThrow cardAnimator = null!;
    SceneObject claimButton = null!;
    Label hint = null!;

    /// <summary>Behind the card, in the colour of its rarity.</summary>
    Image rays = null!;

    PendingGrant? grant;

    /// <summary>The popup has gone, and the reward is the player's.</summary>
    public Signal OnCardsReset { get; } = new();

    public static SceneObject Build()
    {
        var popup = new SingleCardsPopup();
        var card = CardUI.Build().As(out popup.face).As(out popup.turn).As(out popup.cardAnimator);
        var content = Ui.Box("Reveal").Sized(Theme.PhoneWidth, 1200).Holding(
            TurningRays.Build(Theme.Gold).Sized(1500).Pinned(Alignment.Centre, y: 30).As(out popup.rays),
            Ui.Title("chest.yours", 84).Across(Alignment.Top, 110),
            CardUI.Table(card, popup.cardAnimator).Pinned(Alignment.Centre, y: 30).Scaled(CardScale),
            Ui.Label(size: Theme.LabelText).Across(Alignment.Bottom, 64, y: 176).As(out popup.hint),
            Ui.Button("collected.ok", Theme.Green, textSize: 60).Named("Claim").Sized(520, 152).Pinned(Alignment.Bottom, y: 90)
                .Calls<SingleCardsPopup>(it => it.Hide()).As(out popup.claimButton).As(out popup.BackButton));
        return Ui.Overlay(PopupType.SingleCardsPopup, content, popup).Dimming(0.95f).With(new PopupZoom { Frame = content.UiRect })
            .Focusing(popup.BackButton);
    }

    /// <summary>The reward is given even if the popup does not come. Of random items, one is drawn here.</summary>
    /// <param name="onClosed">Runs after the reward was given, with or without a popup.</param>
    public static void Show(Prize? prize, Action? onClosed = null)
    {
        if (prize is Prize.RandomEquipment items) prize = Prizes.Draw(items with { Amount = 1 }).FirstOrDefault();
        if (prize is null)
        {
            onClosed?.Invoke();
            return;
        }
        var card = RewardCard.Of(prize);
        var owed = Owe(card);
        GUIManager.ShowPopupOnce<SingleCardsPopup>(PopupType.SingleCardsPopup,
            popup =>
            {
                popup.Present(card, owed);
                if (onClosed is not null) popup.OnCardsReset.Add(onClosed);
            },
            otherwise: () =>
            {
                owed.Give();
                onClosed?.Invoke();
            });
    }

    /// <summary>The reward of a card, which is the player's from now on: the popup may still be on its way.</summary>
    internal static PendingGrant Owe(RewardCard card) => new(GetManager<ChestRewardManager>(), card.Give);

    protected override void OnDeactivated() => ResetCards();

    internal void Present(RewardCard card, PendingGrant owed)
    {
        if (grant is not null)
        {
            Log.Error("Ошибка: превышено количество возможных карт!");
            owed.Give();
            return;
        }
        grant = owed;
        face.SetCard(card);
        hint.Text = card.Equipment is not null ? PrizeUse.OfGear : card.Robot is { } robot ? PrizeUse.OfCards(robot) : "";
        hint.Object.Active = false;
        if (face.CardImageObj.Active && Prizes.Of(card.Type, card.Count) is { } plain)
            PrizeTile.ShowPicture(plain, face.CardImage, LifeToken);
        turn.LayFaceDown(card.Type);
        rays.Colour = turn.Shown.Light.WithAlpha(rays.Alpha);
        claimButton.Transform.LocalScale = Vector3.Zero;
        var flight = cardAnimator.StartAnimationNew(0);
        flight?.OnComplete(() => Land(isSurprise: card.Equipment is not null));
    }

    /// <param name="isSurprise">Only its face tells what it is, so nobody may click it away before that is seen.</param>
    void Land(bool isSurprise)
    {
        grant?.Give();
        face.DeactivateTrail(false);
        var turning = turn.TurnOver(isDrawnOut: true);
        hint.Object.Active = true;
        if (isSurprise) turning.OnComplete(ShowClaim);
        else ShowClaim();
    }

    void ShowClaim() => claimButton.Transform.TweenScale(1, ClaimSeconds).Eased(Ease.OutBack);

    void ResetCards()
    {
        grant?.Give();
        grant = null;
        claimButton.Transform.LocalScale = Vector3.Zero;
        OnCardsReset.Raise();
    }
}
