using Content;
using Game;

namespace Tour;

/// <summary>A new player at the real controls, who does what the tutorial says until two lands are won. Nothing is staged.</summary>
sealed class Visit(Album album, string? language) : GameTest(start: false, teaches: true)
{
    /// <summary>Seconds in which a screen comes to rest.</summary>
    const float Glance = 1.5f, ResultShow = 4, LoadingShow = 0.4f;

    /// <summary>Seconds from one picture of the training to the next.</summary>
    const float TrainingBeat = 3;

    /// <summary>How far the pilot's stick must lean for the key of that side to be held instead.</summary>
    const float KeyLean = 0.3f;

    int battles;

    static RobotStanding Standing => new(Manager<VehicleManager>().GetSelectedRobot());

    public void Play()
    {
        album.FitScreen();
        BeginStart();
        if (language is not null) Texts.SetLanguage(language);
        PhotographLoading("title");
        Train();
        Fight(BattleTest.FirstLand);
        FollowGuides();
        Fight("desert");

        ClaimGifts();
        album.Take("lobby");
        Choose("settings", "settings");
        Back();
        Upgrade();
    }

    void Choose(string button, string? picture = null)
    {
        Press(button);
        PointAt(Vector2.Zero);
        Play(Glance);
        if (picture is not null) album.Take(picture);
    }

    void Back()
    {
        Hands.Tap(Key.Escape);
        Play(Glance);
    }

    void PhotographLoading(string name)
    {
        PlayUntil(() => Application.IsLoading);
        Play(LoadingShow);
        album.Take(name);
        AwaitLoading();
    }

    void Train()
    {
        var trainee = new Trainee(Hands, InputDevice.Keyboard);
        trainee.Attend();
        for (float next = Glance / 2; !Application.IsLoading; Step())
        {
            trainee.PrepareFrame();
            if (Clock.Now < next) continue;
            next = Clock.Now + TrainingBeat;
            album.Take($"training-{trainee.Lesson}");
        }
        trainee.LetGo();
        PhotographLoading($"flight-to-{BattleTest.FirstLand}");
    }

    /// <summary>Presses whatever the tutorial leaves to be pressed, until that leads into a battle.</summary>
    void FollowGuides()
    {
        for (int step = 1; !Application.IsLoading; step++)
        {
            album.Take($"guide-{step}");
            if (CanPay(Focus.Current ?? FocusSearch.Obvious())) Hands.Tap(Key.Enter);
            for (float left = Glance; left > 0 && !Application.IsLoading; left -= FrameTime) Step();
        }
        PhotographLoading("flight-to-desert");
    }

    /// <summary>Between two guides the page offers what a newcomer has no coins for; a press would end in an advertisement.</summary>
    static bool CanPay(Control? button) => button?.Get<PriceLook>() is not { Price: { } price } || Till.CanPay(price);

    void ClaimGifts()
    {
        for (int gift = 1; GUIPopupManager.Instance!.TopPopup is { } popup; gift++)
        {
            album.Take($"gift-{gift}-{popup.Type}");
            if (popup.Type == PopupType.ProfileIncreasePopup) Choose("Claim");
            else Back();
        }
    }

    void Fight(string land)
    {
        Play(Glance);
        album.Take($"{land}-landing");
        var pilot = new Pilot(Hands) { Skill = Skill.After(battles++) };
        var (photographer, outcome) = (new BattlePhotographer(album, land), BattleTest.Outcome);
        float start = Clock.Now, end = start;
        while (BattleTest.IsInBattle)
        {
            end = Clock.Now;
            photographer.Watch();
            if (!photographer.IsSettling) pilot.PrepareFrame();
            else Hands.Release(Key.MouseLeft);
            StepAtTheKeys();
        }
        Hands.State = default;
        Console.WriteLine($"{land}: {outcome.ExitType} after {end - start:0} s");
        AwaitLoading();
        Play(ResultShow);
        album.Take($"{land}-result");
        Hands.Tap(Key.Space);
        Play(Glance);
    }

    // With the stick the hints would show a gamepad's buttons.
    void StepAtTheKeys()
    {
        var stick = Hands.State.LeftStick;
        (Hands.State[Key.A], Hands.State[Key.D]) = (stick.X < -KeyLean, stick.X > KeyLean);
        (Hands.State[Key.S], Hands.State[Key.W]) = (stick.Y < -KeyLean, stick.Y > KeyLean);
        Hands.State.LeftStick = Vector2.Zero;
        Step();
        Hands.State.LeftStick = stick;
    }

    void Upgrade()
    {
        Choose("tab.robots", "robot");
        while (Standing.CanPayStar) Choose("StarUp", "new-star");
        while (Standing.CanPayLevel) Choose("LevelUp");
        Choose("Collection", "all-robots");
        Back();
        Choose("tab.lobby");
    }
}
