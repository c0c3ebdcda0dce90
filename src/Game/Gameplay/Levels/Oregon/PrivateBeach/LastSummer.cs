using static Engine.Finish;

namespace Game;

/// <summary>Last summer, once the player has thawed it out of its block of ice.</summary>
static class LastSummer
{
    public static readonly Prop Thawed = new("last summer", mesh =>
    {
        Landmarks.Pond(0x4C5060, Satin(0xF8E0A0), 0xFFECB8).AddTo(mesh, 0, 0, 0, .72f);
        using (mesh.At(scale: 1.5f))
            Street.Table(0xF26D9B, 0xFFF4DF).AddTo(mesh, 0, 0);
        mesh.Person(Crowd.Drivers[4] with { Outfit = Outfit.Swimsuit }, Move.HandsUp, -1.9f, 1, 170)
            .Person(Crowd.Drivers[9] with { Outfit = Outfit.Swimsuit }, Move.Dance, 1.9f, .9f, 190)
            .Ball(new(.3f, .5f, 2), new(.5f), Satin(0xE8392F));
    })
    {
        Life = () => [Fx.Pictures(Icon.Music, .6f).Always().At(0, 3.6f)],
    };
}
