/*
 * Opens real windows within the test process and checks what they show, how they remember their
 * place and how they react to a new size. Each test registers a small scene in a catalogue, hands
 * it to a GameWindow and drives the frames itself through Frame or RunUntil. Closing the window
 * writes its place into the temporary folder, from which the next one reads it, so the order of
 * openings matters. An X display is needed, and without one the tests are skipped.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;
using Content;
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
            // Half transparent, so that painting it twice or blending it wrongly changes the
            // colours.
            var image = new Image { Sprite = Sprite.White, Colour = Colour.Hex(0xFF8020), Alpha = 0.5f };
            box = (UiRect)Objects.New<UiRect>("box", canvas).With(image).Transform;
            box.SetSize(700, 500);
        });

        using var window = new GameWindow(catalogue, Scene, new PlayOptions { DataFolder = folder, Size = (301, 403) });
        // With the box hidden, the photograph holds only what lies behind the interface. Painting
        // the interface onto a copy of it gives the picture expected later.
        box.Object.Active = false;
        window.Frame(EngineTest.FrameTime);
        using var background = window.Display.Photograph();
        box.Object.Active = true;

        // The last two places differ by only 10 and 40 units, so what the box leaves behind and
        // what it newly covers lie close together.
        foreach (var place in new Vector2[] { new(-200, 500), new(600, -800), new(590, -760) })
        {
            box.AnchoredPosition = place;
            window.Frame(EngineTest.FrameTime);

            using var shown = window.Display.Photograph();
            using var expected = background.Copy();
            using var canvas = new SKCanvas(expected);
            UiPainter.Paint(canvas);
            // Guards against an empty success: if the box were nowhere visible, both pictures
            // would agree without proving anything.
            Assert.NotEqual(background.Bytes, shown.Bytes);
            // Each colour byte may differ by 2 at most, which leaves room for rounding in
            // blending.
            Assert.InRange(expected.Bytes.Zip(shown.Bytes, (a, b) => Math.Abs(a - b)).Max(), 0, 2);
        }
    }

    [Fact]
    public void The_window_opens_as_the_player_left_it_unless_its_monitor_has_gone()
    {
        RunningProgram.NeedScreen();
        var usual = SizeAfter(() => NativeWindow.Place(40, 30, 640, 480));
        Assert.Equal((640, 480), SizeAfter(() => { }));

        // A left edge at 90000 lies beyond any monitor, so the stored size must be dropped along
        // with the place.
        File.WriteAllText(Path.Combine(folder, WindowMemory.FileName), "90000 0 640 480 None");
        Assert.Equal(usual, SizeAfter(() => { }));
    }

    [Theory]
    [InlineData("FullScreen")]
    [InlineData("Maximised")]
    public void A_window_that_never_had_focus_stays_spread_for_the_next_start(string spread)
    {
        RunningProgram.NeedScreen();
        // The size stored is the one from before the window was spread. It must survive a start
        // and a close unchanged, not be replaced by the size of the whole monitor.
        string file = Path.Combine(folder, WindowMemory.FileName), stored = $"40 30 640 480 {spread}";
        File.WriteAllText(file, stored);
        SizeAfter(() => { });
        Assert.Equal(stored, File.ReadAllText(file));
    }

    [Fact]
    public void A_page_fits_itself_to_the_window_also_while_another_one_has_the_focus()
    {
        RunningProgram.NeedScreen();
        const nint Nobody = 0;
        bool isWide = false;
        var catalogue = new Catalogue();
        catalogue.AddScene(Scene, () => Ui.Canvas("canvas").Holding(Ui.Box("page").ByShape((_, wide) => isWide = wide)));
        using var window = new GameWindow(catalogue, Scene, new PlayOptions { DataFolder = folder, Size = (420, 680) });
        var waited = Stopwatch.StartNew();
        // Taking the focus from all windows makes the game pause, the state in which the new size
        // must still be noticed.
        SetFocus(Xlib.CurrentDisplay(), Nobody, 0, 0);
        window.RunUntil(() => App.IsPaused || IsLate());
        var rested = Stopwatch.StartNew();
        // A further second at rest lets earlier events run out, so that only the resize below can
        // make the page wide.
        window.RunUntil(() => rested.Elapsed.TotalSeconds > 1);

        Raylib_cs.Raylib.SetWindowSize(800, 600);
        window.RunUntil(() => isWide || IsLate());

        Assert.Equal((true, true), (App.IsPaused, isWide));
        // One limit of 20 seconds covers the waits for the pause and for the new shape. When it
        // passes, the loops end and the assertion reports which of the two is missing.
        bool IsLate() => waited.Elapsed.TotalSeconds > 20;
    }

    [DllImport(Xlib.Name, EntryPoint = "XSetInputFocus")]
    static extern void SetFocus(nint display, nint window, int fallback, nint time);

    /// <summary>With which size the window opened, before the player did something and closed it.</summary>
    (int, int) SizeAfter(Action change)
    {
        var catalogue = new Catalogue();
        catalogue.AddScene(Scene, () => { });
        using var window = new GameWindow(catalogue, Scene, new PlayOptions { DataFolder = folder });
        // Taken before the change, so a change shows only in the size that the next call returns.
        var size = NativeWindow.Size;
        change();
        return size;
    }
}
