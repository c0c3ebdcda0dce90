using System.Numerics;

namespace Events;

/// <summary>The list of what the chest asks for, above its lid.</summary>
sealed class WantedPanel : Component
{
    const float Gap = 16, Widest = 540, High = 72;

    readonly List<(Relic Relic, Image Mark)> _slots = [];
    readonly Image _plate = new Kit().Surface(Surfaces.Panel(Tones.Navy, 40)).Explaining("backyard_rule_keys", TipDirection.Down);

    protected override void OnCreate() => Node.Add(_plate);

    /// <param name="found">What the player has found of it.</param>
    public void Show(IEnumerable<Relic> wanted, IEnumerable<Relic> found)
    {
        _plate.Node.DestroyChildren();
        _slots.Clear();
        var left = found.ToList();
        foreach (var relic in wanted)
        {
            // All marks are as high as a key, so that they fit into one line.
            var mark = Picture(RelicMarks.Of(relic, left.Remove(relic)), relic.Size.X * High / relic.Size.Y, High);
            _slots.Add((relic, mark));
        }
        LayOut();
        Node.ActiveSelf = _slots.Count > 0;
    }

    /// <summary>The place of a thing in the list. Null when the chest doesn't ask for it, or has it already.</summary>
    public Image? SlotOf(Relic relic) => _slots.FirstOrDefault(slot => slot.Relic == relic && slot.Mark.Sprite == RelicMarks.Of(relic, isFound: false)).Mark;

    /// <summary>Lets the list vanish into the lock.</summary>
    public async Task Unlock(CancellationToken token)
    {
        _ = _plate.SlideYTo(-190, .35f).Ease(Ease.InBack).Unscaled().Link(Node);
        await _plate.ScaleTo(0, .35f).Ease(Ease.InQuad).Unscaled().Link(Node).Wait(token);
    }

    /// <summary>Lays the marks out, in two lines if there are many.</summary>
    void LayOut()
    {
        var kit = new Kit();
        var (whole, filled) = (_slots.Sum(slot => slot.Mark.Rect.Width + Gap), 0f);
        var lines = Enumerable.Range(0, whole > Widest ? 2 : 1).Select(_ => kit.Row(Gap)).ToArray();
        foreach (var (_, mark) in _slots)
        {
            lines[Math.Min(lines.Length - 1, (int)((filled + mark.Rect.Width / 2) / whole * lines.Length))].With(mark);
            filled += mark.Rect.Width + Gap;
        }
        var width = lines.Max(line => line.Node.Children.Sum(mark => mark.Rect.Width + Gap)) + 26;
        _plate.Transform.KillTweens();
        _plate.Rect.LocalScale = new(1);
        _plate.Sized(width, 26 + lines.Length * (High + 10)).At(Corner.Center, Corner.Bottom, 0, -54)
            .With(kit.Column(10, [.. lines.Select(line => line.Sized(width, High).Node)]).Fill());
    }

    public void Fill(Relic relic, Image slot)
    {
        slot.Sprite = RelicMarks.Of(relic, isFound: true);
        slot.PunchScale(new Vector3(.3f), .4f, 6).Unscaled().Link(slot.Node);
        _plate.PunchScale(new Vector3(.06f), .3f, 6).Unscaled().Link(Node);
        if (!Node.IsActive)
            return;
        var glints = new Kit().Effect(Glints.Splash()).At(Corner.Center);
        slot.Node.Add(glints.Node);
        glints.Emit(16);
    }
}
