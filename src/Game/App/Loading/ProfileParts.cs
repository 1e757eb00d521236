namespace Game;

/// <summary>What the profile's files hold, as the player knows it.</summary>
static class ProfileParts
{
    /// <summary>The terms of their names, the dearest first, and the models of each.</summary>
    static readonly (string Term, string[] Models)[] Parts =
    [
        ("lost.money", [nameof(CurrenciesModel), nameof(PiggyBankModel)]),
        ("lost.lands", [nameof(LandsModel), nameof(LandChestsModel)]),
        ("lost.robots", [nameof(RobotsModel)]),
        ("lost.gear", [nameof(EquipmentModel)]),
        ("lost.talents", [nameof(TalentsModel)]),
        ("lost.level", [nameof(PathToFameModel)]),
        ("lost.keys", [nameof(PlayerStorageModel)]),
        ("lost.album", [nameof(BestiaryEnemyKillsModel), nameof(AbilitiesUsageModel)]),
        ("lost.escort", [nameof(EscortModeProgressionModel), nameof(CompletedEscortModeGoalsModel), nameof(EscortPassModel)]),
        ("lost.missions", [nameof(MissionsModel), nameof(IslandPassModel)]),
        ("lost.battle", [nameof(LoadedLevelModel), nameof(MatchResultModel)]),
        ("lost.settings", [nameof(Preferences), nameof(PlayerSettingsModel)]),
    ];

    /// <param name="models">Those that no name fits are small things, and have one together.</param>
    public static IEnumerable<string> NamesOf(IReadOnlyCollection<string> models)
    {
        var terms = Parts.Where(part => part.Models.Intersect(models).Any()).Select(part => part.Term);
        bool areAllNamed = models.All(model => Parts.Any(part => part.Models.Contains(model)));
        return terms.Concat(areAllNamed ? [] : ["lost.others"]).Select(Texts.Translate);
    }
}
