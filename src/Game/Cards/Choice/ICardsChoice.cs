using ActionKit;

namespace Game;

/// <summary>The card choices that a robot's levels bring.</summary>
public interface ICardsChoice
{
    /// <summary>Gives the robot its default card, and listens for its level-ups.</summary>
    void Initialize(Character robot);

    void Restore();

    /// <summary>Steers one coming choice, with its rerolls.</summary>
    void SetForcedSelector(ICardsSelector? selector);
}
