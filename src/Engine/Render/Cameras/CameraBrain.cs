namespace Engine;

/// <summary>Moves the camera beside it to the live <see cref="VirtualCamera"/>, and blends when another one becomes live.</summary>
public sealed class CameraBrain : Component
{
    CameraPose _pose, _from;
    VirtualCamera? _blendingFrom;
    float _blendTime, _elapsed;

    public float DefaultBlendTime { get; set; } = 1;

    /// <summary>Seconds of the blend from one camera to another, by the names of their nodes, where they differ from the default.</summary>
    public Dictionary<(string From, string To), float> BlendTimes { get; } = [];

    /// <summary>Off if other code calls <see cref="Refresh"/>, at a moment of its choice.</summary>
    public bool UpdatesItself { get; set; } = true;

    public VirtualCamera? Live { get; private set; }
    public bool IsBlending => _elapsed < _blendTime;

    bool HasArrived => !IsBlending && (FindLive() ?? Live) == Live;

    public float BlendTime(string from, string to) => BlendTimes.GetValueOrDefault((from, to), DefaultBlendTime);

    /// <summary>Goes on once the picture has arrived at the camera that is live, or about to become so.</summary>
    public Task WaitForBlend(CancellationToken token = default) =>
        HasArrived ? Task.CompletedTask : Runtime.Current.Waits.Until(() => HasArrived, token);

    /// <summary>Chooses the live camera and moves to it, or further along the blend.</summary>
    public void Refresh()
    {
        if (FindLive() is not { } live)
            return;
        if (live != Live)
            Begin(live);
        else
            _elapsed += Delta;

        var pose = live.Pose;
        if (IsBlending)
        {
            var from = _blendingFrom.Exists() ? _blendingFrom.Pose : _from;
            pose = CameraPose.Lerp(from, pose, (1 - MathF.Cos(MathF.PI * _elapsed / _blendTime)) / 2);
        }
        _pose = pose;
        Transform.SetPose(pose.Position, pose.Rotation);
        if (Get<Camera>() is { } camera)
            camera.Lens = pose.Lens;
    }

    protected internal override void OnLateUpdate()
    {
        if (UpdatesItself)
            Refresh();
    }

    static VirtualCamera? FindLive()
    {
        VirtualCamera? result = null;
        foreach (var camera in Runtime.Current.World.VirtualCameras)
            if (result is null || camera.Priority >= result.Priority)
                result = camera;
        return result;
    }

    void Begin(VirtualCamera live)
    {
        // A blend that interrupts another one starts at the pose that is reached, not at one of its cameras.
        _blendingFrom = IsBlending ? null : Live;
        _from = _pose;
        _blendTime = Live is null ? 0 : BlendTime(Live.Node.Name, live.Node.Name);
        _elapsed = 0;
        Live = live;
    }
}
