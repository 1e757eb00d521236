/*
 * Plays one battle through a pause, the wave cards, a boss that is then moved away, and the
 * robot's death, checking the layout at each stop. Each stop goes through Look, which plays on for
 * a while, keeps a numbered picture and then asserts over the labels and buttons that exist at
 * that moment. The stops share one battle, so each step builds on the state the one before has
 * left.
 */
using ActionKit;
using Game;

namespace Content.Tests;

public class HudLookTests : BattleTest
{
    [Theory]
    [InlineData(540, 960, "English")]
    [InlineData(540, 1200, "Russian")]
    [InlineData(1600, 900, "Russian")]
    public void Every_display_and_splash_fits_the_window(int width, int height, string language)
    {
        Screen.Resize(width, height);
        Texts.SetLanguage(language);
        var health = Robot.Require<Health>();
        Robot.Require<LeveledCharacter>().XPMultiplier = 0;
        int shots = 0;
        Look(after: 0.6f);
        Play(2);

        Hands.Tap(Key.Escape);
        Look(after: 0.5f);
        Press("hud.continue");

        health.Current /= 2;
        Spawns.KillEnemies();
        // Setting the clock one frame past the start of the second wave saves playing up to it.
        Spawns.ElapsedTime = Spawns.GetWaves()[1].StartTime + FrameTime;
        PlayUntil(() => Objects.First<WaveCardsChoiceSplash>() is not null);
        Look(after: 2.6f);
        Press("startWave");
        Play(2.5f);

        health.Immune = true;
        SpawnBoss();
        Look(after: 1);
        Play(2);
        States.CurrentLivingBoss!.Transform.Position = Robot.Transform.Position + new Vector3(40, 0, 30);
        Look(after: FrameTime);

        health.Immune = false;
        health.Kill();
        PlayUntil(() => Objects.First<Deathsplash>() is not null);
        Look(after: 1.5f);
        Look(after: 8);
        Look(after: 1.1f);

        void Look(float after)
        {
            Play(after);
            using var picture = Picture(Colour.Hex(0x86C463));
            picture.Keep($"hud-{width}x{height}-{shots++}");
            // Slightly larger than the screen, so a label centred right on the edge still passes.
            // Only its centre is tested, not its whole text.
            var window = new Rect(new(-1), Screen.Size + new Vector2(2));
            Assert.All(Objects.All<Label>().Where(KeepsToWindow), label =>
                Assert.True(window.Contains(label.UiRect.ScreenCentre), $"\"{label.Text}\" is outside the window."));
            Assert.All(Objects.All<Button>().Where(button => button.Focusable && button.InParents<FocusScope>() is not null), button =>
                Assert.True(button.IsReachable, $"{button} is out of reach."));
        }
    }

    /// <summary>What floats over a fighter leaves the window with it.</summary>
    static bool KeepsToWindow(Label label) =>
        label.Text != "" && label.InParents<Canvas>()!.Order > 0 && label.InParents<OverRobot>() is null;
}
