/*
 * Draws one card cell of the album and passes on its taps. Build makes an empty cell, Initialize
 * gives it a card, and UpdateState then shows whether that card was used and has coins waiting.
 * The cell decides neither: the album's context works out both and calls UpdateState again after a
 * reward is taken.
 */
namespace Screens;

/// <summary>One card in the album, grey until it has been used. It can be looked at either way.</summary>
public sealed class AbilityUsageGridFillableGroupElement : GridFillableGroupElement
{
    static readonly Colour Unused = new(0.5f, 0.5f, 0.5f);

    TwoStateSpriteImage frame = null!;
    Image abilityImage = null!;
    NewItemsIndicator newIndicator = null!;

    public CardAbilityType AbilityType { get; private set; }

    public static SceneObject Build()
    {
        var cell = new AbilityUsageGridFillableGroupElement();
        return Ui.Ringed(Theme.Radius,
                AlbumGrids.Frame(Theme.Slate, out cell.frame),
                Ui.Icon().Stretched(20, 20, 16, 28).As(out cell.abilityImage),
                Ui.QuietIndicator().As(out cell.newIndicator))
            .Named("Card").As(out cell.BackgroundButton).With(cell);
    }

    /// <summary>
    /// Must run before the first UpdateState, because the context looks up the state by the
    /// AbilityType set here.
    /// </summary>
    public void Initialize(Card card, CancellationToken token)
    {
        AbilityType = card.MetaData.AbilityType;
        frame.ActiveSprite = Plates.Tile(CardColours.Of(card), Theme.Radius);
        card.MetaData.ImageReference.SetLoadedSpriteWithReferenceCheck(abilityImage, token);
    }

    /// <summary>
    /// The two flags are independent: the first governs taps, frame and grey picture, the second
    /// only the mark for something new.
    /// </summary>
    public void UpdateState(bool canClick, bool canCollect)
    {
        CanClick = canClick;
        frame.SetState(canClick);
        abilityImage.Colour = canClick ? Colour.White : Unused;
        abilityImage.Material = canClick ? null : ImageMaterial.Grey;
        newIndicator.SetText(canCollect);
    }

    // In place of the base's listener: with both, one tap would be told twice.
    protected override void OnCreated() => BackgroundButton.Clicked.Add(OnAbilityButtonClicked);

    protected override void OnDestroyed() => BackgroundButton.Clicked.Remove(OnAbilityButtonClicked);

    void OnAbilityButtonClicked() => RaiseOnClickedEvent();
}

/// <summary>
/// Gives the generic group a plain name, by which the context finds it on a created grid.
/// </summary>
public sealed class AbilityGridFillableGroup : GridFillableGroup<AbilityUsageGridFillableGroupElement>;
