using static Content.Band;
using static Engine.Tone;

namespace Content;

/// <summary>The drums of each land. They leave the range from 2.5 to 4 kHz to the robot's hits.</summary>
static class Kits
{
    /// <summary>Wood and brushes; a hollow log tumbles into the next section.</summary>
    public static readonly Kit Forest = new()
    {
        Low = new(new(Sine(118, 0.2f).To(68, 0.05f), Sine(236, 0.06f, 0.3f), Noise(0.015f, 0.3f).BandPass(700)), -30),
        Back = new(new(Noise(0.2f).Swell(0.015f).BandPass(6200, 4800, 0.8f), Sine(210, 0.07f, 0.25f).To(180, 0.05f)), -34, 0.1f),
        High = new(new(Sine(1760, 0.025f), Noise(0.02f, 0.5f).BandPass(6500)), -41, -0.35f),
        Roller = new(new(Noise(0.14f).Swell(0.02f).BandPass(6200, 4800, 0.8f)), -36, 0.1f),
        Filler = new(new(Sine(1, 0.22f), Sine(2.7f, 0.06f, 0.35f), Noise(0.012f, 0.5f).BandPass(900)), -28, -0.2f),
        Fill = ". . . . G4 E4 D4 . E4 D4 A3 . G3 . D3 .",
    };

    /// <summary>At dusk fingers snap, and a toad answers the log.</summary>
    public static readonly Kit DuskForest = Forest with
    {
        Back = new(new(Clap(0, 0.03f), Triangle(1420, 0.03f, 0.7f)), -34, 0.1f),
        Filler = new(new(Saw(1, 0.16f).Swell(0.02f).Vibrato(38, 0.25f).BandPass(620, 900, 2)), -31, -0.25f),
        Fill = ". . . . . . G3 . . . D3 . G3 G3 D3 .",
    };

    /// <summary>A frame drum under clapping hands; fingers roll on its rim.</summary>
    public static readonly Kit Desert = new()
    {
        Low = new(new(Sine(104, 0.42f).To(66, 0.08f), Noise(0.05f, 0.35f).BandPass(420)), -31),
        Back = new(new(Clap(0, 0.012f), Clap(0.011f, 0.012f), Clap(0.023f, 0.09f)), -32.5f, 0.2f),
        High = new(
            new(Noise(0.07f).Swell(0.004f).BandPass(8600, q: 2.5f), Noise(0.03f, 0.6f).BandPass(7200, q: 3).After(0.02f)), -41, -0.35f),
        Roller = new(Rim(), -33, -0.15f),
        Filler = new(Rim(), -29, -0.2f),
        Fill = "x . x o x . x o x o x x x x x x",
    };

    /// <summary>In the storm the hands themselves roll, faster and faster.</summary>
    public static readonly Kit StormDesert = Desert with
    {
        Low = Desert.Low with { Loudness = -34 },
        Filler = new(Desert.Back.Instrument, -31, -0.2f),
        Fill = "x . . . x . . x . x . x x x x x",
    };

    /// <summary>A muffled drum and dry bones; a bell tolls.</summary>
    public static readonly Kit Graveyard = new()
    {
        Low = new(new(Sine(84, 0.5f).Swell(0.004f).To(55, 0.1f), Noise(0.08f, 0.5f).LowPass(300)), -32),
        Back = new(new(Bone(1180, 0), Bone(960, 0.03f)), -33, 0.15f),
        High = new(new(Bone(2050, 0)), -41, -0.35f),
        Roller = new(new(Bone(1180, 0)), -36, 0.15f),
        Filler = new(new(
            Sine(0.5f, 1.9f, 0.6f), Sine(1, 1.6f), Sine(1.5f, 0.9f, 0.3f), Sine(2.01f, 0.8f, 0.45f), Sine(5.4f, 0.15f, 0.2f)), -29, -0.2f),
        Fill = "E4 . E4 .",
    };

    /// <summary>The dead dance: a skeleton falls down the stairs.</summary>
    public static readonly Kit HauntedGraveyard = Graveyard with
    {
        Low = Graveyard.Low with { Loudness = -33.5f },
        Filler = new(new(Triangle(1, 0.07f).Fm(1.6f, 0.8f, 0.02f), Sine(2.9f, 0.03f, 0.4f)), -31, -0.2f),
        Fill = "E7 . D7 B6 . A6 E6 D6 B5 A5 . E5",
    };

    /// <summary>A sleigh: its bells, its runners in soft snow, and icicles that break as it passes.</summary>
    public static readonly Kit Arctic = new()
    {
        Low = new(new(Sine(88, 0.26f).Swell(0.004f).To(50, 0.09f), Noise(0.06f, 0.3f).Swell(0.01f).BandPass(500)), -32),
        Back = new(Sleigh(0.16f), -34, 0.15f),
        High = new(Sleigh(0.07f), -40, -0.35f),
        Roller = new(Sleigh(0.09f), -36, 0.15f),
        Filler = new(new(Sine(1, 0.8f), Sine(2.76f, 0.2f, 0.25f)), -34, -0.25f),
        Fill = ". . . . E8 D8 A7 G7 E7 D7 A6 G6 E6 D6 A5 G5",
    };

