/*
 * Drives the album the way a player does, with buttons and keys, and checks what it pays and what
 * it shows. Tests make entries new by adding kills to the bestiary or by using cards, and compare
 * the coin balance from before with the one after. Time has to be played between a press and its
 * check, since the screen needs frames to react. The lists of cells are searched for again at each
 * reading, so they follow what is in the scene at that moment.
 */
namespace Screens.Tests;

public class AlbumTests : GameTest
{
    static readonly EnemyTierType Golem = new(TierType.Tier1, ConcreteEnemyType.Golem);

    /// <summary>
    /// xUnit makes a new instance for each test case, so each one starts with this stretch of play.
    /// </summary>
    public AlbumTests() => Play(1);

    static BestiaryManager Bestiary => Manager<BestiaryManager>();
    static long Coins => Till.Balance(Currency.Coins);
    static List<EnemyGridFillableGroupElement> Enemies => [.. Objects.All<EnemyGridFillableGroupElement>()];
    static List<AbilityUsageGridFillableGroupElement> Cards => [.. Objects.All<AbilityUsageGridFillableGroupElement>()];

    /// <summary>
    /// The first press on the cell takes the reward for the discovery and only the second opens the
    /// description, where the mastery levels are claimed one by one.
    /// </summary>
    [Fact]
    public void A_new_enemy_pays_once_and_then_tells_of_itself_and_its_stars()
    {
        Bestiary.AddEnemyKill(Golem, 25);
        int firstLook = Bestiary.FirstOpenEnemyKillGoldCount;
        // Mastery rewards are listed by unit type and not by enemy, so the golem's type is looked
        // up first.
        var kind = Manager<EnemyCollectionManager>().TypeConfigPairs.First(pair => pair.Type == Golem.EnemyType).Config.UnitType;
        var levels = Bestiary.Config.UnitMasteryLevelUpgradeCountList.Find(list => list.UnitType == kind)!.UpgradeEnemyKillList;
        long before = Coins;
        Open();
        // A cell that cannot be clicked is pressed first; the exact balance checked below shows
        // that it paid nothing.
        Press(Enemies.First(it => !it.CanClick).BackgroundButton);
        Play(0.5f);
        var cell = Enemies.Single(it => it.EnemyTier == Golem);
        Press(cell.BackgroundButton);
        Play(1);
        Assert.Equal(before + firstLook, Coins);

        Press(cell.BackgroundButton);
        Play(0.5f);
        var entry = Objects.First<EnemyDescriptionPopup>()!;
        Assert.Equal("25/5", entry.KillCountText.Text);
        Press("Claim");
        Press("Claim");
        // Two claims use up the levels that 25 kills have reached, and the next one needs 100. The
        // handler is called directly because the button is gone by then, and this third claim must
        // add no coins.
        entry.OnClaimButtonClicked();
        Assert.Equal((before + firstLook + levels[0].Reward + levels[1].Reward, "25/100", false), (Coins, entry.KillCountText.Text, entry.ClaimButton.Active));
        Assert.Equal((2, false), (cell.StarRoot.Children.Count, cell.NewIndicator.Object.Active));
    }

    /// <summary>
    /// The last case has a single new card and no new enemy, so there the enemies' page has nothing
    /// to give.
    /// </summary>
    [Theory, InlineData(true, 2), InlineData(false, 2), InlineData(false, 1)]
    public void Enter_alone_takes_the_coins_of_both_pages(bool hasNewEnemies, int cards)
    {
        if (hasNewEnemies) Bestiary.AddEnemyKill(Golem, 1);
        if (hasNewEnemies) Bestiary.AddEnemyKill(new(TierType.Tier1, ConcreteEnemyType.BatFlock), 1);
        var deck = Assets.Load<CardAbilityConfig>(GameTables.Cards).Abilities;
        // Takes only cards that are tied to no robot, since the album does not list the others.
        foreach (var card in deck.Where(card => card.IncludedRobots.Length == 0).Take(cards))
            Controller<AbilityUsagesModelController>().UseAbility(card.MetaData.AbilityType);
        Open();
        // The button must be the obvious choice as soon as the album opens, even when no enemy is
        // new.
        Assert.Equal("TakeAll", FocusSearch.Obvious()?.Object.Name);
        // No other key or button is used, so three taps have to be enough for both pages,
        // including any change between them.
        for (int press = 0; press < 3; press++)
        {
            Hands.Tap(Key.Enter);
            Play(1);
        }
        Assert.False(Bestiary.HasNewCollectItems() || AbilityCollectionContext.HasNewCards);
    }

    [Fact]
    public void Each_stat_of_an_enemy_stands_beside_its_name()
    {
        EnemyTierType bat = new(TierType.Tier1, ConcreteEnemyType.BatFlock);
        var stats = Manager<EnemyCollectionManager>().GetConfigProvider(bat.EnemyType).GetBestiaryStats(bat.TierType);
        GUIManager.ShowPopupOnce<EnemyDescriptionPopup>(PopupType.EnemyDescriptionPopup, popup => popup.Initialize(bat, null));
        Play(0.5f);
        Assert.Equal((stats.HealthPercentage, stats.MovementSpeedPercentage, stats.DamagePerSecondPercentage),
            (Bar("album.health"), Bar("album.speed"), Bar("album.damage")));

        // Finds a bar by the translated text of its label, so a value shown beside the wrong name
        // fails. Single also fails if a name is missing or stands there twice.
        static float Bar(string term) => Objects.All<StatisticElement>()
            .Single(stat => stat.InChildren<Label>()!.Text == Texts.Translate(term)).Slider.Value;
    }

