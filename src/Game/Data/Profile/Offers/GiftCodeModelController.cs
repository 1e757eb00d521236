namespace Game;

/// <summary>Lets each code be used once, however it is typed. Which codes exist is the caller's business.</summary>
public sealed class GiftCodeModelController : ModelController<GiftCodeModel>
{
    public bool TryUseCode(string code)
    {
        code = code.Trim().ToUpperInvariant();
        if (Model.Data.UsedCodes.Contains(code)) return false;
        Model.Data.UsedCodes.Add(code);
        MarkAsDirty();
        return true;
    }
}
