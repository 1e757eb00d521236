/*
 * Lists the game's managers in three sets: those that last, those of the lobby and those of
 * battles. Add takes a function that makes a manager, AddTree one that builds a whole object round
 * it. The order of the lines is the order of the start, so a manager belongs below those it relies
 * on. The sets are listed when the class is initialized, and Register then enters them in the
 * catalogue. Tables are read only inside the functions, because BootScene uses Persistent before
 * its loading cover is built.
 */
namespace Screens;

/// <summary>Every manager of the game with its configuration, one a line. Each phase of the start runs from top to bottom.</summary>
public static class GameManagers
{
    /// <summary>
    /// BootScene hands this address to the application manager, and Register puts the template
    /// under it, so both must go by this constant.
    /// </summary>
    public const string TutorialGate = "managers/MinimalisticTutorialManager";

    /// <summary>The managers that outlive scenes, in the tutorial and after it.</summary>
    public static ManagerSet Persistent { get; } = ListPersistent();

    /// <summary>
    /// This set and Battle each hold a GUIManager built from GuiLayers.Popups. Their different
    /// folders keep the two apart.
    /// </summary>
    public static ManagerSet Lobby { get; } = ListLobby();

    /// <summary>The managers of every battle scene.</summary>
    public static ManagerSet Battle { get; } = ListBattle().AddTree<MadnessManager>(MadnessStaging.Manager);

    public static void Register(Catalogue catalogue)
    {
        Persistent.Register(catalogue);
        Lobby.Register(catalogue);
        Battle.Register(catalogue);
        // The PlaceholderMediation in the persistent set names its view by this address, so the
        // template has to be in the catalogue.
        catalogue.AddTemplate(RobotTelevision.Address, RobotTelevision.Build);
        // The gate is given the persistent and the battle managers, but not the lobby's. Both
        // containers are looked up when the template is built, not when it is registered.
        catalogue.AddTemplate(TutorialGate, () => Objects.New(nameof(MinimalisticTutorialManager)).With(new MinimalisticTutorialManager
        {
            RequiredManagersContainer = Persistent.Container,
            GameManagersContainer = Battle.Container,
        }));
    }

    /// <summary>
    /// Makes a new set at each call, so a caller can have the battle managers under another folder
    /// or with other pickups. MadnessManager is not among them: the Battle property adds it at the
    /// end, after all of these.
    /// </summary>
    internal static ManagerSet ListBattle([Dormant] string folder = "managers/battle", [Dormant] PickableConfig? pickups = null)
    {
        var set = new ManagerSet(folder);

        // Popups.
        set.AddTree<GUIManager>(GuiLayers.Popups);

        // The field.
        set.Add(() => new EntityStorage());
        set.Add(() => new CullingManager());
        set.Add(() => new ProjectileRedirectManager { GroundLayer = LayerSet.Of(GameLayers.Ground), HeightAboveGround = 0.5f });
        // A tree, because the bars and numbers live on a canvas beneath the manager's object. The
        // type is written out since it can't be inferred from a builder that returns a
        // SceneObject.
        set.AddTree<HealthBarManager>(EnemyStaging.HealthBars);
        // Null stands for the game's usual pickups. The choice is made inside the function, so
        // listing the managers does not touch GamePickups.
        set.Add(() => new PickableItemsManager { Config = pickups ?? GamePickups.Config });
        set.Add(() => new PointersManager { Config = Table<PointersConfig>(GameTables.Pointers) });
        set.AddTree<StatusEffectsManager>(StatusEffects.Manager);
        return set;
    }

