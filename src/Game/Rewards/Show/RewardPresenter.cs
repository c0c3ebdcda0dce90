namespace Game;

/// <summary>Gives the player several rewards and makes something of it: cards on a stage, then everything flies into his purse.</summary>
public sealed class RewardPresenter(RewardService rewards, MUI ui, Linker scene)
{
    /// <summary>Seconds for the last numbers to run to their end and be read.</summary>
    const double Savour = .8;

    readonly AsyncLock _stage = new();

    /// <summary>
    /// From this call on, the rewards are the player's, whatever happens. Ends when he has seen them all.
    /// </summary>
    /// <param name="title">A key, or the text itself.</param>
    /// <param name="endsLevel">The player moves on afterwards, and isn't shown the old road once more.</param>
    public Task Show(string title, IReadOnlyList<Reward> given, string? sourceType = null, bool endsLevel = false)
    {
        rewards.Promise(given);
        return ShowPromised(title, given, sourceType, endsLevel);
    }

    /// <summary>The same for rewards that were promised before.</summary>
    public async Task ShowPromised(string title, IReadOnlyList<Reward> given, string? sourceType = null, bool endsLevel = false)
    {
        using var turn = await _stage.Enter(scene.Token);
        // The show before may still be fading out.
        await ui.GetWindow<RewardsScreen>().WaitClosed(scene.Token);
        var screen = ui.ShowModeledWindowByFade<RewardsScreen, RewardsScreenModel>(new(title, given, endsLevel));
        await Flow.Race(scene.Token, screen.WaitTap, screen.WaitClosed);
        if (screen.IsOpened.CurrentValue)
            screen.Collect();
        // Chests and the like take the screen for themselves.
        var flying = given.Where(reward => reward.CanBeAppliedSimultaneously).ToArray();
        await rewards.ApplyRewardsSimultaneously(flying, i => screen.GetStartPoint(flying[i]), addToCache: false, sourceType: sourceType);
        if (screen.IsOpened.CurrentValue)
        {
            await Wait.UnscaledSeconds(Savour, scene.Token);
            if (endsLevel)
                screen.Clear();
            else
                screen.CloseByFade();
        }
        await rewards.ApplyRewardsSimultaneously([.. given.Where(reward => !reward.CanBeAppliedSimultaneously)], _ => null,
            addToCache: false, sourceType: sourceType);
    }
}
