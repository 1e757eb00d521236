/*
 * Sells levels to the player: a touch starts a routine that waits, then moves points from
 * CrystalManager's store into this building, payment by payment, until the price is met and
 * Upgrade runs. Subclasses set MaxLevel and PointsForUpgrade, and override Upgrade to apply what
 * the new level brings. Points that are already paid stay when the player leaves, since only
 * Upgrade resets them.
 */
using System.Collections;
using ActionKit;

namespace Game;

/// <summary>Takes points from a player who stands in its trigger. With the whole price it rises one level.</summary>
public class Building : Script
{
    public FeedbackPlayer? StartFeedback, StartConsumingFeedback, StopConsumingFeedback, UpgradeFeedback;

    /// <inheritdoc cref="BuildingData.TimeBeforeConsuming"/>
    public float TimeBeforeConsuming, TimeBetweenUpdate;

    /// <inheritdoc cref="BuildingData.ConsumePoints"/>
    public int ConsumePoints;

    Character? payer;
    Routine? consuming;

    /// <summary>From 0.</summary>
    public int CurrentLevel { get; private set; }

    public int MaxLevel { get; protected set; }

    /// <summary>The price of the next level.</summary>
    public int PointsForUpgrade { get; protected set; }

    /// <summary>Paid towards that so far.</summary>
    public int Points { get; private set; }

    /// <summary>
    /// Without a live manager it is 0, so Consume ends before it takes anything.
    /// </summary>
    static int StoredPoints => CrystalManager.Instance.Live()?.StoredPoints ?? 0;

    public virtual void Initialize(BuildingData data) =>
        (TimeBeforeConsuming, TimeBetweenUpdate, ConsumePoints) = (data.TimeBeforeConsuming, data.TimeBetweenUpdate, data.ConsumePoints);

    /// <summary>
    /// Overrides call this first, because they look up their level by the CurrentLevel that it
    /// raises.
    /// </summary>
    public virtual void Upgrade()
    {
        Points = 0;
        CurrentLevel++;
    }

    public virtual void UpdateMaxLevel(int maxLevel) => MaxLevel = maxLevel;

    protected override void OnStarted() => StartFeedback?.Play();

    protected override void OnTouchBegin(Collider other)
    {
        // MaxLevel is 0 until a subclass or the base sets it, so a building that is not set up
        // takes nothing.
        if (other.Get<Character>() is not { Kind: CharacterKind.Player } player || CurrentLevel >= MaxLevel) return;
        payer = player;
        Stop(consuming);
        consuming = Run(Consume(player));
    }

    protected override void OnTouchEnd(Collider other)
    {
        if (payer is null || other.Get<Character>() != payer) return;
        payer = null;
        Stop(consuming);
        StopConsumingFeedback?.Play();
    }

    IEnumerator Consume(Character player)
    {
        if (StoredPoints <= 0) yield break;
        StartConsumingFeedback?.Play();
        yield return Wait.Seconds(TimeBeforeConsuming);

        // The trigger does not hear of a player who dies in it.
        while (StoredPoints > 0 && !player.IsDead)
        {
            // The store cannot be overdrawn: with 3 points stored and ConsumePoints at 5, it pays
            // 3.
            int spent = Math.Min(ConsumePoints, StoredPoints);
            // CrystalManager hears this and lowers its store, which the loop's condition then
            // reads again.
            LevelBus.Raise(new SpendPointsEvent(spent));
            Points += spent;
            if (Points >= PointsForUpgrade)
            {
                Upgrade();
                UpgradeFeedback?.Play();
                // One stay buys one level at most; the next needs a new touch.
                yield break;
            }
            yield return Wait.Seconds(TimeBetweenUpdate);
        }
    }
}
