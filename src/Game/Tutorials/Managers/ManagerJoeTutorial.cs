using R3;
using static Game.StationType;

namespace Game;

/// <summary>The toilet stands, and the hero says who could run it. Winning Joe and putting him in charge is left to the player.</summary>
public sealed class ManagerJoeTutorial(BaseTutorialService tutorials, LessonQuests quests, AssignLesson lesson, DialogueService dialogues)
    : ManagerTutorial(tutorials, PrefKeys.ManagerJoeTutorialEnded, isGlobal: false)
{
    const int TriggerToiletLevel = 30;

    Quest? JoesQuest => quests.FindUpgradeQuest(Toilet, TriggerToiletLevel);

    protected override int Breath => 20;

    protected override bool IsLearnt => JoesQuest is { WasRewardGot: true };

    protected override void WaitForMoment()
    {
        if (!PrefsManager.GetBool(PrefKeys.ManagerJoeIntroTutorialEnded))
            Disposable.Add(LessonQuests.Claimed(quests.FindUnlockQuest(Toilet)).Where(_ => IsNotEnded).Subscribe(_ => CreateEvent()));
        Disposable.Add(LessonQuests.Claimed(JoesQuest).Subscribe(_ =>
        {
            Report(TutorialKey.ManagerOnboardingToiletChestClaimed);
            End();
        }));
    }

    protected override async Task Play(CancellationToken token)
    {
        // Whoever keeps his finger on the button may have won Joe by now.
        if (IsLearnt)
            return;
        Report(TutorialKey.ManagerOnboardingJoeCutscene);
        var guide = Run.Guide();
        await lesson.ShowStation(Toilet, token);
        await dialogues.PlayAsync(new("manager_joe_intro",
            new DialogueLine(PlayerDialogueConfig.HeroLeft, "tut_mgr_intro_5", Mood.Worried, PlayerDialogueAnimation.Thinking),
            new DialogueLine(PlayerDialogueConfig.HeroLeft, "tut_mgr_intro_6", Mood.Happy, PlayerDialogueAnimation.PointigUp)), token);
        PrefsManager.SetBool(PrefKeys.ManagerJoeIntroTutorialEnded, true);
        await quests.Highlight(guide, JoesQuest);
    }
}
