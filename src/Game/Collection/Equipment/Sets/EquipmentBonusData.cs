namespace Game;

/// <summary>What a complete set of equipment grants. The numbers are fixed.</summary>
public enum EquipmentSetBonusType { ArmorBonus = 0, FireExplosion = 1, ShockExplosion = 2, PoisonExplosion = 3, CriticalHit = 4 }

/// <summary>The numbers of one set bonus; its class decides what it does in a battle.</summary>
[Shared]
public abstract class EquipmentBonusData
{
    /// <param name="source">The robot.</param>
    public abstract IBonusApplier GetBonusApplier(SceneObject source);
}

/// <summary>Puts a set bonus into effect, once and for the whole battle.</summary>
public interface IBonusApplier
{
    Task Apply();
}

/// <summary>A bonus whose strength depends on the set. Tell it before it is applied.</summary>
public interface ISetBonusModifiable
{
    void SetModifier(float modifier);
}
