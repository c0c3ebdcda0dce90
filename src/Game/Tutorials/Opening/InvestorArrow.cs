using R3;

namespace Game;

/// <summary>Shows the first investor by the road with an arrow, for as long as he waits there.</summary>
sealed class InvestorArrow(SInvestor investor, InvestorFigure figure, GameStats stats, MUI ui, Signpost signpost, Linker level)
{
    public async Task Watch()
    {
        if (stats.LevelNumber > 0 || PrefsManager.GetBool(PrefKeys.InvestorTutorEnded) || PrefsManager.GetBool(PrefKeys.FirstInvestorShown))
            return;
        await investor.State.Where(state => state == InvestorState.Present).FirstAsync(level.Token);
        PrefsManager.SetBool(PrefKeys.InvestorTutorEnded, true);
        using (signpost.PointAt(() => ui.OpenedWindows is [GameScreen] ? figure.Pin : null))
            await investor.State.Where(state => state != InvestorState.Present).FirstAsync(level.Token);
    }
}
