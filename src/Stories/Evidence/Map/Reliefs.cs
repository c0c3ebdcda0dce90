using System.Numerics;
using static Engine.Finish;

namespace Stories;

/// <summary>The models of the states that come after Nevada.</summary>
static class Reliefs
{
    static readonly Land Snow = Land.Oregon with { RockTop = Color.Hex(0xFFFFFF) };

    /// <summary>Sabrina's state. Where the story has been, there are stumps in place of trees.</summary>
    public static readonly StateRelief Oregon = new("oregon",
        [new(10, 22), new(20, 14), new(25, 21), new(42, 20), new(66, 16), new(91, 15), new(95, 20), new(88, 34), new(89, 42), new(89, 82), new(6, 82), new(5, 70), new(11, 48)], 3,
        new(80, 83.5f), new(20, 83.5f), Case.All[1].Clues, Snow, 0x5C8E54)
    {
        Peaks = [(51, 33, .62f), (30, 40, .36f), (70, 38, .34f)], Lakes = [(50, 62, 1.05f), (30, 66, .62f)], Sea = "THE OCEAN IS EXTRA", Plate = "NOW WITH FEWER PINES",
        Wild = (mesh, at, number) => Plants.Pine(number % 3).AddTo(mesh, at.X, at.Z, number * 67, .2f + number % 9 * .01f),
        Tame = (mesh, at, number) =>
        {
            if (number % 2 == 0)
                mesh.Cylinder(at, .13f, .16f, 0x8A5A3E, .11f, 9, .02f, 0xF0C890);
        },
    };

    /// <summary>The Friends' state. Where the story has been, they have put up little flags.</summary>
    public static readonly StateRelief California = new("california",
        [new(13, 15), new(66, 15), new(66, 42), new(93, 68), new(93, 81), new(56, 82), new(44, 78), new(34, 70), new(24, 58), new(17, 44), new(10, 30)], 6,
        new(25, 14.6f), new(62, 14.6f), Case.All[2].Clues, Snow, 0xD8B45A)
    {
        Peaks = [(58, 40, .5f), (70, 68, .3f)], Lakes = [(42, 52, .5f)], Sea = "THE OCEAN SAYS HELLO", Plate = "WIPE YOUR TIRES",
        Wild = (mesh, at, number) =>
        {
            if (number % 3 == 0)
                Plants.Palm(number % 2).AddTo(mesh, at.X, at.Z, number * 67, .17f);
            else if (number % 3 == 1)
                mesh.Rock(at + new Vector3(0, .08f, 0), new(.22f, .18f, .2f), number % 2 == 0 ? 0x7FA04A : 0x9CB458, number, .2f);
        },
        Tame = (mesh, at, number) =>
        {
            if (number % 4 == 0)
                mesh.Cylinder(at, .02f, .66f, 0xFFFFFF, sides: 6).Box(at + new Vector3(.16f, .4f, 0), new(.3f, .22f, .02f), Satin(0xFFD23F), 0);
        },
    };

    public static StateRelief Of(StateName state) => state == StateName.California ? California : Oregon;
}
