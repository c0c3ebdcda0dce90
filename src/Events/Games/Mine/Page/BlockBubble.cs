using System.Numerics;

namespace Events;

/// <summary>What can be done about a block. It stands beside it, never over it.</summary>
public sealed class BlockBubble : Component
{
    const float Width = 500, Height = 384, Distance = 26;

    readonly Image _tip;
    readonly Label _name;
    readonly Pill _prize;
    readonly Bar _time;
    readonly Image _plate;

    public BlockBubble(Kit kit)
    {
        _tip = kit.Surface(Surfaces.BubbleTip(0xFFF8EA)).Sized(64, 42);
        _name = kit.Value("", Letters.Value(50)).Sized(250, 62).At(Corner.TopLeft, 26, -20);
        _prize = kit.Chip(MineIcons.Nugget, "", 44).Sized(186, 70).At(Corner.TopRight, -24, -16);
        _time = kit.Bar(Tones.Gold, 0, "", Width - 96, 68).At(Corner.TopRight, -24, -104);
        Video = kit.Button(Look.Blue, "mine_sooner", kit.Icon(Icon.Video, 62)).Sized(222, 156);
        Drill = kit.Button(Look.Green, "mine_finish", DrillPrice = kit.Amount(MineIcons.Drill)).Sized(222, 156);
        _plate = kit.Surface(Surfaces.Bubble(44)).Fill().With(_tip, _name, _prize, _time, kit.Icon(Icon.Clock, 92).At(Corner.TopLeft, 18, -92),
            kit.Row(14, Video, Drill).Sized(Width - 40, 156).At(Corner.Bottom, 0, 22));
    }

    /// <summary>For a commercial, he is done sooner.</summary>
    public KitButton Video { get; }

    /// <summary>For drills, he is done now.</summary>
    public KitButton Drill { get; }

    public Amount DrillPrice { get; }

    /// <summary>The block it is about; none while it is hidden.</summary>
    public Cell? Block { get; private set; }

    /// <param name="name">Of the block, in the player's language.</param>
    public void Open(Cell block, string name, string nuggets)
    {
        (Block, _name.Text, _prize.Text, Node.ActiveSelf) = (block, name, nuggets, true);
        Transform.KillTweens();
        this.ScaleTo(1, .28f).From(new(.6f)).Ease(Ease.OutBack).Unscaled();
    }

    /// <param name="done">From 0 to 1.</param>
    public void Tell(string time, float done) => (_time.Text, _time.Value) = (time, done);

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

    /// <summary>On the side where there is more room.</summary>
    /// <param name="block">Its middle and size, from the middle of the picture.</param>
    internal void Stand(Vector2 block, float size, Vector2 room)
    {
        var side = block.X > size * .3f ? -1 : 1;
        var aside = size / 2 + Distance + Width / 2;
        var x = Math.Clamp(block.X + side * aside, (Width - room.X) / 2 + 12, (room.X - Width) / 2 - 12);
        this.At(Corner.Center, x, block.Y + 20);
        _tip.At(side > 0 ? Corner.Left : Corner.Right, Corner.Center, side * -18, -10);
        _tip.Transform.LocalRotation = Rotations.Euler(0, 0, side * -90);
    }
}
