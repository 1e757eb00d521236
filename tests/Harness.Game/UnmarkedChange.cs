using System.Reflection;
using Game;

namespace Harness;

/// <summary>Finds what the next save would leave out: a model that differs from its file, though nobody has marked it dirty.</summary>
static class UnmarkedChange
{
    const int Context = 60;
    const BindingFlags Hidden = BindingFlags.Instance | BindingFlags.NonPublic;

    /// <returns>The first difference; none if all is saved or waits to be.</returns>
    public static string? Find()
    {
        bool hasStarted = ServiceLocator.TryGetManager(out ApplicationManager? game) && game.CurrentGameState != GameState.None;
        if (!hasStarted) return null;

        // A bank that has run out notes it only for this session: its time tells the next one.
        return PlayerProfile.AllControllers.Where(controller => !controller.IsDirty && controller is not PiggyBankModelController)
            .Select(Compare).FirstOrDefault(found => found is not null);
    }

    static string? Compare(IModelController controller)
    {
        var type = controller.GetType().BaseType!;
        object model = type.GetProperty("Model", Hidden)!.GetValue(controller)!;
        string path = PathHelper.ModelSavePath(model.GetType());
        if (!Files.Exists(path)) return null;

        // An earlier version may have laid it out in another way.
        object? stored = type.GetMethod("Read", Hidden)!.Invoke(controller, [Files.ReadAll(path)]);
        string saved = ProfileJson.Write(stored), now = ProfileJson.Write(model);
        if (saved == now) return null;
        int start = Math.Max(0, saved.Zip(now).TakeWhile(pair => pair.First == pair.Second).Count() - Context);
        return $"{model.GetType().Name} is not marked as changed: \"{Excerpt(saved)}\" is now \"{Excerpt(now)}\".";

        string Excerpt(string json) => json[Math.Min(start, json.Length)..Math.Min(start + 2 * Context, json.Length)];
    }
}
