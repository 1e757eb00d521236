namespace Screens;

/// <summary>
/// The order of a list of tasks: what can be claimed comes first, what is claimed last. It is found as the list opens, and from then on
/// nothing moves, or another button would slide under the pointer.
/// </summary>
sealed class TaskOrder
{
    List<string> places = [];

    /// <summary>For a list that is about to show other tasks.</summary>
    public void Forget() => places = [];

    public List<T> Sort<T>(IEnumerable<T> tasks, Func<T, string> idOf, Func<T, ClaimState> stateOf)
    {
        var sorted = tasks.OrderBy(task => places.IndexOf(idOf(task))).ThenBy(task => stateOf(task) switch
        {
            ClaimState.Ready => 0,
            ClaimState.Locked => 1,
            _ => 2,
        }).ToList();
        places = sorted.ConvertAll(task => idOf(task));
        return sorted;
    }
}
