namespace Engine.Tests;

public class JointSaveTests : EngineTest
{
    const int Seeds = 30;

    [Fact]
    public void A_power_cut_mixes_no_two_saves_even_where_names_reach_the_disk_in_any_order()
    {
        HashSet<string> seen = [];
        bool wasCut = true;
        for (int changes = 0; wasCut; changes++)
        {
            for (int seed = 0; seed < Seeds; seed++)
            {
                var disk = new UnorderedDisk();
                Restart(options => options with { FileSystem = disk });
                Save("1", "coins", "Models/chests");
                Save("2", "coins", "Models/chests", "Models/lands");
                disk.ChangesLeft = changes;
                try
                {
                    Save("3", "coins", "Models/chests", "Models/shop");
                    Save("4", "coins", "Models/chests", "Models/lands", "Models/shop");
                }
                catch (IOException)
                {
                    // The process has gone with the power.
                }
                wasCut = disk.ChangesLeft < 0;
                disk.LosePower(new Random(seed));
                Restart(options => options with { FileSystem = disk });

                string found = $"{Found("coins")}{Found("Models/chests")}{Found("Models/lands")}{Found("Models/shop")}";
                Assert.True(found is "222" or "3323" or "4444", $"{found} after {changes} changes, seed {seed}");
                seen.Add(found);
            }
        }
        Assert.Equal(3, seen.Count);
    }

    /// <summary>A model that has no file yet is taken from its temporary one.</summary>
    static string Found(string path) =>
        Files.Exists(path) ? Files.ReadAll(path) : Files.Exists(path + JointSave.TempExtension) ? Files.ReadAll(path + JointSave.TempExtension) : "";

    static void Save(string text, params string[] paths)
    {
        var save = new JointSave();
        foreach (string path in paths) save.Write(path, text);
        while (!save.IsDone) save.Step();
    }
}
