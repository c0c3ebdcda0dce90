using System.Numerics;
using R3;

namespace Events;

/// <summary>Lies over the bed and takes the player's taps, a button for each cell.</summary>
sealed class CellTaps(FlowerBed bed, GardenSight sight) : Component
{
    const string Middle = "middle";

    readonly Dictionary<Cell, Button> _cells = [];
    readonly Subject<Cell> _tapped = new();

    public Observable<Cell> Tapped => _tapped;

    public Button this[Cell cell] => _cells[cell];

    /// <summary>Where an arrow points at a cell. At its edge, the arrow would lie on the next one.</summary>
    public Node MiddleOf(Cell cell) => _cells[cell].Node.Find(Middle)!;

    /// <summary>Makes the buttons for the field that is shown.</summary>
    public void Lay()
    {
        Node.DestroyChildren();
        _cells.Clear();
        foreach (var cell in bed.Field.Cells)
        {
            var tap = _cells[cell] = new Kit().TapArea(isBackdrop: bed.Field[cell] == Turf.Dug);
            // The spade has a sound of its own.
            tap.Node.Add(new SilentButton());
            tap.Node.Add(Node.Ui(Middle).Sized(0, 0).At(Corner.Center));
            tap.Clicked += () => _tapped.OnNext(cell);
            Node.Add(tap.Node);
        }
        Arrange();
    }

    public void Arrange()
    {
        foreach (var (cell, tap) in _cells)
        {
            var (middle, half) = (bed.PlaceOf(cell), FlowerBed.Size / bed.Field.Side / 2);
            Vector2 far = sight.Seen(middle + new Vector3(-half, 0, -half)), near = sight.Seen(middle + new Vector3(half, 0, half));
            tap.Sized(near.X - far.X, far.Y - near.Y).At(Corner.Center, (near.X + far.X) / 2, (near.Y + far.Y) / 2);
        }
    }
}
