using static Engine.Finish;

namespace Events;

/// <summary>Donny has waited for a cab since the last comet. It drives past him all the time.</summary>
static class Tourist
{
    /// <summary>The height of the rock on which Donny waits, above the heads of the opera's visitors.</summary>
    const float Up = 1.8f;

    public static readonly Prop Rock = new("tourist", mesh =>
    {
        using var _ = mesh.At(y: Up);
        mesh.Rock(new(0, -1, 0), new(2.5f, 1.1f, 1.8f), 0x8E8298, 3, .2f, 2).Slab(-1.8f, 1.8f, -1.1f, 1.1f, -.2f, .24f, .7f, 0xB4A8BE, .06f)
            .Box(new(1, .04f, .1f), new(.8f, .8f, .45f), Satin(0xC98A4B), .1f).Box(new(1, .84f, .1f), new(.66f, .5f, .4f), Satin(0x35D0B0), .08f)
            .Box(new(1, 1.34f, .1f), new(.5f, .34f, .36f), Satin(0xFF5E62), .06f)
            .Cylinder(new(-1.4f, 0, -.4f), .06f, 3, 0xC9D4E6, sides: 6)
            .Board(SignPainter.Word("TAXI", 1.5f, .75f, SignColors.Yellow), -1.4f, 2.6f, -.3f, 0x1B2545, .12f, legs: false);
    })
    {
        Life = () => [new Node("donny") { People.Make(StarCityHosts.Donny).Turned(180), new Hailing() }.At(-.3f, Up + .04f, .2f)],
    };

    /// <summary>Donny waves at the cab, looks after it, and waves again.</summary>
    sealed class Hailing : Component
    {
        static readonly string[] Hopes = ["Waving", "LookAround", "HandsUp", "Waving", "Stress"];

        protected override void OnStart() => Hope().Detach();

        async Task Hope()
        {
            for (var i = 0;; i = (i + 1) % Hopes.Length)
            {
                Node.All<Animator>().First().SetTrigger(Hopes[i]);
                await Wait.Seconds(4.5, Token);
            }
        }
    }
}
