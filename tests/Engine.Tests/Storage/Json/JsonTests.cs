/*
 * Checks two JSON formats with different promises. ProfileJson has to reproduce a file letter for
 * letter and forgive one wrong byte in a key, while CompactJson writes fields only and skips
 * nulls. Both must report broken text as a JsonException. The nested classes combine what tends to
 * go wrong: inheritance, a constructor with parameters, get-only properties and defaults that are
 * not empty.
 */
using Newtonsoft.Json;

namespace Engine.Tests;

public class JsonTests
{
    public class Unit
    {
        public float Health = 1;
    }

    public sealed class Boss : Unit
    {
        public string? Data;
        /// <summary>
        /// Not empty, so that a reader which appends to the list would be noticed.
        /// </summary>
        public List<int>? Phases = [9];
        public Vector3 Place;
        public DayOfWeek Day;

        public int Derived => (int)Day;
    }

    /// <summary>
    /// Coins and Seen can be set only through the constructor, Left and Note through setters and
    /// Turn as a field, so reading takes three ways at once.
    /// </summary>
    [method: JsonConstructor]
    public sealed class Wallet(Dictionary<DayOfWeek, float> coins, DateTime seen)
    {
        public Quaternion Turn = Quaternion.Identity;

        public Dictionary<DayOfWeek, float> Coins { get; } = coins;
        public DateTime Seen { get; } = seen;
        public TimeSpan Left { get; set; }
        public string? Note { get; set; }
        [JsonIgnore] public int Count => Coins.Count;
    }

    /// <summary>
    /// Has the same two names as Wallet but no constructor parameters, so the rule for similar keys
    /// is tried on plain fields too.
    /// </summary>
    public sealed class Purse
    {
        public string? Note;
        public TimeSpan Left;
    }

    /// <summary>
    /// The order of the keys, the ".0" of whole numbers and the written null are part of the
    /// format, since the text is compared as a whole.
    /// </summary>
    const string WalletText = """
        {"Turn":{"x":0.0,"y":0.1,"z":0.0,"w":1.0},"Coins":{"Monday":2.0},"Seen":"2026-03-04T11:00:00.5Z","Left":"1.02:00:00","Note":null}
        """;

    [Fact]
    public void A_profile_file_reads_and_writes_back_letter_for_letter()
    {
        var wallet = ProfileJson.Read<Wallet>(WalletText)!;

        Assert.Equal((DateTimeKind.Utc, 0.1f), (wallet.Seen.Kind, wallet.Turn.Y));
        Assert.Equal(WalletText, ProfileJson.Write(wallet));
        Assert.Null(ProfileJson.Read<Wallet>("null"));
    }

    [Fact]
    public void A_profile_file_that_is_cut_anywhere_or_holds_something_else_is_a_parse_error()
    {
        // Wrong kinds of value, something after the end, an unknown name in an enum and a text
        // that is no time span.
        string[] foreign = ["[]", "7", "\"text\"", "{}{}", """{"Turn":3}""", """{"Coins":{"Someday":1}}""", """{"Left":"soon"}"""];
        // From one character up to all but the last. The empty text is not among them.
        var torn = Enumerable.Range(1, WalletText.Length - 1).Select(length => WalletText[..length]);

        Assert.All(torn.Concat(foreign), text => Assert.ThrowsAny<JsonException>(() => ProfileJson.Read<Wallet>(text)));
    }

    /// <summary>
    /// "Nose" and "Lefs" are one letter off. The right key wins whether it comes before or after,
    /// and also when it holds null. In the last row an object is no time span, so Left stays zero,
    /// and the Note inside another object is not taken.
    /// </summary>
    [Theory]
    [InlineData("""{"Nose":"wrong","Note":"right","Left":"00:00:07"}""", "right", 7)]
    [InlineData("""{"Note":"right","Nose":"wrong","Left":"00:00:07"}""", "right", 7)]
    [InlineData("""{"Note":null,"Nose":"wrong","Lefs":"00:00:07"}""", null, 7)]
    [InlineData("""{"Nose":"saved","Lefs":{"Left":1},"Other":{"Note":"elsewhere"}}""", "saved", 0)]
    public void One_wrong_byte_in_a_key_costs_nothing_and_a_like_key_never_takes_the_place_of_the_right_one(
        string text, string? note, int seconds)
    {
        var wallet = ProfileJson.Read<Wallet>(text)!;
        // The empty object behind it must keep its defaults and inherit nothing from the one
        // before.
        var purse = ProfileJson.Read<List<Purse>>($"[{text},{{}}]")!;

        Assert.Equal((note, TimeSpan.FromSeconds(seconds)), (wallet.Note, wallet.Left));
        Assert.Equal([(note, wallet.Left), (null, default)], purse.Select(one => (one.Note, one.Left)));
    }

    [Fact]
    public void A_compact_text_holds_fields_only_and_none_that_is_missing()
    {
        var boss = new Boss { Phases = null, Place = new(1, 0.1f, 1e20f), Day = DayOfWeek.Friday };

        // The class's own fields come before the inherited one and the enum is a number. Data and
        // Phases are null and therefore missing, and Derived is a property.
        Assert.Equal("""{"Place":{"x":1,"y":0.1,"z":1E+20},"Day":5,"Health":1}""", CompactJson.Write(boss));
        Assert.Null(CompactJson.Read<Boss>(""));
        Assert.All(["[]", "{"], text => Assert.ThrowsAny<JsonException>(() => CompactJson.Read<Boss>(text)));
    }

    [Fact]
    public void Texts_nest_and_a_list_replaces_the_one_of_the_constructor()
    {
        // Holds what a text easily loses: infinity, and a string that looks like a date and must
        // not be turned into one.
        string inner = CompactJson.Write(new Boss { Health = float.PositiveInfinity, Data = "2026-03-04T11:00:00Z", Place = Vector3.Up });

        var outer = CompactJson.Read<Boss>(CompactJson.Write(new Boss { Data = inner, Phases = [1, 2] }))!;
        var nested = CompactJson.Read<Boss>(outer.Data)!;

        // The list is [1, 2] and not [9, 1, 2].
        Assert.Equal([1, 2], outer.Phases);
        Assert.Equal((float.PositiveInfinity, "2026-03-04T11:00:00Z", Vector3.Up), (nested.Health, nested.Data, nested.Place));
        // An unknown key is skipped with its whole content, and a missing one leaves the default.
        Assert.Equal(1, CompactJson.Read<Boss>("""{"Unknown":{"a":[]}}""")!.Health);
    }
}
