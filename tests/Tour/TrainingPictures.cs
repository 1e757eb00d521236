/*
 * Plays the tutorial with one input device and photographs the lessons. Run reads the window,
 * device and language from the options; Play starts the game and lets a Trainee act frame by
 * frame, with a picture whenever its Lesson changes and more while it lasts. The loop ends when
 * loading begins, when the robot takes off or when the time is up, and the first battle closes the
 * series.
 */
namespace Tour;

/// <summary>Photographs a newcomer's first minute: each lesson as it begins, and a moment later.</summary>
sealed class TrainingPictures(Album album, InputDevice device) : GameTest(start: false, teaches: true)
{
    const string Upright = "--upright";

    /// <summary>Seconds for which a lesson is left to be read, and of the flight from the springboard.</summary>
    const float Reading = 0.8f, MostSeconds = 90;

    public static void Run(string folder, string[] options)
    {
        options.Choose([Upright, .. Enum.GetNames<InputDevice>(), SampleVisit.English, SampleVisit.Russian]);
        using var album = options.Contains(Upright) ? new Album(folder, 540, 960) : new Album(folder, 1280, 720);
        // Without a device among the options it is the keyboard; with several, the one of the
        // lowest enum value.
        var device = Enum.GetValues<InputDevice>().Where(known => options.Contains($"{known}")).DefaultIfEmpty(InputDevice.Keyboard).First();
        using var pictures = new TrainingPictures(album, device);
        pictures.Play(Texts.Languages.Intersect(options).FirstOrDefault());
    }

    void Play(string? language)
    {
        album.FitScreen();
        BeginStart();
        if (language is not null) Texts.SetLanguage(language);
        PlayUntil(() => Objects.First<OnBoardingContext>(inactiveToo: true) is not null);
        var trainee = new Trainee(Hands, device);
        trainee.Attend();
        AwaitLoading();
        album.Take("first-sight");
        // The chosen device gives the first input, because the hints follow the device in use.
        if (device == InputDevice.Keyboard) Hands.Tap(Key.X);
        if (device == InputDevice.Gamepad) Hands.Tap(Key.PadNorth);
        if (device == InputDevice.Mouse) PointAt(new(300, 300));

        string? seen = null;
        float start = Clock.Now, shown = 0;
        while (!Application.IsLoading && Clock.Now - start < MostSeconds)
        {
            if (BattleTest.Robot is { CanAct: false })
            {
                // Six pictures 0.16 s apart, while the robot cannot act; the loading after them
                // ends the training.
                for (int beat = 1; beat < 7; beat++, Play(0.16f)) album.Take($"flight-{beat}");
                PlayUntil(() => Application.IsLoading);
                break;
            }
            if (trainee.Lesson != seen)
            {
                (seen, shown) = (trainee.Lesson, Clock.Now);
                Console.WriteLine($"{Clock.Now - start:0.0} s: {seen}");
                // Controls still held from the last lesson would act on while this one is being
                // read.
                trainee.LetGo();
                Play(Reading);
                album.Take($"{seen}");
            }
            trainee.PrepareFrame();
            Step();
            // Beat 1 falls due 2 s after the lesson began, beat 2 at 3.2 s and beat 8 at 10.4 s.
            for (int beat = 1; beat < 9; beat++)
                if (Clock.Now - shown > 1.2f * beat + Reading) album.Take($"{seen}-{beat}");
        }
        Console.WriteLine($"{Clock.Now - start:0.0} s in all");
        trainee.LetGo();
        AwaitLoading();
        Play(Reading);
        album.Take("first-battle");
    }
}
