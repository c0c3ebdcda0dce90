using static Engine.Finish;

namespace Events;

/// <summary>The elephant from close by. What the children have left lying about is his.</summary>
static class ElephantMachine
{
    static readonly NoseLook Nose = new("elephant")
    {
        Head = () => new Node("elephant") { Elephant.Head.Moving(), Ear(1), Ear(-1) }.At(0, 1.73f, -.9f).Scaled(1.42f),
        Way = [new(0, 1.7f, .4f), new(0, 1.55f, 1.5f), new(0, .95f, 2.05f)],
        Nose = (Satin(0x6FA8F0), Satin(0x5A92DE)), Tip = Toy.Pink, Thickness = (.68f, .46f), Ear = new(3.12f, 2.2f, -.9f),
        Case = (Toy.Red, Toy.Yellow, Satin(0x8A62DE)), Floor = (Satin(0xFFB43A), Satin(0xF2665A)),
        Beside = mesh =>
        {
            foreach (var side in new[] { -1, 1 })
                mesh.Block(new(side * 4.9f, 0, -1.2f), 1.5f, side * 14, side < 0 ? Toy.Blue : Toy.Mint, side < 0 ? "A" : "Z", side < 0 ? SignColors.Blue : SignColors.Teal)
                    .Crayon(side * 5.6f, -3.4f, side < 0 ? Toy.Pink : Toy.Violet, 5.4f, .5f, side * 6);
        },
        Money = mesh => mesh.Coin(PlaygroundIcons.ChocolateCoin, Satin(0xF09A14)),
        MuchMoney = mesh =>
        {
            // A chocolate tank in gold foil.
            using (mesh.At(0, -.85f, 0, turn: 205, scale: .7f))
                ToyTanks.Scout.Build(mesh, Satin(0xFFB82A), Satin(0xFFB82A));
        },
    };

    public static readonly MachineLook Look = new("tanks_machine", RewardId.CurrencySlotMachineTokenTanks, PlaygroundKeys.Machine)
    {
        Stage = machine => new NoseStage((SuctionMachine)machine, Nose),
        Face = () => new(new Node("elephant")
        {
            Elephant.Head.Standing(), Elephant.LeftEar.Standing().At(-1.2f, .2f, 0), Elephant.RightEar.Standing().At(1.2f, .2f, 0), Elephant.ShortTrunk.Standing(),
        })
        {
            Width = 6.4f, Middle = new(0, -.36f, 0), Pitch = 4,
        },
        Tune = Effects.ToyMachine,
        Backdrop = MachineBackdrops.Rays("playroom", 0x6E9A3C, 0x8FBA50, 0xFFF0A0, 0x24401C), Panel = new(0x6E8840, 0x455A26),
    };

    static Node Ear(int side) => (side < 0 ? Elephant.LeftEar : Elephant.RightEar).Moving().At(side * 1.3f, .3f, -.35f)
        .Doing(time => new(default, Rotations.Yaw(side * (14 + MathF.Pow(MathF.Max(0, MathF.Sin(time * 1.7f)), 3) * 16))));
}
