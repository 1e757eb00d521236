/*
 * Checks that disabling a pointed object frees its id: the second keeps 2, and the third gets 1
 * again instead of 3.
 */
namespace Screens.Tests;

public class PointerIdTests : ProfileTest
{
    [Fact]
    public void Pointer_ids_are_used_again()
    {
        var pointers = AddManager(new PointersManager());
        var (first, second) = (Pointed(), Pointed());
        first.Enabled = false;
        var third = Pointed();
        Assert.Equal((2, 1), (second.Id, third.Id));
        Assert.Equal([second, third], pointers.PointedObjects);

        static PointedObject Pointed() => Objects.New("Boss").Add(new PointedObject());
    }
}
