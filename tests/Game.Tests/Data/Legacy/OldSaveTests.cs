/*
 * Starts the game over the binary saves of an old version and checks what reaches the new profile.
 * LayOut copies sample files into the data folder, StartGame or MigrateAsync reads them, and the
 * tests look at the controllers and at the files that remain. A migrated file goes away with the
 * save, and one that cannot be used is renamed with a suffix. The base class is told not to start
 * the game, since the files usually have to lie there first.
 */
using System.Runtime.Serialization;
using Content;

namespace Game.Tests;

/// <summary>The binary files come from <c>tests/OldSaves/write.cs</c>.</summary>
public sealed class OldSaveTests() : GameTest(start: false)
{
    static readonly string[] OldFiles =
        ["rsEqs", "lands", "landChests", "mProgress", "ipProgress", "epProgress", "lastLevelData", "lastMatchResult"];

    /// <summary>
    /// The time held in the old files, which the migrated chest and mission have to match.
    /// </summary>
    static readonly DateTime Morning = new(2026, 3, 4, 11, 30, 0, DateTimeKind.Utc);

    /// <summary>
    /// These are looked up at each use, so after a restart they show the newly loaded state.
    /// </summary>
    static EquipmentData Equipment => Controller<EquipmentModelController>().GetData();
    static long Coins => Controller<CurrenciesModelController>().CoinsAmount;
    static int LandsCount => Controller<LandsModelController>().LandsCount;
    /// <summary>
    /// A name such as lands.dat.corrupted does not end in .dat, so files set aside are not counted
    /// as left.
    /// </summary>
    static List<string> FilesLeft => Files.List("").FindAll(path => path.EndsWith(".dat", StringComparison.Ordinal));

    [Fact]
    public void An_old_player_gets_everything_once_and_is_not_taught_again()
    {
        const string OneStage = """{ "Stages": [{ "Name": "Battle", "IsLocation": true, "LocationID": "forest" }], "TutorialActions": ["end"] }""";
        // Both replacements have to stand before StartGame, which loads the tables and managers. A
        // tutorial with a stage exists, so the missing CurrentStage further down comes from the
        // old flag and not from an empty table.
        Tampering.Replace(GameTables.Tutorial, () => ConfigJson.Read<TutorialConfig>(OneStage, "tutorial.json"));
        Tampering.Replace(GameManagers.TutorialGate, () => new Template(() => Objects.New("Gate").With(new MinimalisticTutorialManager
        {
            RequiredManagersContainer = new(GameManagers.Persistent.Container.Managers.Take(1)),
        })));
        LayOut(OldFiles);
        CustomPlayerPrefs.SetBool(GamePrefs.PASSED_TUTORIAL, true);
        CustomPlayerPrefs.SetInt(GamePrefs.COINS_COUNT, 9000);

        StartGame();
        Play(1);
        Assert.Equal((GameScenes.Lobby, null), (Scenes.Active.Address, Manager<TutorialManager>().CurrentStage));
        // The kind is looked at before the restart, while the value is still the one migrated; the
        // comparison of times below would not notice a wrong kind.
        Assert.Equal(Morning.Kind, Controller<LandChestsModelController>().GetLandChests()[0].LastOpenTime.Kind);
        // The second start would add everything again if a file or an old key had been left
        // behind.
        RestartGame();

        Assert.Empty(FilesLeft);
        Assert.Equal(9000 + 500, Coins);
        Assert.Equal(["scout-vest", "jet-boots", "scout-vest"], Equipment.AllEquipmentItems.Select(item => item.Id));
        Assert.Empty(Equipment.EquipedItems);
        Assert.Equal([(true, true), (true, false), (false, false)],
            Controller<LandsModelController>().Progress.Select(land => (land.Completed, land.MadnessCompleted)));
        Assert.Equal(Morning, Controller<LandChestsModelController>().GetLandChests().Find(c => c.LocationId == "forest")!.LastOpenTime);
        Assert.Equal([new(2, true, false, true)], Controller<IslandPassModelController>().GetPassProgress());
        Assert.Equal([new(1, false, true)], Controller<EscortPassModelController>().GetPassProgress());
        Assert.Equal("desert", CurrentRun.Record.LocationId);
    }

    // Asked of the manager alone, since a start draws anew a period that has too few missions.
    [Fact]
    public void Old_missions_replace_the_saved_ones_and_are_not_read_again_while_their_file_waits_for_the_save()
    {
        // The game starts before the file is laid out, so the calls below are the first to read
        // it.
        StartGame();
        LayOut("mProgress");
        var missions = Controller<MissionsModelController>();

        Finish(Manager<MissionManager>().MigrateAsync(CancellationToken.None));
        var saved = Assert.Single(missions.GetMissionsProgress());
        Assert.Equal(("week_LevelUp", 2, Morning, UpdateMissionType.Week), (saved.MissionId, saved.Progress, saved.StartTime, saved.UpdateType));

        // With the list emptied, a second reading of the waiting file would fill it again and be
        // seen.
        missions.GetMissionsProgress().Clear();
        Finish(Manager<MissionManager>().MigrateAsync(CancellationToken.None));
        Assert.Empty(missions.GetMissionsProgress());
        Assert.Single(FilesLeft);
    }

