namespace Harness;

/// <summary>A game without a window, started only to show one sample.</summary>
public sealed class SampleVisit() : GameTest(start: false, catalogue: GameContent.Catalogue().WithShelf())
{
    public const string English = "English", Russian = "Russian";

    /// <summary>Nothing moves that needs short frames, and long ones are cheaper.</summary>
    public const float LongFrame = 0.05f;

    const float MostSeconds = 120;

    public static readonly (int Width, int Height) Wide = (1280, 720), Upright = (540, 960);

    SampleStage? stage;

    /// <summary>Starts the game and plays until the sample has come to rest.</summary>
    /// <returns>The popup or the screen.</returns>
    /// <param name="frame">Steps in place of the visit, for a caller that paints or measures each frame.</param>
    public Script Open(Sample sample, (int Width, int Height) window, string language, Action<SampleStage>? frame = null)
    {
        Screen.Resize(window.Width, window.Height);
        BeginStart();
        Texts.SetLanguage(language);
        stage = new SampleStage(WallClock);
        return Await(stage.Open(sample), sample, frame);
    }

    /// <summary>Leaves what <see cref="Open"/> has shown, and comes back to it.</summary>
    public Script OpenAgain(Sample sample) => Await(stage!.Show(sample), sample);

    Script Await(Task opening, Sample sample, Action<SampleStage>? frame = null)
    {
        for (float left = MostSeconds; !opening.IsCompleted; left -= LongFrame)
        {
            if (left < 0) throw new TimeoutException($"The sample \"{sample.Name}\" did not open.");
            if (frame is null) Step(1, LongFrame);
            else frame(stage!);
        }
        opening.GetAwaiter().GetResult();
        return stage!.Shown;
    }
}
