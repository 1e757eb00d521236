/*
 * Renders small scenes from straight above and checks the colours at chosen places on the ground.
 * The constructor sets up the screen and the camera; tests then add meshes, ground marks and
 * clouds through Put, Cloud and WarnUpToSix. Seen steps the game, photographs it and reduces each
 * place to the nearest of five known colours. Where a tint is too slight for that, tests read the
 * exact colour through ColourAt. Many tests look, change one material or add one object, and look
 * again, so the order of their steps matters.
 */
using SkiaSharp;

namespace Corvalt.Tests;

/// <summary>Pictures from straight above: one unit of the ground is <see cref="Unit"/> pixels.</summary>
public sealed class PictureTests : EngineTest
{
    /// <summary>
    /// 400 pixels at 20 to the unit show 20 units, with the origin in the middle.
    /// </summary>
    const int Side = 400, Unit = 20;
    /// <summary>
    /// Seen can answer with these five only, so expected colours have to come from among them.
    /// </summary>
    const uint Red = 0xFF0000, Green = 0x00FF00, Blue = 0x0000FF, Grey = 0x808080, Pale = 0xFFF2B3;

    /// <summary>
    /// Red spans x from -4 to 0 and green from 0 to 4, so places at -2 and 2 tell the two apart and
    /// show that a figure keeps its own colours.
    /// </summary>
    static readonly Mesh Halves = Shape(m => m
        .Block(new Paint(Colour.Hex(Red), Glow: 1), new(-2, 1, 0), new(4, 1, 4))
        .Block(new Paint(Colour.Hex(Green), Glow: 1), new(2, 1, 0), new(4, 1, 4)));

    public PictureTests()
    {
        RunningProgram.NeedScreen();
        Screen.Resize(Side, Side);
        // The view has to span 10 units to each side at a height of 100, which gives 2 *
        // atan(0.1), about 11.4 degrees. The scale is exact only at height zero: something 5 units
        // up appears about 5 % larger.
        float height = 100, view = 2 * MathF.Atan(Side / 2f / Unit / height) * Maths.ToDegrees;
        Objects.New("Eye").At(0, height).Turned(90, 0, 0).With(new Camera { FieldOfView = view }).With(new Atmosphere { Vignette = 0 });
    }

    [Fact]
    public void A_haloed_figure_shows_its_silhouette_through_a_cover_or_else_itself_even_if_that_has_a_halo_too()
    {
        using var display = new Display((Side, Side), Quality.Cheap);
        var cover = Put(Shape(m => m.Block(Paint.Plain(Grey), new(0, 5, 0), new(18, 1, 18))), new());
        var figure = Put(Halves, new() { Halo = new(Rim: Colour.White, Silhouette: Colour.Hex(Blue)) });
        // The cover reaches 9 units to each side and the figure only 4, so the place at -7 shows
        // the cover alone.
        Assert.Equal([Blue, Blue, Grey], Seen(display, (-2, 0), (2, 0), (-7, 0)));

        figure.SharedMaterial = new() { Halo = new(Rim: Colour.White) };
        Assert.Equal([Red, Green, Grey], Seen(display, (-2, 0), (2, 0), (-7, 0)));

        // With halos of equal precedence the nearer cover wins again, until the figure is given
        // the precedence of figures below.
        cover.SharedMaterial = new() { Halo = new(Rim: Colour.White) };
        Assert.Equal([Grey, Grey, Grey], Seen(display, (-2, 0), (2, 0), (-7, 0)));
        figure.SharedMaterial = new() { Halo = new(Rim: Colour.White, Over: Precedence.Figures) };
        Assert.Equal([Red, Green, Grey], Seen(display, (-2, 0), (2, 0), (-7, 0)));
    }

    [Fact]
    public void A_figure_with_a_clear_silhouette_shows_only_its_rim_through_a_cover()
    {
        Put(Shape(m => m.Block(new Paint(Colour.Hex(Red), Glow: 1), new(0, 5, 0), new(18, 1, 18))), new());
        // The edge is at 3.9, and the top's height of 1.5 moves it to about 3.96 in the picture.
        // The pixel at 4 therefore falls just outside the body, on the rim.
        Put(Shape(m => m.Block(Blue, new(0, 1, 0), new(7.8f, 1, 4))), new() { Halo = new(Rim: Colour.Hex(Pale), Silhouette: Colour.Clear) });
        Assert.Equal([Red, Pale, Red], Seen((2, 0), (4, 0), (6, 0)));
    }

