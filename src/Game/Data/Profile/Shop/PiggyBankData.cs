namespace Game;

/// <summary>One piggy bank: what is in it, and until when it is on offer.</summary>
public sealed class PiggyBankData
{
    public bool IsActive;
    public long Amount;
    [EndsWait(hours: 7)] public DateTime ExpiredTime;

    public void UpdateBankTime(double hoursValue) => (IsActive, ExpiredTime) = (true, Clock.Utc.AddHours(hoursValue));

    /// <summary>Takes an expired bank off offer.</summary>
    public bool IsBankActive() => IsActive &= Clock.Utc < ExpiredTime;
}
