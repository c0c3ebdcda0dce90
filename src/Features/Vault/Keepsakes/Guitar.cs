using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Guitar = new("guitar", mesh =>
    {
        var body = Cutout.Of("M50 28 C60 30 66 22 74 14 C86 14 82 34 76 44 C74 52 86 60 86 76 C86 94 68 98 50 98 "
            + "C32 98 14 94 14 76 C14 60 26 52 24 44 C18 34 12 16 28 8 C38 14 40 28 50 28 Z", 1.9f);
        using (mesh.At(0, -.75f, 0))
        {
            mesh.Extrude(body, -.14f, .14f, Paint(0xF0542A), .07f, Paint(0xC8341A));
            mesh.Extrude(Cutout.Of("M50 36 C60 38 70 30 74 34 C76 42 66 50 74 62 C80 76 66 84 52 80 C44 76 40 40 50 36 Z", 1.9f), .12f, .17f,
                Satin(0xFFF4DF), .02f);
            foreach (var y in new[] { -.05f, -.32f })
                mesh.Box(new(0, y, .17f), new(.5f, .13f, .1f), Dark, .03f);
            mesh.Box(new(0, -.66f, .17f), new(.42f, .1f, .1f), Chrome, .03f);
            foreach (var y in new[] { -.3f, -.5f, -.66f })
                mesh.Ball(new(.5f, y - .08f, .18f), new(.07f, .07f, .06f), PaleGold);
        }
        mesh.Box(new(0, -.55f, .1f), new(.22f, 1.9f, .12f), Satin(0x6A3A22), .03f);
        for (var i = 0; i < 8; i++)
            mesh.Box(new(0, -.05f + i * .17f, .16f), new(.21f, .025f, .07f), Chrome, .005f);
        mesh.Extrude([new(-.14f, 1.3f), new(.14f, 1.3f), new(.24f, 1.5f), new(.2f, 1.85f), new(-.1f, 1.95f), new(-.2f, 1.6f)], .04f, .2f,
            Paint(0xF0542A), .04f);
        foreach (var side in Sides)
            for (var i = 0; i < 3; i++)
                mesh.Ball(new(side * .25f, 1.48f + i * .14f, .12f), new(.05f, .04f, .04f), Chrome);
        for (var i = -1.5f; i < 2; i++)
            mesh.Tube([new(i * .045f, -1.36f, .25f), new(i * .045f, 1.6f, .235f)], .008f, Chrome, sides: 4);
    }, -16, 4, -32);
}
