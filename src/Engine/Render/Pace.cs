namespace Engine;

/// <summary>
/// Finds out from the length of the frames what the machine can afford: more than the plain picture, or less of it. The few
/// long frames in which a level loads or a window is made tell nothing about that.
/// </summary>
/// <param name="canGiveMore">
/// False where the processor draws: four times the pixels would take it 40 MB and all its rest, for edges that hardly anybody tells apart.
/// </param>
sealed class Pace(bool canGiveMore = true)
{
    /// <summary>Lengths of a frame, compared to the wanted one.</summary>
    const float Fluent = 1.05f, Sluggish = 1.35f;

    /// <summary>By so many the sluggish frames have to outnumber the others.</summary>
    const int TooMany = 10;

    float _average = 2, _since;
    int _sluggish;
    bool _triedMore;

    /// <summary>Pixels drawn for each one shown, along both axes.</summary>
    public int Detail { get; private set; } = 1;

    /// <summary>True when the picture must become coarser while the camera moves.</summary>
    public bool Roughly { get; private set; }

    /// <summary>For every frame that shows a world.</summary>
    public void Frame(float seconds, int wantedRate, bool cameraMoves)
    {
        var length = seconds * wantedRate;
        _since += seconds;
        _average += (length - _average) * Math.Min(1, seconds * 4);
        if (cameraMoves || Detail == 2)
            _sluggish = Math.Max(0, _sluggish + (length > Sluggish ? 1 : -1));

        if (_sluggish >= TooMany)
            GiveWay();
        else if (canGiveMore && !_triedMore && !Roughly && !cameraMoves && _since > 2 && _average < Fluent)
            (Detail, _triedMore, _sluggish) = (2, true, 0);
    }

    /// <summary>For good: a machine that was too slow stays so.</summary>
    void GiveWay() => (Roughly, Detail, _sluggish) = (Detail == 1, 1, 0);
}
