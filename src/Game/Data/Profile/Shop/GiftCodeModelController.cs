namespace Game;

/// <summary>The gift codes that were redeemed.</summary>
public sealed class GiftCodeModel : Model
{
    public GiftCodeData Data = new();
}

/// <summary>The redeemed codes, in upper case.</summary>
public sealed class GiftCodeData
{
    public List<string> UsedCodes = [];
}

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
