namespace Game;

/// <summary>
/// Marks an authored string as the key of a text, so that the data test looks it up.
/// A member whose name ends in "Key" is taken for one anyway, and needs the mark only when its text has placeholders.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class TermAttribute(int placeholders = 0) : Attribute
{
    /// <summary>How many values the game fills into the text.</summary>
    public int Placeholders => placeholders;
}
