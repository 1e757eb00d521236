/*
 * Times two synthetic screens, one that forces a full layout and one that mimics a busy battle.
 * Each builder makes its objects once and returns an action that alters them for a given frame
 * number; Measure calls it, steps the engine and repaints, and holds the mean time and the garbage
 * to budgets. The changes depend on the frame number alone, so every run does the same work.
 */
using Content;

namespace Benchmarks;

/// <summary>A frame of UI at 540 x 960 on the processor alone: the step with its layout, then the picture.</summary>
sealed class UiBenchmark : IBenchmark
{
    /// <summary>
    /// The warm-up outlasts the 960 frames (16 values of 60 frames each) in which a damage number
    /// goes through all its values.
    /// </summary>
    const int Steps = 600, WarmUp = 1200;
    const int Rows = 18, TilesPerRow = 6, Numbers = 40, Bars = 60;

    public string Name => "ui";

    public void Run(Budgets budgets)
    {
        Measure(budgets, "400 elements, all laid out and drawn anew", mostMilliseconds: 5, RestlessList);
        Measure(budgets, $"{Numbers} damage numbers and {Bars} bars in motion", mostMilliseconds: 2.5, BattleHud);
    }

    static void Measure(Budgets budgets, string what, double mostMilliseconds, Func<Action<int>> build)
    {
        // The engine has to exist before build creates objects in it.
        using var engine = new EngineTest(GameContent.Catalogue());
        var change = build();
        int frame = 0;
        var timing = Timing.Of(Frame, Steps, WarmUp);
        budgets.AtMost(what, timing.Mean, mostMilliseconds, "ms");
        budgets.AtMost("  garbage a frame", timing.BytesPerStep, 0, "bytes");

        void Frame()
        {
            change(frame++);
            EngineTest.Step();
            UiPainter.Refresh();
        }
    }

    // Each row is 23 objects, and all rows are in the window.
    static Action<int> RestlessList()
    {
        var screen = Objects.Build(() => Ui.Canvas("List").Holding(
            Ui.Panel(Theme.Night).Stretched(), Ui.List(gap: 4, Enumerable.Range(0, Rows).Select(Row)).Stretched()));
        var (groups, backdrop) = (screen.AllInChildren<LineGroup>(), screen.InChildren<Image>()!);
        return frame =>
        {
            // Alpha alternates between 1 and 0.9 and the spacing runs through 2, 4, 6 and 8, so no
            // frame repeats the one before.
            backdrop.Alpha = 1 - frame % 2 * 0.1f;
            foreach (var group in groups) group.Spacing = 2 + frame % 4 * 2;
        };

        static SceneObject Row(int number) => Ui.Row(
        [
            .. Enumerable.Range(0, TilesPerRow).Select(_ => Ui.Tile(Theme.Purple, 80, "icons/skull")),
            Ui.Column(Ui.Label($"Mission number {number}", Theme.SmallText), Ui.Bar(Theme.Yellow, 0.7f, 28).Wide(260)),
            Ui.Button(Theme.Green, Theme.SmallRadius, Ui.Label("1,250", Theme.BodyText)).Sized(180, 88),
            Ui.Icon("icons/gem"),
        ]).High(98).Backed(Plates.Panel(Theme.Slate));
    }

    static Action<int> BattleHud()
    {
        const int Period = 60;
        var hud = Objects.Build(() => Ui.Canvas("Hud")
            .Holding(Enumerable.Range(0, Bars).Select(_ => Ui.Bar(Theme.Red, 1, 24).Wide(120)))
            .Holding(Enumerable.Range(0, Numbers).Select(_ => Ui.Label(size: 54).Tinted(Theme.Gold))));
        var (bars, numbers) = (hud.AllInChildren<Slider>(), hud.AllInChildren<Label>());
        return frame =>
        {
            for (int i = 0; i < Bars; i++)
            {
                bars[i].Value = 1 - Age(frame, i);
                bars[i].UiRect.AnchoredPosition = Place(i) + new Vector2(100, 60) * Age(frame, i);
            }
            for (int i = 0; i < Numbers; i++)
            {
                float age = Age(frame, i);
                // The value changes only as the age wraps to 0: for i = 3 at frame 39, 60 / 60 + 3
                // = 4 gives 100 + 4 * 53 = 312.
                numbers[i].SetNumber(100 + ((frame + 7 * i) / Period + i) % 16 * 53);
                // Stays at 1 or more for two thirds of the life, then fades to 0.05 in the last
                // frame.
                numbers[i].Alpha = 3 - 3 * age;
                numbers[i].UiRect.AnchoredPosition = Place(Bars + i) + new Vector2(0, 120 * age);
                numbers[i].Transform.LocalScale = new(Ease.OutBack.At(3 * age));
            }
        };

        static float Age(int frame, int i) => (float)((frame + 7 * i) % Period) / Period;
        // Scatters by remainders, the same in each frame: i = 10 gives (170 - 450, 1330 - 800) =
        // (-280, 530).
        static Vector2 Place(int i) => new(i * 377 % 900 - 450, i * 613 % 1600 - 800);
    }
}
