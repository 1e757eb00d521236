namespace Game;

/// <summary>What players from before the shared robot level get once, for the levels that they had bought robot by robot.</summary>
public static class LevelCompensation
{
    public const string TitleTerm = "ui.title.updateBonus";

    const string Source = "GlobalLevelCompensation";

    static readonly DateTime Introduced = new(2025, 12, 6);

    /// <summary>Each amount is a parabola over the lands beyond the first.</summary>
    static readonly (float Linear, float Square, float Less) Coins = (1281.37f, 61.33f, 1695.22f), Gems = (44.68f, 1.37f, 117.28f);

    public static bool IsDue => !CustomPlayerPrefs.GetBool(GamePrefs.GLOBAL_LEVEL_COMPENSATION_RECEIVED)
        && (AnalyticsManager.GetFirstVersion().IsBefore(1, 7, 0) || PlayerProgress.Totals.FirstExactTime < Introduced);

    /// <returns>What is worth a popup: nothing, unless there were both coins and gems.</returns>
    public static List<Prize> Grant()
    {
        CustomPlayerPrefs.SetBool(GamePrefs.GLOBAL_LEVEL_COMPENSATION_RECEIVED, true);

        int lands = LandsManager.Model.LandsCount - 1;
        List<Prize> prizes = [new Prize.Coins(AmountOf(Coins, lands)), new Prize.Gems(AmountOf(Gems, lands))];
        Prizes.Give(prizes, Source);
        return prizes.TrueForAll(prize => prize.Amount > 0) ? prizes : [];
    }

    static int AmountOf((float Linear, float Square, float Less) curve, int lands) =>
        (int)MathF.Ceiling(lands * curve.Linear + lands * lands * curve.Square - curve.Less);
}
