namespace Tour;

/// <summary>One fight at the pilot's hands, photographed as it goes.</summary>
sealed class Visit(Album album) : BattleTest(enter: false)
{
    const float SecondsBetweenPictures = 8;

    public void Fight(string land, string? language)
    {
        album.Frame();
        if (language is not null) Texts.SetLanguage(language);
        EnterBattle(land);
        while (!IsInLobby)
        {
            float due = Clock.RealNow + SecondsBetweenPictures;
            Pilot.PlayUntil(() => Clock.RealNow > due || IsInLobby);
            album.Take(land);
        }
        Play(4);
        album.Take("after");
    }
}
