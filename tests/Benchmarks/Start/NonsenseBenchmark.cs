namespace Benchmarks;

/// <summary>Makes each value of each save file nonsense in turn, in every way, and plays the game on the result.</summary>
sealed class NonsenseBenchmark : IBenchmark
{
    /// <summary>Entries of a list are alike, so only so many are spoilt.</summary>
    const int EntriesTried = 1;

    static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    public string Name => "nonsense";

    public void Run(Budgets budgets)
    {
        var (newcomer, veteran) = (SaveTrial.Newcomer(), SaveTrial.Veteran());

        // Every file of the veteran, and of the newcomer those with values that the veteran lacks, such as the saved battle.
        var cases = CasesOf(veteran).Concat(CasesOf(newcomer)).DistinctBy(spoilt => $"{spoilt}").ToList();
        var faults = Workers.Do(this, cases, Try).FindAll(trial => trial.Result is not null);

        foreach (var (spoilt, fault) in faults) Console.WriteLine($"{spoilt}: {fault}");
        budgets.AtMost($"of {cases.Count} files with one nonsense value, those that did harm", faults.Count, 0, "files");
    }

    static IEnumerable<Case> CasesOf(SavedFiles player) =>
        from file in player
        from kind in Nonsense.Kinds
        from place in kind.PlacesIn(file.Value)
        where place.Split('[').Skip(1).All(rest => !int.TryParse(rest.Split(']')[0], out int index) || index < EntriesTried)
        select new Case(player, file.Key, kind, place);

    static string? Try(Case spoilt)
    {
        using var watchdog = new Timer(_ => Environment.FailFast($"{spoilt}: it hangs."), null, Patience, Timeout.InfiniteTimeSpan);
        SavedFiles files = [];
        foreach (var (path, json) in spoilt.Player) files[path] = path == spoilt.File ? spoilt.Kind.Apply(json, spoilt.Place) : json;
        return SaveTrial.FaultWith(files, onlyLoss: spoilt.File);
    }

    sealed record Case(SavedFiles Player, string File, Nonsense Kind, string Place)
    {
        public override string ToString() => $"{File.Split('.')[^1]} {Place} {Kind.Name}";
    }
}
