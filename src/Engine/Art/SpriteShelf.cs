using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Sprites that are made when first asked for. Each member of a class has its own, and equal wishes get the same sprite, on any thread.
/// </summary>
public sealed class SpriteShelf
{
    readonly ConcurrentDictionary<(string, object), Sprite> _sprites = [];

    /// <param name="wish">All that the drawing depends on.</param>
    public Sprite Get<TWish>(TWish wish, Func<Drawing> draw, [CallerMemberName] string name = "") where TWish : notnull =>
        _sprites.GetOrAdd((name, wish), _ => new(name, draw()));
}
