using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>Forces a folder's list of names out to the medium. .NET opens no folders, so the system is asked directly.</summary>
static class FolderFlush
{
    const int ReadOnly = 0;

    /// <summary>Windows has no such call, and some file systems refuse it; there the order of renames is up to them.</summary>
    public static void Run(string folder)
    {
        if (OperatingSystem.IsWindows()) return;
        int handle = Open(Encoding.UTF8.GetBytes(folder + '\0'), ReadOnly);
        if (handle < 0) return;
        _ = Sync(handle);
        _ = Close(handle);
    }

    [DllImport("libc", EntryPoint = "open")]
    static extern int Open(byte[] path, int flags);

    [DllImport("libc", EntryPoint = "fsync")]
    static extern int Sync(int handle);

    [DllImport("libc", EntryPoint = "close")]
    static extern int Close(int handle);
}
