namespace Engine;

/// <summary>Knows how long it lasts without being rendered. Never changes, so any thread may render it.</summary>
public interface ISound
{
    /// <summary>A frame is one sample for the left ear and one for the right.</summary>
    int Frames { get; }

    /// <summary>Left and right in turn, within -1..1, at <see cref="Audio.SampleRate"/>.</summary>
    float[] Render();

    /// <summary>The whole sound in 16 bits, as the mixer keeps it.</summary>
    short[] RenderPacked() => Array.ConvertAll(Render(), Pack);

    internal static short Pack(float sample) => (short)(Math.Clamp(sample, -1, 1) * short.MaxValue);
}
