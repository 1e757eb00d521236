/*
 * Pairs each street obstacle's footprint with the function that draws it, a radius for Round or a
 * length and depth for Long, and gives breakable things a colour and a drawing. The cars and neon
 * signs reuse CarShape and SignShape from CityProps, so a change there shows here as well. Saloon
 * makes the three cars, which differ only in paint.
 */
using static Content.CityProps;
using static Content.ObstacleKind;

namespace Content;

/// <summary>What stands in the way in the streets, and what breaks there.</summary>
public static class CityObstacles
{
    const uint Leaves = 0x4E8C78, Neon = 0xFF6AD5;

    public static readonly ObstacleKind Taxi = Saloon(0xD9B24A), TealCar = Saloon(0x5E9C9A), WhiteCar = Saloon(0xD4D6E4);

    public static readonly ObstacleKind Bus = Long(7.6f, 2.4f, m =>
    {
        // The wheel cylinders are 2.45 long across a body 2.3 wide, so each shows on both sides.
        m.Box(0x5A86B8, new(0, 1.1f, 0), new(7.6f, 1.7f, 2.3f), bevel: 0.22f)
            .Block(Concrete, new(0, 2, 0), new(6.9f, 0.14f, 1.8f))
            .Block(Steel, new(-1.6f, 2.15f, 0), new(1.5f, 0.2f, 1))
            .Mirrored(() => m.Cylinder(Steel, new(2.4f, 0.42f, 0), new(0.9f, 2.45f, 0.9f), Rig.Forwards, segments: 7));
        // Each block of glass runs right through the bus and stands out by 0.02 on both sides, so
        // five blocks make ten windows. They are 1.15 wide in steps of 1.4, which leaves 0.25 of
        // body between them.
        for (int i = -2; i <= 2; i++) m.Block(Paint.Plain(Glass), new(i * 1.4f, 1.4f, 0), new(1.15f, 0.6f, 2.34f));
    });

    public static readonly ObstacleKind Barricade = Long(5.4f, 1, m =>
    {
        for (int i = -1; i <= 1; i++)
        {
            // The three pieces stand at x = -1.8, 0 and 1.8, turned by -5, 0 and 5 degrees so that
            // the row looks pushed about. At 1.75 wide they nearly touch and span about 5.35 of
            // the 5.4 footprint.
            m.In(new(i * 1.8f, 0, 0), new(0, 5 * i, 0), () => m
                .Block(Concrete, new(0, 0.45f, 0), new(1.75f, 0.9f, 1), taper: 0.8f)
                .Mirrored(() => m.Quad(Stripe, new(0.36f, 0.91f, 0), new(0.34f, 0.78f))));
        }
    });

    /// <summary>
    /// Both sheets of water lie 0.01 above what holds them: 0.61 over the basin's 0.6, and 1.71
    /// over the bowl's rim at 0.6 + 1.1 = 1.7.
    /// </summary>
    public static readonly ObstacleKind Fountain = Round(2.8f, m => m
        .Cylinder(Concrete, new(0, 0.3f, 0), new(5.7f, 0.6f, 5.7f), segments: 12, taper: 0.96f, faceted: true)
        .Disc(0x5684B0, new(0, 0.61f, 0), new(4.6f), segments: 12)
        .Lathe(Concrete, new(0, 0.6f, 0), [new(0.6f, 0), new(0.3f, 0.7f), new(1.15f, 1.1f)], segments: 8, faceted: true)
        .Disc(0x8CB8DC, new(0, 1.71f, 0), new(1.8f), segments: 8)
        .Cone(Concrete, new(0, 2.1f, 0), new(0.45f, 0.9f, 0.45f), segments: 5));

    public static readonly ObstacleKind Planter = Round(1.3f, m => m
        .Cylinder(Concrete, new(0, 0.25f, 0), new(2.6f, 0.5f, 2.6f), segments: 8, faceted: true)
        .Disc(Steel, new(0, 0.51f, 0), new(2.1f), segments: 8)
        .Block(0x6A5450, new(0, 1, 0), new(0.35f, 1.2f, 0.35f))
        .Ball(Leaves, new(0, 2.1f, 0), new(2.2f, 1.7f, 2.1f), segments: 7, rings: 4, faceted: true));

    public static readonly ObstacleKind Kiosk = Long(4, 3, m =>
    {
        // The front wall is at z = 0.2 - 1.25 = -1.05. The lit window at -1.06 is 0.04 thick, so
        // it stands out by 0.03; moving the wall means moving the window.
        m.Block(0x6A6490, new(0, 0.95f, 0.2f), new(3.9f, 1.9f, 2.5f))
            .Quad(Steel, new(0, 1.91f, 0.2f), new(3.5f, 2.1f))
            .Block(Paint.Glowing(LitWindow, 0.5f), new(0, 0.8f, -1.06f), new(3, 0.7f, 0.04f))
            .Torus(Paint.Glowing(Neon, 0.7f), new(-0.8f, 2, 0.3f), new(1.2f, 0.16f, 1.2f), segments: 8, sides: 3)
            .Block(Concrete, new(0.9f, 2.1f, 0.4f), new(1, 0.4f, 0.9f));
        for (int i = 0; i < 5; i++)
        {
            // Even strips are pink, so strips 0, 2 and 4 give the awning the same colour at both
            // ends.
            var awning = Paint.Plain(i % 2 == 0 ? 0xC878B4 : Concrete);
            // Five strips of 0.8, centred from x = -1.6 to 1.6, fill the footprint's length of 4
            // exactly.
            m.Block(awning, new((i - 2) * 0.8f, 1.6f, -1.3f), new(0.8f, 0.08f, 0.7f), new(-20, 0, 0));
        }
    });

    /// <summary>Its arm reaches forwards.</summary>
    public static readonly ObstacleKind StreetLamp = Round(0.45f, m => m
        .Block(Concrete, new(0, 0.2f, 0), new(0.7f, 0.4f, 0.7f))
        .Block(Steel, new(0, 1.5f, 0), new(0.18f, 2.8f, 0.18f))
        .Block(Steel, new(0, 2.85f, 0.4f), new(0.14f, 0.12f, 1))
        .Block(Paint.Glowing(0xFFDCA0), new(0, 2.84f, 0.85f), new(0.42f, 0.16f, 0.6f)));

    /// <summary>
    /// The radius of 0.6 is less than half the board's width of 1.8, so the board reaches past the
    /// footprint overhead.
    /// </summary>
    public static readonly ObstacleKind PinkSign = Round(0.6f, m => SignShape(m, Neon)),
        VioletSign = Round(0.6f, m => SignShape(m, 0xA88CFF));

    public static readonly BreakableKind Bin = new(0x6C9488, m => m.Barrel(0x6C9488, lid: Steel));
    public static readonly BreakableKind Carton = new(0xB89C74, m => m.Crate(0xB89C74, band: Concrete));

    /// <summary>
    /// The cone's middle is at 0.55 and its height 0.9, so it starts at 0.1, right on top of the
    /// foot.
    /// </summary>
    public static readonly BreakableKind TrafficCone = new(Stripe, m => m
        .Block(Steel, new(0, 0.05f, 0), new(0.7f, 0.1f, 0.7f))
        .Cone(Stripe, new(0, 0.55f, 0), new(0.55f, 0.9f, 0.55f), segments: 6));

    /// <summary>
    /// At a scale of 1.9 the body of 2 by 1 becomes 3.8 by 1.9, which fits the footprint of 4 by 2.
    /// </summary>
    static ObstacleKind Saloon(uint paint) => Long(4, 2, m => m.In(default, default, 1.9f, () => CarShape(m, paint)));
}
