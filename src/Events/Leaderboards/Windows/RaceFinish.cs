namespace Events;

/// <summary>Tells the player how a race has ended. The window that opens gives him his prize.</summary>
public sealed class RaceFinish(MUI ui, Linker level)
{
    /// <summary>Ends when he has read it.</summary>
    public async Task Show(Leaderboard board)
    {
        if (board.Results.Next is not { Prize: not null } result)
        {
            await ui.ShowWindowByFade<RacePendingPopup>().WaitClosed(level.Token);
            return;
        }
        board.Results.Tell(result, "mailbox_shown");
        await ui.ShowModeledWindowByFade<RaceResultScreen, FinishedRace>(
            new(board.Look, result.Place, result.Prize, () => board.Results.Claim(result))).WaitClosed(level.Token);
    }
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
