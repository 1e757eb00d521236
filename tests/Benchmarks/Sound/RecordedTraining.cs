using Game;

namespace Benchmarks;

/// <summary>A newcomer's first minute, as he hears it who reads each lesson before he does what it asks.</summary>
sealed class RecordedTraining : GameTest
{
    const float Reading = 5;

    /// <summary>Frames. A step so near to a shot or another effect does not tell whether steps are heard.</summary>
    const int Moment = 12;

    const string Footstep = "sounds/footstep";

    readonly Studio studio;

    RecordedTraining(Studio studio) : base(start: false, teaches: true)
    {
        this.studio = studio;
        Restart(options => options with { Audio = studio });
    }

    /// <param name="folder">For the recording; none keeps nothing.</param>
    /// <returns>The steps are those beside which only music is heard.</returns>
    public static (double Lufs, SoundFigures Steps) Listen(string? folder)
    {
        using var studio = new Studio(folder);
        using var training = new RecordedTraining(studio);
        training.Learn();
        return (studio.Loudness.Lufs, SoundFigures.Of(Footstep, [.. studio.Strikes.Where(IsLoneStep)])!);

        bool IsLoneStep(Strike step) => step.Clip.Address == Footstep
            && !studio.Strikes.Exists(other => other.Clip.Address != Footstep && Math.Abs(other.Frame - step.Frame) <= Moment);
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
