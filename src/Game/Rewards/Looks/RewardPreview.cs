using System.Numerics;
using R3;

namespace Game;

/// <summary>A reward on its card. A tap tells what it is. It shows what the player will really get, and is hidden when that is nothing.</summary>
public sealed class RewardPreview(Reward reward, float size) : Button
{
    RewardCard _card;
    Image? _veil;

    public Reward Reward => reward;

    /// <summary>When set, the card shows a range of amounts that begins with this one.</summary>
    public Reward? Smallest { get; internal init; }

    /// <summary>The player has got it here already, so it is shown as it came. To be set before the card is on the screen.</summary>
    public bool IsGiven { get; set; }

    /// <summary>A tap opens no tip; its window answers it.</summary>
    public bool IsTipSuppressed { get; set; }

    void Construct(IEnumerable<IRewardVisualSource> sources, TipController tips, RewardService rewards, GemBooster booster)
    {
        var given = IsGiven ? reward : rewards.Replace(reward);
        var shown = given ?? reward;
        var look = RewardLooks.Of(shown);
        Node.Add(_card = new Kit().RewardCard(look.Icon, Amount(), look.Rarity, size).Fill());
        if (shown.ID == RewardId.CurrencyGem && !IsGiven)
            Own(booster.Turned.Where(_ => _veil is null).Subscribe(_ => _card.Text = Amount()));
        if (given is null || rewards.IsRewardBlocked(given))
            Node.ActiveSelf = false;
        Clicked += () =>
        {
            if (!IsTipSuppressed)
                tips.Tell(shown, sources, Rect);
        };
        this.ShrinkWhilePressed(_card, .93f);

        string Amount() =>
            RewardLooks.FormatAmountRange(Smallest is null ? "" : look.GetAmountText(rewards.Replace(Smallest) ?? Smallest), look.GetAmountText(shown));
    }

    /// <summary>Puts a glow around the card, for rewards that the player should see first.</summary>
    public RewardPreview Glowing(uint color)
    {
        var glow = new Kit().Surface(Surfaces.Aura(color, size * .15f)).Fill();
        Node.Add(glow);
        glow.Node.MoveToBack();
        return this;
    }

    /// <summary>Flies in from a point of the screen, on an arc, and lands with its weight.</summary>
    public Sequence FlyIn(Vector3 from, float duration)
    {
        var card = _card.Transform;
        var start = Transform.ToLocal(from);
        var above = Vector3.UnitY * size;
        return new Sequence(card).Unscaled()
            .Join(Tween.Between(0, 1, duration, way => card.LocalPosition = Bezier.At([start, start / 2 + above * 1.6f, above * .25f, default], way))
                .Ease(Ease.OutSine))
            .Join(_card.ScaleTo(1.12f, duration).From(default).Ease(Ease.OutCubic))
            .Join(_card.TurnTo(default, duration).From(new(0, 0, start.X > 0 ? -200 : 200)).Ease(Ease.OutCubic))
            .Append(_card.ScaleTo(new Vector3(1.04f, .93f, 1), .07f).Ease(Ease.OutQuad))
            .Append(_card.ScaleTo(1, .16f).Ease(Ease.OutBack));
    }

    /// <summary>The player has it: a veil falls on the card, and a tick springs up.</summary>
    public void SetTaken(bool animated = true)
    {
        if (_veil is not null)
            return;
        var tick = new Kit().Icon(Icon.Done, size * .46f);
        var plate = Node.Ui("taken").Fill();
        plate.Add(_veil = new Image(Surfaces.Plate(new(0x1B2545, 0x1B2545), size * .15f)) { TakesTaps = false, Alpha = .5f });
        _card.With(plate, tick);
        if (!animated)
            return;
        _veil.FadeTo(.5f, .2f).From(0).Unscaled();
        tick.ScaleTo(1, .3f).From(default).Ease(Ease.OutBackBy(2.5)).Unscaled();
    }
}

partial class Kit
{
    /// <summary>The card of a reward; a tap tells its name.</summary>
    public RewardPreview RewardPreview(Reward reward, float size = 235, Reward? smallest = null)
    {
        var preview = Make(reward.ID.ToString(), new RewardPreview(reward, size) { Smallest = smallest }, size, size);
        // Takes the taps; the card is what is seen.
        preview.Node.Add(new Image { Color = Color.Clear });
        return preview;
    }

    /// <summary>The cards of rewards that stand in one line. A server may send more of them than have room there at their usual size.</summary>
    /// <param name="room">The length of the line.</param>
    public RewardPreview[] RewardPreviews(IReadOnlyCollection<Reward> rewards, float size, float room, float gap)
    {
        size = Math.Min(size, (room + gap) / rewards.Count - gap);
        return [.. rewards.Select(reward => RewardPreview(reward, size))];
    }
}
