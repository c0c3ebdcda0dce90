using System.Collections.Concurrent;
using System.Reflection;
using Autofac;

namespace Engine;

/// <summary>
/// Services that live and end together. A child scope also sees those of its parents. Components get theirs through a
/// method named <c>Construct</c>, services through their constructor.
/// </summary>
public sealed class Scope : IInjector, IDisposable
{
    readonly ILifetimeScope _container;
    readonly List<IDisposable> _disposables = [];
    readonly List<Scope> _children = [];
    readonly Scope? _parent;

    Scope(Scope? parent, Linker linker, Action<ScopeBuilder> register)
    {
        (_parent, Linker) = (parent, linker);
        ScopeBuilder? services = null;
        if (parent is null)
        {
            var container = new ContainerBuilder();
            Register(container);
            _container = container.Build();
        }
        else
        {
            _container = parent._container.BeginLifetimeScope(Register);
            parent._children.Add(this);
        }
        try
        {
            foreach (var make in services!.Singles)
                Keep(make(_container));
        }
        catch
        {
            // The caller never gets this scope, and the services made so far may already have subscribed to something.
            Dispose();
            throw;
        }

        void Register(ContainerBuilder container)
        {
            container.RegisterInstance(this).ExternallyOwned();
            container.RegisterInstance(linker).As(linker.GetType()).As<Linker>().ExternallyOwned();
            services = new(container, Keep);
            register(services);
        }
    }

    public Linker Linker { get; }

    /// <summary>True as soon as the scope begins to end, which is before its inner scopes end.</summary>
    public bool HasEnded { get; private set; }

    /// <summary>
    /// Looks up which services there are and what each needs, without making them. That takes longer than making them, can be done on any
    /// thread, and is remembered by the runtime.
    /// </summary>
    public static void Rehearse(Action<ScopeBuilder> register)
    {
        var container = new ContainerBuilder();
        register(new(container, _ => { }));
        container.Build().Dispose();
    }

    public static Scope Create(Linker linker, Action<ScopeBuilder> register) => new(null, linker, register);
    public Scope Child(Linker linker, Action<ScopeBuilder> register) => new(this, linker, register);

    public T Get<T>() where T : notnull => _container.Resolve<T>();
    public T? Find<T>() where T : class => _container.ResolveOptional<T>();

    /// <summary>All that are registered under a type, perhaps none, in order of registration.</summary>
    public IReadOnlyList<T> All<T>() => [.. _container.Resolve<IEnumerable<T>>()];

    public void Inject(Component component) => Inject((object)component);

    /// <summary>Calls the <c>Construct</c> methods of an object, those of its base classes first.</summary>
    public void Inject(object target)
    {
        foreach (var (method, needs) in Constructs.Of(target.GetType()))
            method.Invoke(target, BindingFlags.DoNotWrapExceptions, null,
                [.. needs.Select(service => _container.Resolve(service))], null);
    }

    /// <summary>Ends inner scopes first, then this one's flows and subscriptions, then its services, the latest first.</summary>
    public void Dispose()
    {
        if (HasEnded)
            return;
        HasEnded = true;
        foreach (var child in _children.ToArray().Reverse())
            child.Dispose();
        Linker.Dispose();
        for (var i = _disposables.Count - 1; i >= 0; i--)
            Linker.Guard(_disposables[i].Dispose);
        _parent?._children.Remove(this);
        Linker.Guard(_container.Dispose);
    }

    void Keep(object service)
    {
        if (service is IDisposable disposable && !_disposables.Contains(disposable))
            _disposables.Add(disposable);
    }

    /// <summary>The <c>Construct</c> methods of each type, looked up once.</summary>
    static class Constructs
    {
        static readonly ConcurrentDictionary<Type, (MethodInfo Method, Type[] Needs)[]> ByType = new();

        public static (MethodInfo Method, Type[] Needs)[] Of(Type type) => ByType.GetOrAdd(type, static type => [.. Find(type)]);

        static IEnumerable<(MethodInfo, Type[])> Find(Type type)
        {
            if (type.BaseType is { } parent)
                foreach (var construct in Find(parent))
                    yield return construct;
            if (type.GetMethod("Construct", Declared) is { } method)
                yield return (method, [.. method.GetParameters().Select(parameter => parameter.ParameterType)]);
        }

        const BindingFlags Declared =
            BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    }
}