    /// <summary>
    /// Place a new manager by what it needs at its start: below the managers it uses, and above
    /// those that use it. The groups follow the same rule, as the offers do, which come after the
    /// robots.
    /// </summary>
    static ManagerSet ListPersistent()
    {
        var set = new ManagerSet("managers");

        // Advertisements and analytics.
        set.Add(() => new AnalyticsManager { Config = Table<AnalyticsConfig>(GameTables.Analytics) });
        // The mediation sits beside the manager on the same object, so this takes a tree and not a
        // plain Add.
        set.AddTree<AdsManager>(() => Objects.New(nameof(AdsManager))
            .With(new AdsManager()).With(new PlaceholderMediation { View = RobotTelevision.Address }));

        // What all the others build on.
        set.Add(() => new ApplicationStateManager());
        set.Add(() => new Scheduler());
        set.Add(() => new LocalizationItemManager { Terms = Table<LocalizationTerms>(GameTables.Terms) });
        set.Add(() => new SoundStorageManager { DefaultButtonClick = Ui.ClickSound });
        set.Add(() => new SoundInitializer());

        // Sprites and transitions.
        set.Add(() => new SpriteManager { SpritesContainer = Table<SpritesContainer>(GameTables.Sprites) });
        set.Add(Shutters.Manager);
        set.Add(() => new DeviceOrientationManager());
        set.Add(() => new ChestStage());

        // Balance and the coin unit.
        set.Add(() => new BalanceManager { Config = Table<BalanceConfig>(GameTables.Balance) });
        set.Add(() => new CoinUnitManager { Config = Table<CoinUnitConfig>(GameTables.CoinUnits) });

        // The player's progress.
        set.Add(() => new ProgressManager());
        set.Add(() => new EnergyClock());
        set.Add(() => new TutorialManager { Config = Table<TutorialConfig>(GameTables.Tutorial) });

        // Lands and biomes.
        set.Add(() => new LandsManager { LandsConfig = Table<LandsConfig>(GameTables.Lands) });
        set.Add(() => new BiomesManager { Config = Table<BiomesConfig>(GameTables.Biomes) });

        // Where battles are fought.
        set.Add(() => new LocationManager { Config = Table<LocationsConfig>(GameTables.Locations) });
        set.Add(() => new EscortModeManager { Config = Table<EscortModeConfig>(GameTables.Escort) });

        // The collection: enemies, cards, robots, equipment, talents, chests.
        set.Add(() => new EnemyCollectionManager { Config = Table(GameEnemies.Collection) });
        set.Add(() => new BestiaryManager { Config = Table<BestiaryManagerConfig>(GameTables.Bestiary) });
        set.Add(() => new AbilityCollectionManager { HeaderTemplate = AlbumGrids.Header, GridGroupTemplate = AlbumGrids.Cards });
        set.Add(() => new VehicleManager
        {
            StatsConfig = Table<RobotStatsConfig>(GameTables.RobotStats),
            BodiesConfig = Table<RobotBodiesConfig>(GameTables.RobotBodies),
            LooksConfig = Table<RobotLooksConfig>(GameTables.RobotLooks),
            AbilitiesConfig = Table<RobotAbilitiesConfigs>(GameTables.RobotAbilities),
        });
        // The bonuses of the sets have their address in StatusEffects, not in GameTables with the
        // other two.
        set.Add(() => new EquipmentManager
        {
            Config = Table<EquipmentConfig>(GameTables.Equipment),
            SetsConfig = Table<EquipmentSetConfig>(GameTables.Sets),
            SetBonusConfig = Table(StatusEffects.SetBonuses),
        });
        set.Add(() => new TalentsManager { Config = Table<TalentsConfig>(GameTables.Talents) });
        set.Add(() => new ChestRewardManager
        {
            Config = Table<ChestRewardsConfig>(GameTables.Chests),
            CardsDatabase = Table<ChestCardPictures>(GameTables.ChestCards),
        });
        set.Add(() => new GarageManager());
        set.Add(() => new ViewStatsManager { Config = Table<RobotViewStatsConfig>(GameTables.StatViews) });

        // Offers, which need the robots before them.
        set.Add(() => new OffersManager
        {
            RobotOffersConfig = Table<RobotOffersConfig>(GameTables.RobotOffers),
            MegaChestConfig = Table<MegaChestConfig>(GameTables.MegaChest),
            TreasureGemsConfig = Table<TreasureGemsConfig>(GameTables.Treasure),
            RobotCardsPurchaseConfig = Table<RobotCardsPurchaseConfig>(GameTables.CardPacks),
            AutoModeConfig = Table<AutoModeConfig>(GameTables.Patrol),
            ShopOffersConfig = Table<ShopOffersConfig>(GameTables.ShopOffers),
        });
        set.Add(() => new DailyOffersManager
        {
            EquipmentConfig = Table<DailyEquipmentOfferConfig>(GameTables.DailyEquipment),
            RobotConfig = Table<DailyRobotOfferConfig>(GameTables.DailyCards),
        });
        // It is given no table here. The AutoModeConfig goes to the OffersManager above.
        set.Add(() => new AutoModeManager());

        // Missions, calendars, trophies and passes.
        set.Add(() => new MissionManager
        {
            Config = Table<MissionsConfig>(GameTables.Missions),
            CompletionConfig = Table<MissionCompletionConfig>(GameTables.Milestones),
        });
        set.Add(() => new MonthRewardManager { Config = Table<MonthRewardsConfig>(GameTables.Calendar) });
        set.Add(() => new SevenDaysManager { Config = Table<SevenDaysConfig>(GameTables.SevenDays) });
        set.Add(() => new LotteryManager { Config = Table<LotteryConfig>(GameTables.Lottery) });
        set.Add(() => new TrophyManager { Config = Table<PathToGloryConfig>(GameTables.TrophyRoad) });
        set.Add(() => new IslandPassManager { PassConfig = Table<IslandPassConfig>(GameTables.IslandPass) });
        set.Add(() => new EscortPassManager { PassConfig = Table<EscortPassConfig>(GameTables.EscortPass) });

        return set;
    }

    /// <summary>
    /// Only the interface is listed here. Managers that the lobby shares with the rest of the game,
    /// such as the GarageManager, stand in the persistent set and are not built anew with the
    /// scene.
    /// </summary>
    static ManagerSet ListLobby()
    {
        var set = new ManagerSet("managers/lobby");

        // Screens and popups.
        set.AddTree<GUIScreenManager>(GuiLayers.Screens);
        set.AddTree<GUIManager>(GuiLayers.Popups);

        return set;
    }

    /// <summary>
    /// Call this only inside a function given to Add or AddTree. Called while a set is being
    /// listed, it would read the table during the static initialization of this class, and a
    /// failure there would make the whole class unusable, Register included.
    /// </summary>
    static T Table<T>(AssetRef<T> address) where T : class => Assets.Load(address);
}
