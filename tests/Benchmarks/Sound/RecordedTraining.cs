using Game;

namespace Benchmarks;

/// <summary>A newcomer's first minute, as he hears it who reads each lesson before he does what it asks.</summary>
sealed class RecordedTraining : GameTest
{
    const float Reading = 5;
    const string Footstep = "sounds/footstep";

    readonly Studio studio;

    RecordedTraining(Studio studio) : base(start: false, teaches: true)
    {
        this.studio = studio;
        Restart(options => options with { Audio = studio });
    }

    /// <param name="folder">For the recording; none keeps nothing.</param>
    public static (double Lufs, SoundFigures Steps) Listen(string? folder)
    {
        using var studio = new Studio(folder);
        using var training = new RecordedTraining(studio);
        training.Learn();
        return (studio.Loudness.Lufs, SoundFigures.Of(Footstep, [.. studio.Strikes.Where(strike => strike.Clip.Address == Footstep)])!);
    }

    void Learn()
    {
        BeginStart();
        PlayUntil(() => Objects.First<OnBoardingContext>(inactiveToo: true) is not null);
        var trainee = new Trainee(Hands, InputDevice.Keyboard);
        trainee.Attend();
        AwaitLoading();
        studio.Rewind();

        string? lesson = null;
        for (float read = 0; !Application.IsLoading; read += FrameTime)
        {
            if (trainee.Lesson != lesson) (lesson, read) = (trainee.Lesson, 0);
            if (read < Reading) trainee.LetGo();
            else trainee.PrepareFrame();
            Step();
            studio.Listen();
        }
    }
}
