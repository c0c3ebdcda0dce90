using R3;
using static Game.ManagersConfig;
using static Game.StationType;

namespace Game;

/// <summary>Winston has come out of a quest's chest, and gets the car wash.</summary>
public sealed class ManagerWinstonTutorial(BaseTutorialService tutorials, LessonQuests quests, AssignLesson lesson, MManagersInventory inventory)
    : ManagerTutorial(tutorials, PrefKeys.ManagerWinstonTutorialEnded)
{
    public const int TriggerCarwashLevel = 25;

    protected override bool IsLearnt => lesson.IsAssigned(WinstonCardID, CarWash);

    /// <summary>Not before the chest is open.</summary>
    protected override void WaitForMoment() => Disposable.Add(LessonQuests.Claimed(quests.FindUpgradeQuest(CarWash, TriggerCarwashLevel))
        .SelectMany(_ => inventory.CollectionUpdated.Prepend(Unit.Default))
        .Where(_ => inventory.GetManagerCard(WinstonCardID) is not null).Take(1).Subscribe(_ => CreateEvent()));

    protected override async Task Play(CancellationToken token)
    {
        if (!IsLearnt)
        {
            Report(TutorialKey.ManagerOnboardingCarWashChestClaimed);
            var guide = Run.Guide(AssignLesson.Windows);
            await lesson.ShowStation(CarWash, token);
            await lesson.Assign(guide, WinstonCardID, CarWash, "hint_winston");
            Report(TutorialKey.ManagerOnboardingWinstonAssigned);
        }
        End();
    }
}
