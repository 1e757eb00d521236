/*
 * Gives each hand-held item, by its key, a function that draws its icon. A caller looks the key up
 * in All and hands the function an IconArt; the chain of calls adds shapes to it and returns it.
 * Turned sets the lean for the calls after it. Most items are drawn upright about x = 24 with the
 * muzzle at the top, so the lean alone points them to their side. Nothing is drawn until a
 * function is called.
 */
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>The items of both hands. Each points towards its own side; its colour tells its set.</summary>
static class WeaponItemIcons
{
    /// <summary>
    /// Degrees of lean for art drawn upright: -45 tips its top to the left, 45 to the right. The
    /// flamethrower is drawn lying down with its flame at the left, so it takes a small angle of
    /// its own instead.
    /// </summary>
    const float Left = -45, Right = 45;

    /// <summary>
    /// With this index form of initializer a repeated key silently replaces the earlier entry, so
    /// keys must stay unique. The siege-mortar calls Turned twice: -28 tilts the barrel, then 0
    /// sets its carriage level again, so each part must stay on its side of that second call.
    /// </summary>
    public static readonly Dictionary<string, Func<IconArt, IconArt>> All = new()
    {
        ["siege-mortar"] = art => art.Turned(-28)
            .Part("M14 11h20v17a10 9 0 0 1-20 0z", Steel).Part(Block(11.5f, 5, 25, 9), Slate, 3).Line("M16 20h16", 2, Ink)
            .Turned(0).Part("M26 26h7l9 14H15z", Blue, 2.5f).Part(Block(8, 38, 37, 6), Slate, 2).Part(Circle(29, 32, 3), Paper),
        ["flamethrower"] = art => art.Turned(22, scale: 0.8f)
            .Part("M20 19Q13 8 3 10l4 4q-7 1-11 7 5 0 7 2l-4 6q13 4 21-4z", Orange).Patch("M19 20q-6-5-13 2 7 5 13 2z", Gold)
            .Part(Block(38, 25, 6, 13), Slate, 2).Part(Block(26, 26, 10, 15), Yellow, 4).Part("M17 15l9 4v6l-9 4z", Steel, 1)
            .Part(Block(24, 15, 22, 13), Red, 4).Line("M30 19v5M35 19v5", 2, Ink),
        ["arc-coil"] = art => art.Turned(Left)
            .Part(Block(20.5f, 12, 7, 26), Slate).Rod("M17 20h14M15 27h18", 3.6f, Yellow).Part(Block(14, 33, 20, 13), Purple, 4)
            .Part(Circle(24, 7, 8), Cyan).Line("M25 2l-4 5h6l-4 5", 1.8f, Colour.White),
        ["acid-sprayer"] = art => art.Turned(Left)
            .Part(Circle(24, 1, 3) + Circle(16, 5, 2.2f) + Circle(32, 5, 2.2f), Green).Part("M21 10h6l2 15H19z", Steel, 1)
            .Part(Circle(24, 34, 12.5f), Green).Part(Block(16, 19, 16, 6), Slate, 2)
            .Patch(Circle(20, 35, 2.8f) + Circle(28, 38, 1.8f) + Circle(27, 31, 1.4f), Colour.White),
        ["twin-blaster"] = art => art.Turned(Left)
            .Part(Block(16, 5, 6, 24) + Block(26, 5, 6, 24), Steel).Part(Block(15, 2, 8, 6) + Block(25, 2, 8, 6), Slate, 1.5f)
            .Part("M12 23h24v12l-6 11H18l-6-11z", Yellow, 3).Part(Circle(24, 33, 4), Red),

        ["ram-cannon"] = art => art.Turned(Right, scale: 0.88f)
            .Part(Block(19, 14, 10, 18), Slate).Rod("M18 9C6 3 3 20 12 20M30 9c12-6 15 11 6 11", 4.6f, Paper)
            .Part("M16 8l8-7 8 7-3 13H19z", Steel, 2).Part(Block(14, 28, 20, 18), Blue, 5).Line("M18 35h12M18 40h12", 2.2f, Ink),
        ["ember-rocket"] = art => art.Turned(Right)
            .Part("M19 37h10q1 7-5 13-6-6-5-13z", Yellow).Part("M17 24l-7 10v6l9-4h10l9 4v-6l-7-10z", Orange, 1.5f)
            .Part(Block(17, 12, 14, 25), Paper, 2).Part("M17 14q0-10 7-16 7 6 7 16z", Red).Part(Circle(24, 23, 3.2f), Orange),
        ["rail-gun"] = art => art.Turned(Right)
            .Part(Block(21, 6, 6, 24), Cyan).Part("M21-1v31h-6V6zM27-1v31h6V6z", Steel, 1).Part("M13 27h22l-4 19H17z", Purple, 3)
            .Line("M25 31l-4 5h6l-4 5", 2, Gold),
        ["stinger"] = art => art.Turned(Right)
            .Part("M24-4l5 25H19z", Paper, 0.8f).Part("M24 16c15 6 13 24 0 32-13-8-15-26 0-32z", Green)
            .Line("M17 27q7 3 14 0M17 35q7 3 14 0", 2.6f, Ink),
        ["long-rifle"] = art => art.Turned(Right, scale: 0.88f)
            .Part(Block(22, -3, 4, 24), Steel).Part(Block(20.5f, -5, 7, 6), Slate, 1.5f).Part(Block(27, 24, 9, 5), Slate, 1.5f)
            .Part("M20.5 15h8v20l5 14H20.5z", Yellow, 1.5f)
            .Part(Block(13.5f, 19, 5.5f, 14), Slate, 2).Part(Block(12.5f, 15, 7.5f, 5), Cyan, 1.5f),
    };
}
