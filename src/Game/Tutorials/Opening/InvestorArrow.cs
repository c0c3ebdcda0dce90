using Engine;
using R3;

namespace Game;

/// <summary>Shows the first investor by the road with an arrow, for as long as he waits there.</summary>
sealed class InvestorArrow(SInvestor investor, InvestorFigure figure, GameStats stats, MUI ui, Signpost signpost, Linker level)
{
    public async Task Watch()
    {
        if (stats.LevelNumber > 0 || PrefsManager.GetInt(PrefKeys.InvestorTutorEnded) > 0 || PrefsManager.GetInt(PrefKeys.FirstInvestorShown) > 0)
            return;
        await investor.State.Where(state => state == InvestorState.Present).FirstAsync(level.Token);
        PrefsManager.SetInt(PrefKeys.InvestorTutorEnded, 1);
        using (signpost.PointAt(() => ui.OpenedWindows is [GameScreen] ? figure.Pin : null))
            await investor.State.Where(state => state != InvestorState.Present).FirstAsync(level.Token);
    }
}
