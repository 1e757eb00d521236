namespace Screens;

/// <summary>One level of a pass, with a cell for each track. It grants nothing: it tells its popup what was pressed.</summary>
public abstract class PassElement : Component
{
    /// <summary>By track, the free one first.</summary>
    public PassCell[] Cells = [];

    public Label LevelText = null!;

    /// <summary>Lights the number of a level that is reached.</summary>
    public SceneObject ReachedMark = null!;

    protected void ShowLevel(int level, bool isReached) => (LevelText.Text, ReachedMark.Active) = ($"{level}", isReached);

    protected void Press<TPopup>(int track, Action<TPopup> claim) where TPopup : PassPopup
    {
        if (InParents<TPopup>() is not { IsHidden: false } popup) return;
        if (Cells[track].State == PassElementState.PayWalled) popup.OnShowPassOffer();
        if (Cells[track].State != PassElementState.Available) return;
        claim(popup);
        UIEffectManager.PlayClickDefaultButtonEffects();
        Audio.Play(Cells[track].Claim.TakeSound);
    }
}
