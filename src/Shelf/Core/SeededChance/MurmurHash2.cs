using System.Buffers.Binary;
using System.Text;

namespace Game;

/// <summary>Turns a text into a seed that is the same in every run. Unlike the published algorithm it gives 0 for no data.</summary>
public static class MurmurHash2
{
    const uint Multiplier = 0x5BD1E995, DefaultSeed = 0xC58F1A7A;
    const int Shift = 24;

    public static int GetInt(string data) => (int)GetUint(data);
    public static uint GetUint(string data) => GetUint(Encoding.UTF8.GetBytes(data));

    public static uint GetUint(ReadOnlySpan<byte> data, uint seed = DefaultSeed)
    {
        if (data.IsEmpty) return 0;

        uint hash = seed ^ (uint)data.Length;
        for (; data.Length >= sizeof(uint); data = data[sizeof(uint)..])
        {
            uint block = BinaryPrimitives.ReadUInt32LittleEndian(data) * Multiplier;
            hash = (hash * Multiplier) ^ ((block ^ block >> Shift) * Multiplier);
        }

        for (int i = 0; i < data.Length; i++) hash ^= (uint)data[i] << 8 * i;
        if (!data.IsEmpty) hash *= Multiplier;

        hash = (hash ^ hash >> 13) * Multiplier;
        return hash ^ hash >> 15;
    }
}
