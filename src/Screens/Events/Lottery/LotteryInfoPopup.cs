namespace Screens;

/// <summary>The lottery's prizes and their chances at the next draw, the likeliest first.</summary>
public sealed class LotteryInfoPopup : GUIPopup
{
    public SceneObject SlotsRoot = null!;

    /// <summary>Carries a <see cref="LotterySlotEntry"/>.</summary>
    public Template EntryTemplate = null!;

    public override void CloseButton_OnClick() => HideWithClick();

    protected override void OnStarted() => SetSlots();

    void SetSlots()
    {
        var pairs = ServiceLocator.GetManager<LotteryManager>().GetSlots();
        int total = LotteryManager.OpenWeight(pairs);
        var entries = SlotsRoot.KeepChildren<LotterySlotEntry>(pairs.Count, EntryTemplate);
        foreach (var (entry, (slot, isCollected)) in entries.Zip(pairs.OrderByDescending(pair => pair.Slot.Weight)))
        {
            string title = Texts.Format(slot.DescriptionKey, LotteryManager.GetAmount(slot));
            entry.Initialize(slot.Type, isCollected ? null : 100f * slot.Weight / total, title, LifeToken);
        }
    }
}

/// <summary>One line of the <see cref="LotteryInfoPopup"/>.</summary>
public sealed class LotterySlotEntry : Component
{
    public Image IconImage = null!;
    public Label TitleText = null!, ChanceText = null!;

    /// <param name="chance">In percent; none for a prize that is won.</param>
    public void Initialize(LotterySlotType type, float? chance, string title, CancellationToken token)
    {
        ChanceText.Text = chance is null ? "—" : $"{chance:0.00}%";
        TitleText.Text = title;
        ServiceLocator.GetManager<SpriteManager>().SetLotterySlotIcon(type, IconImage, token);
    }
}
