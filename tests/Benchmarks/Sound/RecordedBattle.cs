/*
 * Plays one battle from the garage to the result screen and turns what is heard into a
 * BattleSound. Listen leads: Linger measures the garage, Fight the battle with one pause in it,
 * Win the boss's end, and Linger again the result. They share one Studio, which serves as the
 * game's audio and must be told to listen as the frames go by. Linger rewinds it, so the order of
 * the stages decides what each figure covers.
 */
using Game;

namespace Benchmarks;

/// <summary>A practised pilot fights in one land, and all that can be heard is recorded.</summary>
sealed class RecordedBattle : BattleTest
{
    /// <summary>Seconds that are heard of the garage and of the result, once their first notes are over.</summary>
    const float Stay = 20;

    /// <summary>When the battle is paused, and for how many seconds.</summary>
    const float PausedAfter = 40, Pause = 8;

    const string Jingle = "sounds/victory";

    readonly Studio studio;

    RecordedBattle(Studio studio) : base(enter: false, keepsFirstGift: true)
    {
        this.studio = studio;
        RestartGame(change: options => Luck.Of(seed: 1)(options) with { Audio = studio });
    }

    /// <param name="folder">For the recording; none keeps nothing.</param>
    public static BattleSound Listen(string land, RobotNameType robot, float mostSeconds, string? folder)
    {
        // Declared before the battle and therefore disposed after it, since the battle's game
        // plays into it.
        using var studio = new Studio(folder);
        using var battle = new RecordedBattle(studio);
        double garage = battle.Linger();

        LandLevels.Reach(land);
        EnterBattle(land, robot);
        studio.Rewind();
        float seconds = battle.Fight(mostSeconds);
        // The fight's figures are read before Win and the second Linger, which go on listening
        // with the same studio and would mix later sounds into them.
        var (calm, storm) = studio.Loudness.Range;
        var (lufs, peak) = (studio.Loudness.Lufs, studio.Peak);
        // A kind of sound that was never audible yields null, and OfType drops it.
        List<SoundFigures> sounds =
            [.. studio.Strikes.GroupBy(strike => strike.Clip.Address).Select(kind => SoundFigures.Of(kind.Key, [.. kind])).OfType<SoundFigures>()];
        var shots = studio.Strikes.Where(strike => strike.Clip.Address.StartsWith(GunSound.Any, StringComparison.Ordinal));
        double[] din = Spectrum.Median([.. shots.Select(shot => shot.Moments[0].Others)]);
        double softest = studio.Song.Softest;
        double? fanfare = studio.Fanfare?.Rise;

        var (lastBlast, jingle) = battle.Win();
        return new BattleSound($"{land}, {robot}", lufs, calm, storm, peak, seconds, sounds)
        {
            GarageLufs = garage, ResultLufs = battle.Linger(), FanfareRise = fanfare, SoftestSong = softest, Din = din,
            LastBlast = lastBlast, Jingle = jingle,
        };
    }

    double Linger()
    {
        studio.Rewind();
        for (float left = Stay; left > 0; left -= FrameTime)
        {
            Step();
            studio.Listen();
        }
        return studio.Loudness.Lufs;
    }

    float Fight(float mostSeconds)
    {
        var (start, outcome) = (Clock.RealNow, Outcome);
        Pilot.Skill = Skill.Practised;
        // A hit that leaves no health refills it: 30 left stays 30, but 0 or less becomes the
        // maximum. The robot thus survives, and the recording isn't cut short by its defeat.
        Robot.Health!.Hit.Add(hit => hit.Health.Current = hit.Health.Current > 0 ? hit.Health.Current : hit.Health.Maximum);
        // Breaks off for the pause after 40 s, but not while the clock's scale is zero. IsOver
        // stands first because asking it also makes the studio listen.
        Pilot.PlayUntil(() => IsOver() || (Clock.RealNow - start > PausedAfter && Clock.Scale > 0), 2 * mostSeconds);
        ReadPause();
        Pilot.PlayUntil(IsOver, 2 * mostSeconds);
        // The limit includes the pause, but the result doesn't: with at most 420 s, a fight that
        // uses them all yields about 412.
        return Clock.RealNow - start - Pause;

        bool IsOver()
        {
            // Beside a boss the crowd is null, and SoundFigures leaves such strikes out when it
            // compares large crowds with small ones.
            studio.Crowd = Spawns.HasBoss ? null : Spawns.EntityCounter.Count;
            studio.Listen();
            return outcome.ExitType is not null || Clock.RealNow - start > mostSeconds;
        }
    }

    /// <summary>Fights on if the boss still stands, and listens until the garage.</summary>
    (double LastBlast, double Jingle) Win()
    {
        ListenUntil(() => Outcome.DefeatedBossCount > 0);
        // Divides the blasts: those before give the usual energy, and the lowest in pitch of those
        // after is taken for the last. Both sides need at least one.
        int before = studio.Blasts.Count;
        ListenUntil(() => IsInLobby);

        double usual = studio.Blasts.Take(before).Average(blast => blast.Energy);
        var last = studio.Blasts.Skip(before).MinBy(blast => blast.Pitch)!;
        var jingle = SoundFigures.Of(Jingle, studio.Strikes.FindAll(strike => strike.Clip.Address == Jingle));
        // Four times the usual energy gives 6 dB. A jingle that was never audible counts as 0 dB
        // of clearance.
        return (10 * Math.Log10(last.Energy / usual), jingle?.Clearance ?? 0);

        void ListenUntil(Func<bool> done) => Pilot.PlayUntil(() =>
        {
            studio.Listen();
            return done();
        });
    }

    /// <summary>The pilot answers every page at once, but a player doesn't.</summary>
    void ReadPause()
    {
        studio.IsOnPage = true;
        Hands.Hold(Key.Escape);
        for (float left = Pause; left > 0; left -= FrameTime)
        {
            Step();
            // Escape is down during the first step only, so the game sees one short press.
            Hands.Release(Key.Escape);
            studio.Listen();
        }
        studio.IsOnPage = false;
    }
}
