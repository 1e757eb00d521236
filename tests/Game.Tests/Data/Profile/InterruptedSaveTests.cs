/*
 * Checks that coins, trophies and a preference called the mark are saved together or not at all
 * when the disk or the process fails. SaveAll gives the three the same amount, so a mixture of old
 * and new shows up as unequal numbers. Disk.ChangesLeft limits the file operations that may still
 * succeed, and the loops raise the limit by one until a run gets through uncut. KillAndRestart
 * drops what is only in memory, while RestartProfile first gives the profile a chance to save.
 */
namespace Game.Tests;

public sealed class InterruptedSaveTests : ProfileTest
{
    const string MarkKey = "mark";

    static int Mark => CustomPlayerPrefs.GetInt(MarkKey);
    static CurrenciesModelController Currencies => Controller<CurrenciesModelController>();
    static PathToFameModelController Fame => Controller<PathToFameModelController>();

    /// <summary>
    /// With no earlier save the old state is that of a new player, 1200 coins and no trophies; the
    /// other cases have earlier files to replace.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void A_save_killed_at_any_file_operation_leaves_all_models_old_or_all_new(int earlierSaves)
    {
        HashSet<(long, int)> seen = [];
        bool wasCut = true;
        // The limit grows from 0, so the save is cut at each operation in turn. The loop ends
        // after the first run that completes.
        for (int operations = 0; wasCut; operations++)
        {
            // Files, preferences and the save hook are cleared before the restart, so that nothing
            // left by the previous cut can influence this one.
            Utils.ClearModels();
            Utils.ClearPlayerPrefs();
            Preferences.RequestJointSave = null;
            KillAndRestart();
            for (int i = 1; i <= earlierSaves; i++) SaveAll(i);
            var (oldCoins, oldTrophies) = (Currencies.CoinsAmount, Fame.TrophyCount);

            Disk.ChangesLeft = operations;
            SaveAll(777);
            // The counter falls below zero when the save asks for more operations than were
            // allowed.
            wasCut = Disk.ChangesLeft < 0;
            if (Profile.IsSavingFailing) ExpectError("[Save] Controller save failed");
            KillAndRestart();

            Assert.Contains((Currencies.CoinsAmount, Fame.TrophyCount), new[] { (oldCoins, oldTrophies), (777, 777) });
            // The pair above covers only the two models; this ties the preferences to the same
            // save. For a new player both are 0.
            Assert.Equal(Fame.TrophyCount, Mark);
            Assert.DoesNotContain(PlayerProfile.LoadIncidents, incident => incident.Outcome != LoadOutcome.Completed);
            Assert.DoesNotContain(Files.List(PathHelper.ModelsFolder), path => path.EndsWith(".tmp", StringComparison.Ordinal));
            seen.Add((Currencies.CoinsAmount, Fame.TrophyCount));
        }
        // Both outcomes must have occurred, otherwise a save that never wrote anything would pass
        // as well.
        Assert.Equal(2, seen.Count);
    }

    [Fact]
    public void A_first_save_torn_at_any_byte_is_never_taken_for_a_whole_one()
    {
        Fame.CollectPathToFameElement(1);
        SaveAll(12345);
        string path = FileOf<PathToFameModel>(), whole = File.ReadAllText(path);
        File.Delete(path);
        // The backup must go too, or the trophies could be recovered from it. Only the temporary
        // file is then left to load from.
        File.Delete(path + ".bak");

        // The upper bound is included: the last round writes the whole text, the one length that
        // must be accepted.
        for (int length = 0; length <= whole.Length; length++)
        {
            File.WriteAllText(path + ".tmp", whole[..length]);
            KillAndRestart();
            Assert.Equal(length == whole.Length ? 12345 : 0, Fame.TrophyCount);
        }
    }

