namespace Features;

/// <summary>A company that sends convoys. Players know it by what its cars have on the roof.</summary>
/// <param name="Key">Of the company's name, and of what it does.</param>
/// <param name="Dark">Outlines letters on the company's colour.</param>
sealed record Company(string Key, CarKind Car, CarSubtype Paint, Prop Load, PersonLook Face, Tones Tones, uint Dark)
{
    /// <summary>For businesses that the company's own cars are too tall for.</summary>
    static readonly CarKind Low = new(Cars.Hatchback);

    public VisitorKind Driver { get; } = new(Face);

    public bool FitsInto(StationType business) => Car.CanMoveTo(business);
    public CarKind GetCar(StationType business) => FitsInto(business) ? Car : Low;
}

static class Companies
{
    public static readonly IReadOnlyList<Company> All =
    [
        new("taxi", Tall(Cars.Sedan), CarSubtype.Yellow, RoofLoads.Tumbleweed, Driver("taxi driver", 0, Hat.Cap, 0xFFC62E), new(0xFFE27A, 0xF0A42A), 0x7A4A04),
        new("tours", Tall(Cars.Camper), CarSubtype.Orange, RoofLoads.Cactus, Driver("guide", 5, Hat.Cowboy, 0xC8793A), new(0xFFC08A, 0xF07A3A), 0x8A3208),
        new("buses", Tall(Cars.Bus), CarSubtype.Blue, RoofLoads.Nightcap, Driver("bus driver", 4, Hat.Cap, 0x7A5BE0), new(0xA8B8FF, 0x5A74E0), 0x24307E),
        new("icecream", Tall(Cars.Van), CarSubtype.Pink, RoofLoads.IceCream, Driver("ice cream seller", 7, Hat.PaperHat, 0xFFFFFF), new(0xFFB8D0, 0xF2709C), 0x8E1E50),
        new("movers", Tall(Cars.Pickup), CarSubtype.Green, RoofLoads.Sofa, Driver("mover", 13, Hat.Headwrap, 0x2FA870), new(0x8CE8B4, 0x2FA870), 0x0E5A3A),
    ];

    public static Company GetCompany(this MiniOrder order) => All[order.Company % All.Count];

    static CarKind Tall(CarModel model) => new(model) { IsTooTallForTheWash = true };

    /// <summary>A driver as they come by anyway, in the company's hat.</summary>
    static PersonLook Driver(string name, int who, Wear hat, int color) => Crowd.Drivers[who] with { Name = name, Hat = hat, HatColor = color, Mood = Mood.Grin };
}
