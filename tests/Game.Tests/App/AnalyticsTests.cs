/*
 * Checks what the analytics manager sends to each service and which configuration values it puts
 * into force. Services, a journal that keeps reports in memory, stands behind the manager, and
 * Start adds the manager and finishes its initialisation. Remote values therefore have to be set
 * in Published before Start. The journal belongs to the test and not to the manager, so it also
 * spans a restart of the profile.
 */
namespace Game.Tests;

public class AnalyticsTests : ProfileTest
{
    readonly Services services = new();

    [Fact]
    public void Events_wait_for_the_game_analytics_and_arrive_in_order_as_text()
    {
        var analytics = Start();
        // Switched off after Start, so the "start" event has already got through and is the single
        // report below.
        services.HasGameAnalyticsStarted = false;
        analytics.TrackEvent("First");
        analytics.TrackEvent("Second", "n", 2);
        Assert.Single(services[AnalyticsService.Game]);

        services.HasGameAnalyticsStarted = true;
        // This event also sends off the two that waited, and they keep their place ahead of it.
        analytics.TrackEvent("Third", "n", 3);
        Assert.Equal(["start", "First", "Second n=2", "Third n=3"], services[AnalyticsService.Game].Select(report => $"{report}"));
        // The event that waited gives its value as the text "2", the one sent directly still has
        // the number 3.
        Assert.Equal(["2", 3], services[AnalyticsService.Events].TakeLast(2).Select(report => report["n"]));
    }

    [Fact]
    public void Every_service_hears_of_the_start()
    {
        Start();
        Assert.Equal(["start", "activate_app"], services[AnalyticsService.Social].Select(report => report.Name));
        Assert.Equal("start", Assert.Single(services[AnalyticsService.Attribution]).Name);
        // First, because the setting has to be made before other reports reach the crash service.
        Assert.Equal("uncaught_is_fatal", services[AnalyticsService.Crashes].First().Name);
    }

    [Fact]
    public void A_long_session_fills_neither_the_log_nor_the_memory()
    {
        Start();
        // Drops what the start has logged, so that the check sees the lines of the loop alone.
        Lines.Clear();
        for (int i = 0; i < 1000; i++) Controller<PathToFameModelController>().AddTrophies(1);

        Assert.Empty(Lines);
        // The journal is bounded: after a thousand events it holds Capacity reports, and the last
        // of them is the newest.
        Assert.Equal(AnalyticsJournal.Capacity, services[AnalyticsService.Product].Count);
        Assert.Equal("TrophyChanged TrophyCount=1000", $"{services[AnalyticsService.Product].Last()}");
    }

    [Fact]
    public void A_completed_day_is_reported_once_even_across_a_restart()
    {
        Start().TrackSevenDaysCompletedDays(3);
        RestartProfile();
        Start().TrackSevenDaysCompletedDays(3);
        // Both starts write to the same journal, so their "start" events are left out of the
        // count.
        Assert.Single(services[AnalyticsService.Game], report => report.Name != "start");
    }

    [Fact]
    public void A_gain_reaches_the_wallet_and_the_report()
    {
        Start();
        Controller<CurrenciesModelController>().AddGemsWithAnalyticsAccrualEvent(30, "Chest", AccrualType.Bought);
        Assert.Equal(30, Controller<CurrenciesModelController>().GemsAmount);
        Assert.Equal("currency_accrual currency=Gems amount=30 source=Chest type=Bought", $"{services[AnalyticsService.Product].Last()}");
    }

    /// <summary>
    /// Without a usable entry the cooldown is 120 and there are seven prices. In the third row
    /// "soon" is no number and "typo" no known key, which makes two warnings, while the single
    /// price "5" is still accepted. A torn file costs one warning and changes nothing.
    /// </summary>
    [Theory]
    [InlineData("{}", 120, 7, 0)]
    [InlineData("""{ "secondsBetweenInterstitials": 4.5, "reviveGemCosts": "5,15" }""", 4.5, 2, 0)]
    [InlineData("""{ "secondsBetweenInterstitials": "soon", "reviveGemCosts": "5", "typo": 1 }""", 120, 1, 2)]
    [InlineData("""{ "useRemoteTimeLine": true }""", 120, 7, 1)]
    [InlineData("[ torn", 120, 7, 1)]
    public void A_local_file_overrides_the_values_that_it_gets_right(string file, double cooldown, int prices, int warnings)
    {
        Files.WriteAll("remote-config.json", file);
        var analytics = Start();

        Assert.Equal(cooldown, analytics.GetRemoteConfig(AnalyticsManager.SECONDS_BETWEEN_INTERSTITIALS).DoubleValue);
        Assert.Equal(prices, analytics.LoadReviveGemCosts().Count);
        Assert.False(analytics.GetRemoteConfig(AnalyticsManager.USE_REMOTE_TIMELINE).BooleanValue);
        Assert.Equal(warnings, Lines.Count(line => line.Level == LogLevel.Warning));
    }

