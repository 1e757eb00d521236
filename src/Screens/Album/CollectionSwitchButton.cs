namespace Screens;

/// <summary>A tab of the album. It builds its page the first time that it is chosen.</summary>
public abstract class CollectionSwitchButton : Script
{
    /// <summary>The page is shown after so many frames; what it lacks by then lies below the window.</summary>
    const int HiddenFrames = 4;

    public Button Button = null!;
    public UiGroup Root = null!;
    public ScrollView Scroll = null!;
    public TwoStateImage StateIcon = null!;
    public SceneObject CollectibleBadge = null!;

    public event Action? OnClicked;

    public int Index { get; private set; }
    public ICollectionContext? Context { get; private set; }

    /// <summary>Its whole page is built.</summary>
    public bool IsInitialized { get; private set; }

    public void Initialize(int collectionIndex) => Index = collectionIndex;

    public void SetActive(bool isActive)
    {
        Root.Object.Active = isActive;
        ApplyVisuals(isActive, Context?.TryFindNewElement(out _) == true);
        if (!isActive) return;
        Scroll.Content = Root.UiRect;
        if (Context is null) InitializeAsync().Forget();
    }

    public void HideRootContent() => Root.Alpha = 0;

    public void ShowRootContent() => Root.Alpha = 1;

    public void SetNotificationActive(bool hasCollectible) => CollectibleBadge.Active = hasCollectible;

    protected abstract ICollectionContext CreateContext();

    protected override void OnActivated() => Listen(Button.Clicked, () => OnClicked?.Invoke());

    protected override void OnDestroyed() => Context?.Dispose();

    void ApplyVisuals(bool isActive, bool hasCollectible)
    {
        StateIcon.SetState(isActive);
        SetNotificationActive(hasCollectible && !isActive);
    }

    async Task InitializeAsync()
    {
        HideRootContent();
        Context = CreateContext();
        Build(Context).Forget();
        await Tasks.Frames(HiddenFrames, LifeToken);
        ShowRootContent();
    }

    async Task Build(ICollectionContext context)
    {
        await context.Initialize(Root.Object, LifeToken);
        IsInitialized = true;
    }
}

public sealed class BestiarySwitchButton : CollectionSwitchButton
{
    protected override ICollectionContext CreateContext() => new EnemyCollectionContext();
}

public sealed class AbilityUsageSwitchButton : CollectionSwitchButton
{
    public CardAbilityConfig? CardAbilityConfig;

    protected override ICollectionContext CreateContext()
    {
        var context = new AbilityCollectionContext();
        context.SetCardAbilityConfig(CardAbilityConfig);
        return context;
    }
}
