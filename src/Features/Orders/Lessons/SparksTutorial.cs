using R3;

namespace Features;

/// <summary>Sparks fly beside the first pump. June goes and finds a hatch, and then comes the quest for a crowbar. The player plays on meanwhile.</summary>
sealed class SparksTutorial(
    BaseTutorialService tutorials, OrdersActivator activator, GameStats stats, MLevelQuest quests, CellarGuide cellar, DialogueBubbleController bubbles,
    MCamera camera, MUI ui)
    : QueuedTutorial(tutorials, OrdersKeys.OrdersTutorialStartEnded, Urgency.Lesson, isGlobal: false)
{
    /// <summary>Seconds until the quest for the crowbar shows itself: June has seen what it is for.</summary>
    const float Length = 15;

    const float Zoom = .3f;

    public override void Subscribe()
    {
        if (!activator.IsActive)
            return;
        if (stats.OverallLevelNumber > 0 || activator.OrdersGate.IsOpen)
            End();
        else if (FindQuestBefore() is { } before)
        {
            quests.QuestPresenter.AddAfterQuestDelay(before.PrefsKey, Length);
            Disposable.Add(LessonQuests.Claimed(before).Subscribe(_ => CreateEvent()));
        }
    }

    protected override Task Play(CancellationToken token)
    {
        End();
        FindHatch().Detach();
        return Task.CompletedTask;
    }

    /// <summary>The quest that the one for the crowbar waits for.</summary>
    Quest? FindQuestBefore() => quests.Quests.FirstOrDefault(quest => quest.Reward.ID == RewardId.OrderRewardCrowbar) is { } crowbar
        ? quests.Quests.FirstOrDefault(quest => quest.PrefsKey == crowbar.Definition.LinkedQuest)
        : null;

    async Task FindHatch()
    {
        using var run = Tutorials.BeginRun();
        Disposable.Add(run);
        run.LockInterstitials();
        Report(TutorialKey.OrdersCutsceneStarted);
        var (hatch, token) = (cellar.Hatch, run.Token);
        camera.CameraMover.AnimateToT(hatch.Target.Position, Zoom, .7f).Detach();
        await hatch.ShowSparks(token);
        await Say("june_hatch_1");
        await Say("june_hatch_2");
        Report(TutorialKey.OrdersCrowbarQuestGiven);
        await Say("june_hatch_3");
        hatch.NeedsCrowbar = !activator.OrdersGate.IsOpen;
        await WaitForPlayer();
        await Task.WhenAll(bubbles.SayAsync(hatch.Speaker, "june_hatch_4", token), hatch.Leave(token));

        async Task Say(string line)
        {
            await WaitForPlayer();
            await bubbles.SayAsync(hatch.Speaker, line, token);
        }

        // He may have gone shopping meanwhile.
        Task WaitForPlayer() => Wait.Until(() => !ui.IsRoadLeft, token);
    }
}
