using System.Numerics;
using Engine;
using Game;
using Robot;

namespace Gallery;

/// <summary>Each kind of business at work.</summary>
sealed class Businesses : IExhibits
{
    static readonly StationType[] Types =
    [
        StationType.GasStation, StationType.Toilet, StationType.CarWash, StationType.CarService, StationType.PawnShop, StationType.Motel, StationType.Burgers,
        StationType.ShootingRange, StationType.Cinema, StationType.Laundry, StationType.ChargingStation, StationType.Casino, StationType.TireService, StationType.Taco,
    ];

    public IEnumerable<Exhibit> List() => Types.Select(type => new Exhibit("at-work", $"{Game.Business.Model(type).Name.Replace(' ', '-')}-at-work", game => Show(game, type)));

    static void Show(Runtime game, StationType type)
    {
        var drill = new BusinessDrill(new($"{type}", Land.Nevada, [new(type, RoadSide.West, 0)]), game, dressed: true);
        drill.OpenAll(level: 50, workers: 3, visitors: 4);
        var site = drill.Level.Sites[0];
        var camera = new Node("camera") { new Camera { Lens = new(24, 1, 300), Lighting = Land.Nevada.Light } };
        var rotation = Rotations.Euler(44, 8);
        camera.Transform.SetPose(site.Center + new Vector3(.3f, 1, 0) + Vector3.Transform(Vector3.UnitZ, rotation) * 44 / MathF.Min(1, game.Screen.Size.X / game.Screen.Size.Y), rotation);
        game.Scenes.Active.Add(camera);
        game.Loop.On(Phase.Update, () =>
        {
            if (game.Clock.Frame % 180 == 0)
                drill.TapPins();
        }, nameof(Businesses));
    }
}