    [Fact]
    public void Of_a_crowd_only_those_far_from_the_protagonist_are_dark()
    {
        var square = Shape(m => m.Quad(Paint.Glowing(0xB0B0B0), Vector3.Up, new(2)));
        // The middle square does not recede and serves as a control. Undimmed squares come out
        // nearest to Pale, a dimmed one nearest to Grey.
        foreach (int x in new[] { -8, 0, 8 }) Put(square, new() { Recedes = x != 0 }).Object.At(x, 0, 0);
        Assert.Equal([Pale, Pale, Pale], Seen((-8, 0), (0, 0), (8, 0)));

        // The left square is now 16 units from the protagonist and darkens; the right one stands
        // right beside it and stays light.
        Objects.New("Robot").At(8, 0, 0).With(new Protagonist());
        Assert.Equal([Grey, Pale, Pale], Seen((-8, 0), (0, 0), (8, 0)));
    }

    [Fact]
    public void A_warning_ends_with_its_ground()
    {
        Put(Shape(m => m.Block(Paint.Plain(Grey), new(0, -1, 0), new(18, 1, 18))), new());
        Objects.New("Blow").Add(new GroundMark { Radius = 8, Inside = 1, Warns = true }).Material.Tint = Colour.Hex(Red);
        // The mark reaches 8 units, so it tints the place at 6 too. Without this check, the grey
        // expected there later would prove nothing.
        Assert.NotEqual(Grey, Seen((-4, 0), (6, 0))[1]);

        // The place at -4 lies within these bounds and the one at 6 beyond them.
        Atmosphere.Current.WarnedGround = new Bounds(new(-5, 0, 0), new(10));
        var seen = Seen((-4, 0), (6, 0));
        Assert.NotEqual(Grey, seen[0]);
        Assert.Equal(Grey, seen[1]);
    }

    [Fact]
    public void A_warning_shows_its_pale_edge_across_a_red_crowd()
    {
        Put(Shape(m => m.Block(new Paint(Colour.Hex(Red), Glow: 1), new(0, 5, 0), new(18, 1, 18))), new());
        // Half of the strip's 12.26 is 6.13, so the pixel at 6 lands on the edge line, the one at
        // 0 well inside and the one at 8 outside.
        WarnUpToSix();
        Assert.Equal([Red, Pale, Red], Seen((0, 0), (6, 0), (8, 0)));
    }

    [Fact]
    public void Neither_fire_nor_a_boss_hides_the_edge_of_a_warning_but_the_robot_does()
    {
        Put(Shape(m => m.Block(Paint.Plain(Blue), new(0, -1, 0), new(18, 1, 18))), new());
        WarnUpToSix();
        // The particle is 7 wide around x = -6 and covers both places: the edge has to show
        // through at -6, and plain smoke at -8.
        Cloud(flat: false, at: new(-6, 7, 0), Grey);
        Assert.Equal([Pale, Grey], Seen((-6, 0), (-8, 0)));

        // A figure that shines through particles turns the smoke at -8 red, but still leaves the
        // edge on top. Only the precedence set further down hides that as well.
        var figure = Put(
            Shape(m => m.Block(new Paint(Colour.Hex(Red), Glow: 1), new(0, 5, 0), new(18, 1, 18))),
            new() { Halo = new(Rim: Colour.White, ThroughParticles: 0.9f) });
        Assert.Equal([Pale, Red], Seen((-6, 0), (-8, 0)));

        figure.SharedMaterial = new() { Halo = new(Rim: Colour.White, Over: Precedence.Figures, ThroughParticles: 0.9f) };
        Assert.Equal([Red, Red], Seen((-6, 0), (-8, 0)));
    }

    [Fact]
    public void On_the_ground_soot_lies_under_the_light_of_weapons_and_both_under_warnings()
    {
        Cloud(flat: true, at: default, Red, ParticleLook.Stain);
        Assert.Equal([Red], Seen((0, 0)));

        // Each layer must win at the same pixel over those before it: stain, light, warning. An
        // alpha of 0.9 and a fill of 0.95 let a little of the lower layer through, which the
        // choice of the nearest colour absorbs.
        Put(Shape(m => m.Quad(Paint.Glowing(Blue), 0.03f * Vector3.Up, new(4))), new() { Tint = Colour.White.WithAlpha(0.9f) });
        Assert.Equal([Blue], Seen((0, 0)));

        var warning = Objects.New("Blow").Add(new GroundMark { Radius = 5, Inside = 1, Warns = true });
        (warning.Material.Tint, warning.Material.Fill) = (Colour.Hex(Green), 0.95f);
        Assert.Equal([Green], Seen((0, 0)));
    }

