using ActionKit;

namespace Game;

/// <summary>Makes a damage area harmless for a while.</summary>
public sealed class DisableContact : Script
{
    public TouchDamage TargetArea = null!;

    ContactKinds? stored;

    public void DisableContacts()
    {
        stored ??= TargetArea.Contacts;
        TargetArea.Contacts = ContactKinds.None;
    }

    public void ReenableContacts()
    {
        TargetArea.Contacts = stored ?? TargetArea.Contacts;
        stored = null;
    }

    // One that dies meanwhile must not come out of its pool harmless.
    protected override void OnDeactivated() => ReenableContacts();
}
