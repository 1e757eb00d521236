namespace Content;

/// <summary>Lights up whatever holds a reward that can be claimed now.</summary>
public sealed class RewardFocusView : Component
{
    public SceneObject ClaimFlag = null!;

    public void SetActiveClaimFlag(bool isActive) => ClaimFlag.Active = isActive;
}
