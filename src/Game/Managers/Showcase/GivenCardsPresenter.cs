namespace Game;

/// <summary>Shows given cards over whatever gave them, one reward after the other.</summary>
sealed class GivenCardsPresenter(MUI ui) : IGivenCardsScreen
{
    readonly AsyncLock _stage = new();

    public async Task Show(IReadOnlyList<ManagerCardGivenAdditionalData> cards, CancellationToken token)
    {
        using var turn = await _stage.Enter(token);
        await ui.ShowModeledWindowByFade<ManagerGivenCardsScreen, ManagerCardGivenScreenModel>(new(cards)).WaitClosed(token);
    }
}
