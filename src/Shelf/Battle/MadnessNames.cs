/*
 * Lets callers read the modifiers and the reward multiplier from the manager itself.
 */
namespace Game;

public static class MadnessNames
{
    extension(MadnessManager madness)
    {
        public IReadOnlyList<MadnessModifierData> AllModifiers => madness.Config.AllModifiers;
        public float RewardMultiplier => MadnessExtensions.RewardMultiplier;
    }
}
