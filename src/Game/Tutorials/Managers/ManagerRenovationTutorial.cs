using R3;

namespace Game;

/// <summary>A business has grown old for the first time: the hero shows what paint is good for.</summary>
public sealed class ManagerRenovationTutorial(BaseTutorialService tutorials, AssignLesson lesson, ICurrentLevel current, MUI ui)
    : QueuedTutorial(tutorials, PrefKeys.ManagerRenovationTutorialEnded, Urgency.Introduction)
{
    IEnumerable<BuildingComponent> Businesses => current.Level.Node.All<BuildingComponent>();

    /// <summary>A business that can be renovated. Where nobody works, the first worker comes first.</summary>
    BuildingComponent? Old => Businesses.FirstOrDefault(business => business.Building.CanRenovate && business.FirstWorker is null);

    UIBuildingRenovateWindow? Offer => ui.Open<UIBuildingRenovateWindow>();

    public override void Subscribe()
    {
        if (!ManagersActivator.Activated)
            return;
        if (Businesses.Any(business => business.Building.IsRenovated))
            End();
        else
            Disposable.Add(Businesses.SelectMany(business => new[] { business.Building.ReactiveCanRenovate.AsUnitObservable(), business.Building.Stat.EmployeeIndices.Changes.Any })
                .Merge().Where(_ => Old is not null).Take(1).Subscribe(_ => CreateEvent()));
    }

    protected override async Task Play(CancellationToken token)
    {
        if (Old is { } old)
        {
            var guide = Run.Guide();
            await guide.Settle();
            await lesson.ShowStation(old.Station.Type, token);
            End();
            await guide.Lead(() => old.UI is { Type: BuildingUIType.Renovate, Button: { } sign } ? sign.Node : null, () => !old.Building.CanRenovate || Offer is not null, "hint_renovation");
            // The next lesson waits until the player has decided, or goes somewhere else.
            if (Offer is { } offer)
                await guide.LetStay(offer, () => null, () => Tutorials.Queue.IsPlayerWaiting);
        }
        End();
    }
}
