namespace Engine;

/// <summary>
/// Moves the joints below its node, by the states of a controller. Deactivating the node starts all over; parameters that are set while it
/// is hidden count from the next activation.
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

    /// <summary>Asks for a move to start once. The trigger stays set until a transition uses it.</summary>
    public void SetTrigger(string name) => Set(name, 1);
    public void SetBool(string name, bool value) => Set(name, value ? 1 : 0);
    public void SetInt(string name, int value) => Set(name, value);
    public void SetFloat(string name, float value) => Set(name, value);

    public void ResetAllTriggers()
    {
        for (var i = 0; i < Parameters.Count; i++)
            if (Parameters[i].Kind == ParameterKind.Trigger)
                _values[i] = 0;
    }

    /// <summary>The value of a parameter; a flag or trigger that is set is 1.</summary>
    public float Get(string name) => _values[name];

    /// <summary>Enters a state at once.</summary>
    /// <param name="time">From 0, its start, to 1, its end.</param>
    public void Play(string state, int layer = 0, float time = 0) =>
        _layers[layer].Enter(Controller.Layers[layer].Find(state), time);

    public string StateOf(int layer = 0) => _layers[layer].State.Name;

    /// <summary>Seconds that the present state takes.</summary>
    public float LengthOf(int layer = 0)
    {
        var state = _layers[layer].State;
        return (state.Motion?.LengthFor(_values) ?? 0) / state.SpeedFor(_values);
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
            layer.Advance(Delta, _raise);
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

    void Set(string name, float value)
    {
        if (Controller.IndexOf(name) is >= 0 and var index)
            _values[index] = value;
        else
            Log.Warning($"{Node.Name} has no parameter {name}.");
    }
}