    [Fact]
    public void Warnings_tint_the_crowd_that_stands_on_them_but_two_no_more_than_one()
    {
        using var display = new Display((Side, Side), Quality.Cheap);
        Put(Shape(m => m.Block(new Paint(Colour.Hex(Blue), Glow: 1), new(0, 5, 0), new(18, 1, 18))), new());
        var crowd = Look();
        Warn();
        var warned = Look();
        // The crowd stays mostly blue, so Seen would miss the change. The exact red channel has to
        // rise by 0.1 to 0.5 of its full range.
        Assert.InRange(warned.X - crowd.X, 0.1f, 0.5f);
        Warn();
        // Exactly equal, with no tolerance: a second mark on the same ground must add nothing.
        Assert.Equal(warned, Look());

        Vector3 Look()
        {
            Step();
            using var picture = display.PhotographWorld();
            return ColourAt(picture, (0, 0));
        }

        static void Warn() => Objects.New("Blow").Add(new GroundMark { Radius = 6, ShowsThrough = true, Warns = true })
            .Material.Tint = Colour.Hex(Red);
    }

    [Theory, InlineData(0.95f, Red), InlineData(0.5f, Pale)]
    public void Warnings_that_cross_are_one_area_with_one_edge_but_the_one_that_strikes_first_keeps_its_own(float crossing, uint edge)
    {
        Put(Shape(m => m.Block(Paint.Plain(Blue), new(0, -1, 0), new(18, 1, 18))), new());
        Lay(yaw: 0, fill: 0.95f);
        Assert.Equal([Pale, Pale], Seen((2, 0), (2, 4)));
        // The first lane's edge is at 2.17, so both places lie on it. The second lane runs along x
        // and covers (2, 0) but not (2, 4). With equal fills the edge vanishes inside the
        // crossing; at 0.5 against 0.95 the first lane is further on and keeps it.
        Lay(yaw: 90, crossing);
        Assert.Equal([edge, Pale], Seen((2, 0), (2, 4)));

        static void Lay(float yaw, float fill)
        {
            var lane = Objects.New("Lane").Turned(0, yaw, 0)
                .Add(new GroundMark { Shape = MarkShape.Strip, Width = 4.34f, Length = 12, Inside = 1, Warns = true });
            (lane.Material.Tint, lane.Material.Fill) = (Colour.Hex(Red), fill);
        }
    }

    [Fact]
    public void Neither_things_nor_lights_that_lie_on_the_ground_change_the_colour_of_a_warning()
    {
        // A low block on the left and a flat cloud on the right both look blue at first, so red at
        // both places afterwards can only come from the warning.
        Put(Shape(m => m.Block(new Paint(Colour.Hex(Blue), Glow: 1), new(-4, 0.1f, 0), new(4, 0.2f, 4))), new());
        Cloud(flat: true, at: new(4, 0.1f, 0), Blue);
        Assert.Equal([Blue, Blue], Seen((-4, 0), (4, 0)));

        var warning = Objects.New("Blow").Add(new GroundMark { Radius = 5, Warns = true });
        (warning.Material.Tint, warning.Material.Fill) = (Colour.Hex(Red), 0.95f);
        Assert.Equal([Red, Red], Seen((-4, 0), (4, 0)));
    }

    [Theory, InlineData(0x8FCE6C), InlineData(0xD9ECF7), InlineData(0x6F7F94)]
    public void A_warning_that_has_just_begun_is_red_on_grass_on_snow_and_at_night(uint ground)
    {
        using var display = new Display((Side, Side), Quality.Cheap);
        Put(Shape(m => m.Block(Paint.Plain(ground), new(0, -1, 0), new(18, 1, 18))), new());
        Objects.New("Blow").Add(new GroundMark { Radius = 3, Inside = 0.3f, Warns = true }).Material.Tint = Content.Warnings.Danger;
        Step();
        using var picture = display.PhotographWorld();
        var seen = ColourAt(picture, (0, 0));
        // Red must outweigh the stronger of the other two channels by 2.2: at a red of 0.8, green
        // and blue have to stay under about 0.36.
        Assert.True(seen.X > 2.2f * MathF.Max(seen.Y, seen.Z), $"{seen}");
    }

    [Fact]
    public void Only_a_haloed_figure_shines_through_particles()
    {
        var figure = Put(Halves, new());
        // The smoke hangs above the figure, whose top is at 1.5, and reaches 3.5 units to each
        // side, so it covers both places.
        Cloud(flat: false, at: new(0, 4, 0), Grey);
        Assert.Equal([Grey, Grey], Seen((-2, 0), (2, 0)));

        figure.SharedMaterial = new() { Halo = new(Rim: Colour.White) };
        Assert.Equal([Red, Green], Seen((-2, 0), (2, 0)));
    }

    [Fact]
    public void The_line_round_a_stone_that_is_sunk_into_the_ground_is_closed()
    {
        Atmosphere.Current.PaintHeight = 0.024f;
        Put(Shape(m => m.Quad(Paint.Glowing(Green), 0.02f * Vector3.Up, new(18))), new());
        // The stone runs from 0.1 below zero to 0.9 above it, so its foot is under the green sheet
        // and the line has to form where the two meet.
        Put(Shape(m => m.Block(new Paint(Colour.Hex(Red), Glow: 1), new(0, 0.4f, 0), new(4, 1, 4), taper: 0.8f)), new());

        // Ink comes nearest to grey. Left and above, a pixel's place counts from its other side.
        Assert.Equal([Red, Grey, Grey, Green], Seen((0, 0), (2, 0), (0, -2), (4, 0)));
    }

