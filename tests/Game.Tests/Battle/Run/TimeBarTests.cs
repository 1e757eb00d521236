/*
 * Builds a timeline with a spider and a boss and checks which of them the time bar marks, and
 * where.
 */
namespace Game.Tests;

public class TimeBarTests : TimelineTest
{
    [Fact]
    public void Only_the_bosses_of_a_timeline_are_marked_on_the_time_bar()
    {
        Begin(Wave(
            new(5, 10, ConcreteEnemyType.Spider, new BurstSpawnData()),
            new(30, 31, ConcreteEnemyType.SpiderLord, new BossSpawnData())));
        var bar = Objects.New<UiRect>("Bar").UiRect;
        bar.Width = 400;
        var marks = bar.Object.Add(new TimeBarInitializer { IconRoot = bar, BossIcon = Objects.New<UiRect>("Mark", bar.Object) });

        EntryPointExtensions.InitializeTimeBar(marks, Context, levelTime: 60);

        // The boss comes at 30 of 60 seconds, so its mark stands at 30 / 60 * 400 = 200.
        Assert.Equal(200, Assert.Single(bar.Object.Children).UiRect.AnchoredPosition.X);
    }
}
