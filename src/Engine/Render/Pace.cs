namespace Engine;

/// <summary>Finds out from the length of the frames what the machine can afford: more than the plain picture, or less of it.</summary>
sealed class Pace
{
    /// <summary>Lengths of a frame, compared to the wanted one.</summary>
    const float Fluent = 1.05f, Sluggish = 1.35f;

    float _average = 2, _since;
    bool _triedMore;

    /// <summary>Pixels drawn for each one shown, along both axes.</summary>
    public int Detail { get; private set; } = 1;

    /// <summary>True when the picture must become coarser while the camera moves.</summary>
    public bool Roughly { get; private set; }

    public void Frame(float seconds, int wantedRate, bool cameraMoves)
    {
        _since += seconds;
        _average += (seconds * wantedRate - _average) * Math.Min(1, seconds * 4);
        if (cameraMoves && Detail == 1)
            Roughly |= _average > Sluggish;
        else if (Detail == 1 && !_triedMore && !Roughly && _since > 2 && _average < Fluent)
            Change(2);
        else if (Detail == 2 && _since > .5f && _average > Sluggish)
            Change(1);
    }

    /// <summary>Once is enough: a machine that was too slow for more stays so.</summary>
    void Change(int detail)
    {
        (Detail, _since, _triedMore) = (detail, 0, true);
        _average = Fluent;
    }
}
