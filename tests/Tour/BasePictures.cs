/*
 * Run opens an album in the shape the options ask for, and Take then plays one base from its first
 * level to its fall. Quiet pictures alternate with fights: the new base, an attack, the buildings
 * raised to their highest level, a longer attack, and at last the shield's end. Fight heals the
 * shield after its last picture, so what follows starts from a whole one.
 */
using ActionKit;

namespace Tour;

/// <summary>Photographs the sphere base as it grows, under attack, and as it falls.</summary>
sealed class BasePictures(Album album) : BaseTest
{
    const string Upright = "--upright";

    public static void Run(string folder, string[] options)
    {
        options.Choose([Upright, SampleVisit.English, SampleVisit.Russian]);
        using var album = options.Contains(Upright) ? new Album(folder, 540, 960) : new Album(folder, 1280, 720);
        using var pictures = new BasePictures(album);
        if (Texts.Languages.Intersect(options).FirstOrDefault() is { } language) Texts.SetLanguage(language);
        pictures.Take();
    }

    void Take()
    {
        album.FitScreen();
        Play(1.5f);
        album.Take("first-level");
        Fight("first-level", seconds: 45);

        var payer = new BasePilot(Hands);
        LevelBus.Raise(new PointsEvent(400));
        // The search starts again after each payment, so one building is paid for until it reaches
        // its highest level before the next gets its turn.
        while (Buildings.FirstOrDefault(building => building.CurrentLevel < building.MaxLevel) is { } next)
        {
            payer.Pay(next, gaveUp: () => false);
            Play(0.3f);
            album.Take($"{next.Object.Name}-{next.CurrentLevel}");
        }
        Play(1);
        album.Take("last-level");
        Fight("last-level", seconds: 110);

        ShieldHealth.Kill();
        for (int i = 1; i <= 4; i++)
        {
            Play(0.7f);
            album.Take($"fall-{i}");
        }
    }

    void Fight(string name, float seconds)
    {
        const int Pictures = 4;
        Robot.Health!.Immune = true;
        var pilot = new Pilot(Hands);
        for (int i = 1; i <= Pictures; i++)
        {
            // The first fight gives 45 / 4 = 11.25 seconds to each picture.
            float until = Clock.Now + seconds / Pictures;
            pilot.PlayUntil(() => Clock.Now >= until);
            album.Take($"{name}-attacked-{i}");
            ShieldHealth.Heal(ShieldHealth.Maximum);
        }
        Robot.Health.Immune = false;
    }
}
