using System.Reflection;
using System.Runtime.CompilerServices;
using Game;

namespace Harness;

/// <summary>
/// Finds what a save can leave out: a model that has changed since it was last marked dirty. That it is dirty still, for another change,
/// saves it only by luck.
/// </summary>
static class UnmarkedChange
{
    const int Context = 60;
    const BindingFlags Hidden = BindingFlags.Instance | BindingFlags.NonPublic;

    /// <summary>How often each model has been marked, and what it held in the frame after the last time.</summary>
    static readonly ConditionalWeakTable<IModelController, Tuple<int, string>> seen = [];

    static bool HasStarted => ServiceLocator.TryGetManager(out ApplicationManager? game) && game.CurrentGameState != GameState.None;

    /// <summary>Belongs before every frame of a test; a tool spares itself that.</summary>
    public static void Watch()
    {
        if (!HasStarted) return;
        foreach (var controller in PlayerProfile.AllControllers)
        {
            int marks = (int)controller.GetType().BaseType!.GetField("marks", Hidden)!.GetValue(controller)!;
            if (seen.TryGetValue(controller, out var known) && known.Item1 == marks) continue;
            // A tool comes here long after the mark, when only the file still tells what was saved.
            bool isFresh = marks > 0 && (controller.IsDirty || !Tool.IsRunning);
            seen.AddOrUpdate(controller, new(marks, isFresh ? Write(controller) : Stored(controller)));
        }
    }

    /// <returns>The first difference; none if all is saved or waits to be.</returns>
    public static string? Find()
    {
        if (!HasStarted) return null;
        Watch();

        // A bank that has run out notes it only for this session: its time tells the next one.
        return PlayerProfile.AllControllers.Where(controller => controller is not PiggyBankModelController)
            .Select(Compare).FirstOrDefault(found => found is not null);
    }

    static string? Compare(IModelController controller)
    {
        string now = Write(controller);
        if (!seen.TryGetValue(controller, out var known) || known.Item2 == now) return null;
        string marked = known.Item2;
        int start = Math.Max(0, marked.Zip(now).TakeWhile(pair => pair.First == pair.Second).Count() - Context);
        return $"{controller.Name} is not marked as changed: \"{Excerpt(marked)}\" is now \"{Excerpt(now)}\".";

        string Excerpt(string json) => json[Math.Min(start, json.Length)..Math.Min(start + 2 * Context, json.Length)];
    }

    static string Write(IModelController controller) =>
        ProfileJson.Write(controller.GetType().BaseType!.GetProperty("Model", Hidden)!.GetValue(controller));

    /// <summary>What its file holds, in today's layout; an earlier version may have had another.</summary>
    static string Stored(IModelController controller)
    {
        var type = controller.GetType().BaseType!;
        string path = PathHelper.ModelSavePath(type.GenericTypeArguments[0]);
        return Files.Exists(path)
            ? ProfileJson.Write(type.GetMethod("Read", Hidden)!.Invoke(controller, [Files.ReadAll(path)]))
            : Write(controller);
    }
}
