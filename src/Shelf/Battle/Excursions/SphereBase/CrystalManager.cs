using ActionKit;

namespace Game;

/// <summary>Counts the points that are collected in a battle and spent on its buildings.</summary>
public sealed class CrystalManager : KitSingleton<CrystalManager>, IBusListener<PointsEvent>, IBusListener<SpendPointsEvent>
{
    public Label? CoinsCounter;

    public int StoredPoints { get; private set; }

    public void OnBusEvent(PointsEvent e) => Change(e.Points);
    public void OnBusEvent(SpendPointsEvent e) => Change(-e.SpentPoints);

    protected override void OnActivated()
    {
        LevelBus.Add<PointsEvent>(this);
        LevelBus.Add<SpendPointsEvent>(this);
    }

    protected override void OnDeactivated()
    {
        LevelBus.Remove<PointsEvent>(this);
        LevelBus.Remove<SpendPointsEvent>(this);
    }

    void Change(int by)
    {
        StoredPoints += by;
        CoinsCounter?.SetNumber(StoredPoints);
    }
}

/// <summary>A building has taken points.</summary>
public readonly record struct SpendPointsEvent(int SpentPoints);
