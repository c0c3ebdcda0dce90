using System.Numerics;

namespace Stories;

/// <summary>Shows what scenes have brought to light, and lets a state's last scene wait until the player carries out the plan.</summary>
sealed class EvidencePlan(EvidenceDesk desk, MAudio audio) : IEvidencePlan
{
    /// <summary>A player with more new clues than this is only shown the latest.</summary>
    const int MostAtOnce = 2;

    public async Task ExecuteAsync(IEvidenceTutorial scene, TutorialRun run)
    {
        var board = desk.Board;
        desk.Evidence.IsPlanDue = true;
        using var due = run.Undo(() => desk.Evidence.IsPlanDue = false);
        var guide = run.Guide(board.GetType(), typeof(ClueCabinet));
        await guide.LeadAside(desk.Button.Type, () => board.IsOpened.CurrentValue,
            desk.Evidence.Case.State == StateName.Nevada ? "evidence_hint_plan" : "evidence_hint_plan_later");
        using (guide.Allow(board.Node))
        using (guide.Allow(desk.Track.Node))
            await board.WaitClosed(run.Token);
        // In Nevada, what the plan leads to is on the board by now, and isn't news after the scene.
        desk.Evidence.Told = desk.Evidence.Found;
    }

    public Task ShowEvidenceAsync(IEvidenceTutorial scene, CancellationToken token) => ShowNews(token);

    /// <summary>Shows clues that the player hasn't seen yet. If he leaves meanwhile, he finds them on the board.</summary>
    public async Task ShowNews(CancellationToken token)
    {
        var evidence = desk.Evidence;
        if (!evidence.IsOpen)
            return;
        for (var step = Math.Max(evidence.Told, evidence.Found - MostAtOnce); step < evidence.Found; step++)
        {
            var found = new FoundClue(evidence.Case, step);
            evidence.Told = step + 1;
            var popup = desk.Ui.ShowModeledWindowByFade<EvidenceFound, FoundClue>(found);
            await Wait.Until(() => popup.IsClosing || !popup.IsOpened.CurrentValue, token);
            await Keep(found.Clue, token);
        }
    }

    /// <summary>The clue's photograph flies to the evidence button.</summary>
    async Task Keep(Clue clue, CancellationToken token)
    {
        const float size = 620, duration = .9f;
        var button = desk.Button;
        button.Refresh();
        var photo = new Kit().Photograph(clue, size, size);
        desk.Ui.Overlay.Add(photo.At(Corner.Center, 0, 200));
        try
        {
            await desk.Focus(token);
            var (start, target) = (photo.Transform.Position, button.Round.Transform);
            await new Sequence(photo).Unscaled()
                .Join(Tween.Between(0, 1, duration, way => photo.Transform.Position = Vector3.Lerp(start, target.Position, way)).Ease(Ease.InBack))
                .Join(photo.ScaleTo(.18f, duration).Ease(Ease.InCubic)).Wait(token);
        }
        finally
        {
            photo.Node.Destroy();
        }
        audio.Play(Effects.Collect);
        _ = button.Round.PunchScale(.3f, .5f, 4).Unscaled().Link(button.Round.Node);
    }
}
