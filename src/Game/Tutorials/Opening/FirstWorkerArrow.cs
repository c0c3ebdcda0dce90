using Engine;

namespace Game;

/// <summary>Nothing earns without a worker: on later levels an arrow shows where the first one is hired, until he is.</summary>
sealed class FirstWorkerArrow(ICurrentLevel current, GameStats stats, MUI ui, Signpost signpost, Linker level)
{
    public async Task Watch()
    {
        var business = current.Level.BuildingOf(current.Level.Sites[0].Plot.Business);
        if (stats.LevelNumber == 0 || IsHired())
            return;
        using (signpost.PointAt(() => business.Building.IsOpen ? FindNextStep(business) : null))
            await Wait.Until(IsHired, level.Token);

        bool IsHired() => business.Building.Stat.EmployeeIndices.Count > 0;
    }

    Node? FindNextStep(BuildingComponent business) => ui.OpenedWindows switch
    {
        [GameScreen] => business.UI.Button?.Node,
        [.., UIBuildingWindow { IsClosing: false } window] when window.Component == business => window.BuyButton,
        _ => null,
    };
}
