using LiveOps;
using static Engine.Finish;

namespace Events;

/// <summary>The salesman of the exchange has found out that he can be in three places. This is one of them.</summary>
/// <param name="Title">The key of what it is called.</param>
/// <param name="Ink">Around its letters.</param>
/// <param name="Head">Who works there, in his hat.</param>
/// <param name="Wall">What is behind him.</param>
/// <param name="Board">On which the goods stand.</param>
sealed record Stand(string Title, uint Ink, OfferFace Face, Action<MeshBuilder> Head, Func<Node> Wall, Finish Board, Finish Front, Finish Seams)
{
    static readonly IReadOnlyDictionary<string, Stand> All = new Dictionary<string, Stand>
    {
        [GoldRushGame.Definition.ExternalId] = new("stand_mine", 0x5A2408, new(StandIcons.Raccoon, new(0xFFC24A, 0xD8701A)), mesh =>
        {
            Raccoons.Head(mesh, new(0, .07f), -.9f, .6f);
            Guises.HardHat(mesh);
        }, StandWalls.Mine, Satin(0xE8A02A), 0x98683E, 0x6E4424),
        [BackyardGame.Definition.ExternalId] = new("stand_backyard", 0x1C5A24, new(StandIcons.Raccoon, new(0x9ADF6A, 0x2F9A4F)), mesh =>
        {
            Raccoons.Head(mesh, new(.05f, .05f), .2f);
            Guises.StrawHat(mesh);
        }, StandWalls.Garden, Satin(0xF6F0E2), 0x64985C, 0xF6F0E2),
        [CardMadnessGame.Definition.ExternalId] = new("stand_cards", 0x2C1258, new(StandIcons.Raccoon, new(0xC48CFF, 0x6A2CD0)), mesh =>
        {
            Raccoons.Head(mesh, new(-.07f, .05f));
            Guises.Whiskers(mesh, Satin(0x2A2230), .45f, .8f);
            Guises.Visor(mesh);
        }, CardRoom.Curtain, Satin(0xB04A38), 0x8E3C34, Satin(0xE8B040)),
    };

    public static Stand? Find(OfferGroup group) => All.GetValueOrDefault(group.EventExternalId ?? "");
    public static Stand Of(OfferState offer) => Find(offer.Group)!;
}
