/*
 * Checks that the battle camera begins at its usual distance and has taken the wide one half a
 * second after the window becomes 1600 by 900.
 */
using Content;

namespace Game.Tests;

public class OrientationTests : BattleTest
{
    [Fact]
    public void The_camera_follows_the_windows_shape()
    {
        var framing = Objects.First<CameraOrientationSwitcher>()!.Require<Framing>();
        Assert.Equal(BattleCamera.Distance, framing.Distance);
        Screen.Resize(1600, 900);
        Play(0.5f);
        Assert.Equal(BattleCamera.WideDistance, framing.Distance);
    }
}
