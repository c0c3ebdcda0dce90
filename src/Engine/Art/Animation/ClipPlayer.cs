namespace Engine;

/// <summary>Plays single clips on the joints below its node, without states.</summary>
public sealed class ClipPlayer : Component
{
    readonly Clip[] _clips;
    readonly AnimatorController _controller;
    readonly LayerPlayback _playback;
    readonly JointPose[] _pose;
    readonly Action<string> _raise;
    Puppet? _puppet;

    public ClipPlayer(params Clip[] clips)
    {
        _clips = clips;
        var layer = new AnimatorLayer("clips", [.. clips.Select(clip => new AnimatorState(clip.Name, clip))], []);
        _controller = new(clips[0].Rig, [], layer);
        _playback = new(layer, _controller, new(_controller));
        _pose = new JointPose[clips[0].Rig.Joints.Count];
        _raise = name => Reached?.Invoke(name);
    }

    /// <summary>Raised with the name of each event of a clip that is passed.</summary>
    public event Action<string>? Reached;

    public bool IsPlaying { get; private set; }

    /// <summary>Starts a clip from its beginning, the first one if none is named. On a hidden node it begins when that appears.</summary>
    public void Play(string? name = null)
    {
        _playback.Enter(_controller.Layers[0].Find(Find(name).Name));
        IsPlaying = true;
        Show();
    }

    /// <summary>Leaves the joints where they are.</summary>
    public void Stop() => IsPlaying = false;

    protected internal override void OnLateUpdate()
    {
        if (!IsPlaying)
            return;
        _playback.Advance(Delta, _raise);
        Show();
        IsPlaying &= _playback.Time < 1;
    }

    protected internal override void OnDisable() => Stop();

    Clip Find(string? name) =>
        name is null ? _clips[0] : Array.Find(_clips, clip => clip.Name == name) ?? throw new ArgumentException($"{Node.Name} has no clip {name}.");

    void Show()
    {
        _puppet ??= new(Node, _controller);
        _pose.AsSpan().Fill(JointPose.Rest);
        _playback.Pose(_pose);
        _puppet.Show(_pose);
    }
}
