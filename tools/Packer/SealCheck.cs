/*
 * Reads a sealed app folder back and gathers mismatches as messages. FaultsOf checks the main
 * program against Info.plist and the resource list, compares the files on the disk with the files2
 * half of that list in both directions, and then recomputes the hash of each file found in both.
 * Its local function Check adds to the same faults while it returns the identity of a code file. A
 * file whose structure cannot be read raises an exception instead.
 */
using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Xml.Linq;

namespace Packer;

/// <summary>Reads a sealed bundle from the disk as macOS does before it starts a downloaded program. It shares only names with what seals.</summary>
public static class SealCheck
{
    const int SignatureCommand = 0x1D, SystemCommand = 0x32, HeaderSize = 32;

    /// <summary>Nothing for a good bundle.</summary>
    public static List<string> FaultsOf(string app)
    {
        string contents = Path.Combine(app, "Contents");
        byte[] info = File.ReadAllBytes(Path.Combine(contents, Seal.Info)), list = File.ReadAllBytes(Path.Combine(contents, Seal.ResourceList));
        var faults = new List<string>();
        // Must be set before the first call of Check, which compares with it. Version.Parse needs
        // at least two numbers: 11.0 works, 11 throws.
        var leastSystem = Version.Parse(ListIn(Seal.Info)["LSMinimumSystemVersion"].Value);

        Check(Seal.Program, info, list);
        var sealedFiles = ListIn(Seal.ResourceList)["files2"];
        var promised = Entries(sealedFiles);
        // These three have no entry of their own in files2; the call of Check above covers them
        // through the program's signature.
        string[] found = [.. Seal.FilesIn(contents, "").Except([Seal.Program, Seal.Info, Seal.ResourceList])];
        faults.AddRange(found.Except(promised.Keys).Select(file => $"{file}: expected it in the seal."));
        faults.AddRange(promised.Keys.Except(found).Select(file => $"{file}: is in the seal and not in the bundle."));

        foreach (string file in found.Intersect(promised.Keys))
        {
            var entry = Entries(promised[file]);
            bool isCode = entry.TryGetValue("cdhash", out var identity);
            // For code the list holds the identity, not a hash of the file. A changed page leaves
            // the identity as it was and is reported inside Check; a changed directory shows in
            // the comparison below.
            byte[] actual = isCode ? Check(file) : SHA256.HashData(File.ReadAllBytes(Path.Combine(contents, file)));
            if (!actual.AsSpan().SequenceEqual(Convert.FromBase64String((isCode ? identity! : entry["hash2"]).Value)))
                faults.Add($"{file}: was changed after the sealing.");
        }
        return faults;

        Dictionary<string, XElement> ListIn(string file) =>
            Entries(XDocument.Parse(File.ReadAllText(Path.Combine(contents, file))).Root!.Element("dict")!);

        byte[] Check(string file, byte[]? description = null, byte[]? resources = null)
        {
            byte[] code = File.ReadAllBytes(Path.Combine(contents, file));
            var (end, directory) = DirectoryOf(code);
            int Number(int place) => BinaryPrimitives.ReadInt32BigEndian(directory.AsSpan(place));
            // Page hashes count up from 0, and the others lie before them at negative numbers. For
            // the 13 characters of games.corvalt the first page's hash is at 88 + 13 + 1 + 3 * 32
            // = 198, so Slot(-1) is at 166 and Slot(-3) at 102.
            ReadOnlySpan<byte> Slot(int number) => directory.AsSpan(Number(16) + number * Signature.HashSize, Signature.HashSize);

            if (LeastSystemOf(code) is var needed && needed > leastSystem)
                faults.Add($"{file}: needs macOS {needed}, but {Seal.Info} promises {leastSystem}.");
            if (Number(32) != end) faults.Add($"{file}: expected all of it to be signed.");
            for (int page = 0; page < Number(28); page++)
            {
                // The last page may be short: with end at 5000, page 1 runs from 4096 to 5000.
                var bytes = code.AsSpan()[(page * Signature.PageSize)..Math.Min(end, (page + 1) * Signature.PageSize)];
                if (!Slot(page).SequenceEqual(SHA256.HashData(bytes))) faults.Add($"{file}: page {page} was changed after the signing.");
            }
            if (description is not null && !Slot(-Signature.InfoSlot).SequenceEqual(SHA256.HashData(description)))
                faults.Add($"{file}: its signature does not cover {Seal.Info}.");
            if (resources is not null && !Slot(-Signature.ResourcesSlot).SequenceEqual(SHA256.HashData(resources)))
                faults.Add($"{file}: its signature does not cover {Seal.ResourceList}.");
            return SHA256.HashData(directory)[..Signature.IdentitySize];
        }
    }

    static Version LeastSystemOf(byte[] code)
    {
        // The major number is in the upper 16 bits and the minor in the next 8, so 0x000B0300
        // gives 11.3; the lowest byte is dropped.
        int version = BinaryPrimitives.ReadInt32LittleEndian(code.AsSpan(CommandIn(code, SystemCommand) + 12));
        return new(version >> 16, version >> 8 & 0xFF);
    }

    /// <summary>Where it stands.</summary>
    static int CommandIn(byte[] code, int kind)
    {
        int Little(int place) => BinaryPrimitives.ReadInt32LittleEndian(code.AsSpan(place));

        int command = HeaderSize;
        for (int left = Little(16); left > 0 && Little(command) != kind; left--) command += Little(command + 4);
        return command;
    }

    /// <summary>Where the signed part ends, and what the signature says of it.</summary>
    static (int End, byte[] Directory) DirectoryOf(byte[] code)
    {
        int Little(int place) => BinaryPrimitives.ReadInt32LittleEndian(code.AsSpan(place));
        int Big(int place) => BinaryPrimitives.ReadInt32BigEndian(code.AsSpan(place));

        // The command is little-endian and the signature big-endian, hence two readers. The number
        // at start + 16 is the directory's offset from start, which Signature writes as 36.
        int command = CommandIn(code, SignatureCommand), start = Little(command + 8), directory = start + Big(start + 16);
        if ((uint)Big(start) != Signature.Whole || (uint)Big(directory) != Signature.Directory || start + Little(command + 12) != code.Length)
            throw new InvalidDataException("Expected a signature that ends with the file.");
        return (start, code[directory..(directory + Big(directory + 4))]);
    }

    /// <summary>
    /// Each value follows its key directly once the parser has dropped the white space between
    /// them. A repeated key throws.
    /// </summary>
    static Dictionary<string, XElement> Entries(XElement dictionary) =>
        dictionary.Elements("key").ToDictionary(key => key.Value, key => (XElement)key.NextNode!);
}
