using System.Numerics;
using Robot;

namespace Gallery;

/// <summary>Each kind of business at work, and how it gets there.</summary>
sealed class Businesses : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        foreach (var type in Game.Business.Types)
            yield return new("at-work", $"{Game.Business.Model(type).Name.Replace(' ', '-')}-at-work",
                game => Show(game, type, drill => drill.OpenAll(level: 50, workers: 3, visitors: 4)));
        foreach (var type in Game.Business.Types)
            yield return new("life", $"{Game.Business.Model(type).Name.Replace(' ', '-')}-life", game => Show(game, type, drill => Live(drill).Detach()));
        yield return new("first-steps", "for-sale", game => Show(game, StationType.GasStation, drill => drill.Stats.AddMoney(SafeDouble.One)));
        yield return new("first-steps", "new-worker",
            game => Show(game, StationType.GasStation, drill => drill.OpenAll(level: 1, workers: 1, visitors: 1, unpacks: false)));
        yield return new("first-steps", "can-be-upgraded", game => Show(game, StationType.GasStation, drill =>
        {
            drill.OpenAll(level: 1, workers: 1, visitors: 1);
            drill.Stats.AddMoney(SafeDouble.One);
        }));
        yield return new("first-steps", "renovating", game => Show(game, StationType.GasStation, drill =>
        {
            drill.OpenAll(level: 50, workers: 3, visitors: 3);
            game.Play(1);
            drill.Level.Node.All<BuildingComponent>().First().Renovate();
        }));
    }

    /// <summary>Empty, built, in service, at its best and renovated, twenty seconds each: a row for <c>--strip 5 --after 20</c>.</summary>
    static async Task Live(BusinessDrill drill)
    {
        const double stage = 20;
        drill.Numbers.Duration = 60;
        drill.Stats.AddVisitors(-1);
        await Wait.Seconds(stage + 1);
        drill.OpenAll(level: 1, workers: 1, visitors: 0);
        await Wait.Seconds(stage);
        drill.OpenAll(level: 25, workers: 1, visitors: 2);
        await Wait.Seconds(stage);
        drill.OpenAll(level: 100, workers: 2, visitors: 4);
        await Wait.Seconds(stage);
        drill.Level.Node.All<BuildingComponent>().First().Renovate();
    }

    static void Show(Runtime game, StationType type, Action<BusinessDrill> prepare)
    {
        var drill = new BusinessDrill(new($"{type}", Land.Nevada, [new(type, RoadSide.West, 0)]), game, dressed: true);
        prepare(drill);
        var site = drill.Level.Sites[0];
        var camera = new Node("camera") { new Camera { Lens = new(24, 1, 300), Lighting = Land.Nevada.Light } };
        var rotation = Rotations.Euler(44, 8);
        camera.Transform.SetPose(site.Center + new Vector3(.3f, 2, -.6f)
            + Vector3.Transform(Vector3.UnitZ, rotation) * 49 / MathF.Min(1, game.Screen.Size.X / game.Screen.Size.Y), rotation);
        game.Scenes.Active.Add(camera);
        game.Loop.On(Phase.Update, () =>
        {
            if (game.Clock.Frame % 180 == 0)
                drill.TapPins();
        }, nameof(Businesses));
    }
}
