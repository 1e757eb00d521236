namespace Game;

/// <summary>A pass keeps at most one record for each of its steps.</summary>
static class PassRecords
{
    /// <summary>A new list with the record in the place of its step's old one, or else at the end.</summary>
    public static List<T> WithRecord<T>(this List<T> records, T record, Predicate<T> isSameStep) =>
        records.Exists(isSameStep) ? records.ConvertAll(old => isSameStep(old) ? record : old) : [.. records, record];
}