    [Fact]
    public void A_recovery_killed_at_any_file_operation_is_finished_by_the_next_start()
    {
        bool wasCut = true;
        for (int operations = 0; wasCut; operations++)
        {
            Utils.ClearModels();
            KillAndRestart();
            SaveAll(1);
            File.WriteAllText(FileOf<CurrenciesModel>(), "{\"CoinsAm");

            Disk.ChangesLeft = operations;
            // A separate controller is initialized instead of the whole profile, so the limit is
            // spent on the recovery of this one model.
            Finish(new CurrenciesModelController().InitializeAsync());
            wasCut = Disk.ChangesLeft < 0;
            KillAndRestart();

            Assert.Equal(1, Currencies.CoinsAmount);
            // The damaged text has to be kept beside the recovered file, even if the recovery was
            // cut and finished later.
            Assert.Equal("{\"CoinsAm", File.ReadAllText(FileOf<CurrenciesModel>() + ".corrupted"));
        }
    }

    [Fact]
    public void A_full_disk_spoils_no_file_and_the_save_is_made_up_when_there_is_room()
    {
        SaveAll(1);
        string before = File.ReadAllText(FileOf<CurrenciesModel>());

        Disk.IsFull = true;
        SaveAll(2);
        ExpectError("No space left");
        Assert.Equal(before, File.ReadAllText(FileOf<CurrenciesModel>()));
        Assert.False(File.Exists(FileOf<CurrenciesModel>() + ".tmp"));

        // The amount 2 has so far existed only in memory. The orderly restart saves it now that
        // the disk works; a kill here would lose it.
        Disk.Mend();
        RestartProfile();
        Assert.Equal((2, 2), (Currencies.CoinsAmount, Fame.TrophyCount));
    }

    [Fact]
    public void A_folder_deleted_under_the_running_game_is_written_anew_with_all_that_it_held()
    {
        SaveAll(5);
        Directory.Delete(DataFolder, recursive: true);
        // Only the coins change after the folder is gone, yet the trophies and the mark must be
        // written again too.
        Currencies.AddCoins(1);
        Profile.Save();

        KillAndRestart();
        Assert.Equal((6, 5, 5), (Currencies.CoinsAmount, Fame.TrophyCount, Mark));
    }

    [Fact]
    public void While_saves_fail_they_are_tried_again_soon_and_the_player_is_reminded()
    {
        int told = 0;
        Profile.OnSavingFailed.Add(() => told++);
        Disk.IsFull = true;
        SaveAll(5);
        Play(200);
        ExpectError("No space left");
        // The failure is announced once and repeated once within the 200 seconds, although saving
        // is tried more often than that.
        Assert.Equal(2, told);

        Disk.Mend();
        // Twelve seconds must be enough for the next attempt after the disk recovers.
        Play(12);
        Assert.False(Profile.IsSavingFailing);
        KillAndRestart();
        Assert.Equal((5, 5), (Currencies.CoinsAmount, Mark));
    }

    [Fact]
    public void A_damaged_file_is_recovered_even_on_a_full_disk()
    {
        SaveAll(1);
        File.WriteAllText(FileOf<CurrenciesModel>(), "rubbish");

        Disk.IsFull = true;
        // Loading takes the coins from the backup even though nothing can be written. The kill
        // afterwards checks that the failed repair did no harm to that backup.
        Finish(new PlayerProfile().InitializeAsync());
        Assert.Equal(1, Currencies.CoinsAmount);

        KillAndRestart();
        Assert.Equal(1, Currencies.CoinsAmount);
    }

    [Theory]
    [InlineData("Models/ZElvoGames.PlayerProfile.Models.PathToFameModel.tmp")]
    [InlineData("Models/ZElvoGames.PlayerProfile.Models.PathToFameModel")]
    [InlineData("preferences.json.tmp")]
    [InlineData("save.begun")]
    public void One_file_that_cannot_be_written_holds_back_all_and_the_player_is_told_once(string blocked)
    {
        int told = 0;
        Profile.OnSavingFailed.Add(() => told++);
        // A folder under the file's name makes writing that file impossible while the rest of the
        // disk works.
        Files.CreateFolder(blocked);
        SaveAll(5);
        SaveAll(6);
        ExpectError("[Save] Controller save failed");
        // Two saves fail but the player hears of it once, and the model stays dirty so that it
        // will be tried again.
        Assert.Equal((1, true), (told, Currencies.IsDirty));

        KillAndRestart();
        Assert.Equal((1200, 0, 0), (Currencies.CoinsAmount, Fame.TrophyCount, Mark));
    }

