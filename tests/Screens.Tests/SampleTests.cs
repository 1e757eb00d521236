/*
 * Runs the same three checks over the samples of one area, and each area has a small subclass so
 * that the test runner finds them. Visit opens a sample, inspects it in two window sizes, walks it
 * with the keys and then tries Escape, gathering faults as text instead of stopping at the first.
 * SampleListTests checks the list itself: that popups, screens and areas are covered and that
 * names differ.
 */
using static Harness.SampleVisit;

namespace Screens.Tests;

/// <summary>Opens each sample of an area in both languages, and turns the window round while it stands.</summary>
public abstract class SampleTests<TArea> where TArea : SampleArea, new()
{
    [Fact]
    public void Every_sample_can_be_read_worked_and_left() => Assert.All(new TArea().Samples, sample =>
    {
        // The two languages take the window sizes in opposite order, so a sample is opened in both
        // shapes and resized in both directions. Faults of both visits are reported together.
        List<string> faults = [.. Visit(sample, English, [Wide, Upright]), .. Visit(sample, Russian, [Upright, Wide])];
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    });

    [Fact]
    public void Every_price_is_what_is_taken_and_what_cannot_be_undone_asks_first()
    {
        // One trial serves all samples of the area. Comparing the joined faults as text puts them
        // into the failure message.
        var trial = new PriceTrial();
        Assert.All(new TArea().Samples, sample => Assert.Equal("", string.Join('\n', trial.FaultsOf(sample))));
    }

    [Fact]
    public void A_page_follows_what_changes_beneath_it() => Assert.All(new TArea().Samples, sample =>
    {
        var faults = PageChanges.FaultsOf(sample);
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    });

    /// <summary>
    /// Returns what is wrong as lines of text, empty when nothing is. The order matters: Escape
    /// comes last, since it may close the sample that the other checks need.
    /// </summary>
    static List<string> Visit(Sample sample, string language, (int Width, int Height)[] windows)
    {
        using var game = new SampleVisit();
        var shown = game.Open(sample, windows[0], language);
        List<string> faults = [];
        foreach (var (width, height) in windows)
        {
            Screen.Resize(width, height);
            EngineTest.Play(0.5f, LongFrame);
            faults.AddRange(Inspection.Faults(shown).Select(fault => $"{language}, {width}x{height}: {fault}"));
        }
        // Runs once, after the loop, so the keys are tried in the last window size only.
        faults.AddRange(new KeyWalk(game.Hands).Faults().Select(fault => $"{language}: {fault}"));
        faults.AddRange(game.Lines.Select(line => line.Text).Where(text => text.Contains("has no text")));
        // Only a popup that is still standing goes on to the Escape check. A screen, or a popup
        // destroyed along the way, ends here with the faults found so far.
        if (shown is not GUIPopup { IsDestroyed: false } popup) return faults;

        game.Hands.Tap(Key.Escape);
        EngineTest.Play(3, LongFrame);
        // Wrong either way: a popup that closes though the sample says it stays, and one that
        // stays though it should close. The time played before gives the closing time to finish.
        if (popup.IsDestroyed != sample.EscapeCloses) faults.Add($"Escape {(popup.IsDestroyed ? "closes" : "does not close")} it.");
        return faults;
    }
}

/// <summary>
/// Kept out of the generic class, so that these checks run once and not again for each area.
/// </summary>
public class SampleListTests
{
    static readonly List<Sample> All = [.. SampleArea.AllSamples];

    [Fact]
    public void Every_popup_and_screen_has_a_sample()
    {
        // Except works one way: it leaves the addresses that no sample shows. A sample without a
        // popup address does no harm here.
        Assert.Empty(GamePopups.Addresses.Except(All.Select(sample => sample.PopupAddress)));
        Assert.Empty(GameScreens.Container.Screens.Keys.Except(All.Select(sample => sample.ScreenType)));
    }

    [Fact]
    public void No_two_samples_share_a_name() => Assert.Distinct(All.Select(sample => sample.Name));

    /// <summary>
    /// An area counts as covered when some type in this assembly has it as a type argument of its
    /// direct base class. A new area therefore needs its own line below, and a class between it and
    /// SampleTests would hide it.
    /// </summary>
    [Fact]
    public void Every_area_has_its_test_class() => Assert.Empty(SampleArea.All.Select(area => area.GetType())
        .Except(GetType().Assembly.GetTypes().SelectMany(type => type.BaseType?.GenericTypeArguments ?? [])));
}

// A class for each area, so that each can be run alone, or in a process of its own.
public class AlbumSampleTests : SampleTests<AlbumSamples>;
public class BattleSampleTests : SampleTests<BattleSamples>;
public class CheatSampleTests : SampleTests<CheatSamples>;
public class ChestSampleTests : SampleTests<ChestSamples>;
public class EquipmentSampleTests : SampleTests<EquipmentSamples>;
public class EventSampleTests : SampleTests<EventSamples>;
public class LandSampleTests : SampleTests<LandSamples>;
public class LobbySampleTests : SampleTests<LobbySamples>;
public class NoticeSampleTests : SampleTests<NoticeSamples>;
public class OfferSampleTests : SampleTests<OfferSamples>;
public class PassSampleTests : SampleTests<PassSamples>;
public class RewardSampleTests : SampleTests<RewardSamples>;
public class RobotSampleTests : SampleTests<RobotSamples>;
public class SettingsSampleTests : SampleTests<SettingsSamples>;
public class ShopSampleTests : SampleTests<ShopSamples>;
public class TalentSampleTests : SampleTests<TalentSamples>;
public class TutorialSampleTests : SampleTests<TutorialSamples>;
