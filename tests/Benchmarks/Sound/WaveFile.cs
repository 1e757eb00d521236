/*
 * Room for the header is kept first, samples follow as they arrive, and only Dispose, which then
 * knows the length, goes back to fill that room in.
 */
using System.Text;

namespace Benchmarks;

/// <summary>Writes samples as they come, left and right in turn, into a file that any player opens.</summary>
sealed class WaveFile : IDisposable
{
    const int HeaderLength = 44, Ears = 2, BytesPerSample = 2;

    readonly BinaryWriter writer;

    public WaveFile(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        writer = new BinaryWriter(File.Create(file));
        // These zeros hold the place of the header; without them Dispose would overwrite the first
        // 44 bytes of sound.
        writer.Write(new byte[HeaderLength]);
    }

    public void Add(ReadOnlySpan<float> samples)
    {
        foreach (float sample in samples) writer.Write(ISound.Pack(sample));
    }

    public void Dispose()
    {
        int length = (int)writer.BaseStream.Length;
        writer.Seek(0, SeekOrigin.Begin);
        Name("RIFF");
        // RIFF counts what follows this field, so its own name and size, 8 bytes, are left out.
        writer.Write(length - 8);
        Name("WAVE");
        Name("fmt ");
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)Ears);
        writer.Write(Audio.SampleRate);
        writer.Write(Audio.SampleRate * Ears * BytesPerSample);
        writer.Write((short)(Ears * BytesPerSample));
        writer.Write((short)(8 * BytesPerSample));
        Name("data");
        writer.Write(length - HeaderLength);
        writer.Dispose();

        void Name(string four) => writer.Write(Encoding.ASCII.GetBytes(four));
    }
}
