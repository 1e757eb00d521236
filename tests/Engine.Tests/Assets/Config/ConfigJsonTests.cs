/*
 * Reads JSON into one set of sample types and compares the objects, or the error message, with
 * what is expected. Mech has a field for the kinds of value the reader knows, and its defaults
 * show what an absent field leaves alone. The later tests cover lists whose steps build on one
 * another, and records that are named by address and so come out of the asset catalogue instead of
 * the text.
 */
using System.Runtime.Serialization;

namespace Engine.Tests;

public class ConfigJsonTests : EngineTest
{
    /// <summary>
    /// The values are Tin 0, Steel 1 and Gold 7, with a gap that makes 3 invalid. JSON spells Steel
    /// as "Iron", while error messages list it as Steel.
    /// </summary>
    public enum Metal { Tin, [EnumMember(Value = "Iron")] Steel, Gold = 7 }

    public interface IMount;

    public sealed class Cannon : IMount
    {
        public required float Damage { get; init; }
    }

    public sealed record Shield(int Plates, Metal Metal = Metal.Steel) : IMount;

    public sealed class Mech
    {
        public string Name = "unnamed";
        public int Level = 1;
        public Metal Metal;
        public Colour Paint;
        public LayerSet Hits;
        public TimeSpan Repair;
        public Vector3 Muzzle;
        public AssetRef<Template> Wreck;
        public Curve? Speed;
        public Gradient? Glow;
        /// <summary>
        /// The default is not empty, so a reader that added to the list instead of replacing it
        /// would leave a Shield with 9 plates in the results.
        /// </summary>
        public List<IMount> Mounts = [new Shield(9)];
        public Dictionary<Metal, int[]> Prices = [];
        public Mech? Upgrade;
        /// <summary>
        /// Stepwise makes an element start from the values of the one before it, not from the
        /// defaults of Mech.
        /// </summary>
        [Stepwise] public List<Mech> Marks = [];
    }

    [Fact]
    public void Every_kind_of_value_is_read_and_what_is_absent_keeps_its_default()
    {
        // The text mixes in what a strict parser refuses or a lenient one spoils: comments before,
        // within and after, trailing commas, a name that looks like a date and must stay text, and
        // a "kind" that comes after another field.
        var mech = ConfigJson.Read<Mech>("""
            // A comment above
            {
              "Name": "2026-01-01T00:00:00", "Metal": "Gold", "Paint": "#FF000080", "Hits": ["Default", 13], /* within */
              "Repair": "1.02:00:00", "Muzzle": { "y": 0.1, "z": 2 }, "Wreck": "wrecks/mech",
              "Speed": [[0, 0], [2, 10]], "Glow": ["#000000", "#FFFFFF"],
              "Mounts": [{ "kind": "Cannon", "Damage": 3 }, { "Plates": 2, "kind": "Shield" }],
              "Prices": { "Gold": [5, 6], "1": [] },
              "Upgrade": { "Metal": "Iron", "Muzzle": [1, 2, 3], "Speed": { "Keys": [{ "Time": 1, "Value": 4 }] } },
            } // and below
            """, "mech.json");

        Assert.Equal(("2026-01-01T00:00:00", 1, Metal.Gold, "wrecks/mech"), (mech.Name, mech.Level, mech.Metal, mech.Wreck.Address));
        // Alpha 80 is hexadecimal, so 128 of 255. Layer "Default" is bit 0 and 13 is bit 13: 1 +
        // 8192 = 8193. One day and two hours make 26 hours.
        Assert.Equal((new Colour(1, 0, 0, 128 / 255f), 8193, TimeSpan.FromHours(26)), (mech.Paint, mech.Hits.Bits, mech.Repair));
        // A vector may be an object, where the absent x stays 0, or a list of all three numbers.
        Assert.Equal((new Vector3(0, 0.1f, 2), new Vector3(1, 2, 3)), (mech.Muzzle, mech.Upgrade!.Muzzle));
        Assert.Equal(Metal.Steel, mech.Upgrade.Metal);
        // Speed runs straight from 0 to 10 in 2 seconds, so 0.5 gives 2.5. The curve of the
        // upgrade has a single key at time 1, and its value 4 also holds before it.
        Assert.Equal((2.5f, 4f, 0.5f), (mech.Speed!.Evaluate(0.5f), mech.Upgrade.Speed!.Evaluate(0), mech.Glow!.Evaluate(0.5f).G));
        Assert.Equal(3, Assert.IsType<Cannon>(mech.Mounts[0]).Damage);
        Assert.Equal(new Shield(2), Assert.Single(mech.Mounts[1..]));
        // A key may be a name or a number: "1" becomes Steel.
        Assert.Equal([Metal.Gold, Metal.Steel], mech.Prices.Keys);
    }

