using System.Numerics;

namespace Engine;

/// <summary>
/// Keeps objects for their next use. An object comes back as its template made it: without tweens, listeners and
/// subscriptions, in its own size and colours.
/// </summary>
public sealed class MPool : IDisposable
{
    static readonly Logger Log = Logger.For<MPool>();

    readonly Dictionary<object, Shelf> _shelves = [];
    readonly PassList<PooledBehaviour> _timed = new();
    readonly Node _ownParent = new(nameof(MPool));
    readonly Tweens _tweens;
    readonly IInjector _rootContainer;
    readonly IDisposable _timeouts;
    Node _sceneParent;
    IInjector? _sceneContainer;

    public MPool(Scope root)
    {
        var game = Runtime.Current;
        _tweens = game.Tweens;
        _rootContainer = root;
        _sceneParent = _ownParent;
        game.Scenes.Lasting.Add(_ownParent);
        _timeouts = game.Loop.On(Phase.Waits, () => _timed.Run(static instance => instance.CheckTimeout()), nameof(MPool));
    }

    /// <summary>Raised when new instances are made, with their template's name and their number.</summary>
    public event Action<string, int>? EntryInstantiated;

    public IInjector InjectionContainer => _sceneContainer ?? _rootContainer;

    /// <summary>The instance that has waited longest, or a new one.</summary>
    /// <param name="parent">None: where free instances wait.</param>
    /// <param name="data">What the instance can read with <see cref="PooledBehaviour.GetDataValue"/> during this use.</param>
    public T Get<T>(Template<T> template, Node? parent = null, Vector3? position = null, Quaternion? rotation = null,
        Vector3? localPosition = null, Quaternion? localRotation = null, Vector3? localScale = null,
        IReadOnlyDictionary<string, object>? data = null, bool useInject = true, bool forceResetParent = true) where T : PooledBehaviour
    {
        var shelf = ShelfOf(template);
        var instance = shelf.Take() as T;
        if (instance is null)
        {
            instance = Make(template, shelf, parent, useInject);
            EntryInstantiated?.Invoke(template.Name, 1);
        }
        else if (forceResetParent)
            instance.Node.SetParent(parent ?? ParentOf(instance), Keep.Local);

        var transform = instance.Transform;
        if (localPosition is { } ownPosition)
            transform.LocalPosition = ownPosition;
        if (localRotation is { } ownRotation)
            transform.LocalRotation = ownRotation;
        if (localScale is { } scale)
            transform.LocalScale = scale;
        if (position is { } place)
            transform.Position = place;
        if (rotation is { } turn)
            transform.Rotation = turn;

        instance.SetData(data);
        instance.Node.ActiveSelf = true;
        instance.Look!.NoteListeners();
        Lifecycle.Guard(instance, static component => ((PooledBehaviour)component).OnSpawnFromPool());
        shelf.Busy.Add(instance);
        return instance;
    }

    /// <summary>Makes instances in advance.</summary>
    public void Prepare<T>(Template<T> template, int count, Node? parent = null, IReadOnlyDictionary<string, object>? data = null,
        bool useInject = true) where T : PooledBehaviour
    {
        if (count < 1)
        {
            Log.Error($"{nameof(MPool)}: Preparing {count} objects of {template.Name} ({typeof(T).Name}). Is count valid?");
            return;
        }
        var shelf = ShelfOf(template);
        for (var i = 0; i < count; i++)
        {
            var instance = Make(template, shelf, parent, useInject);
            instance.Prepare(data);
            shelf.Free.Enqueue(instance);
        }
        EntryInstantiated?.Invoke(template.Name, count);
    }

    /// <summary>Takes an instance back. One that is free already is left alone, with a warning.</summary>
    public void Free(PooledBehaviour instance, bool resetParent = true)
    {
        if (!TryFree(instance, resetParent))
            Log.Warning($"{instance} is not in use and can't be freed");
    }

    /// <summary>Takes an instance back if it is in use, and says whether it was.</summary>
    public bool TryFree(PooledBehaviour instance, bool resetParent = true)
    {
        // Out of use from here on, so that the hooks can't free it again.
        if (instance.Shelf is not { } shelf || !shelf.Busy.Remove(instance))
            return false;
        if (!instance.Exists())
            return true;
        var returns = true;
        Lifecycle.Guard(instance, component => returns = ((PooledBehaviour)component).BeforeReturnToPool());
        if (!returns)
        {
            shelf.Busy.Add(instance);
            return true;
        }
        Lifecycle.Guard(instance, static component => ((PooledBehaviour)component).OnReturnToPool());
        instance.EndUse();
        _tweens.KillIn(instance.Node);
        instance.Look!.DropLaterListeners();
        instance.Node.ActiveSelf = false;
        instance.Look.Restore();
        if (resetParent)
            instance.Node.SetParent(ParentOf(instance), Keep.Local);
        shelf.Free.Enqueue(instance);
        return true;
    }

    public void FreeAll<T>(Template<T> template, bool resetParent = true) where T : PooledBehaviour
    {
        foreach (var instance in ShelfOf(template).Busy.ToArray())
            TryFree(instance, resetParent);
    }

    /// <summary>Forgets the objects of the last scene, which ended with it.</summary>
    public void OnSceneStarted(MPoolObjectsParent objectsParent, IInjector sceneContainer)
    {
        (_sceneParent, _sceneContainer) = (objectsParent.ObjectsParent, sceneContainer);
        foreach (var shelf in _shelves.Values)
            shelf.ForgetEnded();
    }

    public void Dispose()
    {
        _timeouts.Dispose();
        _ownParent.Destroy();
    }

    T Make<T>(Template<T> template, Shelf shelf, Node? parent, bool useInject) where T : PooledBehaviour
    {
        var instance = template.Build();
        (instance.Pool, instance.Shelf, instance.IsNew) = (this, shelf, true);
        instance.Look = new(instance.Node);
        instance.Node.ActiveSelf = false;
        if (useInject)
            Lifecycle.Construct(instance.Node, InjectionContainer);
        else
            Lifecycle.SkipConstruct(instance.Node);
        (parent ?? ParentOf(instance)).Add(instance.Node);
        return instance;
    }

    Node ParentOf(PooledBehaviour instance) =>
        instance.Scope == PooledBehaviourLifeScope.Scene && _sceneParent.Exists() ? _sceneParent : _ownParent;

    Shelf ShelfOf(object template) => _shelves.TryGetValue(template, out var shelf) ? shelf : _shelves[template] = new();

    internal void Watch(PooledBehaviour instance, bool hasTimeout)
    {
        _timed.Remove(instance);
        if (hasTimeout)
            _timed.Add(instance);
    }

    /// <summary>All instances of one template.</summary>
    internal sealed class Shelf
    {
        public Queue<PooledBehaviour> Free { get; } = new();
        public HashSet<PooledBehaviour> Busy { get; } = [];

        /// <summary>Each of them would keep its whole scene in memory.</summary>
        public void ForgetEnded()
        {
            Busy.RemoveWhere(static instance => !instance.Exists());
            for (var left = Free.Count; left > 0; left--)
                if (Free.Dequeue() is var instance && instance.Exists())
                    Free.Enqueue(instance);
        }

        /// <summary>The one that has waited longest. Those that ended with their scene are dropped on the way.</summary>
        public PooledBehaviour? Take()
        {
            while (Free.TryDequeue(out var instance))
                if (instance.Exists())
                    return instance;
            return null;
        }
    }
}
