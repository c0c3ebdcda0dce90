using System.Numerics;

namespace Events;

/// <summary>The prizes that the player has won in this deck, and could still lose.</summary>
sealed class Bank(Kit kit) : Component
{
    public const float Width = 1130, Height = 186;
    const float Slot = 194;

    readonly Image _ring = kit.Icon(Surfaces.Ring(), 420);
    readonly List<(CardPrize Prize, RewardCard Card)> _prizes = [];
    readonly RowLayout _row = kit.Row(18).Sized(840, Slot).At(Corner.Right, -24, 14).Aligned(Corner.Left);

    public IEnumerable<Node> Cards => _prizes.Select(prize => prize.Card.Node);

    public void Show(IEnumerable<CardPrize> prizes)
    {
        _prizes.Clear();
        _row.Node.DestroyChildren();
        foreach (var prize in prizes)
            PlaceFor(prize).Node.Require<Group>().Alpha = 1;
    }

    /// <summary>The card for a prize: that of the same kind if there is one, or else a new one, which is empty until <see cref="Land"/>.</summary>
    public RewardCard PlaceFor(CardPrize prize)
    {
        if (_prizes.Find(other => other.Prize.Picture == prize.Picture && other.Prize.Look == prize.Look) is { Card: { } known })
            return known;
        var card = kit.RewardCard(prize.Picture, prize.Text.LocalizedOrTerm(), prize.Look, Slot);
        if (prize.Reward is { } reward)
            card.Telling(reward);
        card.Node.Add(new Group { Alpha = 0 });
        _prizes.Add((prize, card));
        _row.With(card);
        // More than four cards overlap.
        _row.Gap = _prizes.Count > 4 ? (840 - _prizes.Count * Slot) / (_prizes.Count - 1) : 18;
        Runtime.Current.Ui.LayOut(_row.Rect);
        return card;
    }

    /// <summary>Shows the new total of a prize that has arrived.</summary>
    /// <param name="added">The added amount, which rises from the card if the bank had some before.</param>
    public void Land(CardPrize total, string added)
    {
        var card = PlaceFor(total);
        if (card.Node.Require<Group>().Alpha > 0)
            kit.MergeTip(added).RiseFrom(card.Node);
        (card.Text, card.Node.Require<Group>().Alpha) = (total.Text.LocalizedOrTerm(), 1);
        card.PunchScale(.28f, .4f, 2).Unscaled().Link(Node);
        var place = Transform.ToLocal(card.Rect.ToWorld(new(card.Rect.Center, 0)));
        _ring.Transform.LocalPosition = place;
        new Sequence(_ring).Unscaled().Link(Node, completes: true)
            .Insert(0, _ring.ScaleTo(1.3f, .5f).From(new Vector3(.2f)).Ease(Ease.OutCubic)).Insert(0, _ring.FadeTo(0, .5f).FromAtStart(1).Ease(Ease.InQuad));
    }

    protected override void OnCreate()
    {
        _ring.Alpha = 0;
        Node.Add(kit.Surface(Surfaces.Panel(new(0x0B5A3C, 0x0A4630), 44, 0xF0C04A, 7)).Fill().Node,
            kit.Text("cards_bank", Letters.Outlined(52, 0x06301E) with { Color = Color.Hex(0xFFE27A) }).Sized(210, 70).At(Corner.Left, 34, 0).Node,
            _row.Node, _ring.At(Corner.Center).Node);
    }
}
