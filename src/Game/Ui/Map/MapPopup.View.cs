using System.Numerics;
using Engine;

namespace Game;

partial class MapPopup
{
    readonly Kit _kit = new();
    IReadOnlyList<Node> _stops;
    Node _card;

    protected override Node Build(Kit kit)
    {
        var state = (StateName)_stats.StateNumber;
        var map = kit.Map(state, CurrentStop, _stats.OverallLevelNumber, 1170);
        _stops = map.Node.Children;
        // California's road runs down a narrow strip: a sight above its stop would hide the one before.
        var (side, foot, shift) = state == StateName.California ? (Corner.Right, Corner.Left, new Vector2(8, 0)) : (Corner.Top, Corner.Bottom, new Vector2(0, -12));
        foreach (var (stop, disc) in _stops.Index())
        {
            disc.Require<Image>().TakesTaps = true;
            disc.Add<Button>().Clicked += () => Pick(stop);
            // The last one, in its corner, has no room beside it.
            var isInCorner = state == StateName.California && stop == Campaign.LevelsInState - 1;
            if (stop != CurrentStop)
                disc.Require<Image>().With(kit.Place(PlanOf(stop), isInCorner ? 130 : 200, isUnknown: stop > CurrentStop)
                    .At(isInCorner ? Corner.Bottom : side, isInCorner ? Corner.Top : foot, isInCorner ? 0 : shift.X, isInCorner ? 0 : shift.Y));
        }
        _stops[CurrentStop].With(kit.Icon(Icon.Car, 120).At(Corner.Top, Corner.Bottom, 0, -26).Stirring(new Jump(14, Interval: 1, Duration: .3f)));
        // A tall window unfolds more of the paper.
        var sheet = kit.Surface(Surfaces.Card(new(0xD8F2EA, 0xBCE4DC), 0x7FB8B0, 44, shadow: true)).Across().Grow().With(
            kit.Surface(Surfaces.Folds).Fill(new(4)), map, kit.Icon(Surfaces.Compass).Sized(220, 300).At(Corner.BottomLeft, 60, 72),
            kit.RouteShield("18", 190).At(Corner.BottomLeft, 330, 80));
        var name = kit.Column(0,
            kit.Text($"state_{state}".Localized().InCapitals(), Letters.Title(104, HeaderLook.Teal.Dark)),
            kit.Text("map_stop", Letters.Outlined(46, HeaderLook.Teal.Dark), CurrentStop + 1, Campaign.LevelsInState));
        return kit.Page("map", HeaderLook.Teal, Icon.Car, 300, name.Free().Fill(new(180, 30, 180, 30)),
            sheet, _card = Node.Ui("card").Sized(1232, Kit.LevelCardHeight));
    }

    void ShowCard(int stop, LevelCardModel level)
    {
        var card = _kit.LevelCard(level, Leave).Fill();
        _card.Holding(card);
        card.ScaleTo(1, .25f).From(new Vector3(.92f)).Ease(Ease.OutBack).Unscaled();
        foreach (var (other, disc) in _stops.Index())
            disc.ScaleTo(other == stop ? 1.2f : 1, .25f).Ease(Ease.OutBack).Unscaled();
    }
}
