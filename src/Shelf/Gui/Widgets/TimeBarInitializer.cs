namespace Game;

/// <summary>Marks on a time bar when the bosses come.</summary>
public sealed class TimeBarInitializer : Component
{
    public UiRect IconRoot = null!;

    /// <summary>The first mark, anchored at the bar's left end; the others are copies of it.</summary>
    public SceneObject BossIcon = null!;

    public void Initialize(IReadOnlyList<float>? bossTimes, float endTime)
    {
        if (bossTimes is not { Count: > 0 })
        {
            Objects.Destroy(BossIcon);
            return;
        }
        foreach (var (i, time) in bossTimes.Index())
        {
            var mark = (i == 0 ? BossIcon : Objects.Copy(BossIcon, IconRoot.Object)).UiRect;
            mark.AnchoredPosition = mark.AnchoredPosition with { X = IconRoot.Width * Maths.InverseLerp(0, endTime, time) };
        }
    }
}

public static class TimeBarExtensions
{
    extension(EntryPointExtensions)
    {
        public static void InitializeTimeBar(TimeBarInitializer timeBar, EnemySpawnContext context, float levelTime) =>
            timeBar.Initialize([.. context.AllSpawnElements.OfType<BossSpawnElement>().Select(boss => boss.StartTime)], levelTime);
    }
}
