using Game;

namespace Content;

/// <summary>The burst of a prize that was won. Coins, gems and energy say how many they are, and fly on to their topmost counter.</summary>
public static class PrizeFlight
{
    const int MostParticles = 10;
    const float ParticleSize = 100;

    /// <summary>How high an amount rises over where it was won.</summary>
    const float AmountRise = 150;

    /// <summary>For which an amount can be read.</summary>
    const float AmountSeconds = 1.6f;

    const float AmountSize = 84;

    const string AmountName = "Gain";

    static readonly AssetRef<AudioClip> ArrivalSound = "sounds/tick";

    /// <summary>Only shows. It flies over all popups and outlasts the one that it starts from.</summary>
    /// <param name="line">Of several that start in one place, which this is: their amounts stand over each other.</param>
    /// <param name="onArrived">Does not come when the scene is left first: what waits for it must be a <see cref="PendingGrant"/>.</param>
    public static void Play(Prize? prize, Component from, Action? onArrived = null, Action? onEachArrived = null, int line = 0)
    {
        if (prize is null || !from.IsLive() || from.UiRect.Canvas?.Top is not { } canvas)
        {
            onArrived?.Invoke();
            return;
        }
        var currency = prize.Currency;
        var origin = Objects.New<UiRect>(nameof(PrizeFlight));
        origin.SetParent(canvas.Object, keepWorld: false);

        // No burst hides an amount that has begun to rise.
        if (canvas.Object.Find(AmountName) is { } amount) origin.ChildIndex = amount.ChildIndex;
        var area = from.UiRect.WorldArea;
        origin.Transform.Position = new((area.Min + area.Max) / 2, 0);

        var particles = origin.Add(new UiParticles
        {
            Size = ParticleSize,
            BurstCount = currency is null ? MostParticles : Math.Clamp(prize.Amount, 1, MostParticles),
            Target = currency is null ? null : WalletView.TopCounter(currency.Value)?.Jumper as UiRect,
        });
        string picture = prize is Prize.Keys keys
            ? Prizes.KeyPictureOf(keys.Chest)
            : currency?.ToString() ?? nameof(EarnedReward.MissionPoints);
        ServiceLocator.GetManager<SpriteManager>().SetRewardSprite(picture, 1, particles);
        if (particles.Target is not null) particles.OneArrived.Add(() => Audio.Play(ArrivalSound));
        if (onEachArrived is not null) particles.OneArrived.Add(onEachArrived);
        if (onArrived is not null) particles.AllArrived.Add(onArrived);
        particles.AllArrived.Add(() => Objects.Destroy(origin));
        particles.Play();
        if (currency is not null) ShowAmount(prize.Amount, canvas.Object, origin.Transform.Position.XY, line);
    }

    static void ShowAmount(int amount, SceneObject canvas, Vector2 place, int line)
    {
        var label = Objects.Build(
            () => Ui.Label($"+{CountConverter.ToText(amount)}", AmountSize).Named(AmountName).With(new UiGroup()), canvas);
        var start = place + new Vector2(0, line * AmountSize * 1.2f);
        Tweens.Sequence().BindTo(label).Unscaled()
            .Append(Tweens.Number(0, 1, AmountSeconds, way =>
            {
                label.Transform.Position = new(start + new Vector2(0, AmountRise * Ease.OutCubic.At(way)), 0);
                label.Require<UiGroup>().Alpha = Math.Min(1, 4 * (1 - way));
            }))
            .Call(() => Objects.Destroy(label));
    }
}
