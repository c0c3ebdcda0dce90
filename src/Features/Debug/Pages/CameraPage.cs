namespace Features;

/// <summary>Tries out how the camera turns on its way down to the fronts and up again, and how far it goes. Holds until the level is left.</summary>
sealed class CameraPage(MCamera camera, Scene scene) : IDebugPage
{
    public string Name => "Camera";

    public IEnumerable<DebugCommand> More =>
    [
        Slide("Pitch close up", -30, 0, tilt => tilt.ClosePitch, (tilt, degrees) => tilt with { ClosePitch = degrees }),
        Slide("Pitch from afar", -15, 15, tilt => tilt.FarPitch, (tilt, degrees) => tilt with { FarPitch = degrees }),
        Slide("Field of view close up", -20, 20, tilt => tilt.CloseField, (tilt, degrees) => tilt with { CloseField = degrees }),
        Slide("Field of view from afar", -15, 40, tilt => tilt.FarField, (tilt, degrees) => tilt with { FarField = degrees }),
        Slide("Nearest distance", -10, 10, tilt => tilt.CloseMetres, (tilt, metres) => tilt with { CloseMetres = metres }),
        Slide("Farthest distance", -15, 15, tilt => tilt.FarMetres, (tilt, metres) => tilt with { FarMetres = metres }),
    ];

    [DebugAction("Fly to business", "From 1, in the order in which they are built.")]
    async Task<string> Fly(int number) =>
        scene.All<BuildingComponent>().FirstOrDefault(business => business.Building.StationIndex == number - 1) is not { } business ? "there is none"
        : await camera.ZoomQuestCamera(business.Business.Site.Roadside) ? $"{business.Station}" : "a lesson or a scene has the camera";

    [DebugAction("Tilt with the distance")]
    void SetTilt(bool isOn) => camera.Tilt = isOn ? ZoomTilt.Usual : ZoomTilt.None;

    DebugCommand Slide(string label, float min, float max, Func<ZoomTilt, float> get, Func<ZoomTilt, float, ZoomTilt> with) =>
        DebugCommand.Slide(label, new(min, max, get(ZoomTilt.Usual), () => get(camera.Tilt), value => camera.Tilt = with(camera.Tilt, value)));
}
