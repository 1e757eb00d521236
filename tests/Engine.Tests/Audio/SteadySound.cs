namespace Engine.Tests;

/// <summary>One value in both ears, so that whatever else is heard is the doing of the mixer.</summary>
sealed class SteadySound(float seconds, float value = 0.25f) : ISound
{
    public int Frames => (int)(seconds * Audio.SampleRate);

    public Thread? RenderedOn { get; private set; }

    public float[] Render()
    {
        RenderedOn = Thread.CurrentThread;
        return [.. Enumerable.Repeat(value, 2 * Frames)];
    }
}
