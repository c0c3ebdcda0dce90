namespace Events;

/// <summary>The player's figure, on the road that gets his miles.</summary>
sealed class BuilderPin : Component
{
    const float Face = 124;

    static readonly Tones Ground = new(0x7FE0D0, 0x1FA098);

    readonly Node _sitting = Node.Ui("sitting").Sized(Face - 12, Face - 12);

    public void Show(PersonLook player, Portraits portraits) => _sitting.With(new Kit().Icon(portraits.Of(player), Face * 1.12f).At(Corner.Center, 0, -2));

    protected override void OnCreate()
    {
        var kit = new Kit();
        _sitting.Add(new Mask { Shape = Surfaces.RoundWindow });
        Node.Add(new Image(Surfaces.Pin()) { TakesTaps = false });
        this.With(kit.Icon(Surfaces.Disc(Ground, Face, 0), Face).At(Corner.Top, 0, -5).With(_sitting.At(Corner.Center)),
            kit.Tag("boardgame_you".Localized(), TagLook.Navy, 38, 54).At(Corner.Bottom, Corner.Center, 0, -32));
    }
}
