namespace Screens;

/// <summary>One day of the calendar or of the seven days: its number and its gift, and whether that is taken or waits.</summary>
public sealed class CollectableMonthRewardView : RewardView
{
    public Button Button = null!;
    public SceneObject CollectedRoot = null!, ReadyRoot = null!;
    public Label DayText = null!;
    public Image Background = null!;
    public Sprite CanCollectBackgroundSprite = null!;
    public NewItemsIndicator? NewIndicator;
    public Image? DayBackground;
    public Sprite? CanCollectDayBackgroundSprite;

    /// <summary>Marks a day that is still to come.</summary>
    public SceneObject? LockedMark;

    /// <summary>The usual picture, and the robot that can stand in its place.</summary>
    public SceneObject[] DefaultObjects = [], OverridenObjects = [];

    Colour defaultDayTextColor;
    Sprite? defaultBackgroundSprite, defaultDayBackgroundSprite;

    public event Action<CollectableMonthRewardView>? OnCollected;

    public int Index { get; private set; }

    public void Initialize() => (defaultDayTextColor, defaultBackgroundSprite, defaultDayBackgroundSprite) =
        (DayText.Colour, Background.Sprite, DayBackground?.Sprite);

    public void SetDay(int dayIndex) => (Index, DayText.Text) = (dayIndex, $"{dayIndex + 1}");

    public void SetIsCollected(bool isCollected) => CollectedRoot.Active = isCollected;

    /// <summary>To be called after <see cref="SetIsCollected"/>.</summary>
    public void UpdateCollectState(bool canCollect)
    {
        NewIndicator?.SetText(canCollect);
        LockedMark?.Active = !canCollect && !CollectedRoot.Active;
        ReadyRoot.Active = Button.Interactable = canCollect;
        DayText.Colour = canCollect ? Colour.White : defaultDayTextColor;
        Background.Sprite = canCollect ? CanCollectBackgroundSprite : defaultBackgroundSprite;
        DayBackground?.Sprite = canCollect ? CanCollectDayBackgroundSprite : defaultDayBackgroundSprite;
    }

    public void IsIconOverriden(bool isOverriden)
    {
        foreach (var part in DefaultObjects) part.Active = !isOverriden;
        foreach (var part in OverridenObjects) part.Active = isOverriden;
    }

    public void Collect() => OnCollected?.Invoke(this);
}
