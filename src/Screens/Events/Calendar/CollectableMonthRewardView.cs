namespace Screens;

/// <summary>One day of the calendar or of the seven days: its number and its gift, and whether that is taken or waits.</summary>
public abstract class CollectableMonthRewardView : RewardView
{
    internal Button Button = null!;
    protected Label DayText = null!;
    protected SceneObject CollectedRoot = null!, ReadyRoot = null!;

    Colour usualDayColour;

    public Signal<CollectableMonthRewardView> OnCollected { get; } = new();

    public int Index { get; private set; }

    public virtual void Initialize() => usualDayColour = DayText.Colour;

    public void SetDay(int dayIndex) => (Index, DayText.Text) = (dayIndex, $"{dayIndex + 1}");

    public void SetIsCollected(bool isCollected) => CollectedRoot.Active = isCollected;

    /// <summary>To be called after <see cref="SetIsCollected"/>.</summary>
    public virtual void UpdateCollectState(bool canCollect)
    {
        ReadyRoot.Active = Button.Interactable = canCollect;
        DayText.Colour = canCollect ? Colour.White : usualDayColour;
    }

    public void Collect() => OnCollected.Raise(this);
}
