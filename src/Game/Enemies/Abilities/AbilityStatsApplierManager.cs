namespace Game;

/// <summary>Lets one template serve every tier: it hands each record of the tier to the appliers of that name.</summary>
public sealed class AbilityStatsApplierManager : Component
{
    public List<AbilityApplier> Appliers = [];

    public void Apply(List<AbilityData> abilities)
    {
        foreach (var ability in abilities)
            foreach (var applier in Appliers)
                if (applier.Name == ability.Name) applier.Apply(ability);
    }
}
