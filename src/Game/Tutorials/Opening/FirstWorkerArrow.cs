using Engine;

namespace Game;

/// <summary>
/// Nothing earns without a worker: an arrow shows where the first one is hired, until he stands at his place. On the first level, the opening
/// does so; whoever was cut off in the middle of it is led to his first business, too.
/// </summary>
sealed class FirstWorkerArrow(ICurrentLevel current, GameStats stats, MUI ui, Signpost signpost, SUnpackingV1 boxes, Linker level)
{
    public async Task Watch()
    {
        var business = current.Level.BuildingOf(current.Level.Sites[0].Plot.Business);
        if (IsThere())
            return;
        using (signpost.PointAt(() => business.Building.IsOpen || stats.LevelNumber == 0 ? FindNextStep(business) : null))
            await Wait.Until(IsThere, level.Token);

        bool IsThere() => !business.Business.IsEligibleForNoWorkerIcon;
    }

    Node? FindNextStep(BuildingComponent business) => ui.OpenedWindows switch
    {
        [GameScreen] => boxes.GetBoxUI(business.Station.Type)?.Center.Node ?? business.UI.Button?.Node,
        [.., UIBuildingWindow { IsClosing: false } window] when window.Component == business => window.BuyButton,
        _ => null,
    };
}
