/*
 * Checks how asset links split their paths, how identifiers become paths through a file named
 * guids, and how path patterns are looked up on disk. The constructor turns on development mode,
 * points the static data path at the test's own folder and makes the static mapper forget its map,
 * as both would otherwise carry over between tests. Write places files where the library looks for
 * them and has to run before the lookup that needs them.
 */
using Publisher.AssetLinks;

namespace Shelf.Tests;

public sealed class AssetLinkTests : LibraryTest
{
    public AssetLinkTests()
    {
        Restart(options => options with { IsDevelopment = true });
        PathUtils.DataPath = DataFolder;
        GUIDMapper.Forget();
    }

    [Fact]
    public void A_link_takes_its_path_apart()
    {
        var star = new AssetLink("Assets/Resources/Icons/star.png");
        Assert.Equal(("star", "Icons/star", true, false), (star.Name, star.ResourcePath, star.IsResource, star.IsStreamingAsset));
        // A name without an extension gives an empty string, not itself, and a trailing dot goes
        // together with the extension before it: "a.b." gives "a".
        Assert.Equal(["", "", "a", "a.b"], new[] { "plain", ".hidden", "a.b.", "a.b.c" }.Select(PathUtils.RemovePathExtension));
    }

    [Fact]
    public void A_link_by_identifier_reads_its_own_file_and_a_missing_file_is_told()
    {
        Write("guids", """{"abc":"Assets/StreamingAssets/data.json"}""");
        string file = Write("data.json", "[1]");
        var link = new AssetLink { assetGUID = "abc" };
        Assert.Equal($"jar:file://{file}", link.CachedWWWStreamingAssetPath);
        link.GetRequestAsync(request => Heard.Add(request.Text));
        AwaitOutside(() => link.IsLoaded);
        AssertHeard("[1]");

        var lost = new AssetStreaming("StreamingAssets/lost.json");
        lost.GetRequestAsync(null);
        // Waits for the request object, because IsLoaded stays false for a missing file and would
        // run into the time limit.
        AwaitOutside(() => lost.GetRequest() is not null);
        Assert.False(lost.IsLoaded);
    }

    [Fact]
    public void A_missing_map_is_reported_once_and_not_tried_again()
    {
        Assert.Equal("", GUIDMapper.GUIDToAssetPath("abc"));
        ExpectError("GUIDMapper.Error can't find file : ");
        // The file exists from here on, yet the answer stays empty: the failed load is remembered
        // until Forget.
        Write("guids", """{"abc":"late"}""");
        Assert.Equal("", GUIDMapper.GUIDToAssetPath("abc"));
    }

    [Fact]
    public void A_pattern_matches_whole_names_from_the_end()
    {
        string wanted = Write("maps/one.csv", "");
        // Ends in the same characters as the wanted path, so comparing plain text endings would
        // find two files and log a line.
        Write("oldmaps/one.csv", "");
        Assert.Equal(Path.GetFullPath(wanted), PathUtils.FindPathByPattern(@"\maps//one.csv", PathPatternType.File));
        Assert.Equal(Path.GetDirectoryName(wanted), PathUtils.FindPathByPattern("StreamingAssets/maps/", PathPatternType.Directory));
        Assert.Empty(Lines);
        // The bare name fits both files. A path is still returned, with one line logged about the
        // choice.
        Assert.NotEmpty(PathUtils.FindPathByPattern("one.csv", PathPatternType.File));
        Assert.StartsWith("Found multiple paths", Assert.Single(Lines).Text);
    }

    static string Write(string name, string text)
    {
        string path = PathUtils.GetStreamingAssetsFile(name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
        return path;
    }
}
