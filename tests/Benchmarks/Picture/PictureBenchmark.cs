using Corvalt;

namespace Benchmarks;

/// <summary>Whole frames of a battle in a real window, at the quality that the machine chooses for itself.</summary>
sealed class PictureBenchmark : IBenchmark
{
    const int Frames = 100, WarmUp = 60;

    public string Name => "picture";

    public void Run(Budgets budgets)
    {
        Measure(budgets, "battle", (540, 960), enemies: 50, shots: 7);
        Measure(budgets, "battle", (1600, 900), enemies: 50, shots: 7);
        Measure(budgets, "300 enemies and 200 shots", (540, 960), enemies: 300, shots: 200);
    }

    static void Measure(Budgets budgets, string what, (int Width, int Height) size, int enemies, int shots)
    {
        var catalogue = new Catalogue();
        catalogue.AddScene("battle", () => BattleScene.Build(enemies, shots));
        var folder = Directory.CreateTempSubdirectory("corvalt-");
        using (var window = new GameWindow(catalogue, "battle", new PlayOptions { DataFolder = folder.FullName, Size = size }))
        {
            var renderer = window.Display.Renderer;
            var frames = Timing.Of(() => window.Frame(1f / 60), Frames, WarmUp);
            var own = TimeSpan.Zero;
            var drawing = Timing.Of(() =>
            {
                renderer.Draw(size.Width, size.Height);
                own += renderer.OwnTime;
            }, Frames, warmUp: 0);

            what = $"{what} at {size.Width} x {size.Height}";
            budgets.AtLeast($"{what} ({renderer.Quality}, scale {renderer.Scale:0.##})", 1000 / frames.Mean, 30, "frames a second");
            budgets.AtMost($"{what}, drawing", renderer.DrawCalls, 200, "calls");
            budgets.AtMost($"{what}, culling and batching", own.TotalMilliseconds / Frames, 6, "ms");
            budgets.AtMost($"{what}, garbage of drawing", drawing.BytesPerStep, 64, "bytes a frame");
        }
        folder.Delete(recursive: true);
    }
}
