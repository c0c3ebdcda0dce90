namespace Engine;

/// <summary>
/// Moves the joints below its node, by the states of a controller. Deactivating the node starts all over; values set while
/// it is hidden count from the next activation.
/// </summary>
public sealed class Animator : Component
{
    static readonly Logger Log = Logger.For<Animator>();

    readonly AnimatorValues _values;
    readonly LayerPlayback[] _layers;
    readonly JointPose[] _pose;
    readonly Action<string> _raise;
    Puppet? _puppet;

    public Animator(AnimatorController controller)
    {
        Controller = controller;
        _values = new(controller);
        _layers = [.. controller.Layers.Select(layer => new LayerPlayback(layer, controller, _values))];
        _pose = new JointPose[controller.Rig.Joints.Count];
        _raise = name => Reached?.Invoke(name);
    }

    /// <summary>Raised with the name of each event of a clip that is passed.</summary>
    public event Action<string>? Reached;

    public AnimatorController Controller { get; }
    public IReadOnlyList<AnimatorParameter> Parameters => Controller.Parameters;
    public float Speed { get; set; } = 1;

    /// <summary>A number for a parameter's name, for those who set it often.</summary>
    public static int Hash(string name) => name.GetHashCode();

    /// <summary>Asks for something to happen once. It waits until a transition wants it.</summary>
    public void SetTrigger(string name) => Set(Hash(name), 1, name);
    public void SetTrigger(int hash) => Set(hash, 1);
    public void SetBool(string name, bool value) => Set(Hash(name), value ? 1 : 0, name);
    public void SetBool(int hash, bool value) => Set(hash, value ? 1 : 0);
    public void SetInt(string name, int value) => Set(Hash(name), value, name);
    public void SetInt(int hash, int value) => Set(hash, value);
    public void SetFloat(string name, float value) => Set(Hash(name), value, name);
    public void SetFloat(int hash, float value) => Set(hash, value);

    public void ResetTrigger(string name) => ResetTrigger(Hash(name));

    public void ResetTrigger(int hash)
    {
        if (Controller.IndexOf(hash) is >= 0 and var index)
            _values[index] = 0;
    }

    public void ResetAllTriggers()
    {
        for (var i = 0; i < Parameters.Count; i++)
            if (Parameters[i].Kind == ParameterKind.Trigger)
                _values[i] = 0;
    }

    /// <summary>The value of a parameter; what is on is 1.</summary>
    public float Get(string name) => _values[name];

    /// <summary>Enters a state at once.</summary>
    /// <param name="time">From 0, its start, to 1, its end.</param>
    public void Play(string state, int layer = 0, float time = 0) =>
        _layers[layer].Enter(Controller.Layers[layer].Find(state), time);

    /// <summary>Jumps to the end of the present state, past its events.</summary>
    public void SkipToEnd(int layer = 0) => _layers[layer].Enter(_layers[layer].State, 1);

    public string StateOf(int layer = 0) => _layers[layer].State.Name;

    /// <summary>Seconds that the present state takes at the present speed.</summary>
    public float LengthOf(int layer = 0)
    {
        var state = _layers[layer].State;
        return (state.Motion?.LengthFor(_values) ?? 0) / (state.SpeedFor(_values) * Speed);
    }

    public Clip? Clip(string name) => Controller.Clips.FirstOrDefault(clip => clip.Name == name);

    /// <summary>Seconds of a clip; 0 if there is none of that name.</summary>
    public float ClipLength(string name)
    {
        if (Clip(name) is { } clip)
            return clip.Length;
        Log.Error($"{Node.Name} has no clip {name}.");
        return 0;
    }

    protected internal override void OnEnable()
    {
        _puppet ??= new(Node, Controller);
        foreach (var layer in _layers)
            layer.Change(atOnce: true);
        Show();
    }

    protected internal override void OnLateUpdate()
    {
        foreach (var layer in _layers)
            layer.Advance(Delta * Speed, _raise);
        foreach (var layer in _layers)
            layer.Change();
        Show();
    }

    protected internal override void OnDisable()
    {
        _values.Reset();
        foreach (var layer in _layers)
            layer.Restart();
    }

    void Show()
    {
        _values.DropSpent();
        _pose.AsSpan().Fill(JointPose.Rest);
        foreach (var layer in _layers)
            layer.Pose(_pose);
        _puppet?.Show(_pose);
    }

    void Set(int hash, float value, string? name = null)
    {
        if (Controller.IndexOf(hash) is >= 0 and var index)
            _values[index] = value;
        else
            Log.Warning($"{Node.Name} has no parameter {name ?? hash.ToString()}.");
    }
}
