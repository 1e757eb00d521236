/*
 * Draws the icons as vector art and registers them under the constants that dialogs and lessons
 * ask for. The three faces start from the same Face and differ in the eyes and mouth laid over it.
 */
using static Content.IconArt;
using static Content.Theme;

namespace Screens;

/// <summary>The faces of the dummy that talks, and the mouse that a lesson moves.</summary>
static class TrainingIcons
{
    public const string Calm = "training/calm", Startled = "training/startled", Glad = "training/glad", Mouse = "training/mouse";

    static readonly Swatch Sack = new(0xFFF8E4, 0xF2DDB2);

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddIcon(Calm, art => Face(art).Line("M18 27.5v1.5M30 27.5v1.5", 4.4f, Ink).Line("M19 36.5q5 3 10 0", 2.6f, Ink));
        // The white glints sit off the middle of both eyes by the same 1.1 and 1.2, so that the
        // eyes look one way.
        catalogue.AddIcon(Startled, art => Face(art)
            .Patch(Circle(17.5f, 28, 4.4f) + Circle(30.5f, 28, 4.4f), Ink)
            .Patch(Circle(18.6f, 26.8f, 1.5f) + Circle(31.6f, 26.8f, 1.5f), Colour.White)
            .Patch(Circle(24, 37.5f, 3), Ink));
        catalogue.AddIcon(Glad, art => Face(art)
            .Line("M14.5 29q3-4.5 6 0M27.5 29q3-4.5 6 0", 2.8f, Ink).Patch("M17.5 33.5h13q-1 7.5-6.5 7.5t-6.5-7.5z", Ink, 1));
        catalogue.AddIcon(Mouse, art => art
            .Part("M24 4q14 0 14 15v10q0 15-14 15t-14-15V19Q10 4 24 4z", Paper).Patch("M22.6 6.5Q12.5 7.5 12.4 19v2h10.2z", Orange.Bottom)
            .Line("M24 5v17M11 22h26", 2, Ink));
    }

    /// <summary>
    /// Turned(0) at the end takes back the helmet's tilt; without it the eyes and mouths that
    /// callers add would be drawn askew.
    /// </summary>
    static IconArt Face(IconArt art) => art
        .Part(Circle(24, 29.5f, 15), Sack).Turned(-6)
        .Part("M10.5 19L13.5 4.5h21L37.5 19z", Slate, 1.5f).Part(Block(7.5f, 17.5f, 33, 4.4f), Steel, 2).Turned(0);
}
