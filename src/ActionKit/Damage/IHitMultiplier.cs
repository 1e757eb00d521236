namespace ActionKit;

/// <summary>Is asked at each hit what to multiply its damage by.</summary>
public interface IHitMultiplier
{
    float GetMultiplier(Health health);
}
