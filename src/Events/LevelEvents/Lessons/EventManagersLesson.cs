using R3;

namespace Events;

/// <summary>When the player has found one of the two managers who work for all stations of an event, shows where they stand, and what they are good for.</summary>
sealed class EventManagersLesson(BaseTutorialService tutorials, LevelEvents events, EventManagersSign sign, ICurrentLevel current, MCamera camera, MUI ui)
    : QueuedTutorial(tutorials, LessonKeys.Managers, Urgency.EventManagersLesson)
{
    const float Zoom = .3f;

    protected override bool IsNews => true;

    public override void Subscribe() => Disposable.Add(sign.IsStaffed.Where(isStaffed => isStaffed).Take(1).Subscribe(_ => CreateEvent()));

    protected override async Task Play(CancellationToken token)
    {
        var guide = Run.Guide(typeof(LevelEventDoubleAssignManagerScreen));
        guide.Speaker = events.Here!.ForManagers;
        await guide.Settle();
        await camera.CameraMover.AnimateToT(current.Level.MainBuilding!.Middle, Zoom, .7f);
        await guide.Lead(() => sign.Button.Node, () => ui.Open<LevelEventDoubleAssignManagerScreen>() is not null, "event_managers_text");
        End();
    }
}
