using R3;

namespace Events;

/// <summary>The player has tokens for his first turn: where they go, and what comes of it.</summary>
sealed class MachineLesson(BaseTutorialService tutorials, MachineDoor door, MachineButton button, MRemoteConfig remote, MUI ui)
    : QueuedTutorial(tutorials, MachineKeys.LessonEnded, Urgency.EventLesson)
{
    /// <summary>False: whoever is new is led through quest, pass and machine in one go.</summary>
    const string LeavesTime = "level_event_ftue_rework";

    protected override bool IsNews => remote.GetBooleanValue(LeavesTime);

    bool CanPlay => door.Machine is { } machine && machine.Tokens.CurrentAmount >= machine.Price;

    MachineScreen? Page => ui.Open<MachineScreen>();

    public override void Subscribe() =>
        Disposable.Add(door.Machine?.Tokens.Balance.Where(_ => CanPlay).Take(1).Subscribe(_ => CreateEvent()) ?? R3.Disposable.Empty);

    protected override async Task Play(CancellationToken token)
    {
        // He may have played by himself while the lesson waited.
        var hasPlayed = door.Machine?.Progress is { Stage: > 1 } or { Done: > 0 };
        if (hasPlayed)
            End();
        if (hasPlayed || !CanPlay)
            return;
        var guide = Run.Guide(typeof(MachineScreen), typeof(GlobalUpgradeOpenScreen));
        await guide.Lead(() => button.Button?.Node, () => Page is not null, "machine_lesson_open");
        // Who is there has found it, whatever happens now.
        End();
        var played = door.Machine!.Turns;
        await guide.Lead(() => Page?.PlayButton.Node, () => door.Machine.Turns > played || Page is null || !CanPlay, "machine_lesson_play");
    }
}

/// <summary>Apart from the machines themselves, for games without lessons.</summary>
sealed class MachineLessonModule : ITutorialModule
{
    public void EventLevel(ScopeBuilder services) => services.Tutorial<MachineLesson>(TutorialOrder.EventMachine);
}
