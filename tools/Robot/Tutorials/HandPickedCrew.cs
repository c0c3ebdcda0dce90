using Engine;
using Game;

namespace Robot;

/// <summary>Fills an empty manager's place through its windows, where lessons wait. All else he does like a <see cref="FoundCrew"/>.</summary>
public sealed class HandPickedCrew(GameHost game, Pupil pupil) : ICrew
{
    readonly FoundCrew _rest = new();

    public void Tend(Scope level)
    {
        var crews = level.Get<StationCrews>();
        if (pupil.IsTaught || !crews.IsRevealed)
            return;
        var vacant = level.Get<ICurrentLevel>().Level.Node.All<BuildingComponent>()
            .FirstOrDefault(business => business.Building.IsOpen && crews.HasAvailableManagers(business.Station));
        if (vacant is null)
            _rest.Tend(level);
        else
            Assign(level, HandCollectionUI.Of(vacant));
    }

    void Assign(Scope level, HandCollectionUI sign)
    {
        var ui = level.Get<MUI>();
        level.Get<MCamera>().CameraMover.SetTo(sign.Center);
        Tap(() => sign.Button);
        Tap(() => (ui.OpenedWindows[^1] as ManagersAssignScreen)?.MainSlot);
        Tap(() => (ui.OpenedWindows[^1] as ManagersSelectScreen)?.Cards.First(row => level.Get<MManagers>().GetStationOf(row.Card) is null).AssignButton);
        pupil.Attend();
    }

    /// <summary>Something else may have taken the screen meanwhile.</summary>
    void Tap(Func<Button?> find)
    {
        game.Play(.6);
        if (find() is { CanClick: true } button)
            pupil.Tap(button.Node);
    }
}
