/*
 * Builds the sounds and patterns of each land's third layer once, as shared static values that
 * songs read and don't alter. BattleSong.Play has the Lead double the tune, its second voice or a
 * riff, accompanies the harmony with the Stabs, and takes the drums from the Kit of the same name
 * in Kits. A Beat here sets only stabs, kick, snare and hats, because BattleSong.Driving adds the
 * song's own figure and bass and sets the force. The Call is already a finished part with its
 * pattern; Play raises it with the song's key but doesn't limit it to the groove's bars, so it is
 * heard in breaks too.
 */
using static Content.Band;
using static Engine.Tone;

namespace Content;

/// <summary>What each land brings to the thick of a fight.</summary>
static class Frays
{
    /// <summary>A village dance: a fiddle, accordions between the beats, and a woodpecker.</summary>
    public static readonly Fray Forest = new()
    {
        Lead = new(new(
            Saw(0.5f, 0.08f).Swell(0.03f).Sustained().Vibrato(5.8f, 0.007f).BandPass(1150, 950, 0.7f),
            Saw(0.5f, 0.06f, 0.25f).Swell(0.02f).Sustained().HighPass(5000),
            Noise(0.05f, 0.3f).Swell(0.012f).BandPass(5600)), -28, -0.15f, Lowest: "E5"),
        Stabs = new(new(
            Saw(0.992f, 0.08f).Swell(0.015f, 0.05f).LowPass(1700),
            Saw(1.008f, 0.08f).Swell(0.015f, 0.05f).LowPass(1700)), -31.5f, 0.5f, Lowest: "G4"),
        Kit = Kits.Forest,
        Beat = new(
            Stabs: ". c . c . c . c",
            Kick: "x . x . | x . x o",
            Snare: ". x . x . x . x",
            Hats: "o . . x o . . x o . . x o . x x"),
        Call = new Musician(
            new(Peck(0), Peck(0.055f), Peck(0.108f), Peck(0.16f), Peck(0.21f), Peck(0.259f), Peck(0.307f), Peck(0.354f)), -30, 0.6f)
            .Plays(". x . . | . . . ."),
    };

    /// <summary>The last hour of the club: a saxophone growls, trombones say wah, and crickets answer.</summary>
    public static readonly Fray DuskForest = new()
    {
        Lead = new(new(
            Saw(0.5f, 0.1f).Swell(0.03f).Sustained().Vibrato(33, 0.025f).BandPass(700, 1050, 0.8f),
            Square(0.5f, 0.08f, 0.4f).Swell(0.02f).Sustained().Vibrato(33, 0.02f).LowPass(1500)), -28, -0.15f, Lowest: "E5"),
        Stabs = new(new(
            Saw(0.997f, 0.12f).Swell(0.02f, 0.16f).BandPass(380, 1700, 2.2f),
            Saw(1.004f, 0.12f).Swell(0.02f, 0.16f).To(0.94f, 0.3f).BandPass(380, 1700, 2.2f)), -29, 0.5f, Lowest: "A3"),
        Kit = Kits.DuskForest,
        Beat = new(
            Stabs: "c . . c . . . . | . . . c . . c .",
            Kick: "x . . o . x . . | x . . o . . x .",
            Snare: ". x . x",
            Hats: "x . x o x . x o"),
        Call = new Musician(new(Chirp(0), Chirp(0.045f), Chirp(0.09f), Chirp(0.135f)), -40, 0.6f).Plays("x x x . x x x ."),
    };

    /// <summary>A shawm, struck lutes, and hands that drum as for a belly dance; women cheer with their tongues.</summary>
    public static readonly Fray Desert = new()
    {
        Lead = new(Reed, -27, -0.15f, Lowest: "E5"),
        Stabs = new(new(
            Pluck(1, 0.3f).HighPass(250), Pluck(1.004f, 0.3f, 0.8f).HighPass(400).After(0.035f),
            Noise(0.01f, 0.5f).BandPass(1400)), -32, 0.5f, Lowest: "A3"),
        Kit = Kits.Desert,
        Beat = new(
            Stabs: "c . . . c . c c",
            Kick: "x . . . x . . .",
            Snare: ". x . x . . x . | . x . x . o x o",
            Hats: "x o o x o o x o x o o x x o x o"),
        Call = new Musician(new(
            Saw(1, 0.2f).Swell(0.1f, 0.9f).Vibrato(11, 0.11f).BandPass(1500, q: 1.5f)), -36, 0.6f).Plays("E6 . . . | . | . | ."),
    };

