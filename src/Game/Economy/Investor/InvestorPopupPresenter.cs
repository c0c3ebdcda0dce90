namespace Game;

/// <summary>Opens the popups in which investors make their offers.</summary>
sealed class InvestorPopupPresenter(MUI ui) : IInvestorPopup, ICurrencyInvestorPopup
{
    public Task<bool> ShowAsync(InvestorPopupModel offer, CancellationToken token) =>
        ui.ShowModeledWindowByFade<InvestorPopup, InvestorPopupModel>(offer).WaitForAnswer(token);

    public Task<bool> ShowAsync(LevelEventInvestorPopupModel offer, CancellationToken token) =>
        ui.ShowModeledWindowByFade<LevelEventCurrencyInvestorPopup, LevelEventInvestorPopupModel>(offer).WaitForAnswer(token);
}
