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
        var sheet = kit.Icon(Surfaces.MapSheet).Sized(1232, 1220).With(map, kit.RouteShield("18", 190).At(Corner.BottomLeft, 330, 80));
        var name = kit.Column(0,
            kit.Text($"state_{state}", Letters.Title(104, HeaderLook.Teal.Dark)),
            kit.Text("map_stop", Letters.Outlined(46, HeaderLook.Teal.Dark), CurrentStop + 1, Campaign.LevelsInState));
        return kit.Page("map", HeaderLook.Teal, Icon.Car, 300, name.Free().Fill(new(180, 30, 180, 30)),
            kit.Space(), sheet, kit.Space(), _card = Node.Ui("card").Sized(1232, Kit.LevelCardHeight));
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

partial class Surfaces
{
    /// <summary>A road map from the glove box, with its folds and its compass.</summary>
    public static Sprite MapSheet { get; } = new("map sheet", new(1232, 1220, canvas =>
    {
        using var sheet = Shape.Box(0, 0, 1232, 1220, 44);
        canvas.Shadow(sheet, 9, 8, .25f);
        canvas.Outline(sheet, 5, 0x7FB8B0);
        canvas.Fill(sheet, 0xD8F2EA, 0xBCE4DC);
        for (var line = 112; line < 1200; line += 112)
            canvas.Line(Shape.Path($"M{line} 0 V1220 M0 {line} H1232"), 3, 0xB0DAD2);
        foreach (var fold in new[] { 0, 616 })
            canvas.Shine(sheet, Shape.Box(fold, 0, 308, 1220), .22f);
        canvas.Line(Shape.Circle(170, 1040, 74), 7, 0x1E9C94);
        canvas.Part(Shape.Star(170, 1040, 108, 28, points: 4), 0xFFFFFF, 0xDCE6F8, outline: 5, bevel: 0);
        canvas.Part(Shape.Path("M170 932 L190 1020 L170 1040 L150 1020 Z"), 0xFF6A5C, 0xD92B3A, outline: 3, bevel: 0);
        canvas.Fill(Shape.Letters("N", 170, 912, 56), 0x14706A);
    }) { Bleed = Around(5, 9, 8), Detail = 1 });
}
