using SkiaSharp;

namespace Corvalt;

/// <summary>Where the picture of the last frame goes. It is tried at the start, so that no run is made for nothing.</summary>
sealed class ShotFile
{
    readonly string path;

    /// <exception cref="HostException">The file cannot be written.</exception>
    public ShotFile(string path)
    {
        this.path = path;
        var leaveNoTrace = Path.Exists(path) ? FileOptions.None : FileOptions.DeleteOnClose;
        Try(() => File.OpenHandle(path, FileMode.OpenOrCreate, FileAccess.Write, options: leaveNoTrace).Dispose());
    }

    public void Write(SKBitmap picture)
    {
        using var png = picture.Encode(SKEncodedImageFormat.Png, quality: 100);
        Try(() => File.WriteAllBytes(path, png.AsSpan()));
    }

    void Try(Action write)
    {
        try
        {
            write();
        }
        catch (Exception error) when (Files.IsFailure(error))
        {
            throw new HostException($"Picture \"{path}\": expected a file that can be written. {error.Message}", error);
        }
    }
}
