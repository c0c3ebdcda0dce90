namespace Events;

/// <summary>Tells the player how a race has ended.</summary>
public sealed class RaceFinish(MUI ui, RewardService rewards, Linker level)
{
    /// <summary>Ends when he has read it. His prize flies to him.</summary>
    public async Task Show(Leaderboard board) => Give(await TellAsync(board)).Detach();

    /// <returns>His prize, which is promised to him, for whoever gives it.</returns>
    internal async Task<IReadOnlyList<Reward>> TellAsync(Leaderboard board)
    {
        if (board.Results.Next is not { Prize: not null } result)
        {
            await ui.ShowWindowByFade<RacePendingPopup>().WaitClosed(level.Token);
            return [];
        }
        board.Results.Tell(result, "mailbox_shown");
        var screen = ui.ShowModeledWindowByFade<RaceResultScreen, FinishedRace>(new(board.Look, result.Place, result.Prize, () => board.Results.Claim(result)));
        await screen.WaitClosed(level.Token);
        return screen.Won;
    }

    /// <summary>What was promised to him on the way here.</summary>
    internal Task Give(IReadOnlyList<Reward> promised) =>
        rewards.ApplyRewardsSimultaneously(promised, _ => ui.GetWindow<GameScreen>().Node, addToCache: false);
}

/// <summary>The race is over, and nobody knows yet who has won.</summary>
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
