/*
 * Changes the player's coins, gems and trophies by a typed number. Coins and gems hand the signed
 * number straight to the wallet. Trophies go two ways: a gain is given as a prize, and a loss is
 * written to the trophy road.
 */
using static Screens.CheatScreenPopup;

namespace Screens;

/// <summary>Adds coins, or takes them for a negative number.</summary>
public sealed class CoinsCheatAdder : NumberCheat
{
    internal static SceneObject Build()
    {
        var cheat = new CoinsCheatAdder();
        var add = Command("coins", "add").Calls<CoinsCheatAdder>(it => it.Add());
        return Section("coins", Line(cheat.Number("coins"), add)).With(cheat);
    }

    void Add() => WithNumber(Till.Wallet.AddCoins);
}

/// <summary>Adds gems, or takes them for a negative number.</summary>
public sealed class GemCheatAdder : NumberCheat
{
    internal static SceneObject Build()
    {
        var cheat = new GemCheatAdder();
        var add = Command("gems", "add").Calls<GemCheatAdder>(it => it.Add());
        return Section("gems", Line(cheat.Number("gems"), add)).With(cheat);
    }

    void Add() => WithNumber(Till.Wallet.AddGems);
}

/// <summary>Adds trophies, or takes them for a negative number.</summary>
public sealed class TrophyCheatAdder : NumberCheat
{
    internal static SceneObject Build()
    {
        var cheat = new TrophyCheatAdder();
        var add = Command("trophies", "add").Calls<TrophyCheatAdder>(it => it.Add());
        return Section("trophies", Line(cheat.Number("trophies"), add)).With(cheat);
    }

    void Add() => WithNumber(count =>
    {
        var road = TrophyManager.Road;
        // A loss greater than the count is dropped whole, not cut to zero: with 30 trophies, -20
        // leaves 10, while -40 would give -10 and changes nothing.
        if (count >= 0) Prizes.Give(new Prize.Trophies(count));
        else if (road.TrophyCount + count >= 0) road.SetTrophies(road.TrophyCount + count);
    });
}
