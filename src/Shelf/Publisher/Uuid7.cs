using System.Buffers.Binary;
using System.Diagnostics;

namespace OrvennaGames.PlexaCore;

/// <summary>
/// Identifiers that sort by the time of their making: 60 bits of time in units of 2^-24 second, a counter for those
/// made within one unit, and 48 random bits. For the main thread only.
/// </summary>
public static class Uuid7
{
    const string Base35Digits = "0123456789abcdefghijkmnopqrstuvwxyz";
    const int Version = 7, Variant = 0b10, HighestCounter = 0x3FFF, FractionBits = 24, Id25Length = 25;
    const long NanosecondsPerSecond = 1_000_000_000;

    static readonly Sequence ofNow = new(), ofGivenTimes = new();

    /// <summary>Nanoseconds since 1970, in steps of 100.</summary>
    public static long TimeNs() => (Clock.Utc - DateTime.UnixEpoch).Ticks * TimeSpan.NanosecondsPerTick;

    /// <param name="asOfNs">None for now; 0 gives the all-zero identifier.</param>
    public static Guid Guid(long? asOfNs = null)
    {
        if (asOfNs == 0) return System.Guid.Empty;
        ulong stamp = (ulong)(((Int128)(asOfNs ?? TimeNs()) << FractionBits) / NanosecondsPerSecond);
        int counter = (asOfNs is null ? ofNow : ofGivenTimes).Next(stamp);

        // The version stands between the upper 48 and the lowest 12 bits of the time.
        Span<byte> bytes = stackalloc byte[16];
        BinaryPrimitives.WriteUInt64BigEndian(bytes, (stamp >> 12 << 16) | (Version << 12) | (stamp & 0xFFF));
        BinaryPrimitives.WriteUInt16BigEndian(bytes[8..], (ushort)((Variant << 14) | counter));
        // Chance of its own would need OpenSSL on Linux, which is not installed everywhere.
        System.Guid.NewGuid().ToByteArray(bigEndian: true).AsSpan(10).CopyTo(bytes[10..]);
        return new Guid(bytes, bigEndian: true);
    }

    public static string String(long? asOfNs = null) => Guid(asOfNs).ToString();

    public static string Id25(long? asOfNs = null) => Id25(Guid(asOfNs));

    /// <summary>The identifier in base 35; the texts sort as the identifiers do.</summary>
    public static string Id25(Guid id)
    {
        if (id != System.Guid.Empty && (id.Version != Version || id.Variant >> 2 != Variant))
            throw new ArgumentException("Not v7 UUID");

        var number = BinaryPrimitives.ReadUInt128BigEndian(id.ToByteArray(bigEndian: true));
        Span<char> digits = stackalloc char[Id25Length];
        for (int i = Id25Length - 1; i >= 0; i--)
        {
            (number, var digit) = UInt128.DivRem(number, (uint)Base35Digits.Length);
            digits[i] = Base35Digits[(int)digit];
        }
        return new string(digits);
    }

    /// <summary>A sentence on how fine the clock behind <see cref="TimeNs"/> is.</summary>
    public static string CheckTimingPrecision()
    {
        const int MostLoops = 1000, MostMilliseconds = 500;
        var watch = Stopwatch.StartNew();
        var stamps = new HashSet<long>();
        int loops = 0;
        for (; loops < MostLoops && watch.ElapsedMilliseconds < MostMilliseconds; loops++) stamps.Add(TimeNs());

        double elapsed = watch.Elapsed.TotalMilliseconds, nanoseconds = elapsed * 1e6;
        return stamps.Count == loops
            ? $"Precision is {nanoseconds / loops:0}ns with no repeats in {loops:N0} loops taking {elapsed}ms"
            : $"Precision is {nanoseconds / stamps.Count:0}ns rather than {nanoseconds / loops:0}ns "
                + $"({stamps.Count:N0} unique timestamps from {loops:N0} loops taking {elapsed}ms)";
    }

    sealed class Sequence
    {
        ulong lastStamp;
        int counter;

        public int Next(ulong stamp)
        {
            counter = stamp == lastStamp ? Math.Min(counter + 1, HighestCounter) : 0;
            lastStamp = stamp;
            return counter;
        }
    }
}
