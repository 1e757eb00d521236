using static Content.IconArt;

namespace Screens;

/// <summary>The victory in the last land: a crown instead of the cup, and all the lands that were won gather round the robot.</summary>
static class Finale
{
    /// <summary>Its fireworks, and the seconds until the battle is left.</summary>
    public const int Rockets = 30;

    public const float Seconds = 5;

    /// <summary>Seconds until the first land appears.</summary>
    const float FirstAfter = 0.7f;

    /// <summary>Seconds from one land to the next.</summary>
    const float Apart = 0.16f;

    /// <summary>Degrees, from the upper left by the foot of the picture to the upper right.</summary>
    const float From = 160, To = 380;

    public static readonly Sprite Crown = new IconArt()
        .Part("M7 35L3.5 12l11 9.5L24 4l9.5 17.5 11-9.5L41 35z", Theme.Yellow, 1.2f).Part(Block(6.5f, 34, 35, 8.5f), Theme.Orange, 2)
        .Part(Circle(24, 27, 4.4f), Theme.Red).Part(Circle(12.5f, 29, 2.6f) + Circle(35.5f, 29, 2.6f), Theme.Cyan).Glint("M9.5 20l1.6 9")
        .ToSprite();

    /// <summary>This battle is the one for the last land.</summary>
    public static bool IsHere => Lands is [.., var last] && last.LocationId == CurrentRun.Record.LocationId;

    static List<Land> Lands =>
        Assets.Load<LandsConfig>(GameTables.Lands).Lands.FindAll(land => land.LandVisual.LandType != LandType.Random);

    /// <summary>In the order in which they were won.</summary>
    public static SceneObject WonLands()
    {
        SceneObject[] lands =
        [
            .. Lands.Select(land =>
                Ui.Icon(land.LandVisual.LandImageReference).Inactive().With(new Arrival { FromScale = 0, Seconds = 0.4f })),
        ];
        foreach (var (index, land) in lands.Index())
        {
            var (sin, cos) = MathF.SinCos(float.Lerp(From, To, index / (lands.Length - 1f)) * Maths.ToRadians);
            land.ByShape((it, wide) => it.Sized(wide ? 260 : 210)
                .Pinned(Alignment.Centre, (wide ? 1000 : 420) * cos, (wide ? 30 : -170) + (wide ? 580 : 640) * sin));
        }
        return Ui.Box("Lands").Stretched().Holding(lands).With(new FeedbackPlayer([.. lands.Index().SelectMany(Appear)])
        {
            Unscaled = true, PlaysWhenActivated = true,
        });
    }

    static Feedback[] Appear((int Index, SceneObject Land) one)
    {
        float after = FirstAfter + one.Index * Apart;
        return
        [
            new ActivateFeedback(one.Land) { Delay = after },
            new SoundFeedback("sounds/star") { Delay = after, Pitch = 1 + 0.05f * one.Index },
        ];
    }
}
