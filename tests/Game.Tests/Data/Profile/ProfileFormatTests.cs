/*
 * Holds the JSON of the saved models to the golden files, whose names also serve as the list of
 * models for the theories. StartWith puts a text in the place of a model's file, restarts the game
 * and returns the controller that has read it. The tests then compare what is written back, or cut
 * gaps into the text and call the controller's public methods by reflection to see that none
 * fails.
 */
using System.Reflection;
using System.Text;
using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;

namespace Game.Tests;

/// <summary>The golden files are what players have on their disks. They were written by hand: never make them from the code.</summary>
public sealed partial class ProfileFormatTests : ProfileTest
{
    static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "Data", "Profile", "Golden");

    public static TheoryData<string> Models => [.. Names];

    static IEnumerable<string> Names => Directory.GetFiles(Folder).Select(path => Path.GetFileNameWithoutExtension(path));

    [Fact]
    public void Every_model_has_a_controller_and_a_golden_file()
    {
        // Both sides are sorted because neither reflection nor a folder listing promises an order.
        // A new model fails here until it has a controller and a golden file, and the number below
        // has to be changed with it.
        var models = typeof(Model).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Model))).Select(type => type.Name).Order();

        Assert.Equal(models, Names.Order());
        Assert.Equal(models, Profile.Controllers.Select(ModelOf).Order());
        Assert.Equal(35, Profile.Controllers.Count);
    }

    [Theory, MemberData(nameof(Models))]
    public void A_golden_file_is_read_and_written_back_byte_for_byte(string model)
    {
        var controller = StartWith(model, Golden(model));
        // Without the old file, the bytes compared below can only come from the save. The model
        // must be marked as dirty, since an unchanged one is not written.
        File.Delete(PathOf(model));

        ((dynamic)controller).MarkAsDirty();
        Profile.Save();

        // Decoding the raw bytes keeps a byte order mark as a character, whereas File.ReadAllText
        // would drop it and hide the difference.
        Assert.Equal(Golden(model), Encoding.UTF8.GetString(File.ReadAllBytes(PathOf(model))));
    }

    [Theory, MemberData(nameof(Models))]
    public void A_file_with_keys_missing_or_null_gives_a_controller_that_works(string model)
    {
        foreach (string json in WithGaps(Golden(model)))
        {
            var controller = StartWith(model, json);
            AddManager(new EscortModeManager());
            AddManager(new CoinUnitManager { Config = new() { CoinUnitsByLocations = [100] } });

            // The exception is caught here so that the message can show the very text that caused
            // it.
            var error = Record.Exception(() => CallEverything(controller));

            Assert.True(error is null, $"{json}\n{error}");
        }
    }

    [Fact]
    public void Empty_files_still_leave_a_land_an_escort_mission_and_a_lottery_to_play()
    {
        // Each call restarts the game but leaves the earlier files in place, so after the last one
        // all models have been read from an empty object.
        foreach (string model in Names) StartWith(model, "{}");

        Assert.Equal(1, Controller<LandsModelController>().LandsCount);
        Assert.Equal(1, Controller<EscortModeProgressionModelController>().DataCount);
        Assert.Equal(new bool[10], Controller<LotteryModelController>().GetSlotStates());
        Assert.Equal(1, Controller<RobotsModelController>().GetGlobalLevel());
        Assert.Equal(Clock.Utc, Controller<AutoModeModelController>().LastRewardTime);
    }

    /// <summary>
    /// Takes the model from the generic base class, so a controller must derive directly from
    /// ModelController of its model.
    /// </summary>
    static string ModelOf(IModelController controller) => controller.GetType().BaseType!.GenericTypeArguments[0].Name;

    static string PathOf(string model) => Path.Combine(PathHelper.ModelsFolder, $"ZElvoGames.PlayerProfile.Models.{model}");

    /// <summary>A local time is written with the offset of the machine, so it gets that of the one on which the test runs.</summary>
    static string Golden(string model) => LocalTime().Replace(
        File.ReadAllText(Path.Combine(Folder, $"{model}.json")).TrimEnd(),
        time => $"{time.Groups[1]}{DateTime.Parse(time.Groups[1].Value):zzz}");

    /// <summary>
    /// Group 1 is the time without its offset: on a machine two hours ahead, T10:00:00+00:00
    /// becomes T10:00:00+02:00. Times that end in Z or have fractions of a second do not match and
    /// stay as they are.
    /// </summary>
    [GeneratedRegex(@"([\d-]+T[\d:]+)\+00:00")]
    private static partial Regex LocalTime();

    /// <summary>No key at all; then each key left out in turn, and each record and list null in turn.</summary>
    static IEnumerable<string> WithGaps(string json)
    {
        yield return "{}";
        // Descendants also reaches the keys of nested records and of records in lists.
        foreach (var key in JObject.Parse(json).Descendants().OfType<JProperty>())
        {
            yield return Changed(key, copy => copy.Parent!.Remove());

            // A period's metadata is a plain value, for which null is damage.
            if (key.Value is JContainer && !key.Path.StartsWith("MissionsMetadata.", StringComparison.Ordinal))
                yield return Changed(key, copy => copy.Replace(JValue.CreateNull()));
        }
    }

    /// <summary>
    /// Works on a clone, so that each text has just one gap. The path of a key leads to its value,
    /// which is why the caller removes the value's parent to drop the key.
    /// </summary>
    static string Changed(JProperty key, Action<JToken> change)
    {
        var root = key.Root.DeepClone();
        change(root.SelectToken(key.Path)!);
        return root.ToString();
    }

    /// <summary>Each getter and operation that takes only plain values. Records that it hands out must be there.</summary>
    static void CallEverything(IModelController controller)
    {
        var nullability = new NullabilityInfoContext();
        // Accessors of properties are methods too, so getters and setters are called as well. All
        // calls go to the same controller, and each meets the state that the ones before it left.
        foreach (var method in controller.GetType().GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
        {
            object?[] arguments = [.. method.GetParameters().Select(parameter => Sample(parameter.ParameterType))];
            // A null among the samples marks a parameter that is no plain value, and the method is
            // passed over.
            if (arguments.Contains(null) || method.Name == nameof(MissionsModelController.GetMetadata)) continue;
            object? result = method.Invoke(controller, arguments);
            // Goes by the nullable annotation: a method that may return null by its signature is
            // free to do so.
            if (method.ReturnType != typeof(void) && nullability.Create(method.ReturnParameter).ReadState == NullabilityState.NotNull)
                Assert.NotNull(result);
        }
    }

    /// <summary>
    /// Gives "text", 1, or the default of another value type, such as false. Other classes give
    /// null, and so do nullable value types, because creating one of them yields null.
    /// </summary>
    static object? Sample(Type type) =>
        type == typeof(string) ? "text" : type == typeof(int) ? 1 : type.IsValueType ? Activator.CreateInstance(type) : null;

    IModelController StartWith(string model, string json)
    {
        Directory.CreateDirectory(PathHelper.ModelsFolder);
        File.WriteAllText(PathOf(model), json);
        KillAndRestart();
        // A file taken for damaged would be replaced by something else, and the tests would then
        // pass without having read the given text.
        Assert.True(PlayerProfile.LoadIncidents.All(incident => incident.ModelName != model), $"Taken for damaged: {json}");
        return Profile.Controllers.Single(controller => ModelOf(controller) == model);
    }
}
