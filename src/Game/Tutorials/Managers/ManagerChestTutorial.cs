using R3;
using static Game.ManagersConfig;
using static Game.StationType;

namespace Game;

/// <summary>Alex has come out of a chest after the first level, or with an old save: arrows show the player where to put him in charge.</summary>
public sealed class ManagerChestTutorial(
    BaseTutorialService tutorials, AssignLesson lesson, MManagersInventory inventory, MLevelStats levelStats, MUI ui, Signpost signpost)
    : ManagerTutorial(tutorials, PrefKeys.ManagerChestTutorialEnded, isGlobal: false)
{
    StationStat Gas => levelStats.Stats.GetStat(GasStation);

    protected override bool IsMeant => ManagersActivator.IsLateOnboarding && levelStats.Stats.Stations.ContainsKey(GasStation);

    /// <summary>A player who has ever put a manager in charge knows how.</summary>
    protected override bool IsLearnt => levelStats.Stats.Stations.Values.Any(stat => stat.AssignedManagers.Count > 0);

    protected override void WaitForMoment()
    {
        Disposable.Add(Gas.UpgradedLevelNumber.Skip(1).Where(level => level > 0).Take(1).Subscribe(_ => Report(TutorialKey.Lvl2FirstStationBuild)));
        Disposable.Add(inventory.CollectionUpdated.Merge(Gas.UpgradedLevelNumber.AsUnitObservable())
            .Where(_ => Gas.UpgradedLevelNumber.Value > 0 && inventory.GetManagerCard(AlexCardID) is not null).Take(1).Subscribe(_ =>
            {
                Report(TutorialKey.Lvl2FirstStationChestOpen);
                CreateEvent();
            }));
    }

    protected override async Task Play(CancellationToken token)
    {
        if (!IsLearnt)
            await lesson.ShowStation(GasStation, token);
        var arrows = R3.Disposable.Combine(
            signpost.PointAt(() => ui.OpenedWindows is [GameScreen] ? lesson.FindNextStep(AlexCardID, GasStation) : null, "hint_alex"),
            signpost.PointAt(() => ui.OpenedWindows is [GameScreen] ? null : lesson.FindNextStep(AlexCardID, GasStation), "tut_mgr_intro_2"));
        Disposable.Add(arrows);
        Disposable.Add(Observable.FromEvent<Window>(on => ui.WindowOpened += on, off => ui.WindowOpened -= off).OfType<Window, ManagersAssignScreen>()
            .Take(1).Subscribe(_ => Report(TutorialKey.ManagerSeatShown)));
        Disposable.Add(Gas.AssignedManagers.Changes.Any.Prepend(Unit.Default).Where(_ => IsLearnt).Take(1).Subscribe(_ =>
        {
            arrows.Dispose();
            End();
            Report(TutorialKey.ManagerSeatTaken);
            Disposable.Add(Observable.FromEvent<Window>(on => ui.WindowClosing += on, off => ui.WindowClosing -= off).OfType<Window, ManagersAssignScreen>()
                .Take(1).Subscribe(_ => Report(TutorialKey.ManagerSeatClosed)));
        }));
    }
}
