using SkiaSharp;

namespace Corvalt.Tests;

public sealed class GameWindowTests : IDisposable
{
    const string Scene = "scenes/trial";

    readonly string folder = Directory.CreateTempSubdirectory("corvalt-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void The_window_shows_what_the_painter_painted_also_after_a_change()
    {
        RunningProgram.NeedScreen();
        UiRect box = null!;
        var catalogue = new Catalogue();
        catalogue.AddScene(Scene, () =>
        {
            var canvas = Objects.New<UiRect>("canvas").With(new Canvas());
            var image = new Image { Sprite = Sprite.White, Colour = Colour.Hex(0xFF8020), Alpha = 0.5f };
            box = (UiRect)Objects.New<UiRect>("box", canvas).With(image).Transform;
            box.SetSize(700, 500);
        });

        using var window = new GameWindow(catalogue, Scene, new PlayOptions { DataFolder = folder, Size = (301, 403) });
        box.Object.Active = false;
        window.Frame(EngineTest.FrameTime);
        using var background = window.Display.Photograph();
        box.Object.Active = true;

        foreach (var place in new Vector2[] { new(-200, 500), new(600, -800), new(590, -760) })
        {
            box.AnchoredPosition = place;
            window.Frame(EngineTest.FrameTime);

            using var shown = window.Display.Photograph();
            using var expected = background.Copy();
            using var canvas = new SKCanvas(expected);
            UiPainter.Paint(canvas);
            Assert.NotEqual(background.Bytes, shown.Bytes);
            Assert.InRange(expected.Bytes.Zip(shown.Bytes, (a, b) => Math.Abs(a - b)).Max(), 0, 2);
        }
    }
}
