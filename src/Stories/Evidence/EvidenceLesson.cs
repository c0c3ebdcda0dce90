using R3;

namespace Stories;

/// <summary>The player is led to Nevada's board, to the first clue with gems there, and to those gems. If he breaks off, the lesson comes again.</summary>
sealed class BoardLesson(EvidenceDesk desk, EvidencePlan plan) : QueuedTutorial(desk.Tutorials, EvidenceKeys.EvidenceTutorialEnded, Urgency.Lesson)
{
    /// <summary>The player has just seen the scene with the clue.</summary>
    protected override int Breath => 40;

    public override void Subscribe()
    {
        if (desk.Evidence.Case.State != StateName.Nevada)
            return;
        if (desk.Evidence.HasPaid)
            End();
        else
            desk.Tutorials.Queue.EventCompleted.AsUnitObservable().Prepend(Unit.Default)
                .Where(_ => desk.Evidence.IsOpen && desk.Evidence.Ready.Any()).Take(1).Subscribe(_ => CreateEvent()).AddTo(Disposable);
    }

    protected override async Task Play(CancellationToken token)
    {
        var (evidence, board, track) = (desk.Evidence, desk.Board, desk.Track);
        // The player has found the gems by himself while the lesson waited.
        if (evidence.HasPaid)
        {
            End();
            return;
        }
        await plan.ShowNews(token);
        var guide = Run.Guide(board.GetType(), typeof(ClueCabinet));
        await guide.LeadAside(desk.Button.Type, () => board.IsOpened.CurrentValue, "evidence_hint_board");
        // June is in both rooms already, and doesn't talk past herself.
        guide.Speaker = Voices.Lily;
        await guide.Expect(() => board.FirstPaying is not null);
        await guide.Lead(() => board.FirstPaying, () => track.IsOpened.CurrentValue, "evidence_hint_clue");
        await guide.Lead(() => track.FirstClaim, () => evidence.HasPaid, "evidence_hint_claim");
        End();
    }
}

/// <summary>The first time that the player opens the model of a later state, an arrow shows him a clue that pays.</summary>
sealed class MapLesson(EvidenceDesk desk) : QueuedTutorial(desk.Tutorials, EvidenceKeys.EvidenceMapTutorialEnded, Urgency.Lesson)
{
    public override void Subscribe() => PlayOn<EvidenceMap>(desk.Ui);

    protected override async Task Play(CancellationToken token)
    {
        End();
        var board = desk.Board;
        if (board.FirstPaying is not null)
            await Run.Guide(board.GetType(), typeof(ClueCabinet)).Lead(() => board.FirstPaying, () => desk.Track.IsOpened.CurrentValue, "evidence_hint_clue");
    }
}
