namespace Game;

/// <summary>The frame in which the lobby shows the piggy banks.</summary>
public sealed class PiggyBankOfferPopup : NoticePopup;