    [Fact]
    public void A_backup_that_cannot_be_written_holds_back_nothing_and_is_made_up_within_a_minute()
    {
        string blocked = FileOf<CurrenciesModel>() + ".bak.tmp";
        Files.CreateFolder(blocked);
        SaveAll(5);
        // A failed backup does not count as a failed save; it is only recorded as not backed up,
        // and the periodic work makes it up later.
        Assert.Equal((false, false), (Profile.IsSavingFailing, JointSave.IsBackedUp(FileOf<CurrenciesModel>())));

        Files.DeleteFolder(blocked);
        Play(PlayerProfile.Frequency + 5);
        Assert.True(JointSave.IsBackedUp(FileOf<CurrenciesModel>()));
    }

    [Fact]
    public void A_disk_that_fails_at_any_operation_and_recovers_loses_nothing()
    {
        bool wasCut = true;
        for (int operations = 0; wasCut; operations++)
        {
            Disk.ChangesLeft = operations;
            // The amount differs in each round, so a value left from the previous round cannot
            // pass for this one.
            SaveAll(operations + 1);
            wasCut = Disk.ChangesLeft < 0;
            Assert.Equal(wasCut, Profile.IsSavingFailing);
            if (wasCut) ExpectError("[Save] Controller save failed");

            Disk.Mend();
            RestartProfile();
            Assert.Equal((operations + 1, operations + 1), (Currencies.CoinsAmount, Mark));
        }
    }

    [Fact]
    public void A_mark_that_is_saved_at_once_and_its_reward_survive_a_kill_in_any_frame_together()
    {
        const int MostFrames = 10;
        for (int frames = 0; frames <= MostFrames; frames++)
        {
            // The mark is set before the trophies. If the flag wrote to disk within this call, a
            // kill after zero frames would leave the mark without its reward.
            CustomPlayerPrefs.SetInt(MarkKey, frames + 1, isSaveImmediately: true);
            Fame.SetTrophies(frames + 1);
            Step(frames);
            KillAndRestart();
            Assert.Equal(Mark, Fame.TrophyCount);
        }
        // Shows that the save did take place within ten frames; without this, losing both values
        // each time would pass too.
        Assert.Equal(MostFrames + 1, Mark);
    }

    [Fact]
    public void The_list_of_an_interrupted_save_reaches_no_file_outside_the_data_folder()
    {
        string outside = Path.GetTempFileName();
        // One path is absolute and the other climbs out of the data folder. The hashes match the
        // backup text, so a wrong hash cannot be the reason for the refusal. Were the list obeyed,
        // the file would be deleted or filled with that text.
        string[] paths = [outside, $"../{Path.GetFileName(outside)}"];
        File.WriteAllText(outside + ".bak", "text");
        var hashes = paths.ToDictionary(path => path, _ => StableHash.Of("text"));
        Files.WriteAll("save.committed", ProfileJson.Write(new { Deleted = paths, Written = paths, Hashes = hashes }));
        KillAndRestart();

        Assert.Equal("", File.ReadAllText(outside));
        File.Delete(outside);
        File.Delete(outside + ".bak");
    }

    /// <summary>
    /// Does not check that the save succeeds, because many callers expect it to fail.
    /// </summary>
    void SaveAll(int amount)
    {
        CustomPlayerPrefs.SetInt(MarkKey, amount, isSaveImmediately: true);
        Currencies.SetCoins(amount);
        Fame.SetTrophies(amount);
        Profile.Save();
    }
}
