using Engine;
using R3;

namespace Game;

/// <summary>Shows the investor by the road with an arrow, until the player has met him.</summary>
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
