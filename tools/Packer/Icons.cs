/*
 * Writes the emblem as a plain PNG, as an ICNS for macOS and as an ICO for Windows. Png draws it
 * anew at each size asked for, and Icns and Ico pack such pictures into their containers in
 * memory. Write then saves all three, making the folder if need be and replacing files of the same
 * names.
 */
using System.Buffers.Binary;
using Corvalt;
using SkiaSharp;

namespace Packer;

/// <summary>The game's emblem in the form of each system.</summary>
public static class Icons
{
    /// <summary>Apple's names for a PNG picture of each size.</summary>
    static readonly (string Name, int Size)[] AppleSizes =
        [("icp4", 16), ("icp5", 32), ("ic12", 64), ("ic07", 128), ("ic08", 256), ("ic09", 512), ("ic10", 1024)];

    static readonly int[] WindowsSizes = [16, 24, 32, 48, 64, 256];

    public static void Write(string folder)
    {
        Directory.CreateDirectory(folder);
        File.WriteAllBytes(Path.Combine(folder, "corvalt.png"), Png(256));
        File.WriteAllBytes(Path.Combine(folder, "corvalt.icns"), Icns());
        File.WriteAllBytes(Path.Combine(folder, "corvalt.ico"), Ico());
    }

    static byte[] Icns()
    {
        var pictures = AppleSizes.Select(entry => Block(entry.Name, Png(entry.Size)));
        return Block("icns", [.. pictures.SelectMany(picture => picture)]);

        // A block is a name of four ASCII letters, its length in big-endian order and the content.
        // The length counts its own 8 bytes of header, so 100 bytes of content give 108. The whole
        // file is such a block round the others.
        static byte[] Block(string name, byte[] content)
        {
            byte[] block = [.. name.Select(letter => (byte)letter), 0, 0, 0, 0, .. content];
            BinaryPrimitives.WriteInt32BigEndian(block.AsSpan(4), block.Length);
            return block;
        }
    }

    static byte[] Ico()
    {
        // The type matters: BinaryWriter writes a short as two bytes, and an int would shift all
        // that follows.
        const short Icon = 1, Planes = 1, Bits = 32;
        const int HeaderSize = 6, EntrySize = 16;
        var pictures = Array.ConvertAll(WindowsSizes, Png);
        var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write((short)0);
        writer.Write(Icon);
        writer.Write((short)pictures.Length);

        // The first picture starts after the header and six entries, at 6 + 16 * 6 = 102, and the
        // next where that one ends.
        int offset = HeaderSize + EntrySize * pictures.Length;
        foreach (var (size, picture) in WindowsSizes.Zip(pictures))
        {
            // A side of 256 does not fit into its byte, and is written as 0.
            writer.Write((byte)size);
            writer.Write((byte)size);
            writer.Write((short)0);
            writer.Write(Planes);
            writer.Write(Bits);
            writer.Write(picture.Length);
            writer.Write(offset);
            offset += picture.Length;
        }
        // The order of the entries, without gaps, or their offsets would point at the wrong bytes.
        foreach (byte[] picture in pictures) writer.Write(picture);
        return file.ToArray();
    }

    static byte[] Png(int size)
    {
        using var bitmap = Emblem.Draw(size);
        using var png = bitmap.Encode(SKEncodedImageFormat.Png, quality: 100);
        return png.ToArray();
    }
}
