namespace Offers;

public sealed class RetentionOfferScreen : ThreeDayWindow<RetentionOffer>
{
    const uint Dark = 0x0C4A5A;

    public override string WindowType => $"retention_offer_{3 - (int)Type}";

    protected override (Heading Heading, Scenery Place) Scene => (new("retention_title", "retention_joke", Dark, Aside: 44) { Style = Letters.Title(134, Dark) }, Crossing.Morning);
}

public sealed class TrackQueenOfferScreen : ThreeDayWindow<TrackQueenOffer>
{
    protected override (Heading Heading, Scenery Place) Scene => (Crossing.InTheEvening("track_queen_title", "track_queen_joke"), Crossing.Evening);
    protected override Node Waiting(Kit kit) => Crossing.Queue(kit, Crossing.Racers);
}

public sealed class MadameBellaOfferScreen : ThreeDayWindow<MadameBellaOffer>
{
    protected override (Heading Heading, Scenery Place) Scene => (Crossing.InTheEvening("madame_bella_title", "madame_bella_joke"), BellasTent.Inside);

    protected override DayLamps Lamps => BellasTent.Crystals;
    protected override Node Walker(Kit kit) => BellasTent.Bella(kit);

    protected override Node Waiting(Kit kit)
    {
        var table = Node.Ui("table").Fill();
        table.Add(new LyingScene(() => BellasTent.Cards(kit, Offer.Packs.SelectMany(pack => pack.Pack.Days).SelectMany(day => day).FirstOrDefault(reward => reward.Type == RewardType.Manager))));
        return table;
    }
}
