using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Packer;

/// <summary>
/// The signature of a program that names no author ("ad hoc"): it only proves that nothing was changed. All its numbers are big-endian.
/// </summary>
static class Signature
{
    public const uint Whole = 0xFADE0CC0, Directory = 0xFADE0C02, Requirements = 0xFADE0C01, Author = 0xFADE0B01;
    public const int PageBits = 12, PageSize = 1 << PageBits, HashSize = SHA256.HashSizeInBytes;

    /// <summary>The places of hashes of other things, counted down from the first page's.</summary>
    public const int InfoSlot = 1, ResourcesSlot = 3;

    /// <summary>How macOS names this version of a program: by the start of its directory's hash.</summary>
    public const int IdentitySize = 20;

    const int Version = 0x20400, NoAuthor = 2, Sha256 = 2, MainProgram = 1, HeaderSize = 88;
    const int RequirementsEntry = 2, AuthorEntry = 0x10000;

    static readonly byte[] noRequirements = Blob(Requirements, Bytes(0));

    /// <summary>Writes the file anew, signed, and gives its identity.</summary>
    /// <param name="info">For a program: its bundle's description, and the list of its resources.</param>
    public static byte[] Sign(MachO code, string path, string name, byte[]? info = null, byte[]? resources = null)
    {
        int pages = (code.Content.Length + PageSize - 1) / PageSize;
        var others = new byte[]?[] { resources, noRequirements, info };
        int length = Assembled(new byte[HeaderSize + name.Length + 1 + (others.Length + pages) * HashSize]).Length;
        int room = (length + MachO.Alignment - 1) / MachO.Alignment * MachO.Alignment;
        code.MakeRoomFor(room);

        byte[] directory = DirectoryOf(code, name, pages, others);
        using (var file = File.Create(path))
        {
            file.Write(code.Content);
            file.Write(Assembled(directory));
            file.SetLength(code.Content.Length + room);
        }
        return SHA256.HashData(directory)[..IdentitySize];
    }

    static byte[] DirectoryOf(MachO code, string name, int pages, byte[]?[] others)
    {
        int firstOther = HeaderSize + name.Length + 1;
        var hashes = new MemoryStream();
        foreach (byte[]? other in others) hashes.Write(other is null ? new byte[HashSize] : SHA256.HashData(other));
        for (int page = 0; page < pages; page++)
        {
            int start = page * PageSize;
            hashes.Write(SHA256.HashData(code.Content[start..Math.Min(start + PageSize, code.Content.Length)]));
        }
        return Blob(Directory,
        [
            .. Bytes(Version, NoAuthor, firstOther + others.Length * HashSize, HeaderSize, others.Length, pages, code.Content.Length),
            HashSize, Sha256, 0, PageBits,
            .. Bytes(0, 0, 0, 0, 0, 0),
            .. Bytes(0, 0, 0, (int)code.CodeLength, 0, code.IsProgram ? MainProgram : 0),
            .. Encoding.ASCII.GetBytes(name), 0,
            .. hashes.ToArray(),
        ]);
    }

    static byte[] Assembled(byte[] directory)
    {
        const int Parts = 3, FirstPart = 12 + 8 * Parts;
        int second = FirstPart + directory.Length, third = second + noRequirements.Length;
        return Blob(Whole,
        [
            .. Bytes(Parts, 0, FirstPart, RequirementsEntry, second, AuthorEntry, third),
            .. directory, .. noRequirements, .. Blob(Author, []),
        ]);
    }

    static byte[] Blob(uint kind, byte[] content) => [.. Bytes((int)kind, content.Length + 8), .. content];

    static byte[] Bytes(params int[] numbers)
    {
        byte[] bytes = new byte[4 * numbers.Length];
        for (int i = 0; i < numbers.Length; i++) BinaryPrimitives.WriteInt32BigEndian(bytes.AsSpan(4 * i), numbers[i]);
        return bytes;
    }
}