    /// <summary>Somebody sings from deep in his throat, so that its overtones whistle; horses gallop through flying sand.</summary>
    public static readonly Fray StormDesert = new()
    {
        Lead = new(new(
            Saw(0.5f, 0.12f).Swell(0.015f).Sustained().Vibrato(5, 0.008f).BandPass(520, 1650, 5),
            Saw(0.5f, 0.12f, 0.5f).Swell(0.01f).Sustained().Vibrato(5, 0.008f).LowPass(700)), -29, -0.15f, Lowest: "E5"),
        Stabs = new(new(
            Pluck(1, 0.16f).Drive(3).LowPass(5200, 900),
            Saw(1.003f, 0.1f, 0.3f).Swell(0.003f).LowPass(1600, 500)), -34, 0.5f, Lowest: "E3"),
        Kit = Kits.StormDesert,
        Beat = new(
            Stabs: "c . c c . . c . c . c c . . . .",
            Kick: "x . . . x . x x x . . . x . x x",
            Snare: ". x . x",
            Hats: "x . o o x . o o x . o o x . o o"),
        Call = new Musician(new(
            Noise(1.5f).Swell(0.9f).BandPass(600, 7500, 4),
            Noise(1.5f, 0.6f).Swell(1.2f).BandPass(400, 5000, 5)), -35, 0.6f).Plays("x | ."),
    };

    /// <summary>A full organ, shrieking violins, and a march to the grave under a bell.</summary>
    public static readonly Fray Graveyard = new()
    {
        Lead = new(new(
            Pipe(0.5f, 1), Pipe(1, 0.8f), Pipe(2, 0.6f), Pipe(3, 0.35f), Pipe(8, 0.3f), Pipe(12, 0.2f)), -31, -0.15f, Lowest: "E5"),
        Stabs = new(new(
            Saw(0.996f, 0.16f).Swell(0.008f, 0.03f).HighPass(1100), Saw(1.006f, 0.16f).Swell(0.012f, 0.03f).HighPass(1100),
            Noise(0.05f, 0.4f).BandPass(6500)), -37, 0.5f, Lowest: "A5"),
        Kit = Kits.Graveyard,
        Beat = new(
            Stabs: "c . c . c . . .",
            Kick: "x . . . . . x x x . . . . . . .",
            Snare: ". . x . | . . . . x . . o",
            Hats: "x . . x"),
        Call = new Musician(new(
            Sine(0.5f, 1.9f, 0.5f), Sine(1, 1.6f), Sine(1.5f, 0.9f, 0.4f), Sine(2.01f, 0.8f, 0.5f),
            Sine(18.2f, 1.4f, 0.5f), Sine(24.5f, 1.2f, 0.5f), Sine(32.3f, 1, 0.5f), Sine(41, 0.8f, 0.4f)), -29, 0.6f)
            .Plays("A3 . . ."),
    };

    /// <summary>The dead sing, somebody plays on ribs, and a ghost flies past. All of it goes in threes.</summary>
    public static readonly Fray HauntedGraveyard = new()
    {
        Lead = new(new(
            Saw(0.5f, 0.16f).Swell(0.05f).Sustained().Vibrato(5.5f, 0.016f).BandPass(640, 820, 3),
            Saw(0.501f, 0.16f, 0.9f).Swell(0.06f).Sustained().Vibrato(5, 0.016f).BandPass(1250, 1080, 4),
            Noise(0.1f, 0.25f).Swell(0.06f).Sustained().BandPass(6800)), -28.8f, -0.15f, Lowest: "E5"),
        Stabs = new(new(Triangle(1, 0.08f).Fm(1.6f, 0.8f, 0.02f), Sine(2.9f, 0.04f, 0.4f)), -31, 0.5f, Lowest: "A5"),
        Kit = Kits.HauntedGraveyard,
        Beat = new(
            Stabs: "c . c c . . c . c . . .",
            Kick: "x . . x . x x . . x . .",
            Snare: ". x . x | . . . x . x . . . x . x",
            Hats: "x . x x . x x . x x . x"),
        Call = new Musician(new(
            Sine(900, 0.3f).Swell(0.3f, 0.8f).To(5600, 1).Vibrato(6, 0.04f),
            Sine(5600, 1.2f).Swell(0.05f, 0.2f).To(700, 1.4f).Vibrato(6, 0.04f).After(1.05f)), -36, 0.6f)
            .Plays("x | . | . | ."),
    };

