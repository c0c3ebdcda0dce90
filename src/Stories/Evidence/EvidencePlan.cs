using System.Numerics;

namespace Stories;

/// <summary>What the scenes bring to light gets to the board, and the last of them waits for it.</summary>
sealed class EvidencePlan(Evidence evidence, EvidenceButton button, MUI ui, MAudio audio) : IEvidencePlan
{
    /// <summary>Who comes with more news than that hears only the last.</summary>
    const int MostAtOnce = 2;

    public async Task ExecuteAsync(IEvidenceTutorial scene, TutorialRun run)
    {
        evidence.IsPlanDue = true;
        using var due = run.Undo(() => evidence.IsPlanDue = false);
        var board = ui.GetWindow<EvidenceBoard>();
        var guide = run.Guide(typeof(EvidenceBoard), typeof(RewardTrack));
        await Focus(run.Token);
        await guide.Lead(() => button.Round.Node, () => board.IsOpened.CurrentValue, "evidence_hint_plan");
        using (guide.Allow(board.Node))
        using (guide.Allow(ui.GetWindow<RewardTrack>().Node))
            await board.WaitClosed(run.Token);
    }

    public async Task ShowEvidenceAsync(IEvidenceTutorial scene, CancellationToken token)
    {
        if (!evidence.IsOpen)
            return;
        var file = evidence.Case;
        for (var step = Math.Max(PrefsManager.GetInt(file.Told), evidence.Found - MostAtOnce); step < evidence.Found; step++)
        {
            var found = new FoundClue(file, step);
            var popup = ui.ShowModeledWindowByFade<EvidenceFound, FoundClue>(found);
            await Wait.Until(() => popup.IsClosing || !popup.IsOpened.CurrentValue, token);
            PrefsManager.SetInt(file.Told, step + 1);
            await Keep(found.Clue, token);
        }
    }

    /// <summary>The clue's photograph flies to its board.</summary>
    async Task Keep(Clue clue, CancellationToken token)
    {
        const float size = 620, duration = .9f;
        button.Refresh();
        var photo = new Kit().Photograph(clue, size, size);
        ui.Overlay.Add(photo.At(Corner.Center, 0, 200));
        try
        {
            await Focus(token);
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

    /// <summary>A button that has just come needs a moment to find its place.</summary>
    async Task Focus(CancellationToken token)
    {
        await Wait.Frames(2, token);
        await ui.GetWindow<GameScreen>().ColumnOf(button.Type).Focus(button.Type, token);
    }
}
