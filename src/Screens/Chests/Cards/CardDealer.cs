using System.Collections;

namespace Screens;

/// <summary>
/// Deals the cards of a chest face down onto a table, where they turn over. The last one, if it is precious, is shown
/// large first.
/// </summary>
public sealed class CardDealer : Script
{
    /// <summary>
    /// Up to this many cards come one by one, with a pause between. More overlap, and share the seconds of a flood.
    /// </summary>
    const int FewCards = 8;

    const float PauseSeconds = 0.15f, FloodSeconds = 2, SpotlightSeconds = 0.7f, VeilSeconds = 0.2f;

    /// <summary>Between a few cards, and between many.</summary>
    const float WideGap = 24, NarrowGap = 14;

    /// <summary>How far the table floats up and down.</summary>
    const float FloatHeight = 28;

    /// <summary>Up, and again down.</summary>
    const float FloatSeconds = 0.8f;

    /// <summary>The most by which a few cards are enlarged.</summary>
    const float LargestScale = 1.3f;

    /// <summary>The gain in size that is worth more than the usual columns.</summary>
    const float WorthwhileGain = 1.1f;

    const float PreviewScale = 2.1f;

    /// <summary>For a few cards, and for many.</summary>
    readonly Template cardTemplate = new(CardUI.Build), smallCardTemplate = new(CardUI.BuildSmall);

    /// <summary>Its parent is scaled to fit the room, and holds the cards in flight.</summary>
    Grid table = null!;

    /// <summary>Where a few cards lie; and where many do, which may cover the chest.</summary>
    UiRect room = null!, floodRoom = null!;

    Transform chestMouth = null!;

    /// <summary>The large card, its light, and the veil that dims all else.</summary>
    CardUI preview = null!;

    Image previewRays = null!;
    UiGroup veil = null!;

    readonly List<(RewardCard Card, CardUI View)> dealt = [];
    readonly List<SceneObject> slots = [];
    Tween? floating;

    /// <summary>For how many cards, and in which place, the table was laid.</summary>
    (int Cards, Vector2 Room, Vector3 Place) fitted;

    /// <summary>The cards lie all over the table.</summary>
    public bool IsCrowded => !AreFew;

    SceneObject Board => table.Object.Parent!;
    bool AreFew => slots.Count <= FewCards;
    UiRect TakenRoom => AreFew ? room : floodRoom;

    public static SceneObject Build(Transform chestMouth)
    {
        var dealer = new CardDealer { chestMouth = chestMouth };
        return Ui.Box("Table").With(dealer).Holding(
            Ui.Box("Room").As(out dealer.room).Placed(tall: new(new(0, 300), new(1050, 662)), wide: new(new(0, 190), new(2440, 760))),
            Ui.Box("FloodRoom").As(out dealer.floodRoom)
                .Placed(tall: new(new(0, 58), new(1068, 1146)), wide: new(new(0, 70), new(2500, 960))),
            Ui.Box("Board").Holding(Ui.Grid(4, CardUI.Size, gap: 0).As(out dealer.table)));
    }

    /// <summary>Where the precious card is shown large: over all else.</summary>
    public SceneObject BuildSpotlight()
    {
        var place = Ui.Box("Place");
        var card = CardUI.Build().As(out preview).As(out CardThrow flight);
        (flight.PointA, flight.PointB) = (chestMouth, place.Transform);
        var dimmer = Ui.Image(Sprite.White).Named("Veil").Tinted(Theme.Dimmer.WithAlpha(0.88f)).Stretched().Inactive()
            .With(new UiGroup()).As(out veil)
            .Holding(TurningRays.Build(Theme.Gold).Sized(1700).As(out previewRays));
        return Ui.Box("Spotlight").Stretched().Holding(dimmer, Ui.Box().Scaled(PreviewScale).Holding(place, card.Inactive()));
    }

    public void Clear()
    {
        floating?.Kill();
        floating = null;
        table.UiRect.AnchoredPosition = Vector2.Zero;
        veil.Object.Active = false;
        foreach (var slot in slots) Objects.Destroy(slot);
        slots.Clear();
        dealt.Clear();
    }

    public void LaySlots(int count)
    {
        for (int i = 0; i < count; i++) slots.Add(Objects.New<UiRect>($"Slot_{i}", table.Object));
        table.CellSize = AreFew ? CardUI.Size : CardUI.SmallSize;
        table.Spacing = new(AreFew ? WideGap : NarrowGap);
    }

