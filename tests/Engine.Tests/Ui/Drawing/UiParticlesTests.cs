/*
 * Checks what a burst of particles reports and where it lands. The constructor gathers the signals
 * in one string, "o" for each arrival and "!" for the end of the flight, so a test can check
 * number and order together.
 */
using SkiaSharp;
using static Engine.Tests.Flat;

namespace Engine.Tests;

public sealed class UiParticlesTests : EngineTest
{
    readonly UiParticles coins = Canvas().Put(new UiParticles { Sprite = Sprite.White, Colour = Red });
    string heard = "";

    public UiParticlesTests()
    {
        coins.OneArrived.Add(() => heard += "o");
        coins.AllArrived.Add(() => heard += "!");
    }

    [Theory]
    [InlineData(3, true, "ooo!")]
    [InlineData(3, false, "ooo!")]
    [InlineData(0, true, "!")]
    public void A_flight_always_reports_its_end(int count, bool active, string expected)
    {
        (Clock.Scale, coins.BurstCount) = (0, count);
        coins.Play();
        coins.Object.Active = active;
        // Not even an empty burst may report at once. The end comes in a later frame, though the
        // clock stands still or the object is hidden.
        Assert.Empty(heard);
        Play(3);
        Assert.Equal(expected, heard);
    }

    [Fact]
    public void Stopping_brings_it_in_but_clearing_and_destroying_end_it_in_silence()
    {
        coins.BurstCount = 2;
        coins.Play();
        coins.Stop();
        // No frame has passed: Stop itself brings both particles in and reports the end.
        Assert.Equal("oo!", heard);

        coins.Play();
        coins.Clear();
        coins.Play();
        Step(5);
        Objects.Destroy(coins.Object);
        Play(3);
        Assert.Equal("oo!", heard);
    }

    [Fact]
    public void They_land_on_their_target()
    {
        coins.Target = Canvas().Put(new UiGroup()).Object.At(300, 700).UiRect;
        coins.Play();
        PlayUntil(() => heard.Length > 0);
        Step(2);
        // Particles need not land exactly on the middle, so red at either of two points near the
        // target will do.
        Assert.Contains(SKColors.Red, new[] { Seen(300, 700), Seen(280, 660) });
    }
}
