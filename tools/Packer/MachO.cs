/*
 * Loads a 64-bit Mach-O file and readies it for a new signature at its end. The constructor takes
 * one processor's part out of a universal file, lists the load commands, and either cuts off the
 * old signature or adds a command for one. MakeRoomFor then enters the new length. Places are
 * offsets into content, and stay valid because it is cut or lengthened only at its end.
 */
using System.Buffers.Binary;
using System.Text;

namespace Packer;

/// <summary>A program or library of macOS for one kind of processor, up to the signature at its end.</summary>
sealed class MachO
{
    public const int Alignment = 16;
    const uint ForManyProcessors = 0xCAFEBABE;
    const int HeaderSize = 32, SignatureCommand = 0x1D, SignatureCommandSize = 16, SegmentCommand = 0x19, LargestPage = 0x4000;

    readonly List<(int Kind, int Place)> commands = [];
    byte[] content;

    /// <param name="processor">Which one to take of a file for many.</param>
    public MachO(string path, int? processor = null)
    {
        content = File.ReadAllBytes(path);
        // The header of a universal file is big-endian, while the part within is read as
        // little-endian.
        if (BinaryPrimitives.ReadUInt32BigEndian(content) == ForManyProcessors) content = Part(processor);

        int place = HeaderSize;
        // A command starts with its kind and its size, which leads to the next. Afterwards place
        // is just past the last one, where AddSignatureCommand writes.
        for (int i = 0; i < Number(16); i++, place += Number(place + 4)) commands.Add((Number(place), place));
        // Find gives (0, 0) when there is no such command, which the pattern rejects. The number
        // at +8 is where the old signature starts; the command itself stays for MakeRoomFor to
        // fill.
        if (commands.Find(command => command.Kind == SignatureCommand) is (SignatureCommand, var signature)) content = content[..Number(signature + 8)];
        else AddSignatureCommand(place);
    }

    public int Processor => Number(4);
    public bool IsProgram => Number(12) == 2;
    public ReadOnlySpan<byte> Content => content;

    /// <summary>The length of the segment that holds the machine's code.</summary>
    public long CodeLength => Long(Segment("__TEXT") + 48);

    /// <summary>Has to be said before the content is hashed, because the file itself tells how long its signature is.</summary>
    public void MakeRoomFor(int signatureLength)
    {
        int command = commands.Find(found => found.Kind == SignatureCommand).Place, links = Segment("__LINKEDIT");
        Set(command + 8, content.Length);
        Set(command + 12, signatureLength);

        // __LINKEDIT must reach to the end of the signature. With 100,000 bytes of content, 2,000
        // of signature and a segment starting at 81,920, it is 20,080 long in the file and 32,768
        // in memory, two whole pages.
        long length = content.Length + signatureLength - Long(links + 40);
        BinaryPrimitives.WriteInt64LittleEndian(content.AsSpan(links + 48), length);
        BinaryPrimitives.WriteInt64LittleEndian(content.AsSpan(links + 32), (length + LargestPage - 1) / LargestPage * LargestPage);
    }

    byte[] Part(int? processor)
    {
        const int EntrySize = 20;
        // Entries follow the 8 bytes of header. A null processor equals none of them, so a
        // universal file needs one named.
        for (int entry = 8; entry < 8 + EntrySize * Big(4); entry += EntrySize)
            if (Big(entry) == processor) return content.AsSpan(Big(entry + 8), Big(entry + 12)).ToArray();
        throw new InvalidDataException($"Expected a part for processor {processor:x}.");

        int Big(int place) => BinaryPrimitives.ReadInt32BigEndian(content.AsSpan(place));
    }

    void AddSignatureCommand(int place)
    {
        // Bytes other than zero here would belong to something else, which the new command would
        // overwrite.
        if (content.AsSpan(place, SignatureCommandSize).ContainsAnyExcept((byte)0))
            throw new InvalidDataException("Expected room for a signature after the load commands.");
        // Rounds up to a multiple of 16, 1001 to 1008, and the added bytes are zero.
        Array.Resize(ref content, (content.Length + Alignment - 1) / Alignment * Alignment);
        Set(place, SignatureCommand);
        Set(place + 4, SignatureCommandSize);
        // The header's count of commands and their total size must both take in the new one.
        Set(16, Number(16) + 1);
        Set(20, Number(20) + SignatureCommandSize);
        commands.Add((SignatureCommand, place));
    }

    /// <summary>
    /// Names fill 16 bytes, padded with zeros. Callers rely on the segment being there, as an
    /// unknown name gives 0.
    /// </summary>
    int Segment(string name) => commands.Find(command => command.Kind == SegmentCommand
        && Encoding.ASCII.GetString(content, command.Place + 8, 16).TrimEnd('\0') == name).Place;

    int Number(int place) => BinaryPrimitives.ReadInt32LittleEndian(content.AsSpan(place));
    long Long(int place) => BinaryPrimitives.ReadInt64LittleEndian(content.AsSpan(place));
    void Set(int place, int value) => BinaryPrimitives.WriteInt32LittleEndian(content.AsSpan(place), value);
}
