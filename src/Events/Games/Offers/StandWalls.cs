namespace Events;

/// <summary>What is behind the counters.</summary>
static class StandWalls
{
    const float Far = -3.4f;

    /// <summary>The wall of the mine: rock below a beam, with a lantern.</summary>
    public static Node Mine()
    {
        var wall = Stages.Model("mine wall", mesh =>
        {
            var random = new Random(4);
            mesh.Box(new(0, -4, Far), new(16, 9, .2f), 0x3E2650);
            for (var x = -6f; x <= 6; x += 1.35f)
                for (var y = -1.6f; y <= 3; y += 1.2f)
                    mesh.Rock(new(x + random.NextSingle() * .4f, y, Far + .3f), new(1, .86f, .5f), random.Next(3) switch { 0 => 0x8A4A86, 1 => 0x6C3E92, _ => 0x7A3E78 }, random.Next(99), .2f);
            mesh.Box(new(0, 2.1f, -1.4f), new(12, .8f, .6f), MineColors.Wood, .08f);
            foreach (var side in new[] { -1, 1 })
                mesh.Box(new(side * 4.25f, -2, -1.5f), new(.5f, 4.2f, .5f), MineColors.Wood.Shade(.9f), .08f);
        }).Placed();
        var lantern = Lantern.Make(new(-1, 2.12f, -1));
        lantern.Transform.LocalScale = new(1.7f);
        lantern.Light(1);
        return new("mine") { wall, lantern };
    }

    /// <summary>The wall of the garden: a hedge, and the sky above it.</summary>
    public static Node Garden() => Stages.Model("garden wall", mesh =>
    {
        mesh.Box(new(0, -4, Far), new(16, 9, .2f), Finish.Sign(0x8ED6F6));
        foreach (var (x, y, size) in new[] { (-.6f, 1.5f, .9f), (3.6f, .9f, .7f), (-4, 2, .6f) })
            for (var i = -1; i <= 1; i++)
                mesh.Ball(new(x + i * size * .8f, y - Math.Abs(i) * .12f, Far + .3f), new(size * (i == 0 ? .8f : .56f), size * .46f, .2f), Finish.Sign(0xFFFFFF));
        using (mesh.At(y: -1.7f))
            Hedges.Add(mesh, 0, -2.2f, 13, 2, seed: 6);
    }).Placed();
}
