using System.Numerics;

namespace Game;

/// <summary>Flies to the business that a quest is about, and opens what there is to buy.</summary>
sealed class BusinessGuide(ICurrentLevel current, MCamera camera, MUI ui, UIBuildingWindowProvider windows) : IQuestGuide
{
    /// <summary>Metres by which the lot stays below the middle, for the window to stand above it.</summary>
    const float Headroom = 15;

    public bool LeadsTo(QuestPlace place) => place == QuestPlace.Business;

    public void ShowGuide(Quest quest)
    {
        if (camera.CameraMover.Locked)
            return;
        var all = current.Level.Node.All<BuildingComponent>().OrderBy(business => business.Building.StationIndex).ToList();
        var building = ((IZoomTarget)quest).GetZoomTarget(all.Select(business => business.Building));
        var target = all.First(business => business.Building == building);

        var opened = ui.Open<UIBuildingWindow>();
        if (opened?.Component == target)
        {
            // The pump has its business beside it already, but the view may have left a sign on its lot.
            opened.Node.All<LotPopup>().FirstOrDefault()?.ComeBack();
            return;
        }
        camera.ZoomQuestCamera(target.Business.Site.Roadside - new Vector3(0, 0, Headroom)).Detach();
        windows.Toggle(target);
        // If the lot isn't for sale yet, nothing has replaced the panel of the other business, which covers the lot in a wide window.
        opened?.CloseByFade();
    }
}
