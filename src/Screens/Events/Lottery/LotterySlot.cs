namespace Screens;

/// <summary>One prize on the lottery's board.</summary>
public sealed class LotterySlot : Component
{
    public Image IconImage = null!;
    public Label AmountText = null!;
    public SceneObject CollectOverlay = null!, Shine = null!, Highlight = null!;

    public void Initialize(LotterySlotType type, int amount, bool collected, CancellationToken token)
    {
        AmountText.SetConvertedValue(amount, CountConverter.XPrefix);
        ServiceLocator.GetManager<SpriteManager>().SetLotterySlotIcon(type, IconImage, token);
        if (collected) Collect();
        else Show(collected: false);
    }

    public void Collect() => Show(collected: true);
    public bool CanSelect() => Object.Active && !CollectOverlay.Active;
    public void Disable() => Object.Active = false;

    void Show(bool collected)
    {
        CollectOverlay.Active = collected;
        Shine.Active = !collected;
        Highlight.Active = false;
    }
}
