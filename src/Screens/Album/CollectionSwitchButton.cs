namespace Screens;

/// <summary>A tab of the album. It builds its page the first time that it is chosen.</summary>
public abstract class CollectionSwitchButton : Script
{
    /// <summary>The page is shown after so many frames; what it lacks by then lies below the window.</summary>
    const int HiddenFrames = 4;

    const float CaptionHeight = 56;

    readonly UiGroup root = new();
    ScrollView scroll = null!;
    Button button = null!;
    TabLook look = null!;
    NewItemsIndicator collectibleMark = null!;

    public Signal OnClicked { get; } = new();

    public ICollectionContext? Context { get; private set; }

    /// <summary>Its whole page is built.</summary>
    public bool IsInitialized { get; private set; }

    public SceneObject Tab(string term, AssetRef<Sprite> icon)
    {
        look = new TabLook { Chosen = Ui.Image(Plates.Face(Theme.Blue, Theme.Radius)).Named("Chosen").Stretched().Inactive() };
        var tab = Ui.Card(Theme.Night,
                look.Chosen,
                Ui.Icon(icon).Stretched(Theme.Gap, Theme.Gap, Theme.Gap / 2, CaptionHeight + Theme.Gap / 2),
                Ui.Text(term).Across(Alignment.Bottom, CaptionHeight, y: 16, margin: Theme.Gap),
                Ui.QuietIndicator().As(out collectibleMark))
            .Named(term).As(out button).With(look).With(this);

        // The ring of the focus lies above it.
        look.Chosen.ChildIndex = 0;
        return tab;
    }

    /// <param name="how">Tells how the page is filled.</param>
    /// <param name="window">Scrolls the page that is chosen.</param>
    public SceneObject Page(string how, ScrollView window)
    {
        scroll = window;
        var page = Ui.Column(Ui.Paragraph(how).Filling()).Named("Content").Aligned(Alignment.Top).Padded(Theme.Gap).Wide(0).With(root);
        page.UiRect.SetAnchors(Vector2.UnitY, Vector2.One);
        page.UiRect.Pivot = Alignment.Top.Anchor;
        return page;
    }

    public void SetActive(bool isActive)
    {
        root.Object.Active = isActive;
        ApplyVisuals(isActive);
        if (!isActive) return;
        scroll.Content = root.UiRect;
        if (Context is null) InitializeAsync().Forget();
    }

    /// <summary>An entry of its page holds coins, whether the page is built or not.</summary>
    protected abstract bool HasGift { get; }

    protected abstract ICollectionContext CreateContext();

    protected override void OnActivated()
    {
        Listen(button.Clicked, () => OnClicked.Raise());
        ApplyVisuals(isActive: false);
    }

    protected override void OnDestroyed() => Context?.Dispose();

    void ApplyVisuals(bool isActive)
    {
        look.IsChosen = isActive;
        button.Gives = HasGift && !isActive;
        collectibleMark.SetText(button.Gives);
    }

    async Task InitializeAsync()
    {
        root.Alpha = 0;
        Context = CreateContext();
        Fill(Context).Forget();
        await Tasks.Frames(HiddenFrames, LifeToken);
        root.Alpha = 1;
    }

    async Task Fill(ICollectionContext context)
    {
        await context.Initialize(root.Object, LifeToken);
        IsInitialized = true;
    }
}

public sealed class BestiarySwitchButton : CollectionSwitchButton
{
    protected override bool HasGift => ServiceLocator.GetManager<BestiaryManager>().HasNewCollectItems();

    protected override ICollectionContext CreateContext() => new EnemyCollectionContext();
}

public sealed class AbilityUsageSwitchButton : CollectionSwitchButton
{
    protected override bool HasGift => AbilityCollectionContext.HasNewCards;

    protected override ICollectionContext CreateContext()
    {
        var context = new AbilityCollectionContext();
        context.SetCardAbilityConfig(Assets.Load<CardAbilityConfig>(GameTables.Cards));
        return context;
    }
}
