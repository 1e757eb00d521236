using ActionKit;

namespace Game;

/// <summary>A skill's button that presses itself whenever it is charged, and charges as fast as the robot's cards do.</summary>
public sealed class AutoUseDraggableButton : BaseDraggableButton
{
    CharacterCardsContainer? cards;
    float initialRefill;

    /// <summary>It begins empty.</summary>
    public void Initialize(Character character, Cooldown cooldown, AssetRef<Sprite> knobSprite, CancellationToken cancellation)
    {
        (cards, initialRefill) = (character.Get<CharacterCardsContainer>(), cooldown.Refill);
        Bind(knobSprite, new() { Consumption = cooldown.Consumption, Refill = cooldown.Refill }, cancellation);
        Cooldown!.Start();
    }

    public override void CustomUpdate(float deltaTime)
    {
        Cooldown?.Refill = initialRefill * (cards?.AbilitiesReloadModifier ?? 1);
        base.CustomUpdate(deltaTime);
        OnPointerDown();
    }
}
