namespace Screens;

/// <summary>One card of an offer: what it is, what its next level adds, and which recipes it belongs to.</summary>
public sealed class AbilityCardElement : Script
{
    /// <summary>How far the chosen card gives, and the seconds that takes each way.</summary>
    const float PressedScale = 0.95f, PressSeconds = 0.1f;

    /// <summary>How small a card that was passed over gets, and the seconds in which it fades.</summary>
    const float PassedScale = 0.9f, PassSeconds = 0.25f;

    public Button Button = null!;
    public UiGroup Group = null!;
    public Label NameText = null!, DescriptionText = null!, KeyText = null!;
    public ButtonKeys Keys = null!;
    public Image Image = null!;
    public LevelIndicator Indicator = null!;

    /// <summary>What only a card of that kind shows.</summary>
    public SceneObject[] WeaponLook = [], SkillLook = [], SupplyLook = [], EvolutionLook = [];

    /// <summary>Shown on a card that is not held yet.</summary>
    public SceneObject NewFlag = null!;

    /// <summary>Shows which cards evolve with a supply, or which an evolution replaces; in it, the parent of their icons.</summary>
    public SceneObject AvailableEvoRoot = null!, EvoIconsRoot = null!;

    /// <summary>Carries an <see cref="ImageElement"/>.</summary>
    public Template IconTemplate = null!;

    public FeedbackPlayer? CardSelectedFeedback, SparkleFeedback;

    Tween? motion, remoteSelect;
    bool showsUpgrade;

    /// <summary>With the card's id.</summary>
    public event Action<string>? OnAbilitySelected;

    public string Id { get; private set; } = "";

    public void SetCard(Card card, CardSelectContext offer, int levelsPerClick, CancellationToken token)
    {
        var (about, level) = (card.MetaData, offer.LevelOf(card));
        StopRemoteSelect();
        (Id, Group.Alpha) = (card.Id, 1);
        NameText.Text = Texts.Translate(about.Name);
        DescriptionText.Text = ServiceLocator.GetManager<LocalizationItemManager>().GetAbilityDescription(about.AbilityType, level + 1);
        if (level == 0 && ShownDamage(card) is > 0 and var damage) DescriptionText.Text += $"\n{Texts.Format("card.damage", damage)}";
        about.ImageReference.SetLoadedSprite(Image, token);

        bool isSkill = card.Id == CurrentRun.SkillId;
        foreach (var part in SkillLook) part.Active = isSkill;
        foreach (var part in WeaponLook) part.Active = !card.IsEvolution && about.Type == CardType.Weapon && !isSkill;
        foreach (var part in SupplyLook) part.Active = !card.IsEvolution && about.Type == CardType.Supply;
        foreach (var part in EvolutionLook) part.Active = card.IsEvolution;
        NewFlag.Active = level == 0;

        // An evolution is taken once, so more pips than one would promise levels that never come.
        Indicator.SetupLevels(level, card.IsEvolution ? 1 : card.Ability.GetMaxLevel(), levelsPerClick);
        var related = about.Type == CardType.Supply
            ? offer.AllCards.PartnersOf(card)
            : offer.AllCards.Where(other => card.ConsumedIds.Contains(other.Id));
        ShowPartners([.. related], token);
        showsUpgrade = about.Type != CardType.Supply || !AvailableEvoRoot.Active;
    }

    /// <summary>Names the number key that picks this card.</summary>
    public void SetDigit(int digit) => (Keys.Keys, KeyText.Text) = ([Key.D0 + digit], $"{digit}");

    public void SelectAbilityAnimated()
    {
        StopRemoteSelect();
        PlaySelectAnimations();
        SelectAbility();
    }

    public void SelectAbility()
    {
        if (showsUpgrade && Indicator.IsRunning) Indicator.ShowUpgraded();
        StopRemoteSelect();
        OnAbilitySelected?.Invoke(Id);
    }

    /// <summary>Is pressed, sparkles for those real seconds, then selects itself.</summary>
    public void SelectAbilityRemote(float duration)
    {
        StopRemoteSelect();
        SparkleFeedback?.Play();
        PlaySelectAnimations();
        remoteSelect = Tweens.After(duration, SelectAbility).Unscaled().BindTo(this);
    }

    public void StopRemoteSelect()
    {
        if (remoteSelect is not null) CardSelectedFeedback?.Reset();
        remoteSelect?.Kill();
        remoteSelect = null;
        SparkleFeedback?.Reset();
    }

    /// <summary>Another card was chosen.</summary>
    public void Deactivate()
    {
        StopRemoteSelect();
        Move().Append(Transform.TweenScale(PassedScale, PassSeconds)).Join(Group.TweenAlpha(0, PassSeconds));
    }

    public void PlaySelectAnimations()
    {
        CardSelectedFeedback?.Play();
        Move().Append(Transform.TweenScale(PressedScale, PressSeconds)).Append(Transform.TweenScale(1, PressSeconds).Eased(Ease.OutBack));
    }

    protected override void OnCreated() => Button.Clicked.AddFixed(SelectAbilityAnimated);

    protected override void OnDeactivated()
    {
        motion?.Kill();
        StopRemoteSelect();
        CardSelectedFeedback?.Reset();
    }

    Sequence Move()
    {
        motion?.Kill();
        var sequence = Tweens.Sequence().Unscaled().BindTo(this);
        motion = sequence;
        return sequence;
    }

    /// <summary>As the numbers over the enemies will show it.</summary>
    static int ShownDamage(Card card)
    {
        float factor = LevelManager.Player?.Get<CharacterCardsContainer>()?.DamageFactor ?? 1;
        return (int)MathF.Round(CardDamage.OfFirstLevel(card) * factor * FloatingTextSpawner.DisplayFactor);
    }

    void ShowPartners(List<Card> partners, CancellationToken token)
    {
        AvailableEvoRoot.Active = partners.Count > 0;
        EvoIconsRoot.ShowPictures(partners.ConvertAll(partner => partner.MetaData.ImageReference), IconTemplate, token);
    }
}
