using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>The items of both hands. Each is drawn muzzle up and leans towards its own side; its colour tells its set.</summary>
static class WeaponItemIcons
{
    const float Left = -45, Right = 45;

    public static readonly Dictionary<string, Func<IconArt, IconArt>> All = new()
    {
        ["siege-mortar"] = art => art.Turned(Left)
            .Part("M15 10h18l-2 22H17z", Steel).Part(Block(13, 6, 22, 8), Slate, 2.5f).Part(Circle(24, 34, 11.5f), Blue)
            .Part(Circle(24, 34, 4.5f), Paper),
        ["flamethrower"] = art => art.Turned(Left)
            .Part("M25-3q9 10 5 17H18q-4-6 0-11l2 3q4-4 5-9z", Orange).Patch("M24 5q5 5 2 9h-4q-3-4 2-9z", Gold)
            .Part(Block(20.5f, 17, 7, 13), Steel).Part("M16 13h16l-3 7H19z", Slate, 1).Part(Block(15, 27, 18, 20), Red, 6)
            .Line("M18 37h12", 3, Gold),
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

        ["ram-cannon"] = art => art.Turned(Right)
            .Part(Block(19, 10, 10, 18), Slate).Part("M14 6h20v7l-4 4H18l-4-4z", Steel, 2).Part(Block(13.5f, 23, 21, 20), Blue, 5)
            .Line("M18 31h12M18 37h12", 2.4f, Ink),
        ["ember-rocket"] = art => art.Turned(Right)
            .Part("M19 37h10q1 7-5 13-6-6-5-13z", Yellow).Part("M17 24l-7 10v6l9-4h10l9 4v-6l-7-10z", Orange, 1.5f)
            .Part(Block(17, 12, 14, 25), Paper, 2).Part("M17 14q0-10 7-16 7 6 7 16z", Red).Part(Circle(24, 23, 3.2f), Orange),
        ["rail-gun"] = art => art.Turned(Right)
            .Part(Block(21, 6, 6, 24), Cyan).Part("M21-1v31h-6V6zM27-1v31h6V6z", Steel, 1).Part("M13 27h22l-4 19H17z", Purple, 3)
            .Line("M25 31l-4 5h6l-4 5", 2, Gold),
        ["stinger"] = art => art.Turned(Right)
            .Part("M24-4l5 25H19z", Paper, 0.8f).Part("M24 16c15 6 13 24 0 32-13-8-15-26 0-32z", Green)
            .Line("M17 27q7 3 14 0M17 35q7 3 14 0", 2.6f, Ink),
        ["long-rifle"] = art => art.Turned(Right)
            .Part(Block(23, 0, 5, 24), Steel).Part(Block(21.5f, -2, 8, 6), Slate, 1.5f).Part("M21 19h10v12l2 13H21z", Yellow, 2)
            .Part(Block(13.5f, 17, 6.5f, 16), Slate, 2).Part(Block(12.5f, 14, 8.5f, 5), Red, 1.5f),
    };
}
