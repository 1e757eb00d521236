/*
 * Checks what the application does around the frames: gaining and losing focus, quitting, starting
 * anew, opening pages and keeping its log. Witnesses note the calls they hear in a Diary and can
 * act inside them, which lets a test look at the state in the middle of a shutdown. Restart ends
 * the running engine and starts another on the same stored files.
 */
using System.Globalization;

namespace Engine.Tests;

public class AppTests : EngineTest
{
    readonly Diary diary = new();

    [Fact]
    public void Losing_the_focus_is_told_once_stops_the_frames_and_saves_what_the_listeners_set()
    {
        diary.Object("a").Require<Witness>().On("pause", _ => Preferences.SetInt("paused", 1));
        diary.Object("hidden").Inactive();
        diary.Clear();

        // The engine already has the focus, so this call must tell no one, like the second loss
        // below.
        App.SetFocus(true);
        App.SetFocus(false);
        App.SetFocus(false);
        Step();
        // The value was set by a listener during the pause, so the save has to come after the
        // listeners.
        Assert.Contains("paused", Files.ReadAll("preferences.json"));
        App.SetFocus(true);

        diary.Shows("a.blur a.pause a.resume a.focus");
    }

    [Fact]
    public void Quitting_tells_everyone_while_all_live_and_saves_before_and_after_the_teardown()
    {
        diary.Object("a").Require<Witness>()
            .On("quit", _ => Preferences.SetInt("quit", App.IsRunning ? 1 : 0))
            .On("off", _ => Assert.Contains("quit", Files.ReadAll("preferences.json")))
            .On("destroyed", _ => Preferences.SetInt("destroyed", App.IsRunning ? 0 : 1));
        diary.Object("b").SurviveLoads();
        diary.Clear();

        Restart();

        diary.Shows("a.quit b.quit a.off b.off a.destroyed b.destroyed");
        Assert.Equal((1, 1), (Preferences.GetInt("quit"), Preferences.GetInt("destroyed")));
    }

    [Fact]
    public void Nothing_that_the_dying_leave_behind_reaches_the_next_engine()
    {
        diary.Object("a").Require<Witness>().On("destroyed", _ => LeaveBehind(3));

        Restart();

        Assert.Empty(Objects.All<Transform>(inactiveToo: true));

        // Each object leaves another as it dies, down to zero, and every second one survives
        // loads, so the teardown has to go on until nothing new appears.
        void LeaveBehind(int more)
        {
            var litter = diary.Object("litter");
            if (more % 2 == 0) litter.SurviveLoads();
            if (more > 0) litter.Require<Witness>().On("destroyed", _ => LeaveBehind(more - 1));
        }
    }

    [Fact]
    public void Numbers_hashes_and_the_device_are_the_same_in_every_run()
    {
        string device = App.DeviceId;
        // Turkish writes 1.5 with a comma and gives the capital of i a dot, so the results show
        // whether the restart puts a neutral culture in place.
        CultureInfo.CurrentCulture = new CultureInfo("tr-TR");

        Restart();

        Assert.Equal(("1.5", "I", device), ($"{1.5f}", "i".ToUpper(), App.DeviceId));
        // The constant pins the hash to one value for good. It exceeds int.MaxValue, hence
        // unchecked.
        Assert.Equal(unchecked((int)0xBF9CF968), StableHash.Of("foobar"));
    }

    [Fact]
    public void Only_web_pages_are_opened()
    {
        foreach (string url in new[] { "file:///bin/sh", "/bin/sh", "--help", "", "https://example.com/a b" }) App.OpenUrl(url);

        Assert.Equal("https://example.com/a%20b", Assert.Single(OpenedPages).AbsoluteUri);
    }

    [Fact]
    public void A_log_or_a_probe_that_cannot_be_written_does_not_stop_the_start()
    {
        // Folders under the names of the files make writing them fail.
        foreach (string name in new[] { ".writable", LogFile.Name, LogFile.PreviousName }) Files.CreateFolder(name);
        Assert.Null(LogFile.Attach(DataFolder));
        Restart();
    }

    [Fact]
    public void The_log_file_of_the_run_before_is_kept()
    {
        foreach (string run in new[] { "first", "второй", "third" })
            using (LogFile.Attach(DataFolder)) Log.Info(run);
        // Written when no file is attached, so it must turn up in neither.
        Log.Info("after");

        Assert.Equal("2026-03-04 12:00:00.000 info: второй\n", Files.ReadAll(LogFile.PreviousName));
        Assert.EndsWith("info: third\n", Files.ReadAll(LogFile.Name));
    }
}
