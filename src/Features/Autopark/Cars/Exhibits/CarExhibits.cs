using Features;

namespace Gallery;

/// <summary>The cars of the collection: each from three sides, all together, in silver, and as the road sees them.</summary>
sealed class CarExhibits : IExhibits
{
    static readonly Kit Kit = new();
    static readonly Lighting Studio = Lighting.Display with { IsStudio = true };

    public IEnumerable<Exhibit> List()
    {
        foreach (var car in AutoparkCars.All)
            yield return new("garage", car.Model.Name.Replace(' ', '-').ToLowerInvariant(), game => Show(game, 1, 1300, 740,
                from turn in new[] { 215f, 140, 25 } select (car.Model.CloseUp(), turn)));
        yield return new("garage", "garage-found", game => Show(game, 3, 420, 400, from car in AutoparkCars.All select (car.Model.CloseUp(), 212f)));
        yield return new("garage", "garage-missing", game => Show(game, 3, 420, 400, from car in AutoparkCars.All select (car.Model.CloseUp(inSilver: true), 212f)));
        yield return new("garage", "garage-on-the-road", game => Show(game, 4, 300, 300,
            from car in AutoparkCars.All from mesh in new[] { car.Model.Mesh(CarPaint.All[0]), car.Model.Mesh(CarPaint.All[0]).FromAfar! } select (mesh, 212f)));
        // Best seen with: level 3 --built 100 --after 25 --open garage-traffic
        yield return new LevelExhibit("garage", "garage-traffic", level =>
        {
            var (spawner, traffic) = (level.Get<SCarsSpawner>(), level.All<ICarCollection>().Single());
            foreach (var car in AutoparkCars.All)
                traffic.OnCarSpawned(spawner.SpawnCar(car.Kind));
        });
    }

    static void Show(Runtime game, int columns, float width, float height, IEnumerable<(Mesh Mesh, float Turn)> cars)
    {
        game.Scenes.Active.Add(new Node("camera") { new Camera { Backdrop = Backdrop.Color, BackdropColor = Color.Hex(0x8FB4E8) } });
        var canvas = Node.Ui("canvas");
        canvas.Add<Canvas>();
        canvas.Add(Kit.Grid(columns, width, height, [.. cars.Select(Cell)]).Fill());
        game.Scenes.Active.Add(canvas);

        Node Cell((Mesh Mesh, float Turn) car)
        {
            var node = new Node(car.Mesh.Name) { new MeshRenderer { Mesh = car.Mesh, Material = SignPainter.Material, Moves = true } };
            node.Transform.LocalRotation = Rotations.Yaw(car.Turn);
            var view = new ModelView(node) { Pitch = 12, FieldOfView = 13, Lighting = Studio };
            view.Frame(width / height);
            var cell = Node.Ui(car.Mesh.Name).Sized(width, height);
            cell.Add(view);
            return cell;
        }
    }
}
