using System.Numerics;

namespace Events;

/// <summary>Invites the player to the garden: Victor and Vivian in front of their house, with the last chest between them.</summary>
public sealed class BackyardActiveAnnouncePopup : ActiveAnnouncePopup
{
    protected override Node Build(Kit kit) => Poster(kit, new(Owners, new(0x58B8F4, 0xC4ECFF), new(0xB8643A, 0x6E3420), 0x5A2408, "backyard_title", "backyard_invitation", "announce_enter")
    {
        PrizesTitle = "backyard_prizes", Prizes = [.. Savings.All.Reverse().Select(saved => kit.ClosedChest(saved.Chest, 170).Node)],
    });

    static ModelView Owners()
    {
        var bed = new FlowerBed();
        var stage = new Node("garden") { Garden.Make(), new Node("bed") { bed } };
        bed.Show(new(4, [], new[] { new Cell(0, 2), new Cell(2, 3), new Cell(3, 1) }.ToDictionary(hole => hole, _ => Turf.Dug)));
        SavingsChest.On(stage, Savings.All[^1].Chest);
        Neighbour.On(stage, Cast.Crane with { Mood = Mood.Worried }, new(-1.72f, 0, -3.1f), 172, 1.34f, idle: 4);
        Neighbour.On(stage, Cast.Vivian with { Mood = Mood.Smirk }, new(1.78f, 0, -3.1f), 192, 1.36f, idle: 1);
        return new(stage) { Lighting = Garden.Sunday, Pitch = 12, Width = 6.2f, Middle = new Vector3(0, 1.9f, -3.2f), IsLively = true };
    }
}
