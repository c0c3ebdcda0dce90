using System.Numerics;

namespace Features;

/// <summary>A room of the motel. Doors to come show what is behind them.</summary>
/// <param name="frame">Holds the door itself, in the model.</param>
sealed class RoomDoor(int day, Reward reward, bool isSpecial, Sprite gift, Node frame) : MotelDoor(day)
{
    Group? _light;
    Image? _leaf;
    Node? _room;

    public override Node Room => _room ?? Node;

    protected override Vector2 CheckPlace => new(0, 1.62f);

    protected override void Show(DoorState state)
    {
        frame.DestroyChildren();
        if (state == DoorState.Current)
            ShowRoom();
        else
        {
            frame.Add((state == DoorState.Got ? MotelModel.DarkDoor : MotelModel.ClosedDoor).Standing());
            PutPlate(0, 2.78f, isSpecial && state == DoorState.Locked);
        }
        var look = RewardLooks.Of(reward);
        if (state == DoorState.Locked)
        {
            Put(Kit.Icon(look.Icon, 150), 0, 1.62f);
            Put(Kit.Value(look.GetAmountText(reward.ForLater()), Letters.Outlined(54, 0x0B4A46)).Sized(210, 66), 0, .5f);
        }
        if (state == DoorState.Got)
            return;
        _room = Put(Node.Ui("tap").Sized(262, 330), 0, 1.3f).Telling(reward);
        if (DailyPage.ShowsGift(Day))
            Put(Kit.Icon(Icon.Gift, 100), 1, 2.2f).Stirring(new Wobble(Interval: 4));
    }

    /// <summary>The only gold of the house: light falls out, and the gift hops on the doorstep.</summary>
    void ShowRoom()
    {
        var shine = Put(Kit.Icon(Surfaces.Halo(0xFFD84A)).Sized(600, 560), 0, 1.4f);
        shine.Alpha = .7f;
        var room = Put(Make("room", new Image(Surfaces.Glow(RarityLook.Legendary, new(262, 314), 8)) { TakesTaps = false }, 262, 314), 0, 1.3f);
        room.Node.Add(_light = new Group());
        _leaf = Put(Kit.Icon(MotelSurfaces.OpenDoor).Sized(74, 366), -1.04f, 1.24f);
        _leaf.Rect.Pivot = new(1, .5f);
        Put(Kit.Icon(gift, 250), 0, 1.5f).Stirring(new Jump(24, Interval: .8f));
        Put(Kit.AmountOf(reward, Letters.Outlined(80, 0x8A3E04)).Sized(300, 110), 0, .26f);
        PutToday(0, 2.96f);
    }

    public override void Open()
    {
        _light?.FadeTo(1, .3f).From(0).Delay(.4).Unscaled();
        _leaf?.ScaleTo(1, .45f).From(new Vector3(0, 1, 1)).Delay(.5).Ease(Ease.OutBack).Unscaled();
    }
}
