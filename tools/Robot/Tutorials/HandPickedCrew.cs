using Engine;
using Game;

namespace Robot;

/// <summary>
/// Goes through the managers' windows, where lessons wait: to fill an empty place, and to look at whoever is new in one.
/// All else he does like a <see cref="FoundCrew"/>.
/// </summary>
public sealed class HandPickedCrew(GameHost game, Pupil pupil) : ICrew
{
    readonly FoundCrew _rest = new();
    readonly Dictionary<StationId, ManagerCard?> _seen = [];

    public void Tend(Scope level)
    {
        var crews = level.Get<StationCrews>();
        if (pupil.IsTaught || !crews.IsRevealed)
            return;
        var business = level.Get<ICurrentLevel>().Level.Node.All<BuildingComponent>().FirstOrDefault(business => business.Building.IsOpen
            && (crews.HasAvailableManagers(business.Station) || crews.Of(business.Station).Main != _seen.GetValueOrDefault(business.Station)));
        if (business is null)
            _rest.Tend(level);
        else
            Visit(level, business);
    }

    void Visit(Scope level, BuildingComponent business)
    {
        var (ui, crews, sign) = (level.Get<MUI>(), level.Get<StationCrews>(), HandCollectionUI.Of(business));
        level.Get<MCamera>().CameraMover.SetTo(sign.Center);
        Tap(() => sign.Button);
        if (crews.HasAvailableManagers(business.Station))
            Tap(() => (ui.OpenedWindows[^1] as ManagersAssignScreen)?.Cards.First(row => level.Get<MManagers>().GetStationOf(row.Card) is null).AssignButton);
        if (ui.OpenedWindows.OfType<ManagersAssignScreen>().Any())
            _seen[business.Station] = crews.Of(business.Station).Main;
        pupil.Attend();
    }

    /// <summary>Taps a button, if something else hasn't taken the screen meanwhile.</summary>
    void Tap(Func<Button?> find)
    {
        game.Play(.6);
        if (find() is { CanClick: true } button)
            pupil.Tap(button.Node);
    }
}
