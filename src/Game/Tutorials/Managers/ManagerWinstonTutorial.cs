using R3;
using static Game.ManagersConfig;
using static Game.StationType;

namespace Game;

/// <summary>Winston has come out of a quest's chest. The player has put a manager in charge before, so an arrow to the car wash is enough.</summary>
public sealed class ManagerWinstonTutorial(
    BaseTutorialService tutorials, LessonQuests quests, AssignLesson lesson, MManagersInventory inventory, MLevelStats levelStats, Signpost signpost)
    : ManagerTutorial(tutorials, PrefKeys.ManagerWinstonTutorialEnded, isGlobal: false)
{
    public const int TriggerCarwashLevel = 25;

    protected override bool IsLearnt => lesson.IsAssigned(WinstonCardID, CarWash);

    /// <summary>The lesson waits until the player has opened the chest and has Winston.</summary>
    protected override void WaitForMoment() => Disposable.Add(LessonQuests.Claimed(quests.FindUpgradeQuest(CarWash, TriggerCarwashLevel))
        .SelectMany(_ => inventory.CollectionUpdated.Prepend(Unit.Default))
        .Where(_ => inventory.GetManagerCard(WinstonCardID) is not null).Take(1).Subscribe(_ => CreateEvent()));

    protected override async Task Play(CancellationToken token)
    {
        // He may have put him in charge while the lesson waited.
        if (IsLearnt)
        {
            End();
            return;
        }
        Report(TutorialKey.ManagerOnboardingCarWashChestClaimed);
        await lesson.ShowStation(CarWash, token);
        var arrow = signpost.PointAt(() => lesson.FindNextStep(WinstonCardID, CarWash));
        Disposable.Add(arrow);
        Disposable.Add(levelStats.Stats.GetStat(CarWash).AssignedManagers.Changes.Any.Prepend(Unit.Default).Where(_ => IsLearnt).Take(1).Subscribe(_ =>
        {
            arrow.Dispose();
            Report(TutorialKey.ManagerOnboardingWinstonAssigned);
            End();
        }));
    }
}
