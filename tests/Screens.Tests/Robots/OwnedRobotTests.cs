/*
 * Opens sample pages for a player who owns all the robots and reads their labels: a gift must then
 * speak of cards for a robot, and must not announce a new one.
 */
using static Harness.SampleVisit;

namespace Screens.Tests;

public class OwnedRobotTests
{
    [Theory]
    [InlineData("new-level-robot-owned", "Spectre +162")]
    [InlineData("trophy-road-later", "Robot cards")]
    [InlineData("seven-days-gifts-card", "One of her cards")]
    [InlineData("seven-days-gifts-card",
        "A gift for each day, and finished tasks open the next day early. Earn 600 points before the week ends.")]
    public void A_gift_names_the_cards_of_a_robot_that_the_player_has_already(string sample, string cards)
    {
        // Single fails if the name matches no sample or several, so a renamed sample cannot pass
        // unnoticed.
        using var visit = new SampleVisit();
        var page = visit.Open(SampleArea.Find(sample).Single().Given(_ =>
        {
            foreach (var robot in Enum.GetValues<RobotNameType>()) VehicleManager.Robots.UnlockRobot(robot);
        }), Wide, English);
        var texts = page.AllInChildren<Label>().ConvertAll(label => label.Text);
        Assert.Contains(cards, texts);
        Assert.DoesNotContain(Texts.Translate(PrizeTile.NewRobotTerm), texts);
    }
}
