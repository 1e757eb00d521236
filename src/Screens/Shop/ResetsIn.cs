namespace Screens;

/// <summary>The words of a <see cref="Countdown"/> to the end of an offer.</summary>
public static class ResetsIn
{
    const string Term = "Resets In:";

    public static string Write(TimeSpan left) =>
        $"{Texts.Translate(Term)} {(int)left.TotalHours:D2}:{left.Minutes:D2}:{left.Seconds:D2}";
}
