namespace Events;

/// <summary>Gentlemen in long cars, and those who would rather be somebody else.</summary>
static class HarborCustomers
{
    static readonly StationType[] Doors = [StationType.MafiaWashOut, StationType.MafiaPowderYard];

    public static readonly CarsConfig Cars = CarsConfig.Only(new(new Limousine())
    {
        TopSpeed = 11.5f, Colors = [CarSubtype.Red, CarSubtype.Green, CarSubtype.White, CarSubtype.Black, CarSubtype.Yellow],
    });

    public static readonly IReadOnlyList<VisitorKind> Drivers =
    [
        .. Crowd.Drivers.Take(12).Select((look, i) => new VisitorKind(Dressed(look, i)) { StationTypesBlackList = [StationType.MafiaBorrowedSkin] }),
        Changing(4, Crowd.Drivers[17] with { Outfit = Outfit.Dress, Top = 0xF26D9B }), Changing(2, Crowd.Drivers[12]), Changing(10, Crowd.Drivers[15]),
    ];

    static PersonLook Dressed(PersonLook look, int number)
    {
        int[] cloth = [0x39404F, 0x5A6284, 0x6A4A5E, 0x8E96B8];
        var suit = cloth[number % cloth.Length];
        return look.Feminine
            ? look with { Top = 0xC8303A, Accent = 0xFFF1DC }
            : look with { Outfit = Outfit.Suit, Top = suit, Pants = suit, Accent = 0xE0303A, Hat = Hat.Fedora, HatColor = suit, HatBand = 0xE0303A };
    }

    /// <summary>Somebody who goes to the tailor for faces as themselves, for the last time.</summary>
    static VisitorKind Changing(int who, PersonLook into) => new(Dressed(Crowd.Drivers[who], who)) { StationTypesBlackList = Doors, Afterwards = new(into) };

    /// <summary>Who works at the quay. Caps are worn low.</summary>
    public static IReadOnlyList<PersonLook> Dockers(Color business) =>
        [.. Crowd.Workers(business).Select(look => look with { Hat = Hat.Beanie, HatColor = 0x2C3A5C, Outfit = Outfit.Vest, Top = 0xF4F1EA, Accent = business })];
}
