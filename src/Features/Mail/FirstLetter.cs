using R3;

namespace Features;

/// <summary>The mailbox begins with a letter that the player has just earned, so it opens by itself. All later ones wait at the side of the screen.</summary>
sealed class FirstLetter(MailBoxController mailbox, FeatureGates gates, BaseTutorialService tutorials, QueuedEventsController queue, MUI ui, Linker level)
{
    public void OnAwake()
    {
        var gate = gates.Of("mailbox");
        if (!gate.IsOpen)
            level.Own(gate.State.Where(state => state == GateState.Open).Take(1).Subscribe(_ => Announce().Detach()));
    }

    /// <summary>If there is a scene in which the letter is found, it is read there.</summary>
    async Task Announce()
    {
        await Wait.NextFrame(level.Token);
        if (tutorials.GetTutorial<LetterTutorial>() is not { IsNotEnded: true })
            queue.AddEvent(new(Urgency.Introduction, Show));
    }

    async Task Show(CancellationToken token)
    {
        if (mailbox.First is { } letter)
            await ui.ShowModeledWindowByFade<RegularMailBoxLetterScreen, MailBoxLetter>(letter, WindowOpenSource.AutoTrigger).WaitClosed(token);
    }
}
