/*
 * Lists the slots of the current lottery board with the chance of each at the next draw. OnStarted
 * calls SetSlots, which reads the slots from LotteryManager, keeps one LotterySlotEntry per slot
 * under slotsRoot and fills them by falling weight. The list is filled once per start, so it shows
 * the state at that moment and does not follow later draws.
 */
namespace Screens;

/// <summary>The lottery's prizes and their chances at the next draw, the likeliest first.</summary>
public sealed class LotteryInfoPopup : GUIPopup
{
    SceneObject slotsRoot = null!;

    public static SceneObject Build()
    {
        var popup = new LotteryInfoPopup();
        var lines = Ui.Grid(1, new(840, 112), Theme.Gap / 2).As(out popup.slotsRoot)
            .InColumns(tall: 1, wide: 2);
        var content = Ui.Column(lines, Ui.Paragraph("lottery.chances.about").Filling());
        return Ui.Popup(PopupType.LotteryInfoPopup, "lottery.chances", content, popup, Theme.Red).Widening(1780);
    }

    protected override void OnStarted() => SetSlots();

    void SetSlots()
    {
        var pairs = ServiceLocator.GetManager<LotteryManager>().GetSlots();
        int total = LotteryManager.OpenWeight(pairs);
        // One entry per slot, so the Zip below leaves neither an entry unfilled nor a slot out.
        var entries = slotsRoot.KeepChildren<LotterySlotEntry>(pairs.Count, new(LotterySlotEntry.Build));
        foreach (var (entry, (slot, isCollected)) in entries.Zip(pairs.OrderByDescending(pair => pair.Slot.Weight)))
        {
            string term = LotterySlot.HoldsNewRobot(slot.Type) ? "lottery.Robot.new" : slot.DescriptionKey;
            string title = Texts.Format(term, LotteryManager.GetAmount(slot));
            // A chance is the slot's share of the open weight: weight 5 of a total of 40 gives
            // 12.5, shown as "12.50%". A collected slot passes null and skips the division.
            entry.Initialize(slot.Type, isCollected ? null : 100f * slot.Weight / total, title, LifeToken);
        }
    }
}

/// <summary>One line of the <see cref="LotteryInfoPopup"/>.</summary>
public sealed class LotterySlotEntry : Component
{
    internal Label ChanceText = null!;
    Image iconImage = null!;
    Label titleText = null!;
    UiGroup look = null!;

    public static SceneObject Build()
    {
        var entry = new LotterySlotEntry();
        return Ui.Image(Plates.Well()).Named("Entry").With(new UiGroup()).As(out entry.look).With(entry).Holding(
            Ui.Icon(size: 96).Anchored(Alignment.Left, Theme.Gap).As(out entry.iconImage),
            Ui.Label(size: Theme.BodyText).Aligned(Alignment.Left).Stretched(140, 220, 0, 0).As(out entry.titleText),
            Ui.Label().Tinted(Theme.Gold).Aligned(Alignment.Right).Sized(200, 80).Anchored(Alignment.Right, -Theme.Gap)
                .As(out entry.ChanceText));
    }

    /// <param name="chance">In percent; none for a prize that is won.</param>
    public void Initialize(LotterySlotType type, float? chance, string title, CancellationToken token)
    {
        // A null chance turns into a dash here and into half opacity below, so a won prize stays
        // readable in the list.
        ChanceText.Text = chance is null ? "—" : string.Create(Decimals.Format, $"{chance:0.00}%");
        titleText.Text = title;
        look.Alpha = chance is null ? 0.5f : 1;
        ServiceLocator.GetManager<SpriteManager>().SetLotterySlotIcon(type, iconImage, token);
    }
}
