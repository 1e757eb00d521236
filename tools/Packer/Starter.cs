using System.Text;

namespace Packer;

/// <summary>Moves the small program that starts the game out of the folder with the game's many files.</summary>
static class Starter
{
    /// <summary>It holds the name of the library to start, in a field of this size.</summary>
    const int FieldSize = 1024;

    public static void Lift(string program)
    {
        string folder = Path.GetDirectoryName(program)!, library = Path.ChangeExtension(Path.GetFileName(program), ".dll");
        byte[] content = File.ReadAllBytes(program), field = new byte[FieldSize], wanted = new byte[FieldSize];
        Encoding.UTF8.GetBytes(library, field);
        Encoding.UTF8.GetBytes($@"{Path.GetFileName(folder)}\{library}", wanted);

        int place = content.AsSpan().IndexOf(field);
        if (place < 0) throw new InvalidDataException($"{program}: expected the name {library} in it.");
        wanted.CopyTo(content, place);
        File.WriteAllBytes(Path.Combine(folder, "..", Path.GetFileName(program)), content);
        File.Delete(program);
    }
}
