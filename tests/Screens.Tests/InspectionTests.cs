/*
 * Builds a popup with one sound label and a set of deliberate layout and text faults, and checks
 * that the inspection reports exactly those.
 */
namespace Screens.Tests;

public class InspectionTests : GameTest
{
    [Fact]
    public void It_names_each_thing_that_a_player_could_not_read_or_press()
    {
        var script = new GUIPopup();
        // The widgets after the first label carry the faults. Both buttons have the same anchor,
        // so the later one lies over the earlier.
        Objects.Build(() => Ui.Canvas("Faulty", GuiLayers.PopupOrder).Holding(Ui.Overlay(PopupType.None, Ui.Box().Stretched().Holding(
            Ui.Label("Sound").Anchored(Alignment.Top),
            Ui.Label("Far too many words for this box").Sized(80, 40),
            Ui.Label("{0} coins"),
            Ui.Label("shop.title"),
            Ui.Label("Over the edge").Pinned(Alignment.Left),
            Ui.Row(Ui.Label("Too wide").Wide(300)).Wide(100).Backed(Plates.Well()),
            Ui.Column(Ui.Label("Too high").High(100)).High(20).Backed(Plates.Well()),
            Ui.Button("yes", Theme.Green).Anchored(Alignment.Bottom),
            Ui.Button("no", Theme.Red).Anchored(Alignment.Bottom)), script)));
        Play(1);

        // Collection demands seven faults in this order, one for each line. An extra report, say
        // for the sound label or the upper button, fails the test as much as a missing one.
        Assert.Collection(Inspection.Faults(script),
            fault => Assert.Contains("box\" is squeezed", fault),
            fault => Assert.Contains("coins\" is a term or a pattern", fault),
            fault => Assert.Contains("title\" is a term or a pattern", fault),
            fault => Assert.Contains("edge\" reaches out of the window", fault),
            fault => Assert.Contains("wide\" sticks out of its plate", fault),
            fault => Assert.Contains("high\" sticks out of its plate", fault),
            fault => Assert.Contains("yes is covered by", fault));
    }
}
