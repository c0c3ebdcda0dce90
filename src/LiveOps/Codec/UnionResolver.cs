/*
 * Hands out one UnionFormatter for each interface that carries UnionAttribute, built once by
 * reflection and kept in a static field of the generic Cache; for other types it returns null.
 */
using MessagePack;
using MessagePack.Formatters;

namespace LiveOps;

/// <summary>Finds the formatter of every interface that lists its records by tag.</summary>
sealed class UnionResolver : IFormatterResolver
{
    public static readonly UnionResolver Instance = new();

    public IMessagePackFormatter<T>? GetFormatter<T>() => Cache<T>.Formatter;

    static class Cache<T>
    {
        public static readonly IMessagePackFormatter<T>? Formatter =
            typeof(T).IsInterface && typeof(T).IsDefined(typeof(UnionAttribute), inherit: false)
                ? (IMessagePackFormatter<T>?)Activator.CreateInstance(typeof(UnionFormatter<>).MakeGenericType(typeof(T)))
                : null;
    }
}
