using System.Numerics;

namespace Events;

// The fossil in the last row, and the things in the rooms.
partial class MineStage
{
    static readonly Vector3 Warm = new(2, 1.15f, .45f);

    void LayLast()
    {
        var middle = Field.Middle(Field.Last);
        var wall = new MeshBuilder { CloseUp = true };
        new Chunk(0x6A4A6E, .3f, Steps: 14).AddTo(wall, default, 40, MineGrid.LastHeight, 4 + Field.Number);
        var back = new Node("last wall") { new MeshRenderer { Mesh = wall.Build("last wall") } };
        back.Transform.LocalPosition = middle + new Vector3(0, 0, -.9f);
        var fossil = new Node("fossil") { new MeshRenderer { Mesh = Fossils.Of(Field.Number), Material = SignPainter.Material } };
        fossil.Transform.LocalPosition = middle;
        Mine.Add(back, fossil);
        Light.Add(middle + new Vector3(.3f, 0, 1.6f), 4.4f, new(2.6f, 1.6f, .5f));
        Light.Add(middle + new Vector3(-3.2f, .2f, 2), 3, new(.9f, .9f, 1.2f));
        Lunch = null;
        if (Field[Field.Last].IsDug)
            return;
        // The main reward is what the fossil has swallowed: a chest, or gems.
        var isGems = Field[Field.Last].Prize is { Chest: null };
        var lunch = isGems ? Stages.Model("swallowed gems", mesh => mesh.Heap(default, 1, .5f, 3)) : Fossils.Chest(Field.Number).Closed;
        Lunch = new("lunch") { new MeshRenderer { Mesh = lunch, Material = SignPainter.Material } };
        (Lunch.Transform.LocalPosition, Lunch.Transform.LocalRotation, Lunch.Transform.LocalScale) = (middle + Fossils.Lunch, Rotations.Yaw(4), new(isGems ? .62f : .27f));
        Mine.Add(Lunch);
    }

    /// <summary>Puts the cart into the first room with a floor, and the canary into the next one. In a new mine, both are on the ground above.</summary>
    void Furnish()
    {
        var dug = Field.Places.Where(place => place.Y < Field.Rows && Field[place].IsDug).ToArray();
        foreach (var place in dug)
            HangLantern(place);
        var rooms = dug.Where(place => !Field.HasLadder(place with { Y = place.Y + 1 }) && !Field.HasLadder(place)).ToArray();
        var shaft = dug.Where(place => place.Y == 0 && Field.HasLadder(place)).OrderBy(place => Math.Abs(Field.Middle(place).X)).FirstOrDefault(new Cell(Field.Columns / 2, 0));
        var edge = Field.Width() / 2;
        Cart = MineCart.Make();
        Cart.Transform.LocalPosition = rooms.Length > 0 ? Field.Middle(rooms[0]) + new Vector3(.15f, -.88f, -.82f) : new(edge - .9f, .04f, -.7f);
        Canary = new();
        var cage = new Node("canary") { Canary };
        cage.Transform.LocalPosition = dug.FirstOrDefault(place => place.Y > 0 && !Field.HasLadder(place) && !rooms.Take(1).Contains(place)) is { Y: > 0 } home
            ? Field.Middle(home) + new Vector3(.46f, .78f, -.7f) : new(-1.62f, .72f, .2f);
        Headframe = new();
        var tower = new Node("headframe") { Headframe };
        tower.Transform.LocalPosition = new(Field.Middle(shaft).X, 0, 0);
        Mine.Add(Cart, cage, tower);
        Headframe.Depth = Field.IsOpen(shaft) ? 1.9f : -.1f;
    }

    void HangLantern(Cell place)
    {
        var middle = Field.Middle(place);
        var lantern = Lantern.Make(middle + new Vector3(-.55f, .86f, -1.1f));
        lantern.Light(1);
        Mine.Add(lantern);
        Lanterns.Add((lantern, Light.Add(middle + new Vector3(-.3f, .35f, .7f), 3.5f, Warm)));
    }
}
