namespace Screens;

/// <summary>The words of a <see cref="Countdown"/> to the end of an offer.</summary>
public static class ResetsIn
{
    const string Term = "Resets In:";

    public static string Write(TimeSpan left) => Write(Term, left);

    public static string Write(string term, TimeSpan left) =>
        $"{Texts.Translate(term)} {(int)left.TotalHours:D2}:{left.Minutes:D2}:{left.Seconds:D2}";
}
