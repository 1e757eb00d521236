namespace Game.Tests;

public sealed class InterruptedSaveTests : ProfileTest
{
    static CurrenciesModelController Currencies => Controller<CurrenciesModelController>();
    static PathToFameModelController Fame => Controller<PathToFameModelController>();

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void A_save_killed_at_any_file_operation_leaves_all_models_old_or_all_new(int earlierSaves)
    {
        HashSet<(long, int)> seen = [];
        bool wasCut = true;
        for (int operations = 0; wasCut; operations++)
        {
            Utils.ClearModels();
            KillAndRestart();
            for (int i = 1; i <= earlierSaves; i++) SaveAll(i);
            var (oldCoins, oldTrophies) = (Currencies.CoinsAmount, Fame.TrophyCount);

            Disk.ChangesLeft = operations;
            SaveAll(777);
            wasCut = Disk.ChangesLeft < 0;
            if (Profile.IsSavingFailing) ExpectError("[Save] Controller save failed");
            KillAndRestart();

            Assert.Contains((Currencies.CoinsAmount, Fame.TrophyCount), new[] { (oldCoins, oldTrophies), (777, 777) });
            Assert.DoesNotContain(PlayerProfile.LoadIncidents, incident => incident.Outcome != LoadOutcome.Completed);
            Assert.DoesNotContain(Files.List(PathHelper.ModelsFolder), path => path.EndsWith(".tmp", StringComparison.Ordinal));
            seen.Add((Currencies.CoinsAmount, Fame.TrophyCount));
        }
        Assert.Equal(2, seen.Count);
    }

    [Fact]
    public void A_first_save_torn_at_any_byte_is_never_taken_for_a_whole_one()
    {
        Fame.CollectPathToFameElement(1);
        SaveAll(12345);
        string path = FileOf<PathToFameModel>(), whole = File.ReadAllText(path);
        File.Delete(path);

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
            SaveAll(2);
            File.WriteAllText(FileOf<CurrenciesModel>(), "{\"CoinsAm");

            Disk.ChangesLeft = operations;
            Finish(new CurrenciesModelController().InitializeAsync());
            wasCut = Disk.ChangesLeft < 0;
            KillAndRestart();

            Assert.Equal(1, Currencies.CoinsAmount);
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

        Disk.Mend();
        RestartProfile();
        Assert.Equal((2, 2), (Currencies.CoinsAmount, Fame.TrophyCount));
    }

    [Fact]
    public void A_damaged_file_is_recovered_even_on_a_full_disk()
    {
        SaveAll(1);
        SaveAll(2);
        File.WriteAllText(FileOf<CurrenciesModel>(), "rubbish");

        Disk.IsFull = true;
        Finish(new PlayerProfile().InitializeAsync());
        Assert.Equal(1, Currencies.CoinsAmount);

        KillAndRestart();
        Assert.Equal(1, Currencies.CoinsAmount);
    }

    [Fact]
    public void A_model_that_cannot_be_saved_stops_no_other()
    {
        Directory.CreateDirectory(FileOf<CurrenciesModel>() + ".tmp");
        SaveAll(5);
        ExpectError("[Save] Controller save failed");

        Assert.True(Currencies.IsDirty);
        KillAndRestart();
        Assert.Equal((1200, 5), (Currencies.CoinsAmount, Fame.TrophyCount));
    }

    void SaveAll(int amount)
    {
        Currencies.SetCoins(amount);
        Fame.SetTrophies(amount);
        Profile.Save();
    }
}
