using Game;

namespace Tour;

/// <summary>A new player at the real controls, who fights and upgrades until two lands are won. Nothing is staged.</summary>
sealed class Visit(Album album, string? language) : GameTest(start: false)
{
    const int MostBattles = 10;

    /// <summary>Seconds in which a screen comes to rest.</summary>
    const float Glance = 1.5f, ResultShow = 4, LoadingShow = 0.4f;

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
        Play(Glance);
        ClaimGifts("welcome");
        album.Take("lobby");
        Choose("settings", "settings");
        Back();

        foreach (string land in (string[])[BattleTest.FirstLand, "desert"])
        {
            bool isWon = false;
            while (!isWon && battles < MostBattles)
            {
                Depart(land);
                isWon = Fight(land);
                if (isWon) LeaveResult(land);
                ClaimGifts("new-level");
                album.Take(isWon ? $"lobby-after-{land}" : "lobby-after-defeat");
                Upgrade();
            }
        }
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

    void ClaimGifts(string picture)
    {
        while (GUIPopupManager.Instance!.TopPopup?.Type == PopupType.ProfileIncreasePopup)
        {
            album.Take(picture);
            Choose("Claim");
        }
    }

    void Depart(string land)
    {
        Choose("Play", $"map-to-{land}");
        Choose($"{land}/Island", $"about-{land}");
        Press("LandInformationPopup/Fight");
        PhotographLoading($"flight-to-{land}");
        Play(Glance);
        album.Take($"{land}-landing");
    }

    bool Fight(string land)
    {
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
        bool isWon = outcome.Outcome == GameExitType.Win;
        Console.WriteLine($"{land}: {(isWon ? "won" : "lost")} after {end - start:0} s");
        AwaitLoading();
        Play(Glance);
        return isWon;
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

    void LeaveResult(string land)
    {
        Play(ResultShow);
        album.Take($"{land}-result");
        Hands.Tap(Key.Space);
        Play(Glance);
    }

    void Upgrade()
    {
        Choose("tab.robots", "robot");
        while (Standing.HasCardsForStar) Choose("StarUp", "new-star");
        while (Standing.OffersLevel && Controller<CurrenciesModelController>().CoinsAmount >= Standing.LevelPrice) Choose("LevelUp");
        Choose("Collection", "all-robots");
        Back();
        Choose("tab.lobby");
    }
}
