namespace Game;

partial class Kit
{
    /// <summary>A business on its lot with two customers, to stand on the edge of a window's head.</summary>
    /// <param name="visitors">The cars of the customers. Null: those of the highway.</param>
    public ModelView Building(BuildingModel building, BuildingLook look = BuildingLook.Built, float size = 550, CarsConfig? visitors = null)
    {
        var cars = (visitors ?? CarsConfig.Highway).Pairs;
        var lot = new Node(building.Name) { building.Alone(look) };
        if (look != BuildingLook.Empty)
            lot.Add(Parked(building.Parking.Bays[0], cars[1 % cars.Count].Kind.Model, 1), Parked(building.Parking.Bays[1], cars[0].Kind.Model, 2));
        var view = Make(building.Name, new ModelView(lot) { Yaw = -17, Pitch = 19, FieldOfView = 12 }, size, size * .8f);
        view.Frame(1 / .8f);
        return view;
    }

    /// <summary>A thing from beside the road.</summary>
    public ModelView Prop(Prop prop, float size)
    {
        var view = Make(prop.Name, new ModelView(prop.Standing()) { Yaw = -12, Pitch = 27 }, size, size * .74f);
        view.Frame(1 / .74f);
        return view;
    }

    /// <summary>The truck in which somebody moves, seen from the front.</summary>
    public ModelView Truck(int paint)
    {
        const float size = 560;
        var view = Make("truck", new ModelView(Parked(new(0, 0, 218, 0, 0), Cars.Truck, paint)) { Pitch = 19 }, size, size * .7f);
        view.Frame(1 / .7f);
        return view;
    }

    static Node Parked(Bay bay, CarModel car, int paint)
    {
        var colors = CarPaint.All[paint];
        var node = new Node(car.Name) { new MeshRenderer { Mesh = car.Mesh(colors), Material = SignPainter.Material, Tint = colors.Body } };
        node.Transform.LocalPosition = new(bay.X, Lot.Floor, bay.Z);
        node.Transform.LocalRotation = Rotations.Yaw(bay.Heading);
        node.Transform.LocalScale = new(1.08f);
        return node;
    }
}