    /// <summary>Glass sings, ice cracks above it, the sleigh's horses trot, and the wind whistles up and down.</summary>
    public static readonly Fray Arctic = new()
    {
        Lead = new(new(
            Sine(0.5f, 0.3f, 0.6f).Swell(0.02f).Sustained(), Sine(1, 0.3f).Swell(0.015f).Sustained().Fm(2, 0.8f, 0.5f),
            Sine(4.01f, 0.2f, 0.25f).Swell(0.01f).Sustained()), -30, -0.15f, Lowest: "E5"),
        Stabs = new(new(Sine(1, 0.25f).Fm(3.5f, 1.2f, 0.08f), Noise(0.02f, 0.4f).HighPass(8000)), -35, 0.5f, Lowest: "C6"),
        Kit = Kits.Arctic,
        Beat = new(
            Stabs: "c . . c . . c .",
            Kick: "x . . x . . x .",
            Snare: "x . x x x . x x",
            Hats: "o o x o o o x o o o x o o o x o"),
        Call = new Musician(new(
            Noise(1.8f, 3).Swell(1.6f).BandPass(900, 6500, 40),
            Noise(1.8f, 2).Swell(1.2f).BandPass(5200, 1100, 40)), -38, 0.6f).Plays("x | ."),
    };

    /// <summary>Overdriven guitars: one wails, the other saws at fifths; anvils, and bellows that breathe.</summary>
    public static readonly Fray Inferno = new()
    {
        Lead = new(Wail, -31, -0.4f, Lowest: "D5"),
        Stabs = new(new(
            Saw(0.998f, 0.07f).Swell(0.003f).Drive(5).LowPass(1600, 500), Saw(1.003f, 0.07f).Swell(0.003f).Drive(5).LowPass(1600, 500),
            Noise(0.02f, 0.5f).BandPass(5500)), -33, 0.75f, Lowest: "E3"),
        Kit = Kits.Inferno,
        Beat = new(
            Stabs: "b+f . b+f b+f . b+f b+f .",
            Kick: "x x . x x . . x",
            Snare: ". x . x",
            Hats: "x . x . x . x o"),
        Call = new Musician(Bellows, -36, 0.6f).Plays("x | ."),
    };

    /// <summary>Voices that rise into every note over drums for both feet, and fire that spits.</summary>
    public static readonly Fray WhiteInferno = new()
    {
        Lead = new(new(
            Square(0.44f, 0.08f).Swell(0.01f).Sustained().To(0.5f, 0.07f).LowPass(1700),
            Saw(0.445f, 0.08f, 0.7f).Swell(0.01f).Sustained().To(0.501f, 0.09f).LowPass(1500)), -31.5f, -0.4f, Lowest: "D5"),
        Stabs = new(new(
            Saw(1.06f, 0.2f).Swell(0.004f).To(0.75f, 0.25f).LowPass(1900, 500),
            Noise(0.08f, 0.4f).BandPass(6000)), -37, 0.75f, Lowest: "C4"),
        Kit = Kits.WhiteInferno,
        Beat = new(
            Stabs: "c . . . | . . c .",
            Kick: "x . o o x . o o x . o o x . o o",
            Snare: ". x . x . x . x",
            Hats: "x x x x"),
        Call = new Musician(new(Noise(0.9f).Swell(0.01f).Drive(2).BandPass(8500, 500, 1.5f)), -37.5f, 0.6f).Plays("x . . . | . . x ."),
    };

