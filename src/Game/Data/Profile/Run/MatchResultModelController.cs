namespace Game;

/// <summary>Carries the outcome of a battle into the lobby.</summary>
public sealed class MatchResultModelController : ModelController<MatchResultModel>
{
    public bool HasResultData => Model.ResultData is not null;

    protected override bool MayRollBack => HasResultData;

    public ResultData? GetResultData() => Model.ResultData;

    public void SetResultData(ResultData? result)
    {
        Model.ResultData = result;
        MarkAsDirty();
    }

    public void ClearResultData() => SetResultData(null);
}
