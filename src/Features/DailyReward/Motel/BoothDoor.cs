using System.Numerics;

namespace Features;

/// <summary>The seventh day: Bella sits there in person, from the first day on.</summary>
/// <param name="reward">Bella herself, as a manager.</param>
/// <param name="bella">Her figure, which waves when it is her turn.</param>
sealed class BoothDoor(string name, Reward reward, Node bella) : MotelDoor(DailyPage.Week)
{
    protected override Vector2 CheckPlace => new(-1.15f, 1.56f);

    protected override void Show(DoorState state)
    {
        var isHerTurn = state == DoorState.Current;
        // A server may send something else: then it is in her ball.
        var gift = reward.ID == RewardId.ManagerEpicEntertainment ? null : RewardLooks.Of(reward);
        var ball = Put(Kit.Icon(Surfaces.Halo(isHerTurn ? 0xFFD84Au : 0xE0B0FFu), isHerTurn ? 560 : 330), -1.15f, 1.56f);
        ball.Alpha = .8f;
        if (state != DoorState.Got)
            Put(Kit.Icon(gift?.Icon ?? Icon.Cards, isHerTurn ? 110 : 78), -1.15f, 1.58f);
        if (isHerTurn)
            PutToday(2.1f, 2.66f);
        else
            PutPlate(2.1f, 2.62f);
        Put(Kit.Value(gift?.GetAmountText(reward) ?? name.Localized().InCapitals(), Letters.Title(128, 0x2C1258)).Sized(500, 140), 2.1f, 1.74f);
        Put(Kit.Text(name + "_description", Letters.Outlined(44, 0x6A3010)).Sized(760, 60), 0, .24f);
        if (state != DoorState.Got)
            Put(Node.Ui("tap").Sized(1240, 400), 0, 1.6f).Telling(reward);
    }

    public override void Open() => bella.Require<Animator>().SetTrigger("Waving");
}
