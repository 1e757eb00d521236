/*
 * Damages saved profile files in many ways and checks what the next load makes of them. A test
 * writes a bad main file, often with a backup beside it, and restarts. It then compares the loaded
 * values, the files on disk, the events noted and PlayerProfile.LoadIncidents. A sounder backup
 * replaces the main file, whose old content is kept under a .corrupted name; without one, the
 * model or the bad value falls back to its default. Where the bad file cannot be kept, the load
 * fails rather than write over it.
 */
using System.Text.RegularExpressions;
using Newtonsoft.Json;

namespace Game.Tests;

public sealed partial class DamagedFileTests : ProfileTest
{
    /// <summary>
    /// Neither number is a default, coins starting at 1200, so a 7 shows that this text was read.
    /// </summary>
    const string Older = """{"CoinsAmount":7,"GemsAmount":8}""";

    readonly List<string> events = [];

    /// <summary>
    /// The event lists are static and outlive the test, so Dispose has to take out what is added
    /// here.
    /// </summary>
    public DamagedFileTests()
    {
        ModelControllerEvents.OnSaveCorruption.Add(Note);
        ModelControllerEvents.OnSaveRecovery.Add(Note);
        CustomPlayerPrefs.SetInt("Played", 1);
        Profile.Save();
    }

    /// <summary>
    /// Pairs of file content and the reason reported for it. Valid JSON can still be refused: text
    /// after the closing brace, a bare number, or the data of another model wrapped around the
    /// right one. The -5 parses well and so has a reason of its own.
    /// </summary>
    public static TheoryData<string, string> Damages => new()
    {
        { "   ", "empty_file" },
        { "null", "null_after_deserialize" },
        { """{"CoinsAmount":12""", "json_parse_error" },
        { "\0\0\0\0\0\0", "json_parse_error" },
        { "[1,2]", "json_parse_error" },
        { "42", "json_parse_error" },
        { """{"CoinsAmount":"many"}""", "json_parse_error" },
        { """{"CoinsAmount":99999999999999999999999}""", "json_parse_error" },
        { """{"CoinsAmount":1} and more""", "json_parse_error" },
        { """{"CoinsAmount":-5,"GemsAmount":8}""", "impossible_value" },
        { """{"TrophyCount":3,"Data":{"CoinsAmount":1}}""", "json_parse_error" },
    };

    static string Main => FileOf<CurrenciesModel>();
    static string Aside => Main + ".corrupted";
    static long Coins => Controller<CurrenciesModelController>().CoinsAmount;

    [Theory, MemberData(nameof(Damages))]
    public void A_damaged_file_is_kept_aside_and_its_backup_takes_over(string damaged, string reason)
    {
        File.WriteAllText(Main + ".bak", Older);
        RestartWith<CurrenciesModel>(damaged);

        Assert.Equal(7, Coins);
        // The backup's text is back in the main file, and the damaged text is kept to the letter.
        Assert.Equal((Older, damaged), (File.ReadAllText(Main), File.ReadAllText(Aside)));
        // The order matters: the corruption is told before the recovery.
        Assert.Equal([$"CurrenciesModel {reason}", "CurrenciesModel backup_after_corruption"], events);
        Assert.Equal([new LoadIncident("CurrenciesModel", LoadOutcome.Restored, Aside)], PlayerProfile.LoadIncidents);
    }

    [Fact]
    public void Backups_that_an_earlier_version_left_one_save_behind_are_told_from_whole_ones_and_renewed()
    {
        Controller<CurrenciesModelController>().SetCoins(9);
        Controller<PathToFameModelController>().SetTrophies(3);
        Profile.Save();
        // The coins' backup is now older than its file, which stays sound; the broken file is that
        // of the trophies. They come back from their own backup, but the outcome is RolledBack
        // instead of Restored, since a backup beside it lags behind.
        File.WriteAllText(Main + ".bak", Older);
        RestartWith<PathToFameModel>("broken");

        Assert.Equal((9, 3), (Coins, Controller<PathToFameModelController>().TrophyCount));
        Assert.Equal(LoadOutcome.RolledBack, Assert.Single(PlayerProfile.LoadIncidents).Outcome);
        // The next save renews the old backup too, though the coins did not change.
        Profile.Save();
        Assert.True(JointSave.IsBackedUp(Main));
    }

    [Theory]
    [InlineData("""{"CoinsAmount":-5,"GemsAmount":9}""", """{"CoinsAmount":7,"GemsAmount":-8}""")]
    [InlineData("""{"CoinsAmount":-5,"GemsAmount":9}""", null)]
    public void Without_a_sounder_backup_an_impossible_number_costs_only_itself(string main, string? backup)
    {
        // This backup has an impossible number of its own and so is no better than the main file.
        // The main file stays, with its 9 gems, and the coins alone take the default 1200.
        if (backup is not null) File.WriteAllText(Main + ".bak", backup);
        RestartWith<CurrenciesModel>(main);
        Assert.Equal((1200, 9), (Coins, Controller<CurrenciesModelController>().GemsAmount));
        Assert.Empty(PlayerProfile.LoadIncidents);
    }

