using System.Numerics;

namespace Events;

/// <summary>A place for a chest, with a sign that says how many pieces of road are finished for it.</summary>
/// <param name="number">The place's number from the left. The last one is the largest.</param>
sealed class ChestPlace(int number, bool isLast)
{
    readonly Pill _pieces = new Kit().Tag("", isLast ? TagLook.Red : TagLook.Purple, 40, 58);
    readonly Pill _ready = new Kit().Tag("", TagLook.Green, 40, 58).With(new Kit().Badge("!", 52).At(Corner.TopRight, Corner.Center, 4, 4));
    readonly Node _done = Node.Ui("done").With(new Kit().Icon(Icon.Done, 74).At(Corner.Center, 40, 60));
    RoadChest? _shown;

    public PrizeChest Chest { get; } = new(SizeOf(number));
    public Button Tap { get; } = new Kit().TapArea().Sized(210, 230);

    /// <summary>The signs, which are drawn in front of the chest.</summary>
    public IEnumerable<Node> Signs => [_pieces.Node, _ready.Node, _done];

    /// <summary>The way from the chest to its signs, in metres.</summary>
    public Vector3 Before => new(0, .1f, SizeOf(number) * 2.1f);

    public RoadChest Shown => _shown!;

    /// <param name="done">How many pieces are finished, on all roads together.</param>
    /// <param name="isNext">Whether it is the next chest that the player can reach.</param>
    public void Show(RoadChest chest, int done, bool isNext)
    {
        if (_shown?.Number != chest.Number)
        {
            Chest.Model = chest.Model;
            if (_shown is not null)
                Chest.Hop();
        }
        _shown = chest;
        var isReady = !chest.IsOpened && done >= chest.Pieces;
        (_ready.Node.ActiveSelf, _pieces.Node.ActiveSelf, _done.ActiveSelf) = (isReady, !isReady && !chest.IsOpened, chest.IsOpened);
        _ready.Text = _pieces.Text = $"{Math.Min(done, chest.Pieces)}/{chest.Pieces}";
        Chest.IsNext = isNext || isReady;
    }

    static float SizeOf(int number) => .26f + .045f * number;
}
