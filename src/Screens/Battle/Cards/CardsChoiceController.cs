namespace Screens;

/// <summary>Turns the robot's level-ups into card choices. Those that come close together follow one another in one pause.</summary>
public sealed partial class CardsChoiceController : Script, ICardsChoice, IBusListener<LevelEvent>
{
    /// <summary>Real seconds from the last pick until the battle goes on.</summary>
    const float CloseDelay = 0.1f;

    /// <summary>Real seconds without a further level-up before the choice is asked for.</summary>
    const float OnLevelUpAcceptTime = 0.5f;

    const int CardsInOffer = 3;

    /// <summary>The level at which a new card starts.</summary>
    const int DefaultCardLevel = 1;

    /// <summary>Its object carries an <see cref="ExistingPopup"/>.</summary>
    public CardChoiceView View = null!;

    public CardAbilityConfig CardConfig = null!;
    public LandsConfig? LandsConfig;

    /// <summary>The battle goes on, and the robot has an evolved weapon more.</summary>
    public Signal<Card> OnEvolved { get; } = new();

    readonly Queue<int> queuedLevels = [];
    readonly List<Card> evolved = [];
    readonly Queue<ICardsSelector> forcedSelectors = [];
    GameplayStatesManager states = null!;
    TimeForCards timeForCards = null!;
    CardsController cards = null!;
    Character? character;
    LeveledCharacter? levels;
    float? settledAt;
    int choicesMade, choicesCounted;
    bool cardsAvailable = true;

    /// <summary>From the request for the pause until the view has gone.</summary>
    bool isRequested;

    /// <summary>The one on screen; none once its card is taken.</summary>
    Choice? choice;

    /// <summary>What lay there when the battle was left, until the first choice takes it up.</summary>
    DealtCards? left;

    public DealtCards? Dealt
    {
        get => choice is null ? left : new() { Ids = choice.OfferedIds, Replaced = choice.Replaced, RerollsUsed = choice.RerollsUsed };
        set => left = value;
    }

    public int ForcedChoices
    {
        get => forcedSelectors.Count;
        set
        {
            while (forcedSelectors.Count < value) SetForcedSelector(new ConcreteTypeSelector(CardType.Weapon));
        }
    }

    /// <summary>Puts the choice into a battle scene.</summary>
    public static CardsChoiceController Add(GameplayStatesManager states)
    {
        var choice = BattleSetup.Place(new CardsChoiceController
        {
            states = states,
            timeForCards = BattleSetup.Place(new TimeForCards { States = states }),
            View = CardChoiceView.Add(),
            CardConfig = Assets.Load<CardAbilityConfig>(GameTables.Cards),
            LandsConfig = Assets.Load<LandsConfig>(GameTables.Lands),
            rerollCost = Assets.Load<CardsRerollCost>(GameTables.RerollCost),
        });
        EvolutionMoment.Add(choice, states);
        return choice;
    }

    public void Initialize(Character robot)
    {
        levels?.OnLevelUp.Remove(OnLevelUp);
        (character, levels) = (robot, robot.Get<LeveledCharacter>());
        if (levels is null) return;
        if (IsRunning) levels.OnLevelUp.Add(OnLevelUp);

        string defaultId = CardsController.NoteDefaultCard();
        cards = new();
        cards.Initialize(CardConfig, CurrentRun.Record.Robot, robot, LandsConfig);
        cards.ApplyCard(defaultId, DefaultCardLevel);
    }

    public void Restore() => cards.RestoreCards();

