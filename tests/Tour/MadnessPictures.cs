using Game;

namespace Tour;

/// <summary>Photographs each modifier of madness in a real battle, and the roulette that draws it.</summary>
static class MadnessPictures
{
    const string Upright = "--upright";

    /// <summary>Seconds from one picture to the next; the first is taken as the first hazards give their warning.</summary>
    static readonly float[] Waits = [4.7f, 0.6f, 6.5f];

    public static void Run(string folder, string[] words)
    {
        string[] modifiers = words.Except([Upright]).Choose(
            Enum.GetNames<MadnessModifier>(), isKnown: word => Enum.TryParse<MadnessModifier>(word, ignoreCase: true, out _));
        using var album = words.Contains(Upright) ? new Album(folder, 540, 960) : new Album(folder, 1280, 720);
        foreach (var modifier in modifiers.Select(word => Enum.Parse<MadnessModifier>(word, ignoreCase: true)))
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
    }
}
