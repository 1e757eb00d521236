namespace Game;

static class Countdown
{
    /// <summary>Rounded up, and written only when it changes.</summary>
    public static void ShowSeconds(this Label label, float seconds, ref int shown)
    {
        int whole = (int)MathF.Ceiling(MathF.Max(0, seconds));
        if (whole != shown) label.Text = (shown = whole).ToString(System.Globalization.CultureInfo.InvariantCulture);
    }
}