    /// <summary>Hammers on iron over great drums, with chains for cymbals.</summary>
    public static readonly Kit Inferno = new()
    {
        Low = new(new(Sine(92, 0.4f).To(46, 0.1f).Drive(2), Noise(0.04f, 0.5f).BandPass(480)), -33),
        Back = new(new(Iron(1), Noise(0.015f, 0.4f).BandPass(1700), Sine(1876, 0.3f, 0.5f), Sine(4630, 0.12f, 0.3f)), -34.5f, 0.1f),
        High = new(new(Noise(0.03f).BandPass(5600, q: 3), Noise(0.05f, 0.7f).BandPass(6900, q: 4).After(0.018f)), -42, -0.35f),
        Roller = new(new(Sine(130, 0.16f).To(70, 0.06f).Drive(2), Noise(0.03f, 0.5f).BandPass(700)), -32),
        Filler = new(new(Sine(1, 0.5f), Sine(1.41f, 0.4f, 0.6f), Sine(2.76f, 0.25f, 0.5f), Noise(0.02f, 0.6f).BandPass(1500)), -30, -0.2f),
        Fill = "A5 . . A5 . . A5 . D5 . A5 . A4 . A4 .",
    };

    /// <summary>At white heat the great drums themselves break loose.</summary>
    public static readonly Kit WhiteInferno = Inferno with
    {
        Low = Inferno.Low with { Loudness = -36 },
        Back = Inferno.Back with { Loudness = -37.5f },
        Filler = new(new(Sine(1.5f, 0.3f).To(1, 0.05f).Drive(2), Noise(0.05f, 0.7f).BandPass(700)), -33, -0.2f),
        Fill = "A2 . A2 A2 D3 . D3 D3 A2 A2 A2 A2 D2 . D2 .",
    };

    /// <summary>A drum machine: a hard kick, a clap cut off short, and toms that fall like shooting stars.</summary>
    public static readonly Kit City = new()
    {
        Low = new(new(Sine(230, 0.3f).To(50, 0.05f).Drive(1.5f), Noise(0.006f, 0.4f).BandPass(2000)), -29.5f),
        Back = new(new(Noise(0.02f).Swell(0.001f, 0.11f).BandPass(1900, q: 0.6f), Triangle(196, 0.1f, 0.6f)), -32, 0.05f),
        High = new(HiHat, -42.5f, -0.35f),
        Roller = new(new(Noise(0.015f).Swell(0.001f, 0.04f).BandPass(1900, q: 0.6f), Triangle(196, 0.05f, 0.5f)), -34, 0.05f),
        Filler = new(new(Sine(2.2f, 0.3f).To(0.6f, 0.26f), Square(2.2f, 0.1f, 0.15f).To(1, 0.1f).LowPass(2500)), -30, -0.2f),
        Fill = ". . A4 . A4 . E4 . E4 . C4 C4 A3 . A3 .",
    };

    /// <summary>Steps, a stone that shifts, pebbles; then water falls from the vault.</summary>
    public static readonly Kit Dungeon = new()
    {
        Low = new(new(Sine(72, 0.3f).To(47, 0.08f), Noise(0.09f, 0.6f).Swell(0.01f).LowPass(260)), -32),
        Back = new(new(
            Noise(0.06f).BandPass(620, q: 3), Sine(410, 0.05f, 0.5f).To(330, 0.03f),
            Noise(0.12f, 0.3f).BandPass(1100, 500).After(0.03f)), -32, 0.15f),
        High = new(new(Noise(0.014f).BandPass(5100, q: 5)), -42, -0.35f),
        Roller = new(new(Noise(0.05f).BandPass(620, q: 3)), -35, 0.15f),
        Filler = new(new(Sine(0.8f, 0.14f).To(1.35f, 0.06f), Sine(2, 0.05f, 0.2f).To(3, 0.04f)), -31, -0.3f),
        Fill = "A5 . . E6 . D6 . . A5 . . . D5 . . .",
    };

    static Tone Clap(float after, float decay) => Noise(decay).BandPass(1250, q: 1.3f).After(after);

    static Instrument Rim() => new(Sine(640, 0.05f).To(540, 0.02f), Noise(0.02f, 0.8f).BandPass(1900, q: 2), Sine(210, 0.05f, 0.4f));

    static Tone Bone(float pitch, float after) => Triangle(pitch, 0.045f).Fm(1.6f, 0.8f, 0.02f).After(after);

    /// <summary>Many small bells, none in tune with another.</summary>
    static Instrument Sleigh(float decay) => new(
        Sine(4980, decay, 0.5f).Swell(0.004f), Sine(5630, decay, 0.6f).Swell(0.008f), Sine(6710, decay, 0.6f).Swell(0.003f),
        Sine(7920, 0.8f * decay, 0.4f).Swell(0.01f), Noise(decay, 0.7f).Swell(0.006f).BandPass(7400, q: 2));

    static Tone Iron(float level) => Sine(680, 0.4f, level).Fm(1.41f, 0.6f, 0.05f);
}
