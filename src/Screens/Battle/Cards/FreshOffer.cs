namespace Screens;

/// <summary>Deals the cards of an offer that interrupts a fight.</summary>
public sealed class FreshOffer : Script
{
    /// <summary>How long one card takes to grow.</summary>
    const float GrowSeconds = 0.3f;

    /// <summary>From one card to the next.</summary>
    const float SecondsApart = 0.1f;

    /// <summary>Over everything that can be pressed.</summary>
    public required UiGroup Controls;

    Sequence? dealing;

    /// <param name="sizeOf">Its scale on the table, by its place; all are 1 without it.</param>
    public void Deal(IReadOnlyList<Component> cards, Func<int, float>? sizeOf = null)
    {
        Clear();
        InParents<FocusScope>()?.Interrupt();
        Controls.Interactable = true;
        dealing = Tweens.Sequence().Unscaled().BindTo(this);
        foreach (var (place, card) in cards.Index())
        {
            card.Transform.LocalScale = Vector3.Zero;
            dealing.Insert(place * SecondsApart, () => Audio.Play("sounds/whoosh"))
                .Insert(place * SecondsApart, card.Transform.TweenScale(sizeOf?.Invoke(place) ?? 1, GrowSeconds).Eased(Ease.OutBack));
        }
    }

    /// <summary>A card is taken: the others stand where they lie, and nothing more is heeded.</summary>
    public void Close()
    {
        dealing?.Complete();
        Clear();
    }

    /// <summary>The cards are taken off the table.</summary>
    public void Clear()
    {
        dealing?.Kill();
        Controls.Interactable = false;
    }
}
