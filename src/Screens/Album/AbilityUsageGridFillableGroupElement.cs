namespace Screens;

/// <summary>One card in the album, grey until it has been used. It can be looked at either way.</summary>
public sealed class AbilityUsageGridFillableGroupElement : GridFillableGroupElement
{
    static readonly Colour Unused = new(0.5f, 0.5f, 0.5f);

    public TwoStateImage Frame = null!;
    public Image AbilityImage = null!;
    public NewItemsIndicator NewIndicator = null!;

    public CardAbilityType AbilityType { get; private set; }

    public void Initialize(Card card, CancellationToken token)
    {
        AbilityType = card.MetaData.AbilityType;
        card.MetaData.ImageReference.SetLoadedSpriteWithReferenceCheck(AbilityImage, token);
    }

    public void UpdateState(bool canClick, bool canCollect)
    {
        CanClick = canClick;
        Frame.SetState(canClick);
        AbilityImage.Colour = canClick ? Colour.White : Unused;
        AbilityImage.Material = canClick ? null : ImageMaterial.Grey;
        NewIndicator.SetText(canCollect);
    }

    public void OnAbilityButtonClicked() => RaiseOnClickedEvent();

    // In place of the base's listener: with both, one tap would be told twice.
    protected override void OnCreated() => BackgroundButton.Clicked.Add(OnAbilityButtonClicked);

    protected override void OnDestroyed() => BackgroundButton.Clicked.Remove(OnAbilityButtonClicked);
}

public sealed class AbilityGridFillableGroup : GridFillableGroup<AbilityUsageGridFillableGroupElement>;
