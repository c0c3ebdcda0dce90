using System.Numerics;

namespace Engine.Tests;

/// <summary>What a camera is given to draw, found without a graphics card.</summary>
public sealed class SeenWorldTests : IDisposable
{
    static readonly Mesh Cube = new MeshBuilder().Box(default, new(1, 1, 1), 0xFFFFFF).Build("cube");

    const float Height = 1000;

    readonly Runtime _game = new();
    readonly SeenWorld _sight = new();
    readonly CameraView _camera = Lens.Default.At(new(0, 100, 0), Rotations.Euler(90, 0), 1);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Things_rest_until_they_change_and_rest_again_after_a_while()
    {
        var house = Add(new MeshRenderer { Mesh = Cube, Material = StandardMaterials.Solid.Copy() });
        var car = Add(new MeshRenderer { Mesh = Cube, Moves = true });
        Look(0);
        Assert.Equal((1, 1), (_sight.Resting.Placements.Count, Moving()));

        var version = _sight.Resting.Version;
        house.Transform.LocalPosition = new(2, 0, 0);
        Look(1);
        Assert.Equal((0, 2), (_sight.Resting.Placements.Count, Moving()));
        Assert.True(_sight.Resting.ChangedSince(version, [])!.Value.Contains(Vector3.Zero));

        Look(1.4);
        Assert.Equal(2, Moving());
        Look(1.6);
        Assert.Equal((1, 1), (_sight.Resting.Placements.Count, Moving()));

        house.Material.Set("_BlinkPercent", .5f);
        Look(3);
        Assert.Equal(2, Moving());
        house.Node.ActiveSelf = false;
        car.ForcedOff = true;
        Look(9);
        Assert.Equal((0, 0), (_sight.Resting.Placements.Count, Moving()));
    }

    [Fact]
    public void What_settles_rests_as_soon_as_it_stands_still()
    {
        var house = Add(new MeshRenderer { Mesh = Cube, Settles = true });
        Look(0);
        house.Transform.LocalScale = new(1, 2, 1);
        Look(1);
        Assert.Empty(_sight.Resting.Placements);
        Look(1.05);
        Assert.Single(_sight.Resting.Placements);
    }

    [Fact]
    public void A_model_on_a_stage_of_its_own_leaves_the_world_alone()
    {
        Add(new MeshRenderer { Mesh = Cube });
        Look(0);
        var world = (_sight.Resting.Version, _sight.Resting.Casters());
        Add(new MeshRenderer { Mesh = Cube }).Transform.LocalPosition = new(0, 0, 4000);
        Look(1);
        Assert.Equal(world, (_sight.Resting.Version, _sight.Resting.Casters()));
    }

    [Fact]
    public void See_through_things_are_sorted_by_order_then_from_far_to_near()
    {
        var glass = StandardMaterials.Solid.Copy();
        glass.Transparent = true;
        Add(new SpriteRenderer { Order = 2 }, "high order", y: 0);
        Add(new SpriteRenderer { Order = 1 }, "near", y: 20);
        Add(new MeshRenderer { Mesh = Cube, Material = glass, Order = 1 }, "far", y: -20);
        Add(new SpriteRenderer { Order = 1 }, "middle", y: 0);
        Look(0);

        Assert.Equal(["far", "middle", "near", "high order"], _sight.Sorted.Select(item => (item.Mesh ?? (Component)item.Graphic!).Node.Name));
    }

    [Fact]
    public void A_see_through_backdrop_is_kept_with_what_rests()
    {
        Add(new MeshRenderer { Mesh = Cube, Material = new("world_cloud") { Transparent = true }, IsBackdrop = true });
        Look(0);
        Assert.Single(_sight.Resting.Placements);
        Assert.True(_sight.IsStill);
    }

    [Fact]
    public void One_mesh_in_one_material_is_one_draw_and_mirrored_ones_are_another()
    {
        for (var i = 0; i < 5; i++)
            Add(new MeshRenderer { Mesh = Cube, Moves = true }).Transform.LocalScale = new(i == 4 ? -1 : 1, 1, 1);
        Add(new MeshRenderer { Mesh = Cube, Moves = true }).Transform.LocalPosition = new(500, 0, 0);
        Look(0);

        Assert.Equal([4, 1], _sight.Moving.Groups.Select(group => group.Count));
    }

    [Theory, InlineData(1000, "plain"), InlineData(20_000, "full")]
    public void What_moves_far_away_is_drawn_in_its_plainer_mesh(float height, string mesh)
    {
        var plain = new MeshBuilder().Box(default, new(1, 1, 1), 0xFFFFFF).Build("plain");
        Add(new MeshRenderer { Mesh = new MeshBuilder().Box(default, new(1, 1, 1), 0xFFFFFF).Build("full", plain), Moves = true });
        _sight.Look(_game.World, _game.Ui, _camera, ~0u, 0, height, keepAll: false);

        Assert.Equal(mesh, Assert.Single(_sight.Moving.Groups).Mesh.Name);
    }

    [Fact]
    public void A_thing_shown_alone_brings_nothing_of_the_distant_world()
    {
        Add(new MeshRenderer { Mesh = Cube, Moves = true });
        Add(new MeshRenderer { Mesh = Cube }).Transform.LocalPosition = new(0, -4000, 0);
        _sight.Look(_game.World, _game.Ui, _camera, ~0u, 0, Height, keepAll: true);

        Assert.Equal(Vector3.Zero with { Y = .5f }, Assert.Single(_sight.Resting.Placements).Bounds.Center);
        Assert.True(_sight.IsStill);
    }

    [Fact]
    public void A_stage_shows_nothing_of_the_landscape_that_reaches_over_from_the_next()
    {
        var stage = Add(new MeshRenderer { Mesh = Cube }).Node;
        Add(new MeshRenderer { Mesh = Cube }, y: 1);
        Add(new MeshRenderer { Mesh = Cube, Material = new("water") { Transparent = true } }, y: 1);
        _sight.Look(_game.World, _game.Ui, _camera, ~0u, 0, Height, keepAll: true, stage);

        Assert.Equal(.5f, Assert.Single(_sight.Resting.Placements).Bounds.Center.Y);
        Assert.Empty(_sight.Sorted);
    }

    void Look(double now) => _sight.Look(_game.World, _game.Ui, _camera, ~0u, now, Height, keepAll: false);

    int Moving() => _sight.Moving.Groups.Sum(group => group.Count);

    T Add<T>(T component, string name = "thing", float y = 0) where T : Component
    {
        var node = new Node(name) { component };
        node.Transform.LocalPosition = new(0, y, 0);
        _game.Scenes.Active.Add(node);
        return component;
    }
}
