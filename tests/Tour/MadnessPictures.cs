using Game;

namespace Tour;

/// <summary>Photographs each modifier of madness in a real battle, and the roulette that draws it.</summary>
static class MadnessPictures
{
    public const string Usage = "madness FOLDER [MODIFIER...] [--upright]   each modifier of madness as it is played, and the roulette";

    const string Upright = "--upright";

    /// <summary>Seconds from one picture to the next; the first is taken as the first hazards give their warning.</summary>
    static readonly float[] Waits = [4.7f, 0.6f, 6.5f];

    public static int Run(string folder, string[] words)
    {
        using var album = words.Contains(Upright) ? new Album(folder, 540, 960) : new Album(folder, 1280, 720);
        MadnessModifier[] named = [.. words.Except([Upright]).Select(word => Enum.Parse<MadnessModifier>(word, ignoreCase: true))];
        foreach (var modifier in named.Length > 0 ? named : Enum.GetValues<MadnessModifier>())
        {
            using var battle = new MadnessBattle(MadnessWaveMode.Singular, [modifier]);
            album.FitScreen();
            BattleTest.Robot.Health!.Immune = true;
            battle.Pilot.PlayUntil(() => MadnessBattle.Acting.Length > 0);
            EngineTest.Play(0.4f);
            album.Take($"{modifier}-drawn");
            battle.Pilot.PlayUntil(() => Clock.Scale > 0);
            foreach (var (index, seconds) in Waits.Index())
            {
                float moment = Clock.Now + seconds;
                battle.Pilot.PlayUntil(() => Clock.Now >= moment && Clock.Scale > 0);
                album.Take($"{modifier}-{index + 1}");
            }
        }

        return 0;
    }
}