    [Fact]
    public void Every_enemy_has_one_entry_with_a_picture_and_the_list_goes_to_the_new_one()
    {
        var kinds = Manager<EnemyCollectionManager>().TypeConfigPairs
            .Where(pair => pair.Config.UnitType != EnemyUnitType.None).ToList();
        // A kind from the end of the minions is chosen, so that its button being reachable tells
        // that the list has moved to it.
        var last = new EnemyTierType(TierType.Tier1, kinds.Last(pair => pair.Config.UnitType == EnemyUnitType.Minion).Type);
        Bestiary.AddEnemyKill(last, 1);
        Open();
        // A kind has as many cells as it has bestiary tiers, so the tiers are summed and not the
        // kinds.
        Assert.Equal(kinds.Sum(pair => pair.Config.GetBestiaryEnemies(pair.Type).TierEnemies.Count), Enemies.Count);
        Assert.All(Enemies, cell => Assert.NotNull(cell.EnemyImage.Sprite));
        Assert.True(Enemies.Single(cell => cell.EnemyTier == last).BackgroundButton.IsReachable);
    }

    [Fact]
    public void A_used_card_pays_on_one_tap_and_every_card_can_be_read()
    {
        Open();
        var tabs = Objects.First<CollectionPopup>()!;
        // Going to the cards, away and back again must not fill the page twice; the check for
        // distinct types below would catch that.
        foreach (int tab in new[] { 1, 0, 1 }) tabs.OnCollectionSwitchButtonClicked(tab);
        Play(1);
        Assert.Equal(Cards.Count, Cards.DistinctBy(cell => cell.AbilityType).Count());
        var deck = Assets.Load<CardAbilityConfig>(GameTables.Cards);
        Assert.DoesNotContain(Cards, cell => deck.Find(cell.AbilityType)!.IncludedRobots.Length > 0);

        long before = Coins;
        Controller<AbilityUsagesModelController>().UseAbility(Cards[0].AbilityType);
        // The album is already open when the card is used, so the test marks the cell as clickable
        // itself.
        Cards[0].CanClick = true;
        Press(Cards[0].BackgroundButton);
        Play(1);
        // The tap that pays must not open the description as well.
        Assert.False(GUIManager.IsPopupOpen(PopupType.AbilityDescriptionPopup));

        foreach (var cell in Cards)
        {
            Press(cell.BackgroundButton);
            Play(0.4f);
            var card = deck.Find(cell.AbilityType)!;
            var popup = Objects.First<AbilityDescriptionPopup>()!;
            // An evolution shows its name in a label of its own.
            Assert.Equal(Texts.Translate(card.MetaData.Name), (card.IsEvolution ? popup.EvolutionName : popup.FirstName).Text);
            popup.Hide();
            Play(0.4f);
        }
        // The first card is pressed again in the loop, so exactly 100 coins also proves that it
        // pays only once.
        Assert.Equal(before + 100, Coins);
    }

    [Fact]
    public void Several_new_entries_are_taken_with_one_press()
    {
        // The first of the three gets 1000 kills, enough to have mastery rewards waiting too. That
        // is why the gain must be more than three discoveries, and not equal to them.
        foreach (var (place, pair) in Manager<EnemyCollectionManager>().TypeConfigPairs
            .Where(pair => pair.Config.UnitType == EnemyUnitType.Minion).Take(3).Index())
            Bestiary.AddEnemyKill(new(TierType.Tier1, pair.Type), place == 0 ? 1000 : 1);
        Open();
        long before = Coins;
        Press("TakeAll");
        Play(0.5f);
        Assert.True(Coins > before + 3 * Bestiary.FirstOpenEnemyKillGoldCount);
        Assert.False(Bestiary.HasNewCollectItems());
        Assert.DoesNotContain(Objects.All<Button>(), button => button.Object.Name == "TakeAll");
    }

    [Fact]
    public void After_a_click_on_a_tab_the_space_bar_takes_all_that_waits_there()
    {
        Open();
        Press("album.cards");
        Play(1);
        // The cards are used while their page is already open, and three of them at 100 coins each
        // make the 300 expected below.
        foreach (var card in Cards.Take(3)) Controller<AbilityUsagesModelController>().UseAbility(card.AbilityType);
        Play(0.5f);
        long before = Coins;
        Hands.Tap(Key.Space);
        Play(0.5f);
        Assert.Equal(before + 300, Coins);
    }

    /// <summary>
    /// No kill or card is added here, so the space bar has nothing to take. Cells still being there
    /// after three taps shows that the cards' page stayed open.
    /// </summary>
    [Fact]
    public void With_nothing_to_take_the_space_bar_does_not_leave_the_tab_that_was_clicked()
    {
        Open();
        Press("album.cards");
        Play(1);
        for (int press = 0; press < 3; press++)
        {
            Hands.Tap(Key.Space);
            Play(0.5f);
        }
        Assert.NotEmpty(Cards);
    }

    static void Open()
    {
        Objects.First<LobbyScreen>()!.OnCollectionButtonPressed();
        Play(3);
    }
}
