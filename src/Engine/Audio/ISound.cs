namespace Engine;

/// <summary>Knows how long it lasts without being rendered. Never changes, so any thread may render it.</summary>
public interface ISound
{
    /// <summary>A frame is one sample for the left ear and one for the right.</summary>
    int Frames { get; }

    /// <summary>Left and right in turn, within -1..1, at <see cref="Audio.SampleRate"/>.</summary>
    float[] Render();
}
