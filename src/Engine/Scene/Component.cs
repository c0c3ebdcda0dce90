using System.Reflection;

namespace Engine;

/// <summary>
/// Behaviour of a <see cref="Engine.Node"/>. Dependencies arrive in a method named <c>Construct</c>, which runs on a
/// whole new tree before any hook. The hooks run from parents to children.
/// </summary>
public abstract class Component : IPlaced
{
    static readonly Dictionary<Type, Hooks> HooksByType = [];

    bool _enabled = true;
    Linker? _life;
    internal Hooks Overridden { get; }

    protected Component()
    {
        lock (HooksByType)
            Overridden = HooksByType.TryGetValue(GetType(), out var hooks) ? hooks : HooksByType[GetType()] = FindHooks(GetType());
    }

    public Node Node { get; internal set; }
    public Transform Transform => Node.Transform;
    public Rect Rect => Node.Rect;

    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value)
                return;
            _enabled = value;
            Lifecycle.Refresh(this);
        }
    }

    /// <summary>Enabled on an active node: its hooks run.</summary>
    public bool IsRunning => State == ComponentState.Running;

    internal bool Constructed { get; set; }
    internal bool Created { get; set; }
    internal bool Started { get; set; }
    internal bool Destroyed { get; set; }
    internal ComponentState State { get; set; }

    protected static Clock Clock => Runtime.Current.Clock;

    /// <summary>Seconds since the last frame, in the time that passes for this scene.</summary>
    protected float Delta => Node.Scene is { Unscaled: true } ? Clock.UnscaledDelta : Clock.Delta;

    /// <summary>For the engine's own parts: called around enabling and disabling, whatever a subclass does in its hooks.</summary>
    internal virtual void OnSwitched(bool on) { }

    /// <summary>Once, when the node is first active. The node may be deactivated here.</summary>
    protected internal virtual void OnCreate() { }
    protected internal virtual void OnEnable() { }
    /// <summary>Once, before the first update.</summary>
    protected internal virtual void OnStart() { }
    protected internal virtual void OnUpdate() { }
    protected internal virtual void OnFixedUpdate() { }
    protected internal virtual void OnLateUpdate() { }
    protected internal virtual void OnDisable() { }
    /// <summary>Once, if <see cref="OnCreate"/> ever ran.</summary>
    protected internal virtual void OnDestroy() { }
    protected internal virtual void OnRectSizeChanged() { }

    public T? Get<T>() where T : class => Node.Get<T>();

    /// <summary>Cancelled when the component is destroyed.</summary>
    public CancellationToken Token => Life.Token;

    /// <summary>Disposes it when the component is destroyed.</summary>
    public T Own<T>(T disposable) where T : IDisposable => Life.Own(disposable);

    internal void EndLife() => _life?.Dispose();

    Linker Life
    {
        get
        {
            _life ??= new();
            if (Destroyed)
                _life.Dispose();
            return _life;
        }
    }

    /// <summary>Runs until its first pause at once, then on over the coming frames, until the node is deactivated.</summary>
    public Routine StartRoutine(IEnumerator<Until> steps) => Runtime.Current.Routines.Start(this, steps);

    /// <summary>Removes this component alone, after the frame's late updates.</summary>
    public void Destroy() => Lifecycle.Destroy(this);

    /// <summary>A component stands for its node where trees are put together.</summary>
    public static implicit operator Node(Component component) => component.Node;

    public override string ToString() => $"{GetType().Name} of {Node?.Name ?? "no node"}";

    [Flags]
    internal enum Hooks { None = 0, Start = 1, Update = 2, FixedUpdate = 4, LateUpdate = 8 }

    static Hooks FindHooks(Type type)
    {
        return Has(nameof(OnStart), Hooks.Start) | Has(nameof(OnUpdate), Hooks.Update) |
            Has(nameof(OnFixedUpdate), Hooks.FixedUpdate) | Has(nameof(OnLateUpdate), Hooks.LateUpdate);

        Hooks Has(string name, Hooks hook) =>
            type.GetMethod(name, BindingFlags.Instance | BindingFlags.NonPublic, [])!.DeclaringType == typeof(Component)
                ? Hooks.None : hook;
    }
}

enum ComponentState { Idle, Running }
