namespace Screens;

/// <summary>A balance that lags behind the profile until what was won has flown into it.</summary>
public sealed class RewardCounter : Script
{
    /// <summary>Coins, gems or trophies.</summary>
    internal EarnedReward Type;

    internal RollingNumber Number = null!;

    UiParticles flight = null!;
    AssetRef<AudioClip> arrivalSound;
    int underWay;

    long Balance => Type switch
    {
        EarnedReward.Coins => Till.Wallet.CoinsAmount,
        EarnedReward.Gems => Till.Wallet.GemsAmount,
        _ => TrophyManager.Road.TrophyCount,
    };

    /// <summary>Puts the number into the row, and its flight on the layer over all.</summary>
    public static RewardCounter Add(SceneObject row, SceneObject layer, EarnedReward type, AssetRef<Sprite> icon, AssetRef<AudioClip> sound)
    {
        row.Holding(Ui.Counter(icon).As(out RollingNumber number));
        layer.Holding(Ui.Flight(icon, to: number.Object.Find("Icon")).As(out UiParticles flight));
        return number.Object.Add(new RewardCounter { Type = type, Number = number, flight = flight, arrivalSound = sound });
    }

    /// <summary>What has not flown into it yet.</summary>
    public Loot Missing => new(Type, (int)(Balance - Number.Value));

    public void ShowBalance()
    {
        Number.Writer = CountConverter.ToText;
        Number.Set(Balance);
    }

    public void CollectFrom(UiRect source)
    {
        flight.Transform.Position = source.WorldCentre;
        underWay += flight.BurstCount;
        flight.Play();
    }

    protected override void OnCreated() => flight.OneArrived.AddFixed(Receive);

    void Receive()
    {
        Number.Value += (Balance - Number.Value) / underWay--;
        Audio.Play(arrivalSound);
    }
}
