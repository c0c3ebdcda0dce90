namespace Game;

/// <summary>One call in the order of waking.</summary>
public sealed record Wake<TStep>(TStep Step, string Service, Func<Scope, CancellationToken, Task> Call) where TStep : Enum;

/// <summary>Attaches services to the order of waking: <c>services.Wake(GameplayStep.Income, (MIncome income) => income.OnAwake())</c>.</summary>
public static class WakeRegistration
{
    public static ScopeBuilder Wake<TStep, T>(this ScopeBuilder services, TStep step, Action<T> wake)
        where TStep : Enum where T : notnull =>
        services.Wake<TStep, T>(step, (service, _) =>
        {
            wake(service);
            return Task.CompletedTask;
        });

    /// <summary>A step that the following ones wait for.</summary>
    public static ScopeBuilder Wake<TStep, T>(this ScopeBuilder services, TStep step, Func<T, CancellationToken, Task> wake)
        where TStep : Enum where T : notnull =>
        services.Instance(new Wake<TStep>(step, typeof(T).Name, (scope, token) => wake(scope.Get<T>(), token)));
}
