namespace Engine;

/// <param name="Tempo">Beats a minute.</param>
/// <param name="Swing">Beats by which the eighths between the beats come late; a sixth is a full shuffle.</param>
public readonly record struct Pace(float Tempo, float Swing = 0)
{
    /// <summary>When that beat is played.</summary>
    internal double Seconds(double beat) => (beat + Swing * (1 - Math.Abs(2 * (beat % 1) - 1))) * 60 / Tempo;

    internal float Held(Part.Note note) => (float)Math.Round(Seconds(note.Start + note.Length) - Seconds(note.Start), 4);
}
