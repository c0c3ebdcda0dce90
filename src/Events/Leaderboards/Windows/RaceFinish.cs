namespace Events;

/// <summary>Tells the player how a race has ended.</summary>
public sealed class RaceFinish(MUI ui, RewardService rewards, Linker level)
{
    /// <summary>Shows the result, and gives the prize once the player has closed it.</summary>
    public async Task Show(Leaderboard board) => Give(await TellAsync(board)).Detach();

    /// <returns>The prize, which is promised to the player. The caller gives it.</returns>
    internal async Task<IReadOnlyList<Reward>> TellAsync(Leaderboard board)
    {
        if (board.Results.Next is not { Prize: not null } result)
        {
            await ui.ShowWindowByFade<RacePendingPopup>().WaitClosed(level.Token);
            return [];
        }
        board.Results.Tell(result, "mailbox_shown");
        var screen = ui.ShowModeledWindowByFade<RaceResultScreen, FinishedRace>(new(board.Look, result.Place, result.Prize, () => board.Results.Claim(result)), WindowOpenSource.AutoTrigger);
        await screen.WaitClosed(level.Token);
        return screen.TakePrize();
    }

    /// <summary>Gives rewards that were promised to the player before.</summary>
    internal Task Give(IReadOnlyList<Reward> promised) =>
        rewards.ApplyRewardsSimultaneously(promised, _ => ui.GetWindow<GameScreen>().Node, addToCache: false);
}

/// <summary>Says that the race is over, and the places are still being counted.</summary>
public sealed class RacePendingPopup : Window
{
    protected override Node Build(Kit kit)
    {
        var ok = kit.Button(Look.Green, "got_it").Large();
        ok.Clicked += CloseByFade;
        return kit.PicturePopup("race_counting", HeaderLook.Blue, kit.Person(Cast.Lily, "Thinking"), kit.Tag("announce_over".Localized(), TagLook.Navy),
            kit.Paragraph("race_counting_text"), ok).ClosedByBackdrop();
    }
}
