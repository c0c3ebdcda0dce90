using System.Numerics;
using Robot;
using static Game.ObjectAnimation;

namespace Gallery;

/// <summary>The small things that make a level live, from close by.</summary>
sealed class Trimmings : IExhibits
{
    static readonly LevelPlan Pump = new("pump", Land.Nevada, [new(StationType.GasStation, RoadSide.West, 0)]) { HasPassingTraffic = false };

    public IEnumerable<Exhibit> List()
    {
        yield return new("trimmings", "sand-trails", SandTrails);
        yield return new("trimmings", "water-slide", WaterSlide);
        yield return new("trimmings", "coyote", Trot);
        yield return new("trimmings", "aquarium", game =>
        {
            new BusinessDrill(Pump with { Wilds = new() { Trees = 0, Bushes = 0, Stones = 0 } }, game, dressed: true)
                .Level.Node.Add(Aquarium.Tank.Standing().At(12, 0, 8));
            Look(game, new(12, 2, 8), 30);
        });
    }

    static void SandTrails(Runtime game)
    {
        var drill = new TrafficDrill(RandomPlans.ProvingGround(ActivityKind.Ride) with { Visitors = CarsConfig.Highway }, 6, game, dressed: true);
        var site = drill.Level.Sites[0];
        Look(game, site.At(-5, 11), 50);
        while (drill.Businesses[0].Activity is { Busy: false })
            game.Play(1);
        game.Play(4.2);
    }

    /// <summary>The slide drops into place, its pool fades in and its flag goes up: a row for <c>--strip 4 --after 0.6</c>.</summary>
    static void WaterSlide(Runtime game)
    {
        var level = new BusinessDrill(Pump with { Wilds = new() { Trees = 0, Bushes = 0, Stones = 0 } }, game, dressed: true).Level;
        var slide = SlideGenerator.Make(new PathPen(new(-3, 7, -6), Vector3.UnitX).To(new(3.5f, 5.2f, -2.5f), new(0, -.25f, 1))
            .To(new(0, 3.6f, .5f), new(-1, -.25f, 0)).To(new(-3, 2, 3), new(0, -.3f, 1)).To(new(-1, .5f, 7), new(.6f, -.05f, 1)).Done(), Color.Hex(0xFFC62E));
        var pool = new Prop("pool", mesh => mesh.Cylinder(new(.5f, 0, 9), 3.4f, .3f, 0xFBEFD8, sides: 24, bevel: .1f).Cylinder(new(.5f, 0, 9), 3, .33f, 0x46C3E8, sides: 24)).Moving();
        var flag = new Prop("flag", mesh => mesh.Cylinder(new(-3, 8.8f, -6), .05f, 1.8f, 0xFFFFFF).Box(new(-2.4f, 9.8f, -6), new(1.2f, .75f, .06f), 0xE8392F)).Moving();
        var hoist = new ClipPlayer(new Clip(new("flag"), "hoist", .6f) { ["flag"] = new() { Y = Curve.Through([(0, -1.6f), (.4f, .3f), (.6f, 0)]) } });
        var park = new Node("park") { slide, pool, new Node("mast") { hoist, flag } };
        park.Transform.LocalPosition = new(12, 0, 8);
        level.Node.Add(park);
        Look(game, park.Transform.Position + new Vector3(0, 3, 1), 55);
        new ObjectAnimator(FallWithBounce(slide).After(.3f), MaterialFade(pool.Require<MeshRenderer>(), .6f, fadesIn: true).After(.6f),
            AnimationClip(hoist, hides: true).After(.6f)).Play(default).Detach();
    }

    static void Trot(Runtime game)
    {
        var level = new BusinessDrill(Pump, game, dressed: true).Level;
        var coyote = AnimalAI.Make(Coyote.Make());
        coyote.Transform.LocalPosition = new(-2, .06f, 24);
        level.Node.Add(coyote.Node);
        Look(game, new(0, .5f, 25), 20);
        coyote.Move(new(2, .06f, 26)).Detach();
    }

    static void Look(Runtime game, Vector3 at, float distance)
    {
        var (camera, rotation) = (new Node("camera") { new Camera { Lighting = Land.Nevada.Light } }, Rotations.Euler(44, -6));
        camera.Transform.SetPose(at + Vector3.Transform(Vector3.UnitZ, rotation) * distance, rotation);
        game.Scenes.Active.Add(camera);
    }
}
