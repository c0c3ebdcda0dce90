namespace Engine;

/// <summary>
/// A long list that keeps only the rows alive that can be seen, and uses them again for others as it scrolls. It stands
/// beside a <see cref="ScrollView"/>, whose content it fills.
/// </summary>
/// <param name="make">Builds an empty row. It is filled when <see cref="Shown"/> tells which entry it stands for.</param>
public sealed class RecycledList<TRow>(Func<TRow> make) : Component where TRow : Component
{
    /// <summary>Where each entry ends, from the top of the first.</summary>
    readonly List<float> _ends = [];
    readonly List<TRow> _visible = [];
    readonly Stack<TRow> _spare = [];
    int _first;

    public float Gap { get; init; }

    /// <summary>Room below the last entry, for something that covers the lower end of the list.</summary>
    public float Foot { get; init; }

    public int Count => _ends.Count;

    /// <summary>A row is to show an entry that came into view, or that has changed.</summary>
    public event Action<TRow, int>? Shown;
    public event Action<TRow, int>? Hidden;

    /// <summary>The row of an entry that is being deleted, while it still shows it.</summary>
    public event Action<TRow, int>? Deleting;

    ScrollView View => Node.Require<ScrollView>();

    /// <summary>The rows that can be seen, and their entries.</summary>
    public IEnumerable<(int Index, TRow Row)> Visible => _visible.Select((row, i) => (_first + i, row));

    /// <summary>Begins anew with entries of the given heights, at the top.</summary>
    public void Fill(params IEnumerable<float> heights)
    {
        while (_visible.Count > 0)
            Hide(_visible.Count - 1);
        _ends.Clear();
        _first = 0;
        foreach (var height in heights)
            _ends.Add(StartOf(_ends.Count) + height);
        Resize();
        View.Stop();
        View.Position = new(0, 1);
        Update();
    }

    public void Delete(int index)
    {
        var shown = index - _first;
        if (shown >= 0 && shown < _visible.Count)
        {
            Deleting?.Invoke(_visible[shown], index);
            Spare(shown);
        }
        else if (shown < 0)
            _first--;
        var length = _ends[index] - StartOf(index) + Gap;
        _ends.RemoveAt(index);
        for (var i = index; i < _ends.Count; i++)
            _ends[i] -= length;
        Resize();
        for (var i = 0; i < _visible.Count; i++)
            Place(_visible[i], _first + i);
        Update();
    }

    /// <summary>Scrolls until the entry stands in the middle, as far as the ends allow.</summary>
    public void Center(int index)
    {
        View.Stop();
        var offset = (StartOf(index) + _ends[index] - View.Rect.Height) / 2;
        View.Offset = View.Offset with { Y = Math.Clamp(offset, 0, View.Range.Y) };
        Update();
    }

    /// <summary>Asks for all visible rows to be filled again.</summary>
    public void Refresh()
    {
        foreach (var (index, row) in Visible.ToArray())
            Shown?.Invoke(row, index);
    }

    protected internal override void OnEnable()
    {
        View.Changed += Update;
        Update();
    }

    protected internal override void OnDisable() => View.Changed -= Update;
    protected internal override void OnRectSizeChanged() => Update();

    void Update()
    {
        if (!IsRunning)
            return;
        var top = View.Offset.Y;
        var bottom = top + View.Rect.Height;
        while (_visible.Count > 0 && _ends[_first] <= top)
        {
            Hide(0);
            _first++;
        }
        while (_visible.Count > 0 && StartOf(_first + _visible.Count - 1) >= bottom)
            Hide(_visible.Count - 1);
        if (_visible.Count == 0)
            _first = FirstBelow(top);
        while (_first > 0 && _ends[_first - 1] > top)
            Show(--_first, 0);
        for (var next = _first + _visible.Count; next < Count && StartOf(next) < bottom; next++)
            Show(next, _visible.Count);
    }

    int FirstBelow(float top)
    {
        var found = _ends.BinarySearch(top);
        return found < 0 ? Math.Min(~found, Count) : found + 1;
    }

    void Show(int index, int at)
    {
        var row = _spare.TryPop(out var spare) ? spare : Build();
        _visible.Insert(at, row);
        row.Node.ActiveSelf = true;
        Place(row, index);
        Shown?.Invoke(row, index);
    }

    void Hide(int at)
    {
        Hidden?.Invoke(_visible[at], _first + at);
        Spare(at);
    }

    void Spare(int at)
    {
        _visible[at].Node.ActiveSelf = false;
        _spare.Push(_visible[at]);
        _visible.RemoveAt(at);
    }

    TRow Build()
    {
        var row = make();
        row.Node.ActiveSelf = false;
        View.Content.Node.Add(row.Node);
        return row;
    }

    void Place(TRow row, int index)
    {
        var rect = row.Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (Corner.TopLeft, Corner.TopRight, Corner.Top);
        rect.Offsets = new(0, StartOf(index), 0, -_ends[index]);
    }

    void Resize() => View.Content.Height = Count == 0 ? 0 : _ends[^1] + Foot;

    float StartOf(int index) => index == 0 ? 0 : _ends[index - 1] + Gap;
}
