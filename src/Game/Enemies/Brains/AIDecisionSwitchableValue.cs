using ActionKit;

namespace Game;

/// <summary>Says yes and no in turn, beginning anew in each life.</summary>
public sealed class AIDecisionSwitchableValue : BrainDecision
{
    public bool StartValue;
    [Dormant] public bool StartValueIsRandom;

    bool next;

    public override bool Decide()
    {
        bool answer = next;
        next = !next;
        return answer;
    }

    protected override void OnActivated() => next = StartValueIsRandom ? Rand.Range(0, 2) == 0 : StartValue;
}
