namespace Game;

/// <summary>The coins and gems that the player owns.</summary>
public sealed class CurrenciesModel : Model
{
    public long CoinsAmount;
    public long GemsAmount;
}

/// <summary>One change of a counted value; the delta is negative for a spending.</summary>
public readonly record struct ChangeableValue<T>(T NewValue, T Delta);

/// <summary>Earns and spends. Spending more than there is changes nothing; <see cref="Till"/> also tells the player.</summary>
public sealed class CurrenciesModelController : ModelController<CurrenciesModel>
{
    /// <summary>What a new player starts with.</summary>
    public const int DefaultCoinsAmount = 1200, DefaultGemsAmount = 0;

    public Signal<ChangeableValue<long>> OnCoinsAmountChanged { get; } = new();
    public Signal<ChangeableValue<long>> OnGemsAmountChanged { get; } = new();

    public long CoinsAmount => Model.CoinsAmount;
    public long GemsAmount => Model.GemsAmount;

    public void AddCoins(int amount) => Change(ref Model.CoinsAmount, amount, OnCoinsAmountChanged);
    public void SpendCoins(int amount) => Change(ref Model.CoinsAmount, -(long)amount, OnCoinsAmountChanged);
    public void AddGems(int amount) => Change(ref Model.GemsAmount, amount, OnGemsAmountChanged);
    public void SpendGems(int amount) => Change(ref Model.GemsAmount, -(long)amount, OnGemsAmountChanged);

    /// <summary>Without an event: nothing was earned.</summary>
    public void SetCoins(long amount) => Set(ref Model.CoinsAmount, Math.Max(0, amount));

    /// <inheritdoc cref="SetCoins"/>
    public void SetGems(long amount) => Set(ref Model.GemsAmount, Math.Max(0, amount));

    protected override CurrenciesModel CreateModel() => new() { CoinsAmount = DefaultCoinsAmount, GemsAmount = DefaultGemsAmount };

    void Change(ref long balance, long delta, Signal<ChangeableValue<long>> announce)
    {
        if (Overdraws(balance, delta)) return;
        balance += delta;
        MarkAsDirty();
        announce.Raise(new(balance, delta));
    }
}
