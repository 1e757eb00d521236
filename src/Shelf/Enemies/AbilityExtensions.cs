namespace Game;

public static class AbilityExtensions
{
    extension(AbilityStatsApplierManager manager)
    {
        public List<AbilityData> GetAbilities() => manager.Appliers.ConvertAll(applier => applier.GetAbilityData());
    }
}
