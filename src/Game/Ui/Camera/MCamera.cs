using System.Numerics;
using R3;

namespace Game;

/// <summary>The camera on the level. The player moves it, and so do scenes and features that want to show something.</summary>
public sealed class MCamera(
    Runtime runtime, Scene scene, MUI ui, ICurrentLevel level, LevelKeys keys, MLevelStats stats, LevelBalanceService balance,
    TransSceneData sceneChange, MRemoteConfig remote, IEnumerable<IFirstSight> sights, Linker life)
{
    const int Live = 1;

    /// <summary>The share of the way back that a scene's camera takes in a wide window. The whole way would make people too small.</summary>
    const float Nearer = .75f;

    /// <summary>Seconds from one view to another.</summary>
    public const float BlendTime = 2;

    /// <summary>The distance from which an <see cref="IFirstSight"/> is seen, from 0 (nearest) to 1 (farthest).</summary>
    const float Close = .25f;

    /// <summary>The cameras of scenes, which take turns so that one view can change into the next.</summary>
    VirtualCamera _sceneCamera, _otherSceneCamera;
    VirtualCamera _mainCamera;
    SceneShot _shot = new(0, 0);
    readonly HashSet<object> _worldCameraLockers = [];
    CameraBrain _brain;
    ZoomTilt _tilt = remote.GetBooleanValue(RemoteConfigNames.CameraZoomTilt) ? ZoomTilt.Usual : ZoomTilt.None;
    Vector2 _home;

    /// <summary>Draws the world into the window.</summary>
    public Camera WorldCamera { get; private set; }

    /// <summary>Moves the player's own view.</summary>
    public CameraMover CameraMover { get; private set; }

    /// <summary>How the camera tilts with its distance. A change takes effect at once, and also changes the light of the level.</summary>
    public ZoomTilt Tilt
    {
        get => _tilt;
        set
        {
            _tilt = value;
            WorldCamera.Lighting = level.Level.Plan.GetLight(value != ZoomTilt.None);
            UpdateCameraBoundaries();
        }
    }

    internal void InitializeCameraMover()
    {
        WorldCamera = scene.All<Camera>().First(camera => camera.Target is null);
        _brain = new() { UpdatesItself = false, DefaultBlendTime = BlendTime };
        WorldCamera.Node.Add(_brain);
        (_mainCamera, _sceneCamera, _otherSceneCamera) = (Add("main camera"), Add("scene camera"), Add("other scene camera"));
        _mainCamera.Priority = Live;
        CameraMover = new(_brain, ui.WorldZone);
        _mainCamera.Node.Add(CameraMover);
        if (sceneChange.IsFromLevelUp)
            PrefsManager.DeleteKey(keys.CameraZoom);
        GoHome();
        life.Own(stats.Stats.StarsLevelIndex.Skip(1).Subscribe(_ => UpdateCameraBoundaries()));
        runtime.Screen.SizeChanged += FitScreen;
        life.Own(Disposable.Create(() => runtime.Screen.SizeChanged -= FitScreen));
        life.Own(ui.IsWorldCovered.Subscribe(isCovered => SwitchWorldCameraTo(ui, !isCovered)));
    }

    /// <summary>
    /// Changes to a scene's view, which then follows its target. A wide window shows less of the height, so the camera steps back, but not so far that
    /// people become too small.
    /// </summary>
    /// <param name="seconds">0 for a sudden change.</param>
    public void SetSceneCamera(Transform target, SceneShot shot, float seconds = BlendTime)
    {
        (_sceneCamera, _otherSceneCamera) = (_otherSceneCamera, _sceneCamera);
        (_shot, _sceneCamera.Follow, _sceneCamera.Transform.Rotation, _sceneCamera.Lens) = (shot, target, shot.Pose.Rotation, shot.Pose.Lens);
        StepBack();
        foreach (var from in new[] { _mainCamera, _otherSceneCamera })
            _brain.BlendTimes[(from.Node.Name, _sceneCamera.Node.Name)] = seconds;
        Show(_sceneCamera);
    }

    /// <summary>
    /// As far beside the picture of a scene as a place is in an upright window. A wide window shows more at the sides, and would show whoever waits there.
    /// </summary>
    public Vector3 Beside(Vector3 place)
    {
        var pose = _sceneCamera.Pose;
        var view = pose.Lens.At(pose.Position, pose.Rotation, runtime.Screen.Aspect);
        var (away, right) = (place - view.Position, Vector3.Transform(Vector3.UnitX, view.Rotation));
        var half = Vector3.Dot(away, view.Forward) / view.Projection.M11;
        return place + right * MathF.CopySign(half * Math.Max(0, 1 - ScreenFit.Upright / runtime.Screen.Aspect), Vector3.Dot(away, right));
    }

    /// <summary>Changes back to the player's view, or to a place in it.</summary>
    /// <param name="seconds">0 for a sudden change.</param>
    public void SetMainCamera(Vector3? target = null, float seconds = BlendTime)
    {
        foreach (var from in new[] { _sceneCamera, _otherSceneCamera })
            _brain.BlendTimes[(from.Node.Name, _mainCamera.Node.Name)] = seconds;
        if (target is { } place)
            CameraMover.SetTo(place);
        Show(_mainCamera);
    }

    /// <summary>Ends when the view has finished changing.</summary>
    public Task WaitForBlend(CancellationToken token) => _brain.WaitForBlend(token);

    /// <summary>Switches the world on or off for one caller. It is drawn only while nobody has switched it off.</summary>
    public void SwitchWorldCameraTo(object sender, bool active)
    {
        if (active)
            _worldCameraLockers.Remove(sender);
        else
            _worldCameraLockers.Add(sender);
        WorldCamera.Enabled = _worldCameraLockers.Count == 0;
    }

    /// <summary>Flies to what a quest is about, unless another flight is under way.</summary>
    /// <param name="t">The distance, from 0 (nearest) to 1 (farthest). Null keeps the present one.</param>
    /// <returns>False if the camera belongs to a scene just now.</returns>
    public async Task<bool> ZoomQuestCamera(Vector3 target, float? t = null, float? duration = null)
    {
        if (CameraMover.Locked)
            return false;
        if (!CameraMover.Zooming)
            await CameraMover.AnimateToT(target, t, duration);
        return true;
    }

    void StepBack()
    {
        var whole = ScreenFit.Magnification(runtime.Screen.Aspect);
        _sceneCamera.FollowOffset = _shot.Pose.Position * (_shot.ShowsAll ? whole : Math.Max(1, whole * Nearer)) - _shot.Sinking(isWide: whole > 1);
    }

    void Show(VirtualCamera camera)
    {
        _mainCamera.Priority = _sceneCamera.Priority = _otherSceneCamera.Priority = 0;
        camera.Priority = Live;
    }

    VirtualCamera Add(string name)
    {
        var camera = new VirtualCamera();
        camera.Adjust += pose => ScreenFit.Fit(pose, runtime.Screen.Aspect);
        scene.Add(new Node(name) { camera });
        return camera;
    }

    void UpdateCameraBoundaries() => CameraMover.Limits = FindLimits();

    /// <summary>Returns to the view with which the player begins.</summary>
    public void GoHome()
    {
        CameraMover.Initialize(FindLimits(), keys.CameraZoom, FirstSight());
        if (sights.Select(sight => sight.Place).FirstOrDefault(place => place is not null) is { } waiting)
            CameraMover.SetTo(waiting, Close);
        _home = CameraMover.View.Ground;
    }

    /// <summary>After a change of the window's shape, a player who hasn't moved the view still sees where he begins. Otherwise only the limits change.</summary>
    void FitScreen()
    {
        StepBack();
        if (CameraMover.View.Ground == _home && !CameraMover.Locked && !CameraMover.Zooming)
            GoHome();
        else
            UpdateCameraBoundaries();
    }

    /// <summary>The limits include the lots that the player owns, and those that he can buy with his stars, as well as attractions.</summary>
    CameraLimits FindLimits()
    {
        return CameraLimits.Of(level.Level.Map, IsOpen, runtime.Screen.Size, _tilt, stats.Stats.StarsLevelIndex.CurrentValue);

        bool IsOpen(Site site) => Owned(site) is not null
            || balance.BalanceConfig.GetUnlockStartLevelIndex(site.Plot.Business.Type) <= stats.Stats.StarsLevelIndex.CurrentValue;
    }

    /// <summary>The first business where the player still has something to do himself.</summary>
    Site? FirstSight() => level.Level.Sites.FirstOrDefault(site => Owned(site) is { AutoCollect.Value: false })
        ?? (Owned(level.Level.Sites[0]) is null ? level.Level.Sites[0] : null);

    StationStat? Owned(Site site) =>
        stats.Stats.Stations.TryGetValue(site.Plot.Business, out var station) && station.UpgradedLevelNumber.Value > 0 ? station : null;
}
