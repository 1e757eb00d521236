using System.Globalization;
using Microsoft.Extensions.Time.Testing;
using Xunit;

namespace Harness;

/// <summary>A fresh engine without a window for each test. An error in the log that the test did not expect fails it.</summary>
public partial class EngineTest : IDisposable
{
    /// <summary>Seconds of an ordinary test frame.</summary>
    public const float FrameTime = 1f / 60;

    /// <summary>Frames of this length add up to whole seconds without rounding.</summary>
    public const float ExactFrame = 1f / 64;

    readonly EngineOptions options;
    EngineHost host;

    public EngineTest() : this(new Catalogue()) { }

    public EngineTest(Catalogue catalogue)
    {
        Log.Written.Add(Lines.Add);
        options = new EngineOptions
        {
            DataFolder = DataFolder,
            FileSystem = Disk,
            Catalogue = catalogue,
            WallClock = WallClock,
            Seed = 1 + Luck.Offset,
            SystemCulture = CultureInfo.InvariantCulture,
            OpenUrl = OpenedPages.Add,
            Input = Hands,
        };
        host = EngineHost.Start(options);
    }

    public string DataFolder { get; } = Directory.CreateTempSubdirectory("corvalt-").FullName;

    /// <summary>Starts on a Wednesday at noon UTC and stands still until the test moves it.</summary>
    public FakeTimeProvider WallClock { get; } = new(new DateTimeOffset(2026, 3, 4, 12, 0, 0, TimeSpan.Zero));

    public FaultyDisk Disk { get; } = new();
    public Hands Hands { get; } = new();
    public List<Uri> OpenedPages { get; } = [];
    public List<LogLine> Lines { get; } = [];

    public static void Step(int frames = 1, float seconds = FrameTime)
    {
        for (int i = 0; i < frames; i++)
        {
            BeforeFrame?.Invoke();
            Loop.Step(seconds);
        }
    }

    /// <summary>Runs before every frame of this test.</summary>
    protected static Action? BeforeFrame { get; set; }

    /// <summary>Steps through that many real seconds.</summary>
    public static void Play(float seconds, float frameTime = FrameTime) => Step(Maths.RoundToInt(seconds / frameTime), frameTime);

    public static void PlayUntil(Func<bool> done, float mostSeconds = 10)
    {
        for (float left = mostSeconds; !done(); left -= FrameTime)
        {
            Assert.True(left > 0, $"It did not happen within {mostSeconds} seconds.");
            Step();
        }
    }

    /// <summary>Steps until the task is over and throws what it threw.</summary>
    public static void Finish(Task task)
    {
        PlayUntil(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    public static T Finish<T>(Task<T> task)
    {
        Finish((Task)task);
        return task.Result;
    }

    /// <summary>Quits and starts again on the same data folder. A disk that was failing fails through the quit and then works.</summary>
    public void Restart(Func<EngineOptions, EngineOptions>? change = null)
    {
        host.Dispose();
        Disk.Mend();
        host = EngineHost.Start(change?.Invoke(options) ?? options);
    }

    /// <summary>Asserts that errors with this text were logged, and excuses them.</summary>
    public void ExpectError(string text)
    {
        int found = Lines.RemoveAll(line => line.Level == LogLevel.Error && line.Text.Contains(text));
        Assert.True(found > 0, $"No error with \"{text}\" among:\n{string.Join('\n', Lines)}");
    }

    public virtual void Dispose()
    {
        BeforeFrame = null;
        GC.SuppressFinalize(this);
        host.Dispose();
        Log.Written.Remove(Lines.Add);
        Directory.Delete(DataFolder, recursive: true);
        var errors = Lines.FindAll(line => line.Level == LogLevel.Error);
        Assert.True(errors.Count == 0, string.Join('\n', errors));
    }
}
