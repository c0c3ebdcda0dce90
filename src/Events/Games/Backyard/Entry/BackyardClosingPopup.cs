using System.Numerics;

namespace Events;

/// <summary>Says that the garden is closed: Victor by night, alone with what is left of his lawn.</summary>
public sealed class BackyardClosingPopup : ClosingPopup
{
    protected override EventDefinition Event => BackyardGame.Definition;

    protected override Node Build(Kit kit) => Goodbye(kit, new(Lawn, "backyard_closing", new(0x35507A, 0x1C2A50), 0x141E40));

    static ModelView Lawn()
    {
        var bed = new FlowerBed();
        var stage = new Node("garden") { Garden.Make(), new Node("bed") { bed } };
        bed.Show(new(4, [], Enumerable.Range(0, 16).Where(cell => cell is not (2 or 7 or 13)).ToDictionary(cell => new Cell(cell % 4, cell / 4), _ => Turf.Dug)));
        Neighbour.On(stage, Cast.Crane with { Mood = Mood.Worried }, new(-.5f, 0, -3.1f), 176, 1.5f, idle: 4);
        var lantern = Lantern.Make(new(.62f, .78f, -2.75f)).Scaled(1.35f);
        lantern.Light(1);
        stage.Add(lantern);
        return new(stage)
        {
            Pitch = 12, Width = 6.2f, Middle = new Vector3(0, 1.9f, -3.2f), IsLively = true,
            Lighting = ClosingTime.Night(new NearLamp(new(.6f, 1, -1.7f), 4.6f, new(3f, 2f, 1.05f)), new NearLamp(new(0, 2.6f, -11.5f), 6, new(4.4f, 3f, 1.3f))),
        };
    }
}