    [Fact]
    public void The_older_equipment_file_keeps_what_was_worn_and_gives_way_to_the_newer()
    {
        LayOut("eq");
        StartGame();
        var worn = Assert.Single(Equipment.EquipedItems);
        Assert.Equal(("jet-boots", EquipmentType.Motion, true, 3), (worn.Id, worn.EquipmentType, worn.IsReviewed, worn.Index));

        // Both files hold equipment now. The newer one's three items count, and the older file is
        // renamed with its bytes unchanged.
        RestartGame(() => LayOut("eq", "rsEqs"));
        RestartGame();

        Assert.Equal(3, Equipment.AllEquipmentItems.Count);
        Assert.Equal(Old("eq"), Files.ReadAllBytes("eq.dat.superseded"));
    }

    [Theory]
    [InlineData("foreign-lands", 0)]
    [InlineData("landChests", 0)]
    [InlineData("lands", 40)]
    public void A_foreign_misplaced_or_torn_file_is_set_aside_and_the_others_migrate(string content, int bytesLost)
    {
        // With 0 the whole content is kept; with 40 the tail is missing, like a file whose writing
        // broke off. The chests' file is whole but lies under the name of the lands.
        byte[] bad = Old(content)[..^bytesLost];
        // A sound neighbour, which has to migrate in spite of the bad file.
        LayOut("epProgress");
        File.WriteAllBytes(Path.Combine(DataFolder, "lands.dat"), bad);

        StartGame();
        Play(1);
        Assert.Contains(Objects.All<Label>(), label => label.Text == Texts.Translate("lost.text"));
        RestartGame();

        // The lands start over with one, while the pass entry arrives.
        Assert.Equal((1, 1), (LandsCount, Controller<EscortPassModelController>().GetPassProgress().Count));
        Assert.Equal(bad, Files.ReadAllBytes("lands.dat.corrupted"));
        Assert.Empty(FilesLeft);
    }

    [Fact]
    public void A_file_with_any_one_byte_changed_is_read_or_refused_as_damaged()
    {
        byte[] whole = Old("rsEqs");
        int refused = 0;
        for (int place = 0; place < whole.Length; place++)
        {
            byte[] damaged = [.. whole];
            // The exclusive or flips seven bits, so the byte is sure to change.
            damaged[place] ^= 0x7F;
            // No exception means that the bytes still form a readable list, perhaps with another
            // value in it, which is allowed.
            if (Record.Exception(() => LegacyReader.Read<List<EquipmentSaveData>>(damaged)) is not { } error) continue;
            Assert.IsType<SerializationException>(error);
            refused++;
        }
        // At least one change must be refused and at least one read, or the loop would have tested
        // one outcome alone.
        Assert.InRange(refused, 1, whole.Length - 1);
    }

    [Fact]
    public void Nonsense_from_an_old_version_is_repaired_before_any_manager_meets_it()
    {
        File.WriteAllBytes(Path.Combine(DataFolder, "lands.dat"), Old("no-lands"));
        CustomPlayerPrefs.SetInt(GamePrefs.GEMS_COUNT, -5);

        StartGame();

        // The file without lands becomes one open land, and -5 gems become 0.
        Assert.Equal((1, 0), (LandsCount, Controller<CurrenciesModelController>().GemsAmount));
    }

    [Fact]
    public void A_migration_killed_at_any_file_operation_loses_nothing()
    {
        Tampering.EmptyTheLobby();
        bool wasCut = true;
        // Round n lets n file changes through before the disk gives out. The rounds end with the
        // first that is not cut, so each possible breaking point has been tried by then.
        for (int operations = 0; wasCut; operations++)
        {
            // Models and files are set up anew, or a round would find what the last one had
            // migrated.
            Restart();
            Utils.ClearModels();
            LayOut("lands");
            // Saved at once, before the disk is limited, so the old coins are surely there when
            // the cut comes.
            CustomPlayerPrefs.SetInt(GamePrefs.COINS_COUNT, 98765, isSaveImmediately: true);

            Disk.ChangesLeft = operations;
            StartGame();
            // Below zero means that a change was asked for beyond the allowance. It is read before
            // the next start, which makes changes of its own.
            wasCut = Disk.ChangesLeft < 0;
            KillAndStartAgain();

            // The exact sum shows that coins were neither lost nor added twice by the second
            // start.
            Assert.Equal((98765, 3), (Coins, LandsCount));
            Assert.Empty(FilesLeft);
        }
    }

    static byte[] Old(string name) => File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "OldSaves", $"{name}.dat"));

    void LayOut(params string[] names)
    {
        foreach (string name in names) File.WriteAllBytes(Path.Combine(DataFolder, $"{name}.dat"), Old(name));
    }
}
