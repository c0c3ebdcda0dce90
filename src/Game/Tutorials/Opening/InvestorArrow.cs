using Engine;
using R3;

namespace Game;

/// <summary>Until the player has met the investor, an arrow shows him the man by the road.</summary>
sealed class InvestorArrow(SInvestor investor, InvestorFigure figure, MUI ui, Signpost signpost, Linker level)
{
    public async Task Watch()
    {
        if (PrefsManager.GetInt(PrefKeys.FirstInvestorShown) > 0)
            return;
        using (signpost.PointAt(() => ui.OpenedWindows is [GameScreen] ? figure.Pin : null))
            await investor.State.Where(state => state == InvestorState.Offering).FirstAsync(level.Token);
    }
}
