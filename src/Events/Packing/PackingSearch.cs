namespace Events;

/// <summary>One try to lay pieces into a grid. Its steps are limited, so that it always ends within a frame.</summary>
sealed class PackingSearch
{
    const int Steps = 50_000;

    readonly Cell _field;
    readonly Cell[] _pieces;

    /// <summary>The pieces' numbers, the largest first, since those are the hardest to place.</summary>
    readonly int[] _order;

    /// <summary>The area of all pieces from each place in the order on.</summary>
    readonly int[] _areaFrom;

    readonly Placement?[] _placements;
    readonly bool[,] _taken;
    int _free, _stepsLeft;

    public PackingSearch(Cell field, IReadOnlyList<Cell> pieces)
    {
        _field = field;
        _pieces = [.. pieces.Select(piece => new Cell(Math.Max(1, piece.X), Math.Max(1, piece.Y)))];
        _order = [.. Enumerable.Range(0, _pieces.Length).OrderByDescending(i => _pieces[i].Area).ThenByDescending(i => Math.Max(_pieces[i].X, _pieces[i].Y))];
        _areaFrom = new int[_pieces.Length + 1];
        for (var i = _pieces.Length - 1; i >= 0; i--)
            _areaFrom[i] = _areaFrom[i + 1] + _pieces[_order[i]].Area;
        _placements = new Placement?[_pieces.Length];
        _taken = new bool[field.X, field.Y];
    }

    /// <summary>A place for each piece, in the order in which the pieces were given.</summary>
    public IReadOnlyList<Placement?> Placements => _placements;

    /// <summary>Tries to place all pieces: first at random places, and if that takes too long, cell by cell.</summary>
    public bool TryPlaceAll()
    {
        Reset();
        if (TryPlaceFrom(0))
            return true;
        Reset();
        return TryFillFrom(_pieces.Length, _field.Area - _areaFrom[0]);
    }

    /// <summary>Places as many pieces as possible, each at the first free place.</summary>
    public void PlaceFirstFit()
    {
        Reset();
        foreach (var piece in _order)
            if (PlacesFor(_pieces[piece]).FirstOrDefault(IsFree) is { } place)
                Place(piece, place);
    }

    void Reset()
    {
        Array.Clear(_taken);
        Array.Clear(_placements);
        (_free, _stepsLeft) = (_field.Area, Steps);
    }

    bool TryPlaceFrom(int next)
    {
        if (next == _order.Length)
            return true;
        if (_free < _areaFrom[next])
            return false;
        var piece = _order[next];
        var places = PlacesFor(_pieces[piece]).Where(IsFree).ToList();
        places.Shuffle();
        foreach (var place in places)
        {
            if (--_stepsLeft <= 0)
                return false;
            Place(piece, place);
            if (TryPlaceFrom(next + 1))
                return true;
            Remove(piece);
        }
        return false;
    }

    /// <summary>Covers the first free cell with a piece, or leaves it empty as long as enough cells remain.</summary>
    bool TryFillFrom(int left, int spareCells)
    {
        if (left == 0)
            return true;
        if (spareCells < 0 || _free == 0)
            return false;
        var cell = FirstFreeCell();
        var tried = new HashSet<Cell>();
        foreach (var piece in _order)
        {
            if (_placements[piece] is not null)
                continue;
            foreach (var place in (ReadOnlySpan<Placement>)[new(cell, _pieces[piece], false), new(cell, _pieces[piece].Turned, true)])
            {
                if (!tried.Add(place.Size))
                    continue;
                if (--_stepsLeft <= 0)
                    return false;
                if (!IsFree(place))
                    continue;
                Place(piece, place);
                if (TryFillFrom(left - 1, spareCells))
                    return true;
                Remove(piece);
            }
        }
        _taken[cell.X, cell.Y] = true;
        _free--;
        if (TryFillFrom(left, spareCells - 1))
            return true;
        _taken[cell.X, cell.Y] = false;
        _free++;
        return false;
    }

    IEnumerable<Placement> PlacesFor(Cell size)
    {
        for (var x = 0; x <= _field.X - size.X; x++)
            for (var y = 0; y <= _field.Y - size.Y; y++)
                yield return new(new(x, y), size, false);
        if (size.X == size.Y)
            yield break;
        for (var x = 0; x <= _field.X - size.Y; x++)
            for (var y = 0; y <= _field.Y - size.X; y++)
                yield return new(new(x, y), size.Turned, true);
    }

    Cell FirstFreeCell()
    {
        for (var x = 0; x < _field.X; x++)
            for (var y = 0; y < _field.Y; y++)
                if (!_taken[x, y])
                    return new(x, y);
        throw new InvalidOperationException("The field is full.");
    }

    bool IsFree(Placement place)
    {
        if (place.Pivot.X + place.Size.X > _field.X || place.Pivot.Y + place.Size.Y > _field.Y)
            return false;
        for (var x = 0; x < place.Size.X; x++)
            for (var y = 0; y < place.Size.Y; y++)
                if (_taken[place.Pivot.X + x, place.Pivot.Y + y])
                    return false;
        return true;
    }

    void Place(int piece, Placement place)
    {
        _placements[piece] = place;
        Mark(place, true);
    }

    void Remove(int piece)
    {
        Mark(_placements[piece]!, false);
        _placements[piece] = null;
    }

    void Mark(Placement place, bool taken)
    {
        for (var x = 0; x < place.Size.X; x++)
            for (var y = 0; y < place.Size.Y; y++)
                _taken[place.Pivot.X + x, place.Pivot.Y + y] = taken;
        _free += taken ? -place.Size.Area : place.Size.Area;
    }
}
