/*
 * Checks that a row with GivesWay turns faint while a loot item lies beneath it on the screen,
 * regains full alpha once the item is gone, and allocates nothing while it looks.
 */
using ActionKit;

namespace Screens.Tests;

public class GivesWayTests : EngineTest
{
    [Fact]
    public void It_is_faint_while_loot_lies_under_it_and_looks_for_it_without_garbage()
    {
        Objects.New("Camera").At(0, 20, -14).With(new Camera()).Transform.LookAt(Vector3.Zero);
        var row = Objects.New<UiRect>("Row").With(new GivesWay());
        Objects.New<UiRect>("Hud").With(new Canvas()).Holding(row);
        // Never moved, so the full alpha below shows that experience does not count as loot.
        Objects.New("Crystal").With(new ExperiencePickable());
        var loot = Objects.New("Loot").At(9, 0, 0).With(new PickableItem());
        Assert.Equal(1, AlphaSoon());

        loot.Transform.Position = Vector3.Zero;
        Assert.InRange(AlphaSoon(), 0.1f, 0.5f);
        Assert.Equal(0, Garbage.Of(() => Play(1)));

        loot.Active = false;
        Assert.Equal(1, AlphaSoon());

        float AlphaSoon()
        {
            Play(1);
            return UiGroup.AlphaOf(row);
        }
    }
}
