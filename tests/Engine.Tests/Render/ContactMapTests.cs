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
        map.Update(world, RestingWorld.Everywhere);
        Assert.True(At(map, -4, 0) > At(map, -8, 0));
        Assert.True(At(map, -6.2f, 0) > 0);

        world.Remove(shed);
        map.Update(world, shed.Bounds);
        var anew = new ContactMap(area);
        anew.Update(world, RestingWorld.Everywhere);

        Assert.Equal(anew.Pairs, map.Pairs);
    }

    static Placement Place(Vector3 at)
    {
        var box = new MeshBuilder().Box(default, new(4, 3, 4), 0xFFFFFF, 0).Build("box");
        return new(box, StandardMaterials.Solid, Matrix4x4.CreateTranslation(at), Color.White, true);
    }

    static byte At(ContactMap map, float x, float z)
    {
        var texel = (new Vector2(x, z) - map.Corner) / map.Size * new Vector2(map.Width, map.Height);
        return map.Pairs[((int)texel.Y * map.Width + (int)texel.X) * 2];
    }
}
