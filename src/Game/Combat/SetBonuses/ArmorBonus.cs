/*
 * Looks up the source's Character when the applier is made, and hands the percentage to its Armor
 * on Apply.
 */
using ActionKit;

namespace Game;

/// <summary>More armour.</summary>
public sealed class ArmorBonusData : EquipmentBonusData
{
    /// <summary>0.1 holds off another tenth of all damage.</summary>
    public float PercentageIncrease;

    public override IBonusApplier GetBonusApplier(SceneObject source) => new ArmorBonusApplier(this, source.Get<Character>());
}

public sealed class ArmorBonusApplier(ArmorBonusData data, Character? robot) : IBonusApplier
{
    public Task Apply()
    {
        // Without a live character or an Armor on it, this does nothing.
        robot.Live()?.Get<Armor>()?.UpdateArmorValue(data.PercentageIncrease);
        return Task.CompletedTask;
    }
}