    public void SetForcedSelector(ICardsSelector? selector)
    {
        if (selector is not null) forcedSelectors.Enqueue(selector);
    }

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind == LevelEventKind.RespawnComplete) settledAt ??= Clock.RealNow;
    }

    protected override void OnActivated()
    {
        Listen(View.OnCardSelected, SelectCard);
        Listen(View.RerollPressed, OnReRollButtonPressed);
        levels?.OnLevelUp.Add(OnLevelUp);
        this.ListenToBus();
    }

    protected override void OnDeactivated()
    {
        levels?.OnLevelUp.Remove(OnLevelUp);
        queuedLevels.Clear();
        HudManager.Instance?.SetElementsVisible(true);

        // The sound outlives a battle that ends in the middle of a choice.
        if (isRequested) SoundManager.Instance?.Unmute(SoundTrack.Effects);
        choice = null;
    }

    protected override void OnFrame(float dt)
    {
        if (settledAt is not { } settled || Clock.RealNow < settled) return;

        // Cards that lay there when the battle was left have had their time.
        if (left is null && queuedLevels.Count > 0 && !timeForCards.HasCome(waited: Clock.RealNow - settled)) return;
        settledAt = null;
        SendShowViewRequest();
    }

    void OnLevelUp(int level)
    {
        if (!cardsAvailable) return;
        queuedLevels.Enqueue(level);
        choicesCounted++;
        settledAt = Clock.RealNow + OnLevelUpAcceptTime;
        if (choice is null) return;
        choice.RerollsUsed = 0;
        View.SetViewsLeft(choicesMade + 1, choicesCounted);
        RefreshRerollButton(choice);
    }

    void SendShowViewRequest()
    {
        if (isRequested || character is not { IsDead: false } || !queuedLevels.TryDequeue(out int level)) return;
        List<string> replaced = left?.Replaced ?? [];
        var first = new Choice(level, Draw(level, replaced)) { Replaced = replaced, RerollsUsed = left?.RerollsUsed ?? 0 };
        if (first.Offer.CardsToSelect.Count == 0)
        {
            SetNoMoreCards();
            return;
        }
        isRequested = true;
        states.RequestShowExistedPopup(Open, View.Object.Require<ExistingPopup>(), GameplayStatesType.PopupPause);

        void Open()
        {
            HudManager.Instance?.SetElementsVisible(false);
            SoundManager.Instance?.Mute(SoundTrack.Effects);
            ShowCards(first);
        }
    }

    CardSelectContext Draw(int level, IReadOnlyList<string>? excludedIds = null)
    {
        forcedSelectors.TryPeek(out var selector);
        return cards.GetCards(CardsInOffer, level, excludedIds, left is null ? selector : new SameCardsSelector(left.Ids));
    }

    void ShowCards(Choice next)
    {
        if (next.Offer.CardsToSelect.Count == 0)
        {
            SetNoMoreCards();
            return;
        }
        (choice, left) = (next, null);
        View.Object.Active = true;
        View.SetViewsLeft(choicesMade + 1, choicesCounted);
        View.SetLevelsPerClick(DefaultCardLevel);
        View.SetCards(next.Offer);
        RefreshRerollButton(next);
        Objects.First<LevelSaver>()?.SaveSoon();
    }

    void SelectCard(string id)
    {
        choice = null;
        cards.ApplyCard(id, DefaultCardLevel);
        if (CardConfig.Find(id) is { IsEvolution: true } evolution) evolved.Add(evolution);
        levels!.RemainingLevelUps--;
        forcedSelectors.TryDequeue(out _);
        if (queuedLevels.TryDequeue(out int level))
        {
            choicesMade++;
            ShowCards(new Choice(level, Draw(level)));
            return;
        }
        choicesMade = choicesCounted = 0;
        this.CallAfter(CloseDelay, unscaled: true, Close);
    }

    void SetNoMoreCards()
    {
        cardsAvailable = false;
        queuedLevels.Clear();
        if (isRequested) Close();
    }

    void Close()
    {
        SoundManager.Instance?.Unmute(SoundTrack.Effects);
        View.Object.Require<ExistingPopup>().Hide();
        View.Object.Active = isRequested = false;
        foreach (var evolution in evolved) OnEvolved.Raise(evolution);
        evolved.Clear();

        // A level-up that came while the view was closing must not wait for the next one.
        settledAt ??= Clock.RealNow;
    }

    sealed class Choice(int level, CardSelectContext offer)
    {
        public int Level => level;
        public CardSelectContext Offer { get; set; } = offer;
        public List<string> Replaced { get; set; } = [];
        public int RerollsUsed { get; set; }
        public List<string> OfferedIds => [.. Offer.CardsToSelect.Select(card => card.Id)];
    }
}
