/*
 * Checks that switching contacts and moving damage between touch areas can be repeated without
 * harm.
 */
using ActionKit;

namespace Game.Tests;

public class TouchSwitchTests : EffectsTest
{
    [Fact]
    public void Switching_twice_and_living_twice_lose_nothing()
    {
        var (source, target) = (Objects.New("Flask").Add<TouchDamage>(), Objects.New("Puddle").Add<TouchDamage>());
        var contact = source.Object.Add(new DisableContact { TargetArea = source });
        contact.DisableContacts();
        // The second call finds the contacts already off and must not remember None as the state
        // to restore.
        contact.DisableContacts();
        Assert.Equal(ContactKinds.None, source.Contacts);
        contact.ReenableContacts();
        contact.ReenableContacts();
        Assert.Equal(ContactKinds.All, source.Contacts);

        var transfer = source.Object.Add(new TransferDamageArea { Source = source, Target = target });
        transfer.TransferDamage();
        source.SetDamage(25);
        transfer.TransferDamage();
        // The source is at 0 by now, and this transfer must not overwrite the 25 that the target
        // received.
        transfer.TransferDamage();
        Assert.Equal((0, 25, true), (source.MaxDamage, target.MinDamage, target.Repeats));
    }
}