    [Fact]
    public void A_patrol_has_gathered_nothing_before_it_set_out()
    {
        RestartWith<AutoModeModel>(
            """{"Data":{"Timer1StartTime":"2026-03-04T01:00:00Z","LastRewardTime":"0001-01-02T00:00:00Z"}}""");
        // The last reward lies long before the start, so it is moved up to the start and no time
        // in between is paid for.
        Assert.Equal(Controller<AutoModeModelController>().Timer1StartTime, Controller<AutoModeModelController>().LastRewardTime);
    }

    [Fact]
    public void A_wrong_byte_in_a_key_loses_nothing_under_it()
    {
        foreach (var (path, json) in SavedFiles.Golden())
        {
            var model = typeof(Model).Assembly.GetTypes().Single(type => Path.GetExtension(path) == $".{type.Name}");
            // Read and written once, so that differences in layout do not disturb the comparison
            // below.
            string whole = ProfileJson.Write(ProfileJson.ReadFile(json, model));
            foreach (Match key in KeyStart().Matches(json))
            {
                // One character gives way to another, so the rest of the text keeps its place.
                string damaged = $"{json[..key.Index]}~{json[(key.Index + 1)..]}";
                // The value under the damaged key must still arrive, or the file be refused. A
                // reading that quietly drops it fails here.
                Assert.True(WriteOrRefuse(damaged, model) == whole, damaged);
            }

            // The key of a table stands for a kind of thing, of which nothing is known.
            string WriteOrRefuse(string text, Type type)
            {
                try
                {
                    return ProfileJson.Write(ProfileJson.ReadFile(text, type));
                }
                catch (JsonException)
                {
                    // A refusal passes the comparison, since a refused file is kept aside and
                    // nothing in it is given up unnoticed.
                    return whole;
                }
            }
        }
    }

