using System.Diagnostics;

namespace Benchmarks;

/// <summary>A whole song with all its layers, as it sounds in the thick of a fight.</summary>
/// <param name="Width">Decibels of what differs between the ears, beside what they share.</param>
sealed record SongSound(string Address, double Lufs, double Width, double RenderSeconds)
{
    public static SongSound Of(string address)
    {
        var watch = Stopwatch.StartNew();
        float[] samples = Render(Assets.Load<AudioClip>(address));
        double seconds = watch.Elapsed.TotalSeconds;
        double middle = 0, side = 0;
        for (int i = 0; i < samples.Length; i += 2)
        {
            middle += Math.Pow(samples[i] + samples[i + 1], 2);
            side += Math.Pow(samples[i] - samples[i + 1], 2);
        }
        return new(address, Loudness.Of(samples), 10 * Math.Log10(side / middle), seconds);
    }

    public static float[] Render(AudioClip clip)
    {
        float[] song = new float[2 * (int)(clip.Length * Audio.SampleRate + 3 * Audio.SampleRate)];
        int start = 0;
        for (var section = clip.Takes[0]; section is not null; section = section.Next)
        {
            foreach (var layer in section.Layers)
            {
                float[] samples = layer.Render();
                for (int i = 0; i < samples.Length; i++) song[start + i] += samples[i];
            }
            start += 2 * section.Frames;
        }
        return song;
    }
}
