using System.Numerics;

namespace Events;

/// <summary>The bubble beside a block, with what is in it, and the buttons for it. It never covers the block.</summary>
public sealed class BlockBubble : Component
{
    const float Width = 500, Height = 384, Distance = 26, ThingSize = 138, Top = 150;

    readonly Image _tip;
    readonly Label _name, _why;
    readonly Pill _prize;
    readonly Bar _time;
    readonly Image _plate;
    readonly Node _things = Node.Ui("things").Sized(Width - 40, ThingSize).At(Corner.Bottom, 0, 198);
    readonly KitButton[] _buttons;
    string _gain = "";
    bool _hasVideo;

    public BlockBubble(Kit kit)
    {
        _tip = kit.Surface(Surfaces.BubbleTip(0xFFF8EA)).Sized(64, 42);
        _name = kit.Value("", Letters.Value(50)).Sized(250, 62).At(Corner.TopLeft, 26, -20);
        _prize = kit.Chip(MineIcons.Nugget, "", 44).Sized(186, 70).At(Corner.TopRight, -24, -16).Telling(new Reward(RewardId.CurrencyGoldNugget, RewardType.Currency, 1));
        _time = kit.Bar(Tones.Gold, 0, "", Width - 96, 68).At(Corner.TopRight, -24, -104);
        Start = kit.Button(Look.Orange, "mine_dig", kit.Icon(Icon.Pickaxe, 62)).Sized(222, 156);
        Video = kit.AdButton();
        Drill = kit.Button(Look.Green, "mine_finish", DrillPrice = kit.Amount(MineIcons.Drill)).Sized(222, 156);
        Pass = kit.Button(Look.Orange, "mine_pass", kit.Icon(MineIcons.Pass, 62)).Sized(420, 156);
        _buttons = [Start, Video.Button.Sized(222, 156), Drill, Pass];
        _plate = kit.Surface(Surfaces.Bubble(44)).Fill().With(_tip, _name, _prize, _time, _things, kit.Icon(Icon.Clock, 92).At(Corner.TopLeft, 18, -92),
            kit.Row(14, [.. _buttons]).Sized(Width - 40, 156).At(Corner.Bottom, 0, 22),
            _why = kit.Text("", Letters.Paragraph(42) with { SmallestSize = 28 }).Sized(Width - 64, 156).At(Corner.Bottom, 0, 22));
    }

    /// <summary>Sends the miner to dig the block.</summary>
    public KitButton Start { get; }

    /// <summary>Shortens the work, for a commercial.</summary>
    public UIRewardedButton Video { get; }

    /// <summary>Finishes the block at once, for drills.</summary>
    public KitButton Drill { get; }

    public Amount DrillPrice { get; }

    /// <summary>Opens the offer of the golden pass.</summary>
    public KitButton Pass { get; }

    /// <summary>The block that the bubble is about; null while it is hidden.</summary>
    public Cell? Block { get; private set; }

    /// <param name="name">The kind of block, in the player's language.</param>
    /// <param name="things">What is in the block, if there is more than nuggets.</param>
    public void Open(Cell block, string name, string nuggets, params IReadOnlyList<Reward> things)
    {
        (Block, _name.Text, _prize.Text, _gain, _hasVideo, Node.ActiveSelf) = (block, name, nuggets, "", false, true);
        var kit = new Kit();
        _things.Holding(kit.Row(22, [.. kit.RewardPreviews(things, ThingSize, Width - 40, 22).Select(thing => thing.Node)]).Fill());
        _prize.Node.ActiveSelf = things is [];
        _name.Sized(things is [] ? 250 : Width - 52, 62);
        this.Sized(Width, Height + (things is [] ? 0 : ThingSize + 22));
        Transform.KillTweens();
        this.ScaleTo(1, .28f).From(new(.6f)).Ease(Ease.OutBack).Unscaled();
    }

    /// <param name="done">How much is done, from 0 to 1.</param>
    public void Tell(string time, float done) => (_time.Text, _time.Value) = (time, done);

    /// <summary>Shows these buttons, and hides all others.</summary>
    public void Offer(params IReadOnlyList<KitButton> offered)
    {
        _why.Node.ActiveSelf = offered is [];
        if (_buttons.All(button => button.Node.ActiveSelf == offered.Contains(button)))
            return;
        foreach (var button in _buttons)
            button.Node.ActiveSelf = offered.Contains(button);
        // The commercial's button may be where the digging button was, and a double tap mustn't press it.
        Runtime.Current.Pointers.LetRest();
    }

    /// <summary>Says why the block can't be dug, in place of the buttons.</summary>
    public void Refuse(string why)
    {
        _why.SetText(why);
        Offer();
    }

    /// <param name="gain">How much time it saves.</param>
    /// <param name="pause">The time until the next commercial can be watched.</param>
    public void OfferVideo(RewardedPlacement placement, string gain, TimeSpan pause)
    {
        if (_gain != gain)
            Video.Initialize(placement, _gain = gain);
        if (pause > TimeSpan.Zero)
            Video.SetCooldown(pause.TotalSeconds);
        else if (!_hasVideo)
            Video.PingAdViewInteraction();
        _hasVideo = pause <= TimeSpan.Zero;
    }

    public void Close()
    {
        Block = null;
        Transform.KillTweens();
        this.ScaleTo(0, .16f).Ease(Ease.InBack).Unscaled().OnComplete(() => Node.ActiveSelf = false);
    }

    protected override void OnCreate()
    {
        this.Sized(Width, Height);
        _plate.TakesTaps = true;
        Node.Add(_plate.Node);
        Node.ActiveSelf = false;
    }

    /// <summary>Puts the bubble on the side where there is more room, and below the upper bar.</summary>
    /// <param name="block">The block's middle, from the middle of the picture.</param>
    /// <param name="foot">How much of the room is taken from below.</param>
    internal void Stand(Vector2 block, float size, Vector2 room, float foot)
    {
        var side = block.X > size * .3f ? -1 : 1;
        var aside = size / 2 + Distance + Width / 2;
        var x = Math.Clamp(block.X + side * aside, (Width - room.X) / 2 + 12, (room.X - Width) / 2 - 12);
        var up = block.Y + 20;
        var y = Math.Clamp(up, (Rect.Height - room.Y) / 2 + foot + 12, (room.Y - Rect.Height) / 2 - Top);
        this.At(Corner.Center, x, y);
        _tip.At(side > 0 ? Corner.Left : Corner.Right, Corner.Center, side * -18, Math.Clamp(up - y, 80 - Rect.Height / 2, Rect.Height / 2 - 80) - 10);
        _tip.Transform.LocalRotation = Rotations.Euler(0, 0, side * -90);
    }
}
