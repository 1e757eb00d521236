using System.Text;

namespace Publisher.AssetLinks;

/// <summary>The outcome of reading one streaming file.</summary>
public sealed class FileRequest : IDisposable
{
    public byte[] Data { get; private set; } = [];

    /// <summary>None when the file was read.</summary>
    public string? Error { get; private init; }

    public string Text => Encoding.UTF8.GetString(Data);

    public void Dispose() => Data = [];

    internal static async Task<FileRequest> Read(string path)
    {
        try
        {
            return new FileRequest { Data = await File.ReadAllBytesAsync(path) };
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException)
        {
            return new FileRequest { Error = error.Message };
        }
    }
}
