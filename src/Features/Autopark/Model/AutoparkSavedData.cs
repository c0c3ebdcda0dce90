namespace Features;

/// <summary>
/// All that is saved of the collection, in one text. Cars and levels that the balance doesn't allow at the moment stay saved, and count again as
/// soon as it does.
/// </summary>
sealed class AutoparkSavedData
{
    public List<AutoparkCarSavedData> _c = [];

    /// <summary>Cars that the player hasn't looked at yet.</summary>
    public List<string> _new = [];

    /// <summary>Chests since the last legendary car.</summary>
    public int _lg;

    /// <summary>An <see cref="AutoparkOnboardingStep"/>.</summary>
    public int _ob;

    /// <summary>When the lesson's car was first called, in seconds of Unix time; whether it is still on its way; and whether it ever was.</summary>
    public long _ts;
    public bool _tc, _tw;

    /// <summary>A car has got a star.</summary>
    public bool _sa;

    /// <summary>Chests bought for gems or money.</summary>
    public int _pc;
}

/// <summary>Level 0 is that of a car which the player lacks.</summary>
sealed class AutoparkCarSavedData
{
    public string _id = "";
    public int _lv, _st, _dp;
}
