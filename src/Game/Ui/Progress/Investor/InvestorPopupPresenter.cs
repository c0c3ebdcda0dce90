namespace Game;

/// <summary>Lets the investor speak with the player.</summary>
sealed class InvestorPopupPresenter(MUI ui) : IInvestorPopup
{
    public async Task<bool> ShowAsync(InvestorPopupModel offer, CancellationToken token)
    {
        var popup = ui.ShowModeledWindowByFade<InvestorPopup, InvestorPopupModel>(offer);
        await popup.WaitClosed(token);
        return popup.IsEarned;
    }
}
