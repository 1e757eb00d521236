using ActionKit;
using Game;

namespace Content;

/// <summary>For as long as its state lasts, the enemy neither bites nor stands in anybody's way. It can still be shot.</summary>
sealed class IntangibleAction : CharacterAction
{
    public override void OnEnterState()
    {
        Character.Require<DisableContact>().DisableContacts();
        Character.Controller!.KeepsApart = false;
    }

    public override void OnExitState()
    {
        Character.Require<DisableContact>().ReenableContacts();
        Character.Controller!.KeepsApart = true;
    }
}
