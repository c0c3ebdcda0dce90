using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>Good Nose from close by. He has a tongue, too.</summary>
static class AnteaterMachine
{
    static readonly NoseLook Nose = new("anteater")
    {
        Head = () => Anteater.Sniffing(gaze: 2).At(0, 1.35f, -2.9f).Scaled(1.42f),
        Way = [new(0, .35f, 1.2f), new(0, .1f, 1.24f)],
        Nose = (Satin(0xFF8AA8), Satin(0xF0708E)), Tip = Satin(0xFF5A86), Thickness = (.22f, .3f), Ear = new(3.5f, 2.4f, -.9f),
        Case = (Satin(0x8A4AC8), Satin(0xFFC62E), Satin(0x6A3AB0)), Floor = (Satin(0xB98AE8), Satin(0xA474DA)),
        Beside = mesh =>
        {
            for (var i = 0; i < 10; i++)
                using (mesh.At((i % 2 * 2 - 1) * (5 + i / 2 % 3 * .75f), .5f + i % 3 * .35f, -1 - i / 2 * .8f, i * 47, 1, 0, (i % 2 * 2 - 1) * -12))
                    mesh.Jewel(.75f + i % 3 * .22f, Jewels.Colors[i % Jewels.Colors.Count], 7);
        },
        Money = mesh => mesh.Solid(QuarryIcons.Sandwich, [new(-.9f, -.84f), new(.9f, -.84f), new(.9f, -.42f), new(.14f, .82f), new(-.14f, .82f), new(-.9f, -.42f)], Satin(0xC9873E)),
        // A lunch box is worth more than a sandwich.
        MuchMoney = mesh => mesh.Box(new(0, -.85f, 0), new(1.7f, .85f, 1), Satin(0xF0609E), .12f).Box(new(0, 0, 0), new(1.7f, .5f, 1), Satin(0xFF9AD0), .2f)
            .Tube([new(-.4f, .45f, 0), new(-.34f, .8f, 0), new(.34f, .8f, 0), new(.4f, .45f, 0)], .09f, Satin(0xDCE6F8), sides: 8)
            .Box(new(0, -.2f, .5f), new(.34f, .34f, .1f), Satin(0xFFD23A), .04f),
        Light = new() { ToSun = new(-.55f, .9f, 1), Sun = new Vector3(1, .9f, .86f) * 2.5f, Sky = new Vector3(.8f, .72f, 1) * .85f, Bounce = new Vector3(1, .6f, .8f) * .5f, HazeAmount = 0 },
    };

    public static readonly MachineLook Look = new("gem_quarry_machine", RewardId.CurrencySlotMachineTokenGemExtraction, QuarryKeys.Machine)
    {
        Stage = machine => new NoseStage((SuctionMachine)machine, Nose),
        Commercial = new("gemextraction_slotmachinetokens", AdViewType.GemExtractionSlotMachineOffer), Tune = Effects.GemMachine,
        Backdrop = MachineBackdrops.Rays("quarry", 0x8A5AD0, 0x9A6CE0, 0xFFC2E6, 0x3A1470), Panel = new(0x8A5AC8, 0x52308E),
    };
}
