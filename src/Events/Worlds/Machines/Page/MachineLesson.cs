using R3;

namespace Events;

/// <summary>Leads a player who has tokens for a first turn to the machine, and to its button.</summary>
sealed class MachineLesson(BaseTutorialService tutorials, MachineDoor door, MachineButton button, MRemoteConfig remote, MUI ui)
    : QueuedTutorial(tutorials, MachineKeys.LessonEnded, Urgency.EventLesson)
{
    /// <summary>If this remote value is false, new players are led through quest, pass and machine in one go, without this lesson.</summary>
    const string LeavesTime = "level_event_ftue_rework";

    protected override bool IsNews => remote.GetBooleanValue(LeavesTime);

    bool CanPlay => door.Machine is { } machine && machine.Tokens.CurrentAmount >= machine.Price;

    MachineScreen? Page => ui.Open<MachineScreen>();

    public override void Subscribe() =>
        Disposable.Add(door.Machine?.Tokens.Balance.Where(_ => CanPlay).Take(1).Subscribe(_ => CreateEvent()) ?? R3.Disposable.Empty);

    protected override async Task Play(CancellationToken token)
    {
        // The player may have played without help while the lesson waited.
        var hasPlayed = door.Machine?.Progress is { Stage: > 1 } or { Done: > 0 };
        if (hasPlayed)
            End();
        if (hasPlayed || !CanPlay)
            return;
        var guide = Run.Guide(typeof(MachineScreen), typeof(GlobalUpgradeOpenScreen));
        await guide.Lead(() => button.Button?.Node, () => Page is not null, "machine_lesson_open");
        // A player who has found the machine needn't be shown it again, even if the rest is broken off.
        End();
        var played = door.Machine!.Turns;
        // Reels don't give what they show before they turn.
        var hint = door.Machine is SuctionMachine ? "machine_lesson_play" : "machine_rules_reels";
        await guide.Lead(() => Page?.PlayButton.Node, () => door.Machine.Turns > played || Page is null || !CanPlay, hint, () => Page?.Sight);
    }
}

/// <summary>The lesson has a module of its own, since games without lessons leave it out.</summary>
sealed class MachineLessonModule : ITutorialModule
{
    public void EventLevel(ScopeBuilder services) => services.Tutorial<MachineLesson>(TutorialOrder.EventMachine);
}
