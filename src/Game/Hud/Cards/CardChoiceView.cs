using ActionKit;

namespace Game;

/// <summary>The level-up choice as the player sees it: the offer, the cards held and the reroll. It moves in real time.</summary>
public sealed partial class CardChoiceView : Script
{
    /// <summary>Seconds in which a card grows, and between one card and the next.</summary>
    const float GrowSeconds = 0.3f, SecondsApart = 0.1f;

    /// <summary>Seconds for which the mouse button must have rested before a fresh offer heeds it: the hands may still be aiming.</summary>
    const float RestSeconds = 0.3f;

    public Template AbilityCardElementTemplate = null!;
    public SceneObject SpawnRoot = null!;

    /// <summary>Over everything that can be pressed.</summary>
    public UiGroup Controls = null!;

    /// <summary>Seconds in which a chosen card answers before it is reported: after a tap, and while the automatic pick is on.</summary>
    public float DelayedTime, AutoSelectDelayedTime;

    public RerollButtonUIElement RerollButton = null!;
    public SceneObject? NoAdsOfferButton;
    public Label ShowCountText = null!;
    public AppliedCardsContainer SupplyAbilities = null!, WeaponAbilities = null!;
    public AssetRef<AudioClip> DealSound;

    /// <summary>One of them stands over the table: the latter while an evolution lies on it, which also sounds different.</summary>
    public SceneObject? UsualHeadline, EvolutionHeadline;
    public AssetRef<AudioClip> OpeningSound, EvolutionSound;

    readonly List<AbilityCardElement> elements = [];
    AdModelController ads = null!;
    CardSelectContext? context;
    Sequence? dealing;
    Tween? pending;
    int levelsPerClick = 1;
    bool isOpen;

    /// <summary>In real time: when the last card has landed; none once the offer heeds the player.</summary>
    float? landed;
    float lastPress;

    /// <summary>With the card's id.</summary>
    public event Action<string>? OnCardSelected;
    public event Action? RerollPressed;

    /// <summary>A card of this offer is taken, though perhaps not yet reported.</summary>
    public bool HasChosen { get; private set; }

    /// <summary>The cards on screen, in the order of the offer.</summary>
    public IReadOnlyList<AbilityCardElement> Elements => elements.FindAll(element => element.Object.Active);

    public void SetLevelsPerClick(int levels) => levelsPerClick = levels;

    public void SetViewsLeft(int current, int max)
    {
        ShowCountText.Text = max > 1 ? $"{current}/{max}" : "";
        ShowCountText.Object.Active = max > 1;
    }

    public void SetCards(CardSelectContext offer)
    {
        ClearTable();
        context = offer;
        SupplyAbilities.SetCards(offer.Held(CardType.Supply), offer.MaxAppliedAbilities, showLevels: true, offer.AllCards, LifeToken);
        WeaponAbilities.SetCards(offer.Held(CardType.Weapon), offer.MaxAppliedAbilities, showLevels: true, offer.AllCards, LifeToken);

        Announce(offer.CardsToSelect.Any(card => card.IsEvolution));
        landed = Clock.RealNow + (offer.CardsToSelect.Count - 1) * SecondsApart + GrowSeconds;
        dealing = Tweens.Sequence().Unscaled().BindTo(this);
        foreach (var (place, card) in offer.CardsToSelect.Index())
        {
            var element = ElementAt(place);
            element.Object.Active = true;
            element.SetCard(card, offer, levelsPerClick, LifeToken);
            element.Transform.LocalScale = Vector3.Zero;
            dealing.Insert(place * SecondsApart, () => Audio.Play(DealSound))
                .Insert(place * SecondsApart, element.Transform.TweenScale(1, GrowSeconds).Eased(Ease.OutBack));
        }
        RestartAutoSelect();
    }

    /// <summary>The table is empty for a frame, then the new cards come.</summary>
    public void RollCards(CardSelectContext offer)
    {
        ClearTable();
        pending = Tweens.After(float.Epsilon, () => SetCards(offer)).Unscaled().BindTo(this);
    }

    public void SetRerollButton(bool active, bool isAd, int price)
    {
        NoAdsOfferButton?.Active = active && OffersNoAds;
        if (!active)
        {
            RerollButton.Hide();
            return;
        }
        RerollButton.SetupPrice(isAd, price);
        RerollButton.Show();
    }

    public void OnOfferAdsButtonPressed() => BattleNotices.Open(this, PopupType.NoAdsOfferPopup);

    bool OffersNoAds => ads.HasAds() && !CurrentRun.IsTutorial;

    protected override void OnCreated()
    {
        RerollButton.OnRerollPressed += () => RerollPressed?.Invoke();
        TimerView?.OnToggle += OnAutoSelectToggled;
    }

    protected override void OnActivated()
    {
        ads = PlayerProfile.GetModelController<AdModelController>();
        ads.OnNoAdsStateChanged += OnNoAdsStateChanged;
    }

    protected override void OnFrame(float dt)
    {
        if (Input.IsDown(Key.MouseLeft)) lastPress = Clock.RealNow;
        if (!(Clock.RealNow >= landed) || Clock.RealNow < lastPress + RestSeconds) return;
        landed = null;
        Controls.Interactable = true;
    }

    protected override void OnDeactivated()
    {
        isOpen = false;
        ads.OnNoAdsStateChanged -= OnNoAdsStateChanged;
        ClearTable();
        HudManager.Instance?.SetElementsVisible(true);
    }

    void Announce(bool hasEvolution)
    {
        UsualHeadline?.Active = !hasEvolution;
        EvolutionHeadline?.Active = hasEvolution;
        if (hasEvolution || !isOpen) Audio.Play(hasEvolution ? EvolutionSound : OpeningSound);
        isOpen = true;
    }

    void OnNoAdsStateChanged()
    {
        NoAdsOfferButton?.Active &= OffersNoAds;
        RerollButton.Refresh();
    }

    AbilityCardElement ElementAt(int place)
    {
        if (place < elements.Count) return elements[place];
        var element = Objects.Create<AbilityCardElement>(AbilityCardElementTemplate, SpawnRoot);
        element.OnAbilitySelected += SelectAbility;
        element.SetDigit(place + 1);
        elements.Add(element);
        if (place == 0) InParents<FocusScope>()?.First = element.Button;
        return element;
    }

    void ClearTable()
    {
        dealing?.Kill();
        pending?.Kill();
        Stop(autoSelect);
        HasChosen = Controls.Interactable = false;
        landed = null;
        foreach (var element in elements) element.Object.Active = false;
    }

    void SelectAbility(string id)
    {
        if (HasChosen) return;
        dealing?.Complete();
        Stop(autoSelect);
        (HasChosen, Controls.Interactable) = (true, false);
        foreach (var element in Elements.Where(element => element.Id != id)) element.Deactivate();
        SetRerollButton(active: false, isAd: false, price: 0);

        float delay = AutoSelectEnabled ? AutoSelectDelayedTime : DelayedTime;
        if (delay > 0) pending = Tweens.After(delay, () => OnCardSelected?.Invoke(id)).Unscaled().BindTo(this);
        else OnCardSelected?.Invoke(id);
    }
}
