/*
 * Signs the code in an app folder and writes the list of hashes that ties the other files to that
 * signature. Apply works from the inside out: it signs the libraries below MacOS, puts their
 * identities and the hashes of the resources into the list, writes the list, and signs the main
 * program last, over Info.plist and that list. The order matters because each signature or list
 * takes in hashes of what was finished before it.
 */
using System.Security.Cryptography;
using System.Text;

namespace Packer;

/// <summary>
/// Seals a bundle as a whole. Without that macOS calls a downloaded one damaged and offers only to throw it away;
/// with it, it says that the author is unknown and lets the player decide.
/// </summary>
public static class Seal
{
    /// <summary>
    /// The paths are relative to Contents and use forward slashes, the form FilesIn returns,
    /// because they are compared with its results as plain strings.
    /// </summary>
    internal const string ResourceList = "_CodeSignature/CodeResources", Program = "MacOS/Corvalt", Info = "Info.plist", Identity = "games.corvalt";

    /// <summary>Which files a seal covers and how. These are the rules that macOS expects of every bundle.</summary>
    const string Rules = """
          <key>rules</key>
          <dict>
            <key>^Resources/</key><true/>
            <key>^Resources/.*\.lproj/</key><dict><key>optional</key><true/><key>weight</key><real>1000</real></dict>
            <key>^Resources/.*\.lproj/locversion.plist$</key><dict><key>omit</key><true/><key>weight</key><real>1100</real></dict>
            <key>^Resources/Base\.lproj/</key><dict><key>weight</key><real>1010</real></dict>
            <key>^version.plist$</key><true/>
          </dict>
          <key>rules2</key>
          <dict>
            <key>.*\.dSYM($|/)</key><dict><key>weight</key><real>11</real></dict>
            <key>^(.*/)?\.DS_Store$</key><dict><key>omit</key><true/><key>weight</key><real>2000</real></dict>
            <key>^(Frameworks|SharedFrameworks|PlugIns|Plug-ins|XPCServices|Helpers|MacOS|Library/(Automator|Spotlight|LoginItems))/</key>
            <dict><key>nested</key><true/><key>weight</key><real>10</real></dict>
            <key>^.*</key><true/>
            <key>^Info\.plist$</key><dict><key>omit</key><true/><key>weight</key><real>20</real></dict>
            <key>^PkgInfo$</key><dict><key>omit</key><true/><key>weight</key><real>20</real></dict>
            <key>^Resources/</key><dict><key>weight</key><real>20</real></dict>
            <key>^Resources/.*\.lproj/</key><dict><key>optional</key><true/><key>weight</key><real>1000</real></dict>
            <key>^Resources/.*\.lproj/locversion.plist$</key><dict><key>omit</key><true/><key>weight</key><real>1100</real></dict>
            <key>^Resources/Base\.lproj/</key><dict><key>weight</key><real>1010</real></dict>
            <key>^[^/]+$</key><dict><key>nested</key><true/><key>weight</key><real>10</real></dict>
            <key>^embedded\.provisionprofile$</key><dict><key>weight</key><real>20</real></dict>
            <key>^version\.plist$</key><dict><key>weight</key><real>20</real></dict>
          </dict>
        """;

    /// <param name="app">The folder whose name ends in ".app".</param>
    public static void Apply(string app)
    {
        string contents = Path.Combine(app, "Contents"), program = Path.Combine(contents, Program);
        var main = new MachO(program);
        // Concat runs the Select at once, so the libraries are signed here, before the list is put
        // together; going through this query twice would sign them twice. The main program is left
        // out because its signature must cover the finished list.
        string libraries = string.Concat(FilesIn(contents, "MacOS").Where(file => file != Program).Select(file =>
        {
            string path = Path.Combine(contents, file);
            byte[] identity = Signature.Sign(new MachO(path, main.Processor), path, Path.GetFileNameWithoutExtension(path));
            string version = Convert.ToHexStringLower(identity);
            return Entry(file, $"<dict>{Data("cdhash", identity)}<key>requirement</key><string>cdhash H\"{version}\"</string></dict>");
        }));

        // An array, because both halves of the list go through it. The older half gets SHA-1
        // hashes of the resources only; files2 gets SHA-256 hashes and the libraries too.
        string[] resources = [.. FilesIn(contents, "Resources")];
        string list = $"""
            <?xml version="1.0" encoding="UTF-8"?>
            <!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
            <plist version="1.0">
            <dict>
              <key>files</key>
              <dict>
            {string.Concat(resources.Select(file => Entry(file, $"<data>{Convert.ToBase64String(OldHash(Read(file)))}</data>")))}  </dict>
              <key>files2</key>
              <dict>
            {libraries}{string.Concat(resources.Select(file => Entry(file, $"<dict>{Data("hash2", SHA256.HashData(Read(file)))}</dict>")))}  </dict>
            {Rules}
            </dict>
            </plist>

            """;
        Directory.CreateDirectory(Path.Combine(contents, Path.GetDirectoryName(ResourceList)!));
        File.WriteAllText(Path.Combine(contents, ResourceList), list);
        // The bytes hashed here must equal those on the disk. They do because WriteAllText writes
        // UTF-8 without a byte order mark, just as GetBytes does.
        Signature.Sign(main, program, Identity, info: Read(Info), resources: Encoding.UTF8.GetBytes(list));

        byte[] Read(string file) => File.ReadAllBytes(Path.Combine(contents, file));
    }

    /// <summary>
    /// An empty folder name gives everything below contents, which SealCheck uses. Ordinal order
    /// and forward slashes keep the list independent of the culture and the system that the packer
    /// runs under.
    /// </summary>
    internal static IEnumerable<string> FilesIn(string contents, string folder) =>
        Directory.GetFiles(Path.Combine(contents, folder), "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(contents, file).Replace('\\', '/'))
            .Order(StringComparer.Ordinal);

    /// <summary>
    /// Only the name is escaped, since the value is already XML. The line break at the end lets
    /// entries be joined without a separator.
    /// </summary>
    static string Entry(string file, string value) => $"    <key>{System.Security.SecurityElement.Escape(file)}</key>{value}\n";

    static string Data(string key, byte[] value) => $"<key>{key}</key><data>{Convert.ToBase64String(value)}</data>";

#pragma warning disable CA5350 // The older half of the list has no other hash, and macOS trusts the newer one.
    static byte[] OldHash(byte[] content) => SHA1.HashData(content);
#pragma warning restore CA5350
}
