namespace Screens;

/// <summary>Explains that the cards of a battle are drawn anew each time.</summary>
public sealed class RogneLikeInfoPopup : NoticePopup;