    /// <summary>Ends when the last card has landed.</summary>
    public IEnumerator Deal(IReadOnlyList<RewardCard> cards)
    {
        Tween? flight = null;
        foreach (var (index, card) in cards.Index())
        {
            bool isStar = index == cards.Count - 1 && ChestRewardManager.RarityOf(card.Type) is RarityType.Epic or RarityType.Legendary;
            if (isStar) yield return ShowLarge(card);

            flight = Throw(card, slots[index], isShownAlready: isStar, isDrawnOut: AreFew);
            if (AreFew) yield return flight;
            yield return Wait.Seconds(AreFew ? PauseSeconds : FloodSeconds / cards.Count);
        }
        yield return flight;
    }

    /// <summary>Only shows: coins and gems fly from their cards to their counters.</summary>
    public void SendCurrenciesHome()
    {
        foreach (var (card, view) in dealt)
            if (card.Type is OfferedReward.Coins or OfferedReward.Gems) PrizeFlight.Play(Prizes.Of(card.Type, card.Count), view);
    }

    // The window may turn while the cards lie there.
    protected override void OnFrame(float dt)
    {
        var wanted = (slots.Count, TakenRoom.Size, TakenRoom.LocalPosition);
        if (slots.Count == 0 || wanted == fitted) return;
        fitted = wanted;

        int usual = slots.Count switch { 4 => 2, 3 or 6 => 3, _ => 4 }, best = usual;
        for (int columns = usual + 1; columns <= slots.Count; columns++)
            if (ScaleWith(columns) > ScaleWith(best)) best = columns;

        table.Columns = Math.Min(slots.Count, ScaleWith(best) > ScaleWith(usual) * WorthwhileGain ? best : usual);
        Board.Transform.LocalPosition = TakenRoom.LocalPosition;
        Board.Transform.LocalScale = new(ScaleWith(table.Columns));
    }

    float ScaleWith(int columns)
    {
        var cells = new Vector2(Math.Min(columns, slots.Count), MathF.Ceiling((float)slots.Count / columns));
        var fit = TakenRoom.Size / (cells * (table.CellSize + table.Spacing));
        return MathF.Min(LargestScale, MathF.Min(fit.X, fit.Y));
    }

    IEnumerator ShowLarge(RewardCard card)
    {
        yield return Wait.Until(() => dealt.TrueForAll(earlier => !earlier.View.Require<CardTurn>().Back.IsRunning));
        yield return Wait.Seconds(2 * PauseSeconds);
        var turn = preview.Require<CardTurn>();
        veil.Object.Active = true;
        veil.Alpha = 0;
        veil.TweenAlpha(1, VeilSeconds);
        preview.Object.Active = true;
        preview.SetCard(card);
        preview.DeactivateTrail(false);
        turn.LayFaceDown(card.Type);
        previewRays.Colour = turn.Shown.Light.WithAlpha(previewRays.Alpha);

        yield return preview.Require<CardThrow>().StartAnimationNew(0);
        yield return turn.TurnOver(isDrawnOut: true);
        yield return Wait.Seconds(SpotlightSeconds);
        preview.Object.Active = false;
        veil.TweenAlpha(0, VeilSeconds).OnComplete(() => veil.Object.Active = false);
    }

    Sequence? Throw(RewardCard card, SceneObject slot, bool isShownAlready, bool isDrawnOut)
    {
        var view = Objects.Create<CardUI>(AreFew ? cardTemplate : smallCardTemplate, Board);
        var (turn, animator) = (view.Require<CardTurn>(), view.Require<CardThrow>());
        dealt.Add((card, view));
        view.SetCard(card);
        turn.LayFaceDown(card.Type);
        animator.PointA = isShownAlready ? preview.Transform : chestMouth;

        var flight = isShownAlready ? animator.SkipAnimationSequence(0, slot.Transform)
            : animator.StartAnimationNew(0, slot.Transform);
        return flight?.OnComplete(() =>
        {
            view.Object.SetParent(slot, keepWorld: false);
            view.UiRect.AnchoredPosition = Vector2.Zero;
            view.DeactivateTrail(false);
            if (!isShownAlready) turn.TurnOver(isDrawnOut);
            floating ??= table.UiRect.TweenAnchoredY(FloatHeight, FloatSeconds).Eased(Ease.InOutSine).BackAndForth();
        });
    }
}
