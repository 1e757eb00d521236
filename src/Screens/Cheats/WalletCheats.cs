namespace Screens;

/// <summary>Adds coins, or takes them for a negative number.</summary>
public sealed class CoinsCheatAdder : NumberCheat
{
    public void Add() => WithNumber(PlayerProfile.GetModelController<CurrenciesModelController>().AddCoins);
}

/// <summary>Adds gems, or takes them for a negative number.</summary>
public sealed class GemCheatAdder : NumberCheat
{
    public void Add() => WithNumber(PlayerProfile.GetModelController<CurrenciesModelController>().AddGems);
}

/// <summary>Adds trophies, or takes them for a negative number.</summary>
public sealed class TrophyCheatAdder : NumberCheat
{
    public void Add() => WithNumber(count =>
    {
        var road = PlayerProfile.GetModelController<PathToFameModelController>();
        if (count >= 0) Prizes.Give(new Prize.Trophies(count));
        else if (road.TrophyCount + count >= 0) road.SetTrophies(road.TrophyCount + count);
    });
}