    /// <summary>A wall of saws, chopped in time, over four on the floor; all of it climbs, again and again.</summary>
    public static readonly Fray City = new()
    {
        Lead = new(Buzz, -29, -0.15f, Lowest: "E5"),
        Stabs = new(Chop, -34, 0.5f, Lowest: "C4"),
        Kit = Kits.City,
        Beat = new(
            Stabs: ". . c c . . c . . . c c . c . .",
            Kick: "x x x x",
            Snare: ". x . x | . . . . x . . . . . . . x . . o",
            Hats: "o o x o o o x o o o x o o o x o"),
        Call = new Musician(new(
            Noise(0.02f).Swell(7.6f).BandPass(300, 11000, 3),
            Saw(110, 0.02f, 0.2f).Swell(7.6f).To(880, 7.6f).LowPass(600, 6000)), -36, 0.6f).Plays("x | . | . | ."),
    };

    /// <summary>Something large hums in the dark, and stones fall.</summary>
    public static readonly Fray Dungeon = new()
    {
        Lead = new(new(
            Square(0.5f, 0.14f).Swell(0.03f).Sustained().Vibrato(4.5f, 0.005f).LowPass(1000),
            Sine(1.5f, 0.14f, 0.25f).Swell(0.05f).Sustained()), -30, -0.15f, Lowest: "E5"),
        Stabs = new(new(Sine(1, 0.2f).Fm(0.5f, 1.6f, 0.1f), Noise(0.03f, 0.4f).BandPass(700)), -34, 0.5f, Lowest: "D4"),
        Kit = Kits.Dungeon,
        Beat = new(
            Stabs: "c . . . . c . .",
            Kick: "x . . x . x . .",
            Snare: ". x . x | . . x . . . x o",
            Hats: "x o x o x o x x"),
        Call = new Musician(new(
            Noise(1.1f).Swell(0.03f).LowPass(500, 120),
            Noise(0.4f, 0.5f).BandPass(1100, 500).After(0.15f)), -33, 0.6f).Plays("x | . | . | ."),
    };

    /// <summary>
    /// One stroke of the forest's call, delayed by the given time from the start of the note.
    /// Forest puts eight of them into a single instrument, so the one "x" in its two bars sets off
    /// the whole roll. The delays there draw together: the gaps shrink from 0.055 through 0.053 and
    /// 0.052 down to 0.047, which makes the roll quicken; even steps would lose that. The decay of
    /// 0.03 is shorter than the narrowest gap, which keeps the strokes apart, so lengthening it or
    /// crowding the delays would blur them. No stroke has a level of its own, so they differ in
    /// time alone.
    /// </summary>
    static Tone Peck(float after) => Sine(1150, 0.03f).Fm(1.6f, 1, 0.015f).After(after);

    /// <summary>
    /// One rank of the graveyard's organ, with its pitch as a multiple of the written note. For a
    /// written A5 of 880 Hz, the ranks at 0.5, 1, 2, 3, 8 and 12 sound at 440, 880, 1760, 2640,
    /// 7040 and 10560 Hz: the lowest gives the octave below that a hard lead needs, the others
    /// colour it. A sine has no overtones, so the timbre comes wholly from which ranks are drawn
    /// and how loud each is. Swell and decay are the same for all, which lets the ranks speak
    /// together as one pipe; giving one its own would make it stand out as a separate voice.
    /// </summary>
    static Tone Pipe(float pitch, float level) => Sine(pitch, 0.1f, level).Swell(0.015f).Sustained();

    /// <summary>
    /// One pulse of the crickets, delayed like a peck but evenly: DuskForest places four at 0,
    /// 0.045, 0.09 and 0.135, so each "x" becomes a trill of four, and the six in its pattern "x x
    /// x . x x x ." give 24 pulses. The short swell rounds off the onset, where a sine that starts
    /// at full strength would click. It has to stay well below the gap of 0.045, as does the decay,
    /// or the pulses run together into one tone. The pitch is fixed here because the pattern names
    /// no notes.
    /// </summary>
    static Tone Chirp(float after) => Sine(5400, 0.03f).Swell(0.008f).After(after);
}
