/*
 * Calls Launcher.Run inside the test process with a catalogue of one scene, built by the test's
 * own action, and judges the run by its exit code and the errors logged. The constructor adds a
 * listener to Log.Written, and Launch plays the scene with a temporary data folder. Dispose
 * removes the listener before it deletes the folder, since the log is shared by the process and
 * would otherwise go on filling this list.
 */
namespace Corvalt.Tests;

public sealed class LauncherTests : IDisposable
{
    const string Scene = "scenes/trial";

    readonly string folder = Directory.CreateTempSubdirectory("corvalt-").FullName;
    readonly List<LogLine> lines = [];

    sealed class Witness : Script
    {
        public Action? EachFrame;
        public bool HeardQuit;

        protected override void OnFrame(float dt) => EachFrame?.Invoke();
        protected override void OnAppQuit() => HeardQuit = true;
    }

    public LauncherTests() => Log.Written.Add(lines.Add);

    IEnumerable<string> Errors => lines.Where(line => line.Level == LogLevel.Error).Select(line => line.ToString());

    public void Dispose()
    {
        Log.Written.Remove(lines.Add);
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_missing_address_is_one_line_also_in_the_log_file()
    {
        Assert.Equal(ExitCode.Failed, Launch(() => Assets.Load<Template>("enemies/nobody")));

        string line = Assert.Single(Errors);
        Assert.Equal("error: Address \"enemies/nobody\": expected a Template, found nothing.", line);
        Assert.Contains(line, File.ReadAllText(Path.Combine(folder, LogFile.Name)));
    }

    [Fact]
    public void A_broken_data_file_is_one_line()
    {
        Assert.Equal(ExitCode.Failed, Launch(() => ConfigJson.Read<int[]>("[1, \"two\"]", "waves.json")));

        Assert.Contains("waves.json", Assert.Single(Errors));
        Assert.DoesNotContain('\n', Errors.Single());
    }

    [Fact]
    public void A_fault_in_a_frame_fails_the_run_but_does_not_end_it()
    {
        int frames = 0;
        var witness = new Witness();
        // Frame 3 throws and must be logged once, while the count goes on to 6, where the game is
        // asked to quit. A few frames more are allowed, as quitting need not take effect at once.
        witness.EachFrame = () =>
        {
            if (++frames == 3) throw new InvalidOperationException("stumbled");
            if (frames == 6) App.Quit();
        };

        Assert.Equal(ExitCode.Failed, Launch(() => Objects.New("witness").With(witness)));

        Assert.Contains("stumbled", Assert.Single(Errors));
        Assert.InRange(frames, 6, 12);
        Assert.True(witness.HeardQuit);
    }

    /// <summary>
    /// The limit of 60 seconds ends a run whose scene does not quit or fail by itself.
    /// </summary>
    int Launch(Action buildScene)
    {
        RunningProgram.NeedScreen();
        var catalogue = new Catalogue();
        catalogue.AddScene(Scene, buildScene);
        return Launcher.Run(["--data", folder, "--seconds", "60"], () => catalogue, Scene);
    }
}
