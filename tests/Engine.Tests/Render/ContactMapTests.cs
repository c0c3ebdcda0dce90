using System.Numerics;

namespace Engine.Tests;

public sealed class ContactMapTests
{
    [Fact]
    public void A_part_measured_again_equals_the_whole_measured_anew()
    {
        var house = Place(new(-4, 0, 0));
        var shed = Place(new(5, 0, 3));
        var world = new RestingWorld();
        world.Add(house);
        world.Add(shed);
        var area = new Bounds(new(-12, 0, -12), new(12, 5, 12));
        var map = new ContactMap(area);
        var pairs = Measure(map, world, RestingWorld.Everywhere);
        Assert.True(At(map, pairs, -4, 0) > At(map, pairs, -8, 0));
        Assert.True(At(map, pairs, -6.2f, 0) > 0);

        world.Remove(shed);
        Measure(map, world, shed.Bounds, pairs);

        Assert.Equal(Measure(map, world, RestingWorld.Everywhere), pairs);
    }

    [Theory]
    [InlineData(.01f, false)]
    [InlineData(1, true)]
    public void Only_a_change_that_anybody_can_see_is_taken(float higher, bool isSeen)
    {
        var house = Place(new(-4, 0, 0));
        var world = new RestingWorld();
        world.Add(house);
        var map = new ContactMap(new(new(-12, 0, -12), new(12, 5, 12)));
        map.Take(map.Measure(world, RestingWorld.Everywhere)).Dispose();

        world.Remove(house);
        world.Add(Place(new(-4, higher, 0)));

        using var taken = map.Take(map.Measure(world, house.Bounds));
        Assert.Equal(isSeen, !taken.Area.IsEmpty);
    }

    static byte[] Measure(ContactMap map, RestingWorld world, Bounds changed, byte[]? whole = null)
    {
        whole ??= new byte[map.Width * map.Height * 2];
        using var patch = map.Measure(world, changed);
        var part = patch.Area;
        for (var y = 0; y < part.Height; y++)
            patch.Pairs.Slice(y * part.Width * 2, part.Width * 2).CopyTo(whole.AsSpan(((part.Top + y) * map.Width + part.Left) * 2));
        return whole;
    }

    static Placement Place(Vector3 at)
    {
        var box = new MeshBuilder().Box(default, new(4, 3, 4), 0xFFFFFF, 0).Build("box");
        return new(box, StandardMaterials.Solid, Matrix4x4.CreateTranslation(at), Color.White, true);
    }

    static byte At(ContactMap map, byte[] pairs, float x, float z)
    {
        var texel = (new Vector2(x, z) - map.Corner) / map.Size * new Vector2(map.Width, map.Height);
        return pairs[((int)texel.Y * map.Width + (int)texel.X) * 2];
    }
}
