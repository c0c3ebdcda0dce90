using Autofac;
using Autofac.Builder;

namespace Engine;

/// <summary>Says what a scope holds. Single instances are made with the scope, in the order in which they are named here.</summary>
public sealed class ScopeBuilder
{
    readonly ContainerBuilder _container;

    internal ScopeBuilder(ContainerBuilder container, Action<object> lazilyMade) => (_container, LazilyMade) = (container, lazilyMade);

    Action<object> LazilyMade { get; }

    internal List<Func<IComponentContext, object>> Singles { get; } = [];

    /// <summary>One instance under its own type and, where given, other types.</summary>
    public ScopeBuilder Single<T>(params Type[] alsoAs) where T : notnull =>
        Keep<T>(_container.RegisterType<T>().AsSelf().As(alsoAs).SingleInstance().ExternallyOwned());

    /// <summary>The same for a class that is chosen elsewhere.</summary>
    public ScopeBuilder Single(Type type, params Type[] alsoAs)
    {
        _container.RegisterType(type).AsSelf().As(alsoAs).SingleInstance().ExternallyOwned();
        Singles.Add(context => context.Resolve(type));
        return this;
    }

    public ScopeBuilder SingleWithInterfaces<T>() where T : notnull =>
        Keep<T>(_container.RegisterType<T>().AsSelf().AsImplementedInterfaces().SingleInstance().ExternallyOwned());

    public ScopeBuilder Single<T>(Func<Scope, T> make) where T : notnull =>
        Keep<T>(_container.Register(context => make(context.Resolve<Scope>())).As<T>().SingleInstance().ExternallyOwned());

    /// <summary>One instance that is made when first asked for.</summary>
    public ScopeBuilder Lazy<T>(params Type[] alsoAs) where T : notnull
    {
        _container.RegisterType<T>().AsSelf().As(alsoAs).SingleInstance().ExternallyOwned().OnActivated(made => LazilyMade(made.Instance));
        return this;
    }

    /// <summary>An object that exists already. The scope doesn't dispose it.</summary>
    public ScopeBuilder Instance<T>(T instance, params Type[] alsoAs) where T : class
    {
        _container.RegisterInstance(instance).As<T>().As(alsoAs).ExternallyOwned();
        return this;
    }

    /// <summary>A new object for everyone who asks.</summary>
    public ScopeBuilder Transient<T>() where T : notnull
    {
        _container.RegisterType<T>().AsSelf().AsImplementedInterfaces().InstancePerDependency().ExternallyOwned();
        return this;
    }

    ScopeBuilder Keep<T>(IRegistrationBuilder<T, IConcreteActivatorData, SingleRegistrationStyle> _) where T : notnull
    {
        Singles.Add(static context => context.Resolve<T>());
        return this;
    }
}
