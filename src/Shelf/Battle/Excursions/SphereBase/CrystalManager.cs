using ActionKit;

namespace Game;

/// <summary>Counts the points that are collected in a battle and spent on its buildings.</summary>
public sealed class CrystalManager : KitSingleton<CrystalManager>, IBusListener<PointsEvent>, IBusListener<SpendPointsEvent>
{
    public Label? CoinsCounter;

    public int StoredPoints { get; private set; }

    public void OnBusEvent(PointsEvent e) => Change(e.Points);
    public void OnBusEvent(SpendPointsEvent e) => Change(-e.SpentPoints);

    protected override void OnActivated() => this.ListenToBus();

    void Change(int by)
    {
        StoredPoints += by;
        CoinsCounter?.SetNumber(StoredPoints);
    }
}

/// <summary>A building has taken points.</summary>
public readonly record struct SpendPointsEvent(int SpentPoints);