    /// <summary>
    /// Each row is one mistake and a part of its message. Some pairs show where a limit lies: layer
    /// 32 is one past the last bit of a 32-bit set, and the keys "Tin" and "0" are different texts
    /// for the same Metal, so they count as a duplicate. An empty text is malformed, whereas "null"
    /// is well-formed and fails only because the top must be an object.
    /// </summary>
    [Theory]
    [InlineData("""{ "Levle": 2 }""", "Levle: expected a field of Mech (Name, Level,")]
    [InlineData("""{ "Level": 2.5 }""", "Level: expected a whole number")]
    [InlineData("""{ "Level": 99999999999999999999 }""", "Level: expected a whole number")]
    [InlineData("""{ "Level": "2" }""", "found \"2\"")]
    [InlineData("""{ "Name": null }""", "Name: expected a text, found null")]
    [InlineData("""{ "Metal": "gold" }""", "Metal: expected a Metal (Tin, Steel, Gold)")]
    [InlineData("""{ "Metal": 3 }""", "Metal: expected a Metal")]
    [InlineData("""{ "Paint": "#F00" }""", "Paint: expected a colour")]
    [InlineData("""{ "Hits": [32] }""", "Hits: expected a list of layers")]
    [InlineData("""{ "Hits": ["Enmy"] }""", "Hits: expected a list of layers")]
    [InlineData("""{ "Repair": "90" }""", "Repair: expected a time span")]
    [InlineData("""{ "Muzzle": { "w": 1 } }""", "Muzzle: expected the numbers x, y, z")]
    [InlineData("""{ "Speed": [[1, 0], [0, 1]] }""", "Speed: expected a list of [time, value] by rising time")]
    [InlineData("""{ "Mounts": [{}] }""", "Mounts[0]: expected a \"kind\" that names one IMount (Cannon, Shield), found none")]
    [InlineData("""{ "Mounts": [{ "kind": "Mech" }] }""", "Mounts[0].kind: expected a \"kind\"")]
    [InlineData("""{ "Mounts": [{ "kind": "Cannon" }] }""", "Mounts[0]: expected the field \"Damage\" of Cannon")]
    [InlineData("""{ "Mounts": [{ "kind": "Shield" }] }""", "expected the field \"Plates\"")]
    [InlineData("""{ "Prices": { "Wood": [] } }""", "Prices.Wood: expected as key a Metal")]
    [InlineData("""{ "Prices": { "Tin": [], "0": [] } }""", "expected each key once")]
    [InlineData("""{ "Upgrade": "nowhere" }""", "Upgrade: Address \"nowhere\": expected a Mech")]
    [InlineData("""{ "Level": 1, "Level": 2 }""", "expected well-formed JSON")]
    [InlineData("""{ "Level": 1 } {}""", "expected well-formed JSON")]
    [InlineData("""{ "Level": 1""", "expected well-formed JSON")]
    [InlineData("", "expected well-formed JSON")]
    [InlineData("null", "top: expected an object (Mech)")]
    public void A_mistake_is_one_line_with_the_file_the_place_and_what_was_expected(string json, string expected)
    {
        string message = Assert.Throws<ContentException>(() => ConfigJson.Read<Mech>(json, "mech.json")).Message;

        Assert.StartsWith("mech.json", message);
        Assert.Contains(expected, message);
        Assert.DoesNotContain('\n', message);
    }

    [Fact]
    public void A_step_says_only_what_differs_from_the_one_before()
    {
        // Mounts are matched by kind from step to step. The third step names only a Cannon, so its
        // damage goes from 3 to 5 and the Shield with 4 plates stays. Only an empty list takes all
        // mounts away, as in the last step.
        const string Series = """
            { "Marks": [
              { "Name": "Fox", "Hits": [1, 2], "Mounts": [{ "kind": "Shield", "Plates": 4 }, { "kind": "Cannon", "Damage": 3 }] },
              {},
              { "Level": 2, "Hits": [3], "Mounts": [{ "kind": "Cannon", "Damage": 5 }], "Upgrade": { "Mounts": [{ "kind": "Shield", "Plates": 1 }] } },
              { "Name": "Wolf", "Upgrade": { "Level": 9, "Mounts": [{ "kind": "Cannon", "Damage": 7 }] } },
              { "Mounts": [] }
            ] }
            """;
        var marks = ConfigJson.Read<Mech>(Series, "mech.json").Marks;

        // The third number is the layer set: layers 1 and 2 give 2 + 4 = 6, layer 3 gives 8.
        // Layers are replaced as a whole, unlike mounts.
        Assert.Equal(["Fox 1 6 4/3", "Fox 1 6 4/3", "Fox 2 8 4/5", "Wolf 2 8 4/5", "Wolf 2 8 "],
            marks.Select(mark => $"{mark.Name} {mark.Level} {mark.Hits.Bits} {Mounts(mark)}"));
        // Nested objects are carried on in the same way: the fourth step adds a Cannon to the
        // upgrade it took over, and the fifth inherits both mounts.
        Assert.Equal(["1", "1/7", "1/7"], marks[2..].Select(mark => Mounts(mark.Upgrade!)));
        // An inherited mount is a copy, so changing one step cannot alter another.
        Assert.NotSame(marks[0].Mounts[0], marks[1].Mounts[0]);

        // The text holds a single 9, the Level inside the fourth step. Quoting it makes a mistake
        // whose line and path can be foretold.
        string message = Assert.Throws<ContentException>(() => ConfigJson.Read<Mech>(Series.Replace("9", "\"9\""), "mech.json")).Message;
        Assert.StartsWith("mech.json, line 5, Marks[3].Upgrade.Level:", message);

        static string Mounts(Mech mech) => string.Join('/', mech.Mounts.Select(mount => mount is Cannon gun ? gun.Damage : ((Shield)mount).Plates));
    }

    [Fact]
    public void A_record_named_by_its_address_is_shared_and_a_circle_is_an_error()
    {
        Assets.Catalogue.AddConfig<Mech>("big", "big.json", _ => "{}");
        Assets.Catalogue.AddConfig<Mech>("small", "small.json", _ => """{ "Upgrade": "big" }""");
        Assets.Catalogue.AddConfig<Mech>("loop", "loop.json", _ => """{ "Upgrade": "loop" }""");

        // Both ways must lead to one instance, so a change to "big" is seen by all who refer to
        // it.
        Assert.Same(Assets.Load<Mech>("small").Upgrade, Assets.Load<Mech>("big"));
        Assert.Contains("does not need itself", Assert.Throws<ContentException>(() => Assets.Load<Mech>("loop")).Message);
    }
}
