using System.Numerics;

namespace Gallery;

/// <summary>The game's look on one page: cars, people, businesses, icons and controls.</summary>
sealed class PartsSheet : IExhibits
{
    const int IconColumns = 14;

    static readonly Kit Kit = new();

    public IEnumerable<Exhibit> List()
    {
        yield return new("kit", "garage", game => Interface.Show(game,
            Kit.Grid(3, 420, 370, [.. Cars.All.Except([Cars.Tank]).Select((car, i) => Car(car, CarPaint.All[(i + 1) % CarPaint.All.Count], 420, 370))]).Fill(new(24))));
        yield return new("kit", "parts", game => Interface.Show(game, Kit.Column(14,
            Heading("CARS"), Kit.Grid(4, 290, 215, [.. Cars.All.Take(8).Zip(CarPaint.All, (car, paint) => Car(car, paint, 290, 215))]),
            Heading("PEOPLE"), Staff(),
            Heading("BUSINESSES"),
            Kit.Grid(3, 400, 296, [.. Buildings.All.Skip(1).Take(6).Select(building => Kit.Building(building, BuildingLook.Decorated, 400).Node)]),
            Heading("ICONS"), Kit.Grid(IconColumns, 67, 67, [.. Icons().Take(4 * IconColumns).Select(icon => Kit.Icon(icon, 67).Node)]),
            Kit.Row(Kit.Button(Look.Green, "upgrade").Sized(330, 125), Kit.Button(Look.Orange, "claim").Sized(293, 125),
                Kit.PriceButton(Look.Blue, Icon.Gem, "50").Sized(230, 125), Kit.Pin(Icon.Coin), Kit.UpgradeMark())).Fill(new(36))));
    }

    static Node Heading(string text) => Kit.Row(Kit.Tag(text, TagLook.Blue, 34, 58), Kit.Space());

    static IEnumerable<Sprite> Icons() => typeof(Icon).GetProperties().Select(property => property.GetValue(null))
        .Concat(typeof(Icon).GetFields().Select(field => field.GetValue(null))).OfType<Sprite>();

    static Node Car(CarModel car, CarPaint paint, float width, float height)
    {
        var model = new Node(car.Name) { new MeshRenderer { Mesh = car.Mesh(paint), Material = SignPainter.Material, Tint = paint.Body },
            Pad(new(3.4f, .25f, 6.8f)) };
        model.Transform.LocalRotation = Rotations.Yaw(135);
        return Show(model, width, height, pitch: 26);
    }

    static Node Staff()
    {
        var row = new Node("people") { Pad(new(11.6f, .15f, 1.6f)) };
        PersonLook[] looks = [.. Buildings.All.Take(4).Select((building, i) => Crowd.Workers(building.Accent).ElementAt(i % 2)), .. Crowd.Drivers.Take(4)];
        for (var i = 0; i < looks.Length; i++)
        {
            var person = People.Make(looks[i]);
            person.Transform.SetPose(new((i - 3.5f) * 1.4f, 0, 0), Rotations.Yaw(180));
            person.Require<Animator>().SetInt("IdleRandom", i % 6);
            row.Add(person);
        }
        return Show(row, 1248, 300, pitch: 14);
    }

    static Node Pad(Vector3 size) => new("pad")
    {
        new MeshRenderer { Mesh = new Prop("pad", mesh => mesh.Slab(-size.X / 2, size.X / 2, -size.Z / 2, size.Z / 2, -size.Y, 0, .6f, 0xC9C6CE)).Mesh,
            Material = SignPainter.Material },
    };

    static Node Show(Node model, float width, float height, float pitch)
    {
        var view = new ModelView(model) { Pitch = pitch };
        view.Frame(width / height);
        var node = Node.Ui(model.Name).Sized(width, height);
        node.Add(view);
        return node;
    }
}
