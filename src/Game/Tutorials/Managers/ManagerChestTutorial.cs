using R3;
using static Game.ManagersConfig;
using static Game.StationType;

namespace Game;

/// <summary>Alex has come out of a chest after the first level, or somebody with an old save: arrows show the player where to put him in charge.</summary>
public sealed class ManagerChestTutorial(
    BaseTutorialService tutorials, AssignLesson lesson, MManagersInventory inventory, StationCrews crews, MLevelStats levelStats, MUI ui, Signpost signpost)
    : ManagerTutorial(tutorials, PrefKeys.ManagerChestTutorialEnded, isGlobal: false)
{
    StationStat Gas => levelStats.Stats.GetStat(GasStation);

    /// <summary>Whom the player puts in charge. An old save may have brought others than Alex.</summary>
    ManagerCard? Manager => inventory.GetManagerCard(AlexCardID) ?? (ManagersActivator.IsCompensated ? crews.Candidates(GasStation).FirstOrDefault() : null);

    protected override bool IsMeant => ManagersActivator.IsLateOnboarding && levelStats.Stats.Stations.ContainsKey(GasStation);

    /// <summary>A player who has ever put a manager in charge knows how.</summary>
    protected override bool IsLearnt => levelStats.Stats.Stations.Values.Any(stat => stat.AssignedManagers.Count > 0);

    protected override void WaitForMoment()
    {
        Disposable.Add(Gas.UpgradedLevelNumber.Skip(1).Where(level => level > 0).Take(1).Subscribe(_ => Report(TutorialKey.Lvl2FirstStationBuild)));
        Disposable.Add(inventory.CollectionUpdated.Merge(Gas.UpgradedLevelNumber.AsUnitObservable())
            .Where(_ => Gas.UpgradedLevelNumber.Value > 0 && Manager is not null).Take(1).Subscribe(_ =>
            {
                Report(TutorialKey.Lvl2FirstStationChestOpen);
                CreateEvent();
            }));
    }

    protected override async Task Play(CancellationToken token)
    {
        if (!IsLearnt)
            await lesson.ShowStation(GasStation, token);
        var manager = Manager?.Config.ID ?? AlexCardID;
        var (seatHint, cardHint) = manager == AlexCardID ? ("hint_alex", "tut_mgr_intro_2") : ("hint_manager_seat", null);
        var arrows = R3.Disposable.Combine(
            signpost.PointAt(() => ui.OpenedWindows is [GameScreen] ? lesson.FindNextStep(manager, GasStation) : null, seatHint),
            signpost.PointAt(() => ui.OpenedWindows is [GameScreen] ? null : lesson.FindNextStep(manager, GasStation), cardHint));
        Disposable.Add(arrows);
        Disposable.Add(ui.WindowOpened.OfType<Window, ManagersAssignScreen>().Take(1).Subscribe(_ => Report(TutorialKey.ManagerSeatShown)));
        Disposable.Add(Gas.AssignedManagers.Changes.Any.Prepend(Unit.Default).Where(_ => IsLearnt).Take(1).Subscribe(_ =>
        {
            arrows.Dispose();
            End();
            Report(TutorialKey.ManagerSeatTaken);
            Disposable.Add(ui.WindowClosing.OfType<Window, ManagersAssignScreen>().Take(1).Subscribe(_ => Report(TutorialKey.ManagerSeatClosed)));
        }));
    }
}
