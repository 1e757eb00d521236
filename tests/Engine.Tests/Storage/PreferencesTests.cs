/*
 * Checks that preferences survive restarts, failed saves and unreadable files. Restart is the main
 * tool: it ends the engine, which saves what has changed, and starts it again on the same data, so
 * values read afterwards come from the file.
 */
namespace Engine.Tests;

public class PreferencesTests : EngineTest
{
    [Fact]
    public void Values_outlast_a_restart_and_a_key_holds_one_of_them()
    {
        Preferences.SetInt("music", 3);
        Preferences.SetFloat("Music", 0.1f);
        Preferences.SetInt("seen", 1);
        Preferences.SetString("seen", "2026-03-04T11:00:00.000+03:00");
        Preferences.SetString("gone", "Да");
        Preferences.Delete("gone");

        Restart();

        // Keys differ by case, so these are two entries.
        Assert.Equal((3, 0.1f), (Preferences.GetInt("music"), Preferences.GetFloat("Music")));
        // The string has replaced the number under the same key, so asking for a number gives the
        // fallback.
        Assert.Equal((-1, "2026-03-04T11:00:00.000+03:00"), (Preferences.GetInt("seen", -1), Preferences.GetString("seen")));
        Assert.False(Preferences.Has("gone"));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void A_save_that_is_cut_short_leaves_the_one_before(int changes)
    {
        Preferences.SetInt("coins", 1);
        Preferences.Save();
        Preferences.SetInt("coins", 2);
        // Not enough changes for a save, so the one that Restart triggers fails midway. The file
        // may not be touched before the new text is complete.
        Disk.ChangesLeft = changes;

        Restart();

        Assert.Equal(1, Preferences.GetInt("coins"));
        ExpectError("could not be saved");
    }

    [Fact]
    public void What_a_full_disk_refused_is_saved_the_next_time()
    {
        Preferences.SetInt("coins", 1);
        Disk.IsFull = true;
        Preferences.Save();
        ExpectError("No space left");

        Disk.Mend();
        // Nothing was set since the failed attempt, so a failed save must leave the values marked
        // as unsaved.
        Restart();

        Assert.Equal(1, Preferences.GetInt("coins"));
    }

    /// <summary>
    /// Empty, cut off, one part null, and valid JSON of another kind. The last two can be parsed
    /// and still must not be taken for preferences.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{\"Ints\":{\"coins\":")]
    [InlineData("""{"Ints":null,"Floats":{},"Strings":{}}""")]
    [InlineData("""{"other":"program"}""")]
    public void An_unreadable_file_is_set_aside(string text)
    {
        Files.WriteAll("preferences.json", text);

        Restart();

        Assert.False(Preferences.Has("coins"));
        // The text is kept unchanged under another name, so the next save does not destroy it.
        Assert.Equal(text, Files.ReadAll("preferences.json.corrupted"));
        Assert.Contains(Lines, line => line.Text.Contains("set aside"));
    }

    [Fact]
    public void The_engine_does_not_start_where_it_cannot_write()
    {
        Files.WriteAll("file", "");
        // A path that leads through a file can never become a folder.
        string below = Path.Combine(DataFolder, "file", "data");

        string message = Assert.Throws<DataFolderException>(() => Restart(options => options with { DataFolder = below })).Message;

        Assert.StartsWith($"Data folder \"{below}\": expected a folder that can be written to.", message);
    }
}
