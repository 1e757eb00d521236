namespace Screens;

/// <summary>A balance that lags behind the profile until what was won has flown into it.</summary>
public sealed class RewardCounter : Script
{
    /// <summary>Coins, gems or trophies.</summary>
    public TypeReward Type;

    public RollingNumber Number = null!;
    public UiParticles Flight = null!;
    public AssetRef<AudioClip> ArrivalSound;

    int underWay;

    long Balance => Type switch
    {
        TypeReward.Coins => PlayerProfile.GetModelController<CurrenciesModelController>().CoinsAmount,
        TypeReward.Gems => PlayerProfile.GetModelController<CurrenciesModelController>().GemsAmount,
        _ => PlayerProfile.GetModelController<PathToFameModelController>().TrophyCount,
    };

    public void ShowBalance()
    {
        Number.Writer = CountConverter.ToText;
        Number.Set(Balance);
    }

    public void CollectFrom(UiRect source)
    {
        Flight.Transform.Position = source.WorldCentre;
        underWay += Flight.BurstCount;
        Flight.Play();
    }

    protected override void OnCreated() => Flight.OneArrived.AddFixed(Receive);

    void Receive()
    {
        Number.Value += (Balance - Number.Value) / underWay--;
        Audio.Play(ArrivalSound);
    }
}
