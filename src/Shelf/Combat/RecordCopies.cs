/*
 * Gives several types a Clone that hands the instance to Copier.Copy. The result has the type the
 * caller held, so code that knows only an interface can copy a behaviour, change the copy and pass
 * it on without a cast or the concrete class.
 */
namespace Game;

/// <summary>Copies of what a card or a weapon is authored with, to be scaled without touching the original.</summary>
public static class RecordCopies
{
    extension(IDamageDealer dealer)
    {
        // A Clone method declared on the type itself would take precedence over this extension.
        public IDamageDealer Clone() => Copier.Copy(dealer);
    }

    extension(IDamageSpotBehaviour behaviour)
    {
        public IDamageSpotBehaviour Clone() => Copier.Copy(behaviour);
    }

    extension(ISpawnerBehaviour placement)
    {
        public ISpawnerBehaviour Clone() => Copier.Copy(placement);
    }

    extension(IContinuesSpawnerBehaviour movement)
    {
        public IContinuesSpawnerBehaviour Clone() => Copier.Copy(movement);
    }

    extension(IAbilityPerformerModule module)
    {
        public IAbilityPerformerModule Clone() => Copier.Copy(module);
    }

    extension(CharacterData ally)
    {
        public CharacterData Clone() => Copier.Copy(ally);
    }

    extension(SpinningWeaponData blades)
    {
        public SpinningWeaponData Clone() => Copier.Copy(blades);
    }
}
