namespace Game;

// Both stand at the counter at once, and at all others too.
partial class LevelEventDoubleAssignManagerScreen
{
    const float Column = 1320, FrontHeight = 900;

    StaffWindows _windows;
    Label _title;
    Image _rack;

    protected override Node Build(Kit kit)
    {
        _windows = new(2);
        var blocks = kit.Column(30, kit.Paragraph("event_managers_text"),
            kit.Row(Kit.WideGap, ProfitBlock = kit.LevelEventManagerBlock(), SpeedBlock = kit.LevelEventManagerBlock()).Aligned(Corner.Top));
        _rack = kit.Surface(Surfaces.Rack()).With(
            kit.Surface(Surfaces.Card(Tones.Paper, Surfaces.CardLine, 44, shadow: true)).Sized(1200, 1290).At(Corner.Center).With(blocks.Fill(new(40, 40))));
        var close = kit.CloseButton().At(Corner.TopRight, -29, -18);
        var front = Node.Ui("front").With(_windows.View, _rack, _title = kit.Text("", Letters.Title(112, HeaderLook.Purple.Dark)), close);
        return kit.GameFrame("counter", close, front, Arrange, front).Node;
    }

    void Arrange(PageShape shape)
    {
        var width = shape.Size.X - (shape.Lies ? Column : 0);
        _windows.View.Sized(width, shape.Lies ? shape.Size.Y : FrontHeight).At(Corner.TopLeft);
        _title.Sized(Math.Min(width, 1320) - 400, 130).At(Corner.TopLeft, Corner.Top, width / 2, -24);
        if (shape.Lies)
        {
            _windows.Look(1.1f, Math.Max(7.1f, 7 * shape.Size.Y / width));
            _title.On(_windows.View, StaffFront.Sign, -Column / 2);
        }
        else
            _windows.Look(1.36f, 4.58f);
        _rack.Sized(shape.Lies ? Column : shape.Size.X, shape.Lies ? shape.Size.Y : shape.Size.Y - FrontHeight).At(Corner.BottomRight);
    }
}
