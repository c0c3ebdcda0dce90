using System.Collections.Concurrent;

namespace Engine.Tests;

public class SpriteShelfTests
{
    readonly SpriteShelf _shelf = new();

    [Fact]
    public void Equal_wishes_get_one_sprite_on_any_thread_and_members_share_none()
    {
        var sprites = new ConcurrentBag<Sprite>();

        Parallel.For(0, 400, i => sprites.Add(i % 4 < 2 ? Dot(i % 2) : Ring(i % 2)));

        Assert.Equal(["Dot", "Dot", "Ring", "Ring"], sprites.Distinct().Select(sprite => sprite.Name).Order());
    }

    Sprite Dot(int color) => _shelf.Get(color, () => new(10, 10, _ => { }));
    Sprite Ring(int color) => _shelf.Get(color, () => new(10, 10, _ => { }));
}
