using R3;

namespace Features;

/// <summary>
/// The second business has a worker, and he has painted a mug for everybody but the boss. A player who doesn't want to choose a name now
/// isn't asked again: he can still do it on his license, but nobody pays him for it then.
/// </summary>
sealed class NameTutorial(
    BaseTutorialService tutorials, UserProfileService profile, GameStats stats, MLevelStats level, ILevelFacts facts, QuestEvents quests, SUnpackingV1 boxes,
    DialogueService dialogues, MRemoteConfig remote, NameGift gift, MUI ui)
    : QueuedTutorial(tutorials, ProfileKeys.PlayerNameUxAsked, Urgency.Scene)
{
    static readonly PlayerDialogueConfig Worker = new(DialogueAlign.Right, DialoguePlayerType.Worker);

    bool HasColleague => facts.Stations is [_, var second, ..] && level.Stats.GetStat(second).EmployeeIndices.Count > 0;

    public override void Subscribe()
    {
        if (!remote.GetBooleanValue("player_name_ux"))
            return;
        if (stats.OverallLevelNumber > 0 || profile.IsNickChosen.CurrentValue)
            End();
        else
            Disposable.Add(quests.WorkerHired.Prepend(Unit.Default).Where(_ => HasColleague).Take(1).Subscribe(_ => MeetColleague().Detach()));
    }

    /// <summary>The worker has nothing to say before he is let out of his crate.</summary>
    async Task MeetColleague()
    {
        while (boxes.GetBoxUI(facts.Stations[1].Type) is not null)
            await boxes.OnUnpackedAsync(Run.Token);
        CreateEvent();
    }

    protected override async Task Play(CancellationToken token)
    {
        // Without a backend, there is nobody who keeps the name.
        if (!profile.IsActive || profile.IsNickChosen.CurrentValue)
            return;
        await Say("mug_greeting");
        await ui.ShowWindowByFade<NicknamePopup>(WindowOpenSource.AutoTrigger).WaitClosed(token);
        // The window also closes when the game ends, and then the player has declined nothing.
        await Wait.NextFrame(token);
        End();
        if (profile.IsNickChosen.CurrentValue)
        {
            // Behind the worker, nobody would see the gems land.
            await gift.Payment.WaitAsync(token);
            await Say("mug_named", "mug_named".Localized(profile.Nick.CurrentValue));
        }
        else
        {
            gift.Decline();
            await Say("mug_cracked");
        }

        Task Say(string key, string? text = null) => dialogues.PlayAsync(new(key, new DialogueLine(Worker, text ?? key)), token);
    }
}

/// <summary>A module of its own, so that games without lessons can leave it out.</summary>
sealed class NameLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Tutorial<NameTutorial>(TutorialOrder.PlayerNameUx);
}

sealed class Colleague : IAddsTo<DialoguePlayerType, PersonLook>
{
    public IReadOnlyDictionary<DialoguePlayerType, PersonLook> Entries { get; } =
        new Dictionary<DialoguePlayerType, PersonLook> { [DialoguePlayerType.Worker] = Crowd.Workers(Color.Hex(0x1FA098))[0] };
}
