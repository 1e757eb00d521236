using ActionKit;

namespace Game;

/// <summary>The card choices that a robot's levels bring.</summary>
public interface ICardsChoice
{
    /// <summary>
    /// What lies before the player, if anything does. Set in a battle that is continued, it comes back with the first choice.
    /// </summary>
    DealtCards? Dealt { get; set; }

    /// <summary>How many coming choices are steered, as level-up items do: to weapons.</summary>
    int ForcedChoices { get; set; }

    /// <summary>Gives the robot its default card, and listens for its level-ups.</summary>
    void Initialize(Character robot);

    void Restore();

    /// <summary>Steers one coming choice, with its rerolls.</summary>
    void SetForcedSelector(ICardsSelector? selector);
}

/// <summary>The offer of an open choice, in the run save: who leaves it and comes back is dealt no other.</summary>
public sealed class DealtCards
{
    public List<string> Ids = [];

    /// <summary>What they were dealt to replace.</summary>
    public List<string> Replaced = [];

    [Within(0, short.MaxValue)] public int RerollsUsed;
}