    [Fact]
    public void Fetched_values_come_into_force_and_a_missing_or_bad_one_throws()
    {
        // The trailing comma leaves an empty last price, which cannot be parsed. Published values
        // replace the built-in set as a whole, so a key they lack throws instead of falling back.
        services.Published = new() { [AnalyticsManager.REVIVE_GEM_COSTS] = "5,15," };
        var analytics = Start();
        Assert.Throws<FormatException>(analytics.LoadReviveGemCosts);
        Assert.Throws<KeyNotFoundException>(() => analytics.GetRemoteConfig(AnalyticsManager.USERS_COUNT_IN_LEADERBOARD));
    }

    /// <summary>
    /// The local timeline ends its wave at 30, the published one at 5. Damage at any depth, in the
    /// outer text, in a nested DataJson or as an unknown Type, rejects the published timeline as a
    /// whole and logs an error. A missing one is reported by its key.
    /// </summary>
    [Theory]
    [InlineData(false, """{"WaveDataList":[{"EndTime":5}]}""", 30, null)]
    [InlineData(true, """{"WaveDataList":[{"EndTime":5}]}""", 5, null)]
    [InlineData(true, "{ torn", 30, "remote timeline")]
    [InlineData(true, """{"SpawnDataList":[{"DataJson":"{ torn"}]}""", 30, "remote timeline")]
    [InlineData(true, """{"ActionDataList":[{"DataJson":"{ torn"}]}""", 30, "remote timeline")]
    [InlineData(true, """{"SpawnLootDataList":[{"LootDataJson":"{ torn"}]}""", 30, "remote timeline")]
    [InlineData(true, """{"SpawnDataList":[{"Type":9}]}""", 30, "remote timeline")]
    [InlineData(true, null, 30, "forestTimeline")]
    public void A_published_timeline_is_played_only_when_switched_on_and_whole(bool isOn, string? json, double waveEnd, string? error)
    {
        services.Published = new() { [AnalyticsManager.USE_REMOTE_TIMELINE] = $"{isOn}" };
        if (json is not null) services.Published["forestTimeline"] = json;
        Start();
        var source = new SingleTimeLineSource { Waves = [new() { EndTime = 30 }], EnemyMultipliers = new() { DamageMultiplier = 2 } };
        var forest = new Location { Id = "forest", Timeline = new() { TimelineSource = source, BossStatsHealthMultiplier = 3 } };

        var timeline = AddManager(new LocationManager { Config = new() { Locations = [forest] } }).GetTimeline("forest")!;

        Assert.Equal(waveEnd, Assert.Single(timeline.GetWaveData()).EndTime);
        // Multipliers stay those of the local timeline even when the waves come from the published
        // one.
        Assert.Equal((2, 3), (timeline.TimelineSource.EnemyMultipliers.DamageMultiplier, timeline.BossStatsHealthMultiplier));
        if (error is not null) ExpectError(error);
    }

    AnalyticsManager Start()
    {
        var analytics = AddManager(new AnalyticsManager { Services = services });
        Finish(analytics.InitializeAsync());
        return analytics;
    }

    sealed class Services : AnalyticsJournal
    {
        /// <summary>
        /// Null means that nothing was fetched, which leaves the built-in values and the local file
        /// in force.
        /// </summary>
        public Dictionary<string, string>? Published;

        public override Task<IReadOnlyDictionary<string, string>?> FetchRemoteValues(TimeSpan cacheExpiration) =>
            Task.FromResult<IReadOnlyDictionary<string, string>?>(Published);
    }
}
