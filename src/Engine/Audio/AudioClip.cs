namespace Engine;

/// <summary>A sound and the rules by which it is played.</summary>
public sealed class AudioClip : Asset
{
    readonly IReadOnlyList<Section> song = [];

    // Its own numbers: which take is heard must never change what happens in the game.
    Random? chance;
    int lastTake, plays;

    /// <param name="layers">Equally long. The first is always heard, the others while <see cref="Voice.Intensity"/> is high enough.</param>
    public AudioClip(params ISound[] layers) : this([new Section(layers.Select(layer => layer.Frames).DefaultIfEmpty().Max(), layers)]) { }

    /// <summary>A song. Each section is rendered while the one before it plays, and forgotten when it has rung out.</summary>
    public AudioClip(IReadOnlyList<Section> sections)
    {
        for (int i = 1; i < sections.Count; i++) (sections[i - 1].Next, sections[i].Beginning) = (sections[i], sections[0]);
        song = sections;
        Takes = [sections[0]];
        Length = (float)sections.Sum(section => section.Frames) / Audio.SampleRate;
    }

    public AudioClip(Recipe recipe, int takes) : this(takes, recipe.Take) { }

    /// <summary>An effect in several takes, of which the same never comes twice running.</summary>
    /// <param name="take">By its number, from 0.</param>
    public AudioClip(int takes, Func<int, ISound> take)
    {
        Takes = [.. Enumerable.Range(0, takes).Select(take).Select(sound => new Section(sound.Frames, sound))];
        Length = (float)Takes.Max(take => take.Frames) / Audio.SampleRate;
    }

    /// <summary>The next play begins with one of these.</summary>
    public IReadOnlyList<Section> Takes { get; private set; }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    /// <summary>Where it plays unless the caller names a bus.</summary>
    public AudioBus Bus { get; init; } = AudioBus.Effects;

    /// <summary>Each play is up to this share higher or lower. 0 for whatever must stay in tune.</summary>
    public float PitchSpread { get; init; } = 0.04f;

    /// <summary>For music, semitones above C. Whatever <see cref="IsTuned"/> follows it, until another key is heard.</summary>
    public int? Key { get; init; }

    /// <summary>Written in C, and played in the key of the music.</summary>
    public bool IsTuned { get; init; }

    /// <summary>One more than this ends the oldest.</summary>
    public int MostAtOnce { get; init; } = 4;

    /// <summary>Seconds. A play that follows one still sounding sooner than this is left out.</summary>
    public float LeastPause { get; init; }

    /// <summary>The sections with which a song's plays begin in turn, so that its first bars are not heard more than all others.</summary>
    public IReadOnlyList<int> Openings { get; init; } = [];

    /// <summary>Semitones for plays in quick succession; from the last step on they sway among the highest.</summary>
    public IReadOnlyList<int> Climb { get; init; } = [];

    /// <summary>After this many seconds without a play the climb starts from the bottom.</summary>
    public float ClimbPause { get; init; } = 0.6f;

    /// <summary>What is left of the music's volume while this plays.</summary>
    public float DucksMusicTo { get; init; } = 1;

    /// <summary>What is left of the other effects' volume while this plays. It gives way itself to one that leaves less.</summary>
    public float DucksEffectsTo { get; init; } = 1;

    /// <summary>
    /// What a song makes of its own volume, and of the effects' with it, at the least and at the highest <see cref="Voice.Intensity"/>. So
    /// the effects stand out as clearly in a storm as in a calm.
    /// </summary>
    public (float Calm, float Storm) Swell { get; init; } = (1, 1);

    /// <summary>
    /// A song is turned up where it would be softer than this: in its own breaks, and where <see cref="Swell"/> takes it down. It is the
    /// effective level of its samples, the deepest bass aside.
    /// </summary>
    public float LeastLevel { get; init; }

    /// <summary>An effect that is as loud in a calm as in a storm, however the song swells: by it the player judges all others.</summary>
    public bool IsSteady { get; init; }

    /// <summary>Seconds over which it comes in.</summary>
    public float FadeIn { get; init; }

    /// <summary>Seconds over which it dies away when it is stopped.</summary>
    public float FadeOut { get; init; }

    /// <summary>It comes by the hundred, and is thinned out together with all others that do (see <see cref="SoundCrowding"/>).</summary>
    public bool IsOfCrowd { get; init; }

    internal Section NextTake()
    {
        if (Openings.Count > 0)
        {
            var opening = Takes[0];
            Takes = [song[Openings[++plays % Openings.Count]]];
            return opening;
        }
        if (Takes.Count > 1) lastTake = (lastTake + (chance ??= new Random(1)).Next(1, Takes.Count)) % Takes.Count;
        return Takes[lastTake];
    }
}
