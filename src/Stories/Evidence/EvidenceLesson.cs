using R3;

namespace Stories;

/// <summary>June leads the player to the first clue with gems, and to those gems. If he breaks off, the lesson comes again.</summary>
/// <param name="greeting">What June says about the button. Null: the arrow is enough.</param>
/// <param name="states">The states to which the lesson belongs. Their boards look alike.</param>
abstract class EvidenceLesson(EvidenceDesk desk, EvidencePlan plan, string endedKey, string? greeting, params StateName[] states)
    : QueuedTutorial(desk.Tutorials, endedKey, Urgency.Lesson)
{
    /// <summary>The player has just seen the scene with the clue.</summary>
    protected override int Breath => 40;

    /// <summary>False while the day is full enough.</summary>
    protected virtual bool HasItsDay => true;

    public override void Subscribe()
    {
        if (!states.Contains(desk.Evidence.Case.State))
            return;
        if (desk.Evidence.HasPaid)
            End();
        else
            desk.Tutorials.Queue.EventCompleted.AsUnitObservable().Prepend(Unit.Default)
                .Where(_ => HasItsDay && desk.Evidence.IsOpen && desk.Evidence.Ready.Any()).Take(1).Subscribe(_ => CreateEvent()).AddTo(Disposable);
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
        await guide.LeadAside(desk.Button.Type, () => board.IsOpened.CurrentValue, greeting);
        await guide.Expect(() => board.FirstPaying is not null);
        await guide.Lead(() => board.FirstPaying, () => track.IsOpened.CurrentValue, "evidence_hint_clue");
        await guide.Lead(() => track.FirstClaim, () => evidence.HasPaid, "evidence_hint_claim");
        End();
    }
}

/// <summary>The lesson on Nevada's board.</summary>
sealed class BoardLesson(EvidenceDesk desk, EvidencePlan plan)
    : EvidenceLesson(desk, plan, EvidenceKeys.EvidenceTutorialEnded, "evidence_hint_board", StateName.Nevada);

/// <summary>The lesson on the model of a later state. The first clue there comes with a journey, a scene and a new place, so the lesson waits for another day.</summary>
sealed class MapLesson(EvidenceDesk desk, EvidencePlan plan)
    : EvidenceLesson(desk, plan, EvidenceKeys.EvidenceMapTutorialEnded, greeting: null, StateName.Oregon, StateName.California)
{
    protected override bool IsNews => true;
    protected override bool HasItsDay => Tutorials.Pause.IsNewDay;
}
