/*
 * Checks that JointSave writes several files as one: after a power cut they are all from the same
 * save. CutPower plays two saves on a simulated disk, cuts them off after every possible number of
 * changes and hands the disk to a check, which restarts the engine on it and reads what is left.
 * The number saved stands for the files' contents, and the damage to a single file is added by the
 * first test only.
 */
namespace Engine.Tests;

public class JointSaveTests : EngineTest
{
    /// <summary>
    /// Seeds is how many outcomes of a power cut are tried per change; ChangesOfRecovery is the
    /// exclusive upper limit for cutting off the restart.
    /// </summary>
    const int Seeds = 30, ChangesOfRecovery = 20;

    [Theory]
    [InlineData(true, false)]
    [InlineData(true, true)]
    [InlineData(false, true)]
    public void Power_cuts_mix_no_two_saves_even_if_the_next_start_is_cut_too_and_a_file_damaged(bool flushesFolders, bool keepsOrder)
    {
        HashSet<string> seen = [];
        CutPower(() => new(flushesFolders, keepsOrder), (disk, dice, saved) =>
        {
            // The restart repairs what the first cut left, and is now cut off as well.
            disk.ChangesLeft = dice.Next(ChangesOfRecovery);
            try
            {
                StartOn(disk);
            }
            catch (DataFolderException)
            {
                // It got no further.
            }
            disk.LosePower(dice);
            Damage(disk, dice);
            StartOn(disk);

            string found = $"{Found("coins")}{Found("Models/chests")}{Found("Models/lands")}{Found("Models/shop")}";
            // The digits are coins, chests, lands and shop. The third save leaves out lands, hence
            // 3323, and before it there is no shop, hence 222. Any other number is a mixture.
            Assert.True(found is "222" or "3323" or "4444", found);
            // The numbers grow from save to save, so a finished save may not be lost. Where
            // folders are not flushed, an older but complete one is allowed.
            if (flushesFolders) Assert.InRange(int.Parse(found), saved, int.MaxValue);
            seen.Add(found);
        });
        // Guards the test itself: the cuts must have led to all three outcomes.
        Assert.Equal(3, seen.Count);
    }

    [Fact]
    public void Where_names_are_neither_forced_out_nor_kept_in_order_each_file_is_still_whole() =>
        CutPower(() => new(flushesFolders: false, keepsOrder: false), (disk, _, _) =>
        {
            StartOn(disk);
            // Only single files are promised here, so they may come from different saves. The shop
            // is left out because it may not exist yet.
            Assert.All(["coins", "Models/chests", "Models/lands"], path => Assert.InRange(Files.ReadAll(path), "2", "4"));
        });

    [Theory]
    [InlineData("coins.tmp", "1", "1")]
    [InlineData("coins.bak.tmp", "2", "1")]
    public void What_the_medium_refuses_afterwards_leaves_the_version_before(string refused, string file, string backup)
    {
        var disk = new UnorderedDisk();
        StartOn(disk);
        Save(1, "coins");
        disk.RefusesLate = path => Path.GetFileName(path) == refused;
        bool isSaved = Files.Attempt(() => Save(2, "coins"));
        disk.KeepNames();
        disk.LosePower(new Random(1));
        StartOn(disk);

        Assert.Equal((file == "2", file, backup), (isSaved, Files.ReadAll("coins"), Files.ReadAll("coins.bak")));
    }

    [Fact]
    public void A_save_that_an_earlier_version_left_between_two_files_is_finished()
    {
        // Three files at three stages: coins is not replaced yet, chests is replaced but has an
        // old backup, and lands exists only as backup and new text. The list says that the save
        // was decided, so the start has to finish it and not undo it.
        Files.WriteAll("save.committed", """{"Written":["coins","chests","lands"],"Deleted":["old"]}""");
        foreach (string path in new[] { "coins", "chests.bak", "lands.bak", "old" }) Files.WriteAll(path, "1");
        foreach (string path in new[] { "coins.tmp", "chests", "lands.tmp" }) Files.WriteAll(path, "2");
        Restart();

        Assert.Equal(("2", "2", "2"), (Files.ReadAll("coins"), Files.ReadAll("chests"), Files.ReadAll("lands")));
        Assert.DoesNotContain(Files.List(""), path => Path.GetFileName(path) is "old" or "save.committed" or "coins.tmp");
    }

    /// <summary>At every change of two saves, in many ways, after two that are safe. The last argument is what had been saved by then.</summary>
    void CutPower(Func<UnorderedDisk> make, Action<UnorderedDisk, Random, int> check)
    {
        // Ends with the first number of changes that is enough for both saves. That uncut run is
        // checked as well.
        bool wasCut = true;
        for (int changes = 0; wasCut; changes++)
        {
            for (int seed = 0; seed < Seeds; seed++)
            {
                var disk = make();
                StartOn(disk);
                Save(1, "coins", "Models/chests");
                Save(2, "coins", "Models/chests", "Models/lands");
                // From here on the first two saves are safe, and only the next two are at stake.
                disk.KeepNames();
                int saved = 222;
                disk.ChangesLeft = changes;
                try
                {
                    Save(3, "coins", "Models/chests", "Models/shop");
                    // Raised only after Save returns, so after an exception it names the last save
                    // that was finished.
                    saved = 3323;
                    Save(4, "coins", "Models/chests", "Models/lands", "Models/shop");
                    saved = 4444;
                }
                catch (IOException)
                {
                    // The process has gone with the power.
                }
                // Below zero means that a change was asked for after the last one allowed.
                wasCut = disk.ChangesLeft < 0;
                var dice = new Random(seed);
                disk.LosePower(dice);
                check(disk, dice, saved);
            }
        }
    }

    void StartOn(UnorderedDisk disk) => Restart(options => options with { FileSystem = disk });

    /// <summary>Any file, also the list of a save.</summary>
    static void Damage(UnorderedDisk disk, Random dice)
    {
        // The file is gone, empty, cut in half or full of zeros. As the saved texts are one
        // character long, half of one is empty.
        string victim = dice.GetItems([.. disk.Files], 1)[0];
        byte[] whole = disk.Read(victim);
        byte[]? remains = dice.GetItems([null, [], whole[..(whole.Length / 2)], new byte[whole.Length]], 1)[0];
        if (remains is null) disk.Delete(victim);
        else disk.Write(victim, remains);
    }

    /// <summary>
    /// Takes the first copy that is not damaged, and nothing if there is none. That way a file
    /// counts as saved while its text is still under its temporary or backup name.
    /// </summary>
    static string Found(string path) =>
        new[] { path, path + JointSave.TempExtension, path + JointSave.BackupExtension }
            .Where(Files.Exists).Select(Files.ReadAll).FirstOrDefault(text => text is not ("" or "\0")) ?? "";

    static void Save(int text, params string[] paths)
    {
        var save = new JointSave();
        foreach (string path in paths) save.Write(path, ProfileJson.Encode(text));
        while (!save.IsDone) save.Step();
    }
}
