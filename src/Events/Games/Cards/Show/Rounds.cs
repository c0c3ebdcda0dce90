namespace Events;

/// <summary>A chip for each round of the deck. The last one has a crown.</summary>
sealed class Rounds(Kit kit) : Component
{
    const float Step = 165;

    static readonly Tones Waiting = new(0x7A6AB8, 0x4A3A8C), Last = new(0xFF8A9A, 0xE01F5A);

    readonly Image _glow = kit.Icon(Surfaces.Halo(0xFFE27A), 250).At(Corner.Center);
    readonly Node _chips = Node.Ui("chips").Fill();
    readonly Bar _bar = kit.Bar(Tones.Gold, width: 700, height: 40).At(Corner.Center);
    int _count;

    /// <summary>The prize that a tap on the last chip tells of.</summary>
    public CardPrize? Prize { get; set; }

    public void Show(int count, int done)
    {
        _count = count;
        // There is room for five chips in their full size.
        Transform.LocalScale = new(Math.Min(1, 4f / Math.Max(1, count - 1)));
        _bar.Sized((count - 1) * Step + 40, 40);
        _bar.Value = ValueAt(done);
        Draw(done);
    }

    /// <summary>Another round is won: the golden line grows to the next chip.</summary>
    public Sequence Advance(int done) => new Sequence()
        .Append(_bar.MoveTo(ValueAt(done), .5f).Ease(Ease.InCirc))
        .Call(() =>
        {
            Draw(done);
            foreach (var chip in _chips.Children.Skip(done - 1).Take(2))
                chip.PunchScale(.3f, .4f, 2).Unscaled().Link(chip);
        });

    protected override void OnCreate() => Node.Add(_bar.Node, _glow.Node, _chips);

    float ValueAt(int done) => done / (float)Math.Max(1, _count - 1);

    void Draw(int done)
    {
        _chips.DestroyChildren();
        (_glow.Alpha, _glow.Rect.AnchoredPosition) = (done < _count ? .8f : 0, new(PlaceOf(done), 0));
        for (var i = 0; i < _count; i++)
        {
            var (isNow, isLast) = (i == done, i == _count - 1);
            var size = isLast ? 148f : isNow ? 138 : 112;
            var tones = i < done ? Tones.Green : isLast ? Last : isNow ? Tones.Gold : Waiting;
            var mark = i < done ? kit.Icon(Icon.Check, 66).Node : isLast ? Crown()
                : kit.Value($"{i + 1}", Letters.Outlined(isNow ? 76 : 56, isNow ? 0x8A3E04u : 0x2C1258)).Sized(100, 90);
            var chip = kit.Icon(CardSurfaces.Chip(tones), size).At(Corner.Center, PlaceOf(i), 0).With(mark.At(Corner.Center));
            if (isLast && Prize?.Reward is { } reward)
                chip.Telling(reward);
            _chips.Add(chip);
        }
    }

    Node Crown()
    {
        var crown = kit.Icon(Icon.Crown, Prize is null ? 100 : 64);
        return Prize is null ? crown.Node : Node.Ui("prize").Sized(148, 148).With(kit.Icon(Prize.Picture, 84).At(Corner.Center, 0, -8),
            kit.Text(Prize.Text, Letters.Outlined(46, 0x5A0A24)).Sized(150, 54).At(Corner.Bottom, Corner.Center, 0, 14), crown.At(Corner.Top, Corner.Center, 0, -24));
    }

    float PlaceOf(int chip) => (chip - (_count - 1) / 2f) * Step;
}
