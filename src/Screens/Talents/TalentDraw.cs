namespace Screens;

/// <summary>Draws among some talents. The more levels one has still to go, the likelier it is.</summary>
/// <param name="below">Gives a random whole number from zero to below its argument.</param>
sealed class TalentDraw(IReadOnlyList<TalentType> candidates, Func<int, int> below, string owner)
{
    public TalentType GetWeightedRandomTalent()
    {
        if (candidates.Count == 0)
        {
            CustomDebug.LogError($"[{owner}] There is no talent to draw.");
            return TalentType.RobotDamage;
        }
        int[] weights = [.. candidates.Select(WeightOf)];
        return candidates[Weighted.IndexAt(weights, below(weights.Sum()))];
    }

    /// <summary>Refills each column. It begins with the talent it last showed, and ends with its result.</summary>
    public void FillColumns(IReadOnlyList<List<TalentType>> columns, int length)
    {
        HashSet<TalentType> results = [];
        foreach (var (position, column) in columns.Index())
        {
            if (column.Count == 0) column.Add(GetWeightedRandomTalent());
            column.RemoveRange(0, column.Count - 1);
            while (column.Count < length)
            {
                var next = GetWeightedRandomTalent();
                column.Add(next == column[^1] && candidates.Count > 1 ? GetWeightedRandomTalent() : next);
            }
            if (!results.Add(column[^1]) && position < candidates.Count) column[^1] = DrawUnused(results);
        }
    }

    static int WeightOf(TalentType talent)
    {
        var talents = ServiceLocator.GetManager<TalentsManager>();
        return Math.Max(1, talents.GetTalentData(talent).LevelsCount - talents.GetTalentLevel(talent));
    }

    TalentType DrawUnused(HashSet<TalentType> results)
    {
        for (int tries = 0; tries <= 2 * candidates.Count; tries++)
        {
            var talent = GetWeightedRandomTalent();
            if (results.Add(talent)) return talent;
        }
        return candidates.First(talent => !results.Contains(talent));
    }
}
