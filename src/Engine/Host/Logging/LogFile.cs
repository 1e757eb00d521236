using System.Text;

namespace Engine;

/// <summary>Writes the log to a file until it is disposed. The file of the run before is kept beside it.</summary>
public sealed class LogFile : IDisposable
{
    public const string Name = "log.txt", PreviousName = "log.previous.txt";

    /// <summary>An error in every frame must not fill the player's disk.</summary>
    const long MostBytes = 16 << 20;

    readonly FileStream stream;

    LogFile(FileStream stream)
    {
        this.stream = stream;
        Log.Written.Add(Write);
    }

    /// <summary>Works before the engine starts, so that the lines of the start are in it.</summary>
    /// <returns>None where it cannot be written, without which the game can do.</returns>
    public static LogFile? Attach(string folder)
    {
        try
        {
            string path = Path.Combine(Directory.CreateDirectory(folder).FullName, Name);
            if (File.Exists(path)) Files.Attempt(() => File.Move(path, Path.Combine(folder, PreviousName), overwrite: true));
            // Unbuffered: the last line before a crash is the one that is wanted.
            return new LogFile(new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.Read | FileShare.Delete, bufferSize: 0));
        }
        catch (Exception error) when (Files.IsFailure(error))
        {
            Log.Warning($"There is no {Name} of this run: {error.Message}");
            return null;
        }
    }

    public void Dispose()
    {
        Log.Written.Remove(Write);
        stream.Dispose();
    }

    void Write(LogLine line)
    {
        try
        {
            stream.Write(Encoding.UTF8.GetBytes($"{Clock.MachineUtc:yyyy-MM-dd HH:mm:ss.fff} {line}\n"));
            if (stream.Position > MostBytes) GiveUp("it is full");
        }
        catch (IOException error)
        {
            GiveUp(error.Message);
        }
    }

    void GiveUp(string reason)
    {
        Dispose();
        Log.Warning($"{Name} ends here: {reason}");
    }
}
