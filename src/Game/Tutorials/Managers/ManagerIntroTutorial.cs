using R3;
using static Game.ManagersConfig;
using static Game.StationType;

namespace Game;

/// <summary>With two businesses there is too much to tap: Alex, the first manager, takes over the gas station.</summary>
public sealed class ManagerIntroTutorial(
    BaseTutorialService tutorials, LessonQuests quests, AssignLesson lesson, DialogueService dialogues, MManagersInventory inventory,
    RewardService rewards, ManagerOnboardingState onboarding)
    : ManagerTutorial(tutorials, PrefKeys.ManagerIntroTutorialEnded)
{
    const int TriggerCarwashLevel = 5;

    protected override bool IsLearnt => lesson.IsAssigned(AlexCardID, GasStation);

    protected override void WaitForMoment() =>
        Disposable.Add(LessonQuests.Claimed(quests.FindUpgradeQuest(CarWash, TriggerCarwashLevel)).Subscribe(_ => CreateEvent()));

    protected override void OnEnded() => onboarding.RevealSlot();

    protected override async Task Play(CancellationToken token)
    {
        Report(TutorialKey.ManagerOnboardingChapter2Start);
        Report(TutorialKey.ManagerOnboardingIntroCutscene);
        var guide = Run.Guide(AssignLesson.Windows);
        await lesson.ShowStation(GasStation, token);
        await dialogues.PlayAsync(new("tut_mgr_intro_1",
            new DialogueLine(PlayerDialogueConfig.HeroLeft, "tut_mgr_intro_1", Mood.Worried, PlayerDialogueAnimation.UsePhone)), token);
        if (inventory.GetManagerCard(AlexCardID) is null)
            await rewards.ApplyReward(new(RewardIdHelper.Managers[AlexCardID], RewardType.Manager, 1, RewardSource.CommonChest)).WaitAsync(token);

        onboarding.RevealSlot();
        await lesson.Assign(guide, AlexCardID, GasStation, "hint_alex", "tut_mgr_intro_2");
        Report(TutorialKey.ManagerOnboardingAlexAssigned);

        await dialogues.HeroSaysAsync(token, "tut_mgr_intro_3", "tut_mgr_intro_4");
        await lesson.ShowStation(CarWash, token);
        await quests.Highlight(guide, quests.FindUpgradeQuest(CarWash, ManagerWinstonTutorial.TriggerCarwashLevel));
        Report(TutorialKey.ManagerOnboardingAlexIntroFinish);
        End();
    }
}
