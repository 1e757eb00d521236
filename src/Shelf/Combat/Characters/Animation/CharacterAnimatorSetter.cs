using ActionKit;

namespace Game;

/// <summary>Hands every revived character that asks for it the animator parameters of its kind.</summary>
public sealed class CharacterAnimatorSetter : Script, IBusListener<LifeEvent>
{
    /// <summary>Unset, the one on its object.</summary>
    public CharacterAnimationDictionary? Dictionary;

    public void OnBusEvent(LifeEvent e)
    {
        if (e is { Kind: LifeEventKind.Revive, Health.Character: { ExternalAnimatorSet: true, Animator: { } animator } character }
            && character.Get<AnimatorKeyContainer>() is { } key)
        {
            character.AnimatorParameters = (Dictionary ??= GetOrAdd<CharacterAnimationDictionary>()).GetAnimationParameters(animator, key);
        }
    }

    protected override void OnCreated() => LevelBus.Add(this);
    protected override void OnDestroyed() => LevelBus.Remove(this);
}
