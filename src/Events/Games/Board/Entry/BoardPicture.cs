namespace Events;

/// <summary>The board in its desert with the roads, for posters.</summary>
static class BoardPicture
{
    public static Node Make(BoardGameSeasonTheme theme, Node host)
    {
        var stops = BoardGameCellsFormat.Parse("x2;10;x3;x2;20;x3;x5;15;x2;x4;25;x3;x2;10;x2;x4");
        var (box, car, wheel) = (new BoardBox(), new BoardCar(stops.Count), new Node("wheel") { new FortuneWheel() });
        var board = new Node("board game") { DesertModel.Ground(), Crossroads.Picture(), host, new Node("box") { box }, wheel, new Node("car") { car } };
        board.Add([.. stops.Index().Select(stop => new StopView(stop.Item, BoardRoute.At(stop.Index, stops.Count)).Model)]);
        foreach (var part in theme.Corners().ToArray())
        {
            part.Transform.LocalPosition = new(0, BoardModel.Height, 0);
            board.Add(part);
        }
        wheel.Transform.LocalPosition = new(0, BoardModel.Height, 0);
        box.Unfolded = 1;
        car.Stand(9);
        return board;
    }
}
