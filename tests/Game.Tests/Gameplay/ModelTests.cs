using System.Runtime.CompilerServices;

namespace Game.Tests;

public class ModelTests
{
    public static TheoryData<string> CarNames => [.. Cars.All.Select(car => car.Name)];
    public static TheoryData<string> BuildingNames => [.. Buildings.All.Select(building => building.Name)];

    [Theory, MemberData(nameof(CarNames))]
    public void Cars_are_cheap_to_draw_and_fit_into_a_lane(string name)
    {
        var mesh = Cars.All.Single(car => car.Name == name).Mesh(CarPaint.All[0]);

        Assert.InRange(mesh.Indices.Length / 3, 500, 1500);
        Assert.InRange(mesh.Bounds.Size.X, 2, 3);
        Assert.InRange(mesh.Bounds.Min.Y, -.01f, .01f);
    }

    [Fact]
    public void The_signs_of_a_whole_campaign_fit_into_their_texture()
    {
        foreach (var building in Buildings.All)
            building.Mesh(RoadSide.East, BuildingLook.Empty);
        var sights = Campaign.Levels.SelectMany(plan => plan.Sights.Select(sight => sight.Prop).Concat(plan.Attractions.Select(attraction => attraction.After)));
        Assert.All(sights, prop => Assert.NotEmpty(prop.Mesh.Indices));

        // After all models, there is still room on the sheet of signs for the commercials.
        Assert.NotEqual(default, SignPainter.Word("ONE MORE", 12, 2, SignColors.Red).LowerRight);
    }

    /// <summary>The player comes back to his level from each event, and the sheet gives no place back.</summary>
    [Fact]
    public void A_level_that_is_built_again_needs_no_new_signs()
    {
        Assert.All(Campaign.Levels.SelectMany(plan => plan.Sights).Select(sight => sight.Prop), prop => Assert.Equal(Build(prop).Uv, Build(prop).Uv));

        static Mesh Build(Prop prop)
        {
            var mesh = new MeshBuilder();
            prop.AddTo(mesh, 0, 0);
            return mesh.Build(prop.Name);
        }
    }

    [Fact]
    public void A_model_that_stands_nowhere_goes_when_the_player_moves_on()
    {
        var prop = new Prop("box", mesh => mesh.Box(default, new(1, 1, 1), 0xFFFFFF));
        var mesh = Show();
        Prop.ReleaseUnused();
        GC.Collect();
        Assert.False(mesh.IsAlive);
        Assert.NotEmpty(prop.Mesh.Indices);

        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference Show() => new(prop.Mesh);
    }

    [Theory, MemberData(nameof(BuildingNames))]
    public void Businesses_stay_on_their_lots_and_reach_only_the_road(string name)
    {
        const float kerb = .3f, driveway = 1.4f;
        var building = Buildings.All.Single(building => building.Name == name);
        foreach (var side in Enum.GetValues<RoadSide>())
        {
            var (min, max) = building.Mesh(side).Bounds;
            var (away, toRoad) = side == RoadSide.West ? (-min.X, max.X) : (max.X, -min.X);

            Assert.InRange(away, 0, Lot.Width / 2 + kerb);
            Assert.InRange(toRoad, 0, Lot.Width / 2 + driveway);
            Assert.InRange(-min.Z, 0, Lot.Back + kerb);
            Assert.InRange(max.Z, 0, Lot.Front + kerb);
        }
    }
}
