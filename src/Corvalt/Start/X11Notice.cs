/*
 * Shows a message in a bare X11 window and blocks until the player dismisses it. Show has Paint
 * draw the whole card once into a bitmap, with Broken wrapping the text, and then copies that
 * picture into the window whenever it is uncovered. Paint also hands back the button's box in
 * window pixels, which Dismisses compares with the place of a click.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Corvalt;

/// <summary>A window with a text and a button, drawn without OpenGL. Not every Linux has a program that would show one.</summary>
static unsafe class X11Notice
{
    const int Width = 560, Margin = 28, TextSize = 17, LineHeight = 25, ButtonWidth = 130, ButtonHeight = 40;
    const int PlainPixels = 2, WholeCard = 32;

    /// <summary>A screen this high shows the window at its natural size.</summary>
    const int UsualScreen = 1080;

    /// <summary>Presses of a key, both halves of a click, and the window being uncovered.</summary>
    const nint Heard = 1 << 0 | 1 << 2 | 1 << 3 | 1 << 15;

    static readonly SKColor Ground = new(0xFF1B2140), Ink = new(0xFFF2F5FF), Button = new(0xFF3F8CFF);
    static readonly nint[] Dismissing = [' ', 0xFF0D, 0xFF1B];

    /// <summary>Returns when the player has closed it; at once where there is no display.</summary>
    public static void Show(string title, string text, string button)
    {
        // Loading is tried first, since a call into a missing library would throw.
        if (!NativeLibrary.TryLoad(Xlib.Name, out _) || Xlib.OpenDisplay(0) is not (not 0 and var display)) return;

        int screen = Xlib.ScreenOf(display);
        // A screen 2160 high gives 2; one 720 high still gives 1, so the text does not shrink.
        float scale = Math.Max(1, (float)Xlib.Height(display, screen) / UsualScreen);
        using var picture = Paint(text, button, scale, out var buttonBox);
        int x = (Xlib.Width(display, screen) - picture.Width) / 2, y = (Xlib.Height(display, screen) - picture.Height) / 2;
        nint root = Xlib.RootWindow(display), window = Xlib.NewWindow(display, root, x, y, picture.Width, picture.Height, 0, 0, 0);
        nint closing = Xlib.Atom(display, "WM_DELETE_WINDOW");
        Xlib.SetTitle(display, window, title);
        Xlib.MakeDialog(display, window, root);
        // With this the window's close button arrives as a ClientMessage; otherwise the window
        // manager would cut the connection.
        Xlib.SetProtocols(display, window, &closing, 1);
        Xlib.Listen(display, window, Heard);
        Xlib.Show(display, window);

        // Built on the bitmap's own memory, so picture has to outlive the loop.
        nint image = Xlib.NewImage(display, Xlib.Visual(display, screen), Xlib.Depth(display, screen), PlainPixels, 0, picture.GetPixels(),
            picture.Width, picture.Height, WholeCard, picture.RowBytes);
        Xlib.Event next;
        do
        {
            Xlib.NextEvent(display, &next);
            if (next.Type == Xlib.Expose)
                Xlib.Draw(display, window, Xlib.Pen(display, screen), image, 0, 0, 0, 0, picture.Width, picture.Height);
        } while (!Dismisses(next, buttonBox));
        Xlib.CloseDisplay(display);
    }

    static bool Dismisses(Xlib.Event next, SKRect button) => next.Type switch
    {
        Xlib.ClientMessage => true,
        Xlib.KeyPress => Dismissing.Contains(Xlib.KeyOf(&next, 0)),
        Xlib.ButtonRelease => button.Contains(next.X, next.Y),
        _ => false,
    };

    /// <summary>
    /// Lays the card out in unscaled units and lets the canvas enlarge them, but buttonBox is
    /// scaled by hand, as clicks come in pixels. One line of text puts the button's top at 28 + 25
    /// + 14 = 67 and its bottom at 107, so the picture is 560x135 at scale 1.
    /// </summary>
    static SKBitmap Paint(string text, string button, float scale, out SKRect buttonBox)
    {
        using var face = Fonts.LoadInter();
        using var font = new SKFont(face, TextSize);
        var lines = text.Split('\n').SelectMany(line => Broken(line, font)).ToList();

        float buttonTop = Margin + lines.Count * LineHeight + Margin / 2;
        var box = SKRect.Create(Width - Margin - ButtonWidth, buttonTop, ButtonWidth, ButtonHeight);
        buttonBox = new(box.Left * scale, box.Top * scale, box.Right * scale, box.Bottom * scale);

        var picture = new SKBitmap((int)(Width * scale), (int)((box.Bottom + Margin) * scale), SKColorType.Bgra8888, SKAlphaType.Opaque);
        using var canvas = new SKCanvas(picture);
        using var paint = new SKPaint { IsAntialias = true, Color = Ink };
        canvas.Clear(Ground);
        canvas.Scale(scale);
        for (int i = 0; i < lines.Count; i++)
            canvas.DrawText(lines[i], Margin, Margin + TextSize + i * LineHeight, SKTextAlign.Left, font, paint);
        paint.Color = Button;
        canvas.DrawRoundRect(box, 8, 8, paint);
        paint.Color = Ink;
        // The height given is the text's baseline, so it lies about 6 below the button's middle.
        canvas.DrawText(button, box.MidX, box.MidY + TextSize * 0.36f, SKTextAlign.Center, font, paint);
        return picture;
    }

    static IEnumerable<string> Broken(string text, SKFont font)
    {
        const float Room = Width - 2 * Margin;
        string line = "";
        foreach (string word in text.Split(' '))
        {
            string longer = line.Length > 0 ? $"{line} {word}" : word;
            if (line.Length > 0 && font.MeasureText(longer) > Room)
            {
                yield return line;
                longer = word;
            }

            // A path may be longer than a line, and goes on after one of its folders.
            while (font.BreakText(longer, Room) is > 0 and var fitting && fitting < longer.Length)
            {
                // Cuts after the last slash that fits: with 8 fitting characters
                // "/home/user/files" gives "/home/" and leaves "user/files". A slash at 0 does not
                // count, as it would get a line of its own.
                int end = longer.LastIndexOf('/', fitting - 1) is > 0 and var slash ? slash + 1 : fitting;
                yield return longer[..end];
                longer = longer[end..];
            }
            // The rest of a cut word stays open, so that the next word can join it.
            line = longer;
        }
        // Even an empty text gives one line, which keeps blank lines in the message.
        yield return line;
    }
}
