/*
 * Starts the real program as a child process and judges it from outside: by exit code, output,
 * log, saved files and picture. Each test gets a temporary folder, inside which Data is the game's
 * data folder and Shot its picture. Tests that signal a running game or start a second one first
 * wait for a line in the log or a file in the folder, because the processes share no other clock.
 * The using declarations end the children before Dispose deletes the folder they write to.
 */
using System.Diagnostics;
using SkiaSharp;

namespace Corvalt.Tests;

public sealed class ProgramTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("corvalt-").FullName;

    /// <summary>
    /// Not created here, so a test can tell whether the program made it, or can put a file in its
    /// place.
    /// </summary>
    string Data => Path.Combine(folder, "data");
    string Shot => Path.Combine(folder, "shot.png");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("--help", "--seconds N")]
    [InlineData("-h", "--seconds N")]
    [InlineData("--version", "Corvalt 1.")]
    public void A_question_is_answered_and_starts_nothing(string question, string answer)
    {
        using var program = new RunningProgram(["--data", Data, question]);

        var (code, output, _) = program.End();
        Assert.Equal(ExitCode.Good, code);
        Assert.Contains(answer, output);
        // The question comes after a valid --data, yet the folder must not even be created.
        Assert.False(Directory.Exists(Data));
    }

    [Fact]
    public void A_wrong_option_is_one_line() => ExpectRefusal(ExitCode.WrongOption, "Option --size: expected", ["--size", "big"]);

    [Fact]
    public void An_unwritable_data_folder_is_one_line()
    {
        File.WriteAllText(Data, "A file stands where the folder should be.");
        ExpectRefusal(ExitCode.Failed, $"\"{Data}\": expected a folder that can be written", []);
    }

    [Fact]
    public void Folders_in_the_place_of_files_that_hold_nothing_do_not_stop_the_game()
    {
        RunningProgram.NeedScreen();
        // A folder under each of these names makes opening it as a file fail, and the run must
        // still end with the good code.
        foreach (string name in new[] { "lock", LogFile.Name, LogFile.PreviousName, ".writable", "startup.cache", "window.txt" })
            Directory.CreateDirectory(Path.Combine(Data, name));
        using var program = new RunningProgram(["--data", Data, "--seconds", "0.2"]);
        Assert.Equal(ExitCode.Good, program.End().Code);
    }

    [Fact]
    public void An_unwritable_picture_is_one_line_before_the_game_starts() =>
        ExpectRefusal(ExitCode.Failed, "a.png\": expected a file that can be written", ["--shot", Path.Combine(folder, "no", "a.png")]);

    [Fact]
    public void A_data_folder_serves_one_game_at_a_time()
    {
        // The test itself plays the first game by holding the lock.
        using (new DataLock(Data))
        {
            ExpectRefusal(ExitCode.Failed, "another Corvalt is using it", []);
            // Deleting the folder must not free the lock: a second game would otherwise get in
            // under a new folder of the same name.
            Directory.Delete(Data, recursive: true);
            ExpectRefusal(ExitCode.Failed, "another Corvalt is using it", []);
        }
        new DataLock(Data).Dispose();
        // Once the lock is released it can be taken again, and nothing but the data folder may be
        // left beside it.
        Assert.Equal([Data], Directory.GetFileSystemEntries(folder));
    }

    [Fact]
    public void A_second_start_ends_in_good_order_once_the_first_has_come_forward_even_if_its_folder_was_deleted()
    {
        RunningProgram.NeedScreen();
        using var first = new RunningProgram(["--data", Data, "--seconds", "100"]);
        // Only a first game that has logged its start can be relied on to answer the second one.
        RunningProgram.AwaitLine(Data, "started");
        Directory.Delete(Data, recursive: true);

        using var second = new RunningProgram(["--data", Data]);

        var (code, output, _) = second.End();
        Assert.Contains("comes forward", output);
        Assert.Equal(ExitCode.Good, code);
    }

    [Fact]
    public void A_start_while_the_first_is_closing_takes_over_its_folder()
    {
        RunningProgram.NeedScreen();
        var closing = new DataLock(Data);
        using var second = new RunningProgram(["--data", Data]);
        // A second file in the folder shows that the new program has got as far as the folder
        // while the lock is still held. Releasing the lock earlier would test an ordinary start
        // instead.
        RunningProgram.WaitUntil(() => Directory.GetFiles(Data).Length > 1);

        closing.Dispose();

        RunningProgram.AwaitLine(Data, "started");
        second.Send("TERM");
        Assert.Equal(ExitCode.Good, second.End().Code);
    }

    [Fact]
    public void No_display_is_one_line_and_leaves_no_picture()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Other systems always have a display.");
        // A null value takes DISPLAY out of the child's environment, even where the tests have a
        // screen themselves.
        ExpectRefusal(ExitCode.Failed, "Display: expected", ["--shot", Shot], ("DISPLAY", null));
        Assert.False(File.Exists(Shot));
    }

    [Fact]
    public void A_good_run_speaks_of_no_error_and_leaves_its_picture()
    {
        RunningProgram.NeedScreen();
        using var program = new RunningProgram(["--data", Data, "--seconds", "0.2", "--size", "400x330", "--shot", Shot]);

        var (code, output, complaints) = program.End();
        // Both streams are searched without regard to case, so a run that exits well but mentions
        // an error still fails.
        Assert.DoesNotContain("error", output + string.Concat(complaints), StringComparison.OrdinalIgnoreCase);
        Assert.Equal(ExitCode.Good, code);
        using var picture = SKBitmap.Decode(Shot);
        Assert.Equal((400, 330), (picture.Width, picture.Height));
    }

    [Theory]
    [InlineData("TERM")]
    [InlineData("HUP")]
    public void A_signal_quits_in_good_order(string signal)
    {
        RunningProgram.NeedScreen();
        using var program = new RunningProgram(["--data", Data, "--shot", Shot]);
        // A signal sent before the start is complete would test the starting program and not the
        // running game. No --seconds is given, so only the signal can end the run in time.
        RunningProgram.AwaitLine(Data, "started");

        program.Send(signal);

        Assert.Equal(ExitCode.Good, program.End().Code);
        Assert.True(File.Exists(Shot));
    }

    [Fact]
    public void The_first_picture_fills_the_window_however_late_that_gets_its_size()
    {
        using var display = new OwnDisplay();
        // The manager must listen before the program opens its window, and it holds back each
        // request to show or resize one by 100 ms. A picture taken too early would have the usual
        // size, or another than the log reports.
        using var manager = new SlowWindowManager(display.Name);
        using var program = new RunningProgram(["--data", Data, "--seconds", "0.2", "--shot", Shot], ("DISPLAY", display.Name));

        string output = program.End().Output;
        using var picture = SKBitmap.Decode(Shot);
        Assert.NotEqual(WindowSize.Usual, (picture.Width, picture.Height));
        Assert.Contains($"started: {picture.Width}x{picture.Height}", output);
    }

    [Fact]
    public void A_game_that_hangs_with_its_display_can_still_be_ended()
    {
        using var display = new OwnDisplay();
        using var program = new RunningProgram(["--data", Data, "--seconds", "120"], ("DISPLAY", display.Name));
        RunningProgram.AwaitLine(Data, "started");
        // The server is stopped, not ended, so the game's connection stays open but gets no
        // answers.
        display.Hang();

        program.Send("TERM");
        // The first signal asks for an orderly quit, which cannot finish while the display is
        // silent. The second must end the process regardless; its exit code is left unchecked.
        Assert.False(program.HasEnded(TimeSpan.FromSeconds(6)));
        program.Send("TERM");
        program.End();
    }

    [Fact]
    public void When_the_display_goes_away_the_game_saves_as_at_quitting()
    {
        using var display = new OwnDisplay();
        using var program = new RunningProgram(["--data", Data, "--seconds", "120"], ("DISPLAY", display.Name));
        // Waits for the application's own ready line, not just "started", as the saved progress is
        // examined afterwards.
        RunningProgram.AwaitLine(Data, Game.ApplicationManager.ReadyLine);

        display.GoAway();
        program.End();

        // Only a pause or a quit books the time played.
        string totals = File.ReadAllText(Directory.GetFiles(Path.Combine(Data, "Models"), "*PlayerProgressionModel").Single());
        // Year 0001 is the default DateTime, so finding it would mean that the exit time was never
        // set.
        Assert.DoesNotContain("\"LastExitTime\":\"0001", totals);
        Assert.Contains("The display has gone", File.ReadAllText(Path.Combine(Data, LogFile.Name)));
    }

    /// <summary>
    /// Expects exactly one line on the error stream, holding the complaint, and the given exit
    /// code. The limit of one second lets a program that wrongly starts end by itself, so that the
    /// test fails soon instead of waiting out its patience.
    /// </summary>
    void ExpectRefusal(int expectedCode, string complaint, string[] args, params (string, string?)[] environment)
    {
        using var program = new RunningProgram(["--data", Data, "--seconds", "1", .. args], environment);

        var (code, _, complaints) = program.End();
        Assert.Contains(complaint, Assert.Single(complaints));
        Assert.Equal(expectedCode, code);
    }
}
