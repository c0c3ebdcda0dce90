using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>Big Slurp from close by. Whatever has sunk in the bayou is slurped up again.</summary>
static class MosquitoMachine
{
    static readonly NoseLook Nose = new("mosquito")
    {
        Head = () => Mosquito.Hungry().At(0, .55f, -1.4f),
        Way = [new(0, 1.9f, .35f), new(0, 1.55f, 1.1f), new(0, .9f, 1.5f)],
        Nose = (Satin(0x4A3F66), Satin(0x6E5E92)), Tip = Satin(0xE86A9A), Thickness = (.3f, .24f), Ear = new(3.5f, 2.6f, -.9f),
        Case = (Satin(0xA0683A), Satin(0xE8A04A), Satin(0x2F786E)), Floor = (Satin(0x8A6240), Satin(0x7A5436)),
        Beside = mesh =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                SwampPlants.Reeds.AddTo(mesh, side * 5.3f, -1.4f, side * 30, 1.5f);
                SwampPlants.Reeds.AddTo(mesh, side * 6.2f, -3.2f, side * 80, 2);
            }
        },
        Money = mesh => mesh.Coin(SwampIcons.BottleCap, Satin(0x5FA82A)),
        // A bottle of the green fuel that the caps come from.
        MuchMoney = mesh =>
        {
            using (mesh.Soft())
                mesh.Lathe(new(0, -1, 0), [(.62f, 0), (.7f, .12f), (.7f, 1.05f), (.3f, 1.45f), (.26f, 1.8f)], [Satin(0x6FBE2E), Satin(0x8ADC3C), Satin(0x8ADC3C), Satin(0x6FBE2E)], 24, Caps.Both);
            mesh.Lathe(new(0, .8f, 0), [(.34f, 0), (.36f, .18f)], [Satin(0xFFE27A)], 18, Caps.Top).Lathe(new(0, -.72f, 0), [(.715f, 0), (.715f, .6f)], [Satin(0xFFFBE0)], 24, Caps.None);
        },
        Light = new() { ToSun = new(-.6f, .8f, 1), Sun = new Vector3(1, .82f, .58f) * 2.5f, Sky = new Vector3(.56f, .82f, .78f) * .8f, Bounce = new Vector3(.6f, .8f, .4f) * .5f, HazeAmount = 0 },
    };

    public static readonly MachineLook Look = new("swamp_machine", RewardId.CurrencySlotMachineTokenSwamp, SwampKeys.Machine)
    {
        Stage = machine => new NoseStage((SuctionMachine)machine, Nose),
        Face = () => new(Mosquito.Body.Standing()) { Width = 4.6f, Middle = new(0, 1.3f, 0), Pitch = 4 },
        Tune = Effects.SwampMachine,
        Backdrop = MachineBackdrops.Rays("bayou", 0x2F6A5E, 0x3C7C66, 0xFFC070, 0x0E2A2C), Panel = new(0x448268, 0x205246),
    };
}
