using LiveOps;

namespace Offers;

/// <summary>Each bundle drives the car on by a mark. Where a stone stands, the player gets something on top.</summary>
public sealed class MilestonePopup : OfferPopup
{
    const uint Dusk = 0x6A1A3A;
    const float RoadTop = 790, RoadHeight = 900;

    readonly List<(int Stone, RewardPreview Present)> _presents = [];
    Node _stones, _deal;
    MilestoneRoad _road;

    public override string WindowType => "MilestoneOffer";

    protected override Node Build(Kit kit) => kit.Poster(new("milestones_title", "milestones_joke", Dusk), MilestoneSunset.Picture,
        _stones = Node.Ui("stones").Sized(Poster.Width, RoadTop + RoadHeight).At(Corner.Top), _deal = Node.Ui("deal").Fill(), kit.OfferTimer().At(Corner.TopLeft, 44, -336));

    protected override void Show(Kit kit, OfferState offer)
    {
        const float card = 236, gap = 12, rise = 142;
        if (offer.BundleStates is not [var small, var best, var large] || offer.Offer.MilestoneRewards is not { } stones)
            return;
        // Bundles that can be bought without end count none.
        _road = new(kit, stones.Keys.Append(offer.BundleStates.Sum(bundle => bundle.Bundle.MultiBuyCount)).Max(), stones.Keys, Poster.Width, RoadHeight);
        _road.Drive(offer.BoughtCount);
        _stones.Add(_road.View.At(Corner.Top, 0, -RoadTop));
        foreach (var (stone, reward) in stones)
        {
            var face = _road.FaceOf(stone);
            var presents = kit.RewardPreviews(ParseRewardService.ParseIReward(reward, new(offer.Id)), card, 2 * card + gap, gap);
            foreach (var present in presents)
                present.IsGiven = stone <= offer.BoughtCount;
            _presents.AddRange(presents.Select(present => (stone, present)));
            _stones.Add(
                kit.Value($"{stone}", Letters.Value(116, 0x4A2E1E)).Sized(170, 130).At(Corner.Top, Corner.Center, face.X, -(RoadTop + RoadHeight / 2 - face.Y)),
                kit.Column(gap, [.. presents.Select(present => present.Node)]).Sized(card, Math.Min(presents.Length, 2) * (card + gap))
                    .At(Corner.Top, Corner.Bottom, face.X, -(RoadTop + RoadHeight / 2 - face.Y - rise)));
        }
        _deal.Add(
            kit.Small(small, 366, 600).At(Corner.BottomLeft, 28, 94), kit.Small(large, 366, 600).At(Corner.BottomRight, -28, 94),
            kit.Best(best, 516, 740).At(Corner.Bottom, 0, 64));
        TickOff(animated: false);
    }

    protected override void Refresh()
    {
        _road.DriveTo(Offer.BoughtCount);
        TickOff(animated: true);
    }

    void TickOff(bool animated)
    {
        foreach (var (stone, present) in _presents)
            if (stone <= Offer.BoughtCount)
                present.SetTaken(animated);
    }
}
