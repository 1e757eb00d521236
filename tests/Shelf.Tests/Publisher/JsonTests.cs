/*
 * Checks reading and writing JSON, and the helpers that fetch JSON from preferences or from
 * catalogued assets. The first three tests convert text directly through JsonUtils. The last one
 * stores the same type with a different version number in each place, so the number that comes
 * back tells which source was used.
 */
using System.Text.Json;
using OrvennaGames.PlexaCore;
using OrvennaGames.PlexaJson;
using Scheme;

namespace Shelf.Tests;

public sealed class JsonTests : LibraryTest
{
    /// <summary>
    /// Keys are case-sensitive, so "Version" is ignored; of a repeated key the last value wins,
    /// here 200 over 3; and the "status" nested in the unknown "x" does not leak out.
    /// </summary>
    [Theory]
    [InlineData("null", "null")]
    [InlineData("{}", """{"data":null,"status":0,"version":null,"timestamp":0}""")]
    [InlineData("""{"timestamp":7,"x":[{"status":1}],"status":3,"status":200,"Version":"no","data":{"country":"NZ"}}""",
        """{"data":{"country":"NZ"},"status":200,"version":null,"timestamp":7}""")]
    public void A_reply_is_read_by_its_exact_keys_and_written_in_their_order(string read, string written) =>
        Assert.Equal(written, JsonUtils.GetJsonString(JsonUtils.FromJsonString<GeoInfoResponse>(read)));

    /// <summary>
    /// ThrowsAny is needed because the reader throws a type derived from JsonException for
    /// malformed text, which Throws would reject.
    /// </summary>
    [Theory]
    [InlineData("[]")]
    [InlineData("""{"status":"ok"}""")]
    [InlineData("""{"status":200""")]
    public void A_text_that_holds_something_else_is_an_error(string text) =>
        Assert.ThrowsAny<JsonException>(() => JsonUtils.FromJsonString<BaseResponse>(text));

    /// <summary>
    /// Null becomes an empty literal, not the word null. The slash stays as it is, while é and the
    /// delete character are escaped.
    /// </summary>
    [Theory]
    [InlineData(null, "")]
    [InlineData("\t\"\\/é\u007f", @"\t\""\\/\u00e9\u007f")]
    public void A_literal_holds_only_printable_ascii(string? text, string inside) =>
        Assert.Equal($"\"{inside}\"", JsonUtils.SerializeString(text));

    [Fact]
    public void Preferences_and_resources_give_what_they_hold_or_nothing()
    {
        JsonUtils.SavePref("rules", new VersionedConfig { version = 4 });
        Assets.Catalogue.Add("configs/rules", () => new TextAsset("""{"version":2}"""));
        // Shares its first letters with "configs" but is another folder, so LoadResources must not
        // return it.
        Assets.Catalogue.Add("configs-old/rules", () => new TextAsset("""{"version":1}"""));

        Assert.Equal(4, JsonUtils.FromNimbraOrPrefs<VersionedConfig>("rules")!.version);
        Assert.Equal(2, JsonUtils.FromNimbraOrConfig<VersionedConfig>("rules", "configs")!.version);
        Assert.Equal(2, Assert.Single(JsonUtils.LoadResources<VersionedConfig>("configs"))!.version);
        Assert.Null(JsonUtils.LoadPref<VersionedConfig>("other"));
        Assert.Null(JsonUtils.LoadResource<VersionedConfig>("other"));

        var text = AssetsUtils.GetAsset<TextAsset>("configs/rules");
        Assets.Release<TextAsset>("configs/rules");
        // The catalogue's factory makes a new object on each call, so getting the same one proves
        // that the library still holds it after the release.
        Assert.Same(text, AssetsUtils.TryGetAsset<TextAsset>("configs/rules"));
        // An asset of another type is reported just like one that does not exist.
        Assert.Equal("Resource configs/rules not found!",
            Assert.Throws<ContentException>(() => AssetsUtils.GetAsset<Template>("configs/rules")).Message);
    }
}