    [Fact]
    public void A_platform_whose_top_is_the_floor_is_not_covered_by_its_own_line()
    {
        // Centred at -0.15 and 0.3 thick, the platform has its top at exactly zero.
        Put(Shape(m => m.Block(new Paint(Colour.Hex(Red), Glow: 1), new(0, -0.15f, 0), new(8, 0.3f, 8))), new());
        Assert.Equal(Red, Seen((0, 0), (2, 0))[0]);
    }

    [Fact]
    public void Many_kinds_of_small_things_share_a_call_and_keep_place_and_colour()
    {
        (int X, int Z)[] places = [.. from x in Enumerable.Range(-3, 7) from z in Enumerable.Range(-3, 7) select (2 * x, 2 * z)];
        uint[] colours = [.. places.Select((_, i) => new[] { Red, Green, Blue }[i % 3])];
        using var display = new Display((Side, Side), Quality.Cheap);
        for (int i = 0; i < places.Length; i++)
        {
            // Every other square is mirrored, which reverses its winding; culling could drop those
            // if a shared call ignored it.
            var (colour, mirrored) = (colours[i], i % 2 == 0 ? -1 : 1);
            var mesh = Shape(m => m.Quad(Paint.Glowing(colour), Vector3.Up, new(1.4f, 1.4f)));
            Put(mesh, new()).Object.At(places[i].X, 0, places[i].Z).Scaled(mirrored, 1, 1);
        }

        Assert.Equal(colours, Seen(display, places));
        // There are 49 separate meshes, so 20 calls are enough only if different meshes are drawn
        // together.
        Assert.InRange(display.Renderer.DrawCalls, 1, 20);
    }

    static Mesh Shape(Action<MeshBuilder> shapes) => Content.Rig.Mesh(shapes);

    /// <summary>
    /// Returns the view, so that a test can swap its material or move its object later.
    /// </summary>
    static MeshView Put(Mesh mesh, Material material) => Content.Rig.Part("Thing", mesh, material).Require<MeshView>();

    /// <summary>Its edges run along z, six units to both sides.</summary>
    static void WarnUpToSix() => Objects.New("Blow")
        .Add(new GroundMark { Shape = MarkShape.Strip, Width = 12.26f, Length = 14, ShowsThrough = true, Warns = true })
        .Material.Tint = Colour.Hex(Red);

    /// <summary>
    /// A single particle that lives for 100 seconds and keeps its colour, so the cloud looks the
    /// same at each look of a test.
    /// </summary>
    static void Cloud(bool flat, Vector3 at, uint colour, ParticleLook look = ParticleLook.Smoke) => Objects.New("Cloud").At(at.X, at.Y, at.Z)
        .Add(new ParticleEffect
        {
            Look = look, Flat = flat, BurstCount = 1, StartSize = 7, Life = 100, Colour = Colour.Hex(colour),
            ColourOverLife = Gradient.Of(Colour.White),
        })
        .Play();

    /// <summary>
    /// Makes and drops a display for each call. Tests that look often or read the renderer's counts
    /// pass their own to the other overload.
    /// </summary>
    static uint[] Seen(params ReadOnlySpan<(int X, int Z)> places)
    {
        using var display = new Display((Side, Side), Quality.Cheap);
        return Seen(display, places);
    }

    /// <summary>Which of the five colours lies nearest to that of each place.</summary>
    static uint[] Seen(Display display, params ReadOnlySpan<(int X, int Z)> places)
    {
        // A frame goes by before the photograph, so looking also moves the game on.
        Step();
        using var picture = display.PhotographWorld();
        var seen = new uint[places.Length];
        for (int i = 0; i < seen.Length; i++)
        {
            var colour = ColourAt(picture, places[i]);
            // Nearest by distance in red, green and blue: (0.5, 0.5, 0.6) reads as Grey. A match
            // therefore means closest of the five, not equal.
            seen[i] = ((uint[])[Red, Green, Blue, Grey, Pale]).MinBy(known => Vector3.Distance(Colour.Hex(known).AsVector().AsVector3(), colour));
        }
        return seen;
    }

    static Vector3 ColourAt(SKBitmap picture, (int X, int Z) place)
    {
        // Rows count downwards while z points up: (2, 4) is pixel (240, 120). An x of 10 or a z of
        // -10 would already fall outside the picture.
        var pixel = picture.GetPixel(Side / 2 + Unit * place.X, Side / 2 - Unit * place.Z);
        return new Vector3(pixel.Red, pixel.Green, pixel.Blue) / 255;
    }
}