    [Fact]
    public void Without_a_whole_version_the_model_starts_anew_the_remains_are_kept_and_the_loss_is_told_once()
    {
        File.WriteAllText(Main + ".bak", "also broken");
        RestartWith<CurrenciesModel>("broken");
        Assert.Equal(1200, Coins);
        // Two files are broken but one incident is told, and it names the remains of the main
        // file.
        Assert.Equal([new LoadIncident("CurrenciesModel", LoadOutcome.Lost, Aside)], PlayerProfile.LoadIncidents);

        PlayerProfile.ForgetIncidents();
        for (int i = 0; i < 3; i++)
        {
            RestartProfile();
            Assert.Empty(PlayerProfile.LoadIncidents);
            // A change in each round gives the profile something to save, and the remains must
            // outlast those saves.
            Controller<CurrenciesModelController>().AddCoins(1);
        }
        Assert.Equal(("broken", "also broken"), (File.ReadAllText(Aside), File.ReadAllText(Main + ".bak.corrupted")));
    }

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("{")]
    public void A_missing_or_empty_file_comes_back_from_its_backup(string? main)
    {
        File.WriteAllText(Main + ".bak", Older);
        // With null no main file is written and the backup stands alone.
        if (main is not null) File.WriteAllText(Main, main);
        KillAndRestart();

        Assert.Equal(7, Coins);
        // An empty file or a lone brace holds nothing to lose, so no corruption is reported, just
        // the use of the backup.
        Assert.Equal(["CurrenciesModel backup"], events);
    }

    [Fact]
    public void Unknown_keys_are_skipped_and_a_missing_or_null_record_gets_its_default()
    {
        // Later is a key the model does not know. The null record gets its default of three views,
        // and the null list inside a record becomes an empty one that can be searched.
        RestartWith<ShopModel>("""{"Later":[1],"gameSpeedupBought":true,"CoinsData":null,"GemsData":{"PurchasedOffers":null}}""");

        var shop = Controller<ShopModelController>();
        Assert.True(shop.HasGameSpeedup);
        Assert.Equal(3, shop.GetCoinsOfferData().RemainingAdViewedCount);
        Assert.False(shop.GetGemsOfferData().HasPurchasedOffers("any") || shop.IsOfferPurchased("any"));
        Assert.Empty(PlayerProfile.LoadIncidents);
    }

    [Fact]
    public void The_backup_stands_in_for_a_file_that_the_disk_will_not_read()
    {
        // Windows lets few programs make links.
        Action[] damages = [SpoilMain, .. OperatingSystem.IsWindows() ? [] : (Action[])[LeadMainNowhere]];
        foreach (var damage in damages)
        {
            File.WriteAllText(Main, Older);
            File.WriteAllText(Main + ".bak", Older);
            // The damage is done within the restart, when the files are written but the profile is
            // not loaded yet.
            Restart(options =>
            {
                damage();
                return options;
            });
            Finish(new PlayerProfile().InitializeAsync());
            Assert.Equal((7, LoadOutcome.Restored), (Coins, Assert.Single(PlayerProfile.LoadIncidents).Outcome));

            PlayerProfile.ForgetIncidents();
            // The second start reads the main file again, so 7 without an incident shows that the
            // restored file is really on disk.
            KillAndRestart();
            Assert.Equal((7, 0), (Coins, PlayerProfile.LoadIncidents.Count));
        }

        // Reading fails until the file has been set aside. From then on the path can be read, as
        // the restored file has to be.
        void SpoilMain() => Disk.Unreadable = path => path == Main && !File.Exists(Aside);

        void LeadMainNowhere()
        {
            File.Delete(Main);
            // The target does not exist, so the name is taken but there is nothing to open behind
            // it.
            File.CreateSymbolicLink(Main, Path.Combine(DataFolder, "nowhere"));
        }
    }

    [Fact]
    public void A_robot_of_a_later_version_stays_in_a_copy_of_its_file()
    {
        const string Json = """{"Robots":[{"Type":1,"IsUnlocked":true},{"Type":77,"IsUnlocked":true,"CardsAmount":5}]}""";
        // The backup has the same unknown robot and so offers nothing better. The robot is dropped
        // from the model, and the incident points to a copy of the full text.
        File.WriteAllText(FileOf<RobotsModel>() + ".bak", Json);
        RestartWith<RobotsModel>(Json);
        var incident = Assert.Single(PlayerProfile.LoadIncidents);
        Assert.Equal((LoadOutcome.Reduced, Json), (incident.Outcome, File.ReadAllText(incident.KeptFile!)));

        PlayerProfile.ForgetIncidents();
        RestartProfile();
        Assert.Empty(PlayerProfile.LoadIncidents);
        Assert.DoesNotContain("77", File.ReadAllText(FileOf<RobotsModel>()));
    }

    [Fact]
    public void A_robot_whose_name_was_damaged_comes_back_from_the_backup()
    {
        const string Whole = """{"Robots":[{"Type":3,"IsUnlocked":true,"CardsAmount":200}],"GlobalLevel":9}""";
        File.WriteAllText(FileOf<RobotsModel>() + ".bak", Whole);
        // The pattern fits the type alone, turning 3 into 9. The backup still knows the robot by
        // its right number, so here it wins, unlike in the test above.
        RestartWith<RobotsModel>(Whole.Replace(":3,", ":9,"));
        Assert.Equal(200, Controller<RobotsModelController>().GetRobot(RobotNameType.Spectre).CardsAmount);
        Assert.Equal(LoadOutcome.Restored, Assert.Single(PlayerProfile.LoadIncidents).Outcome);
    }

    [Fact]
    public void A_damaged_file_that_cannot_be_kept_aside_is_not_written_over()
    {
        File.WriteAllText(Main, "broken");
        // With no change allowed, the file cannot be moved aside, so loading has to throw; going
        // on with defaults would lead to a save over it.
        Disk.ChangesLeft = 0;
        Assert.Throws<UnreadableSaveException>(() => Finish(new PlayerProfile().InitializeAsync()));
        Assert.Equal("broken", File.ReadAllText(Main));
    }

    [Fact]
    public void A_file_that_the_disk_will_not_read_and_that_has_no_backup_fails_the_load_and_is_not_touched()
    {
        File.WriteAllText(Main, Older);
        Disk.Unreadable = path => path == Main;

        var profile = new PlayerProfile();
        Assert.Throws<UnreadableSaveException>(() => Finish(profile.InitializeAsync()));
        // Losing focus and quitting are usual moments to save. After a failed load they must leave
        // the file alone, and the 7 after the restart shows that they did.
        profile.ApplicationFocus(false);
        profile.ApplicationQuit();

        KillAndRestart();
        Assert.Equal(7, Coins);
    }

    public override void Dispose()
    {
        // Taken out before the base class cleans up, so that nothing is noted for a finished test.
        ModelControllerEvents.OnSaveCorruption.Remove(Note);
        ModelControllerEvents.OnSaveRecovery.Remove(Note);
        base.Dispose();
    }

    void Note(string model, string what) => events.Add($"{model} {what}");

    /// <summary>
    /// Finds the first character of each key: a quote before it, then the rest of the word, a quote
    /// and a colon after it. Text values are passed over for want of the colon. The match is one
    /// character long, on which the slicing above relies.
    /// </summary>
    [GeneratedRegex("""(?<=")\w(?=\w*":)""")]
    private static partial Regex KeyStart();
}
