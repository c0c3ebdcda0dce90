namespace Offers;

/// <summary>Boosters of one kind in stock that came from the same place.</summary>
sealed class OfferMultiplierInventoryData
{
    public OfferMultiplierType _t;
    public string _st = "", _si = "";
    public int _a;
}

/// <summary>A booster that runs, or all of one kind that were started one after another.</summary>
sealed class NewOfferSaveData
{
    public OfferMultiplierType _multiplierType;

    /// <summary>When this was saved. From then on, the booster runs for <see cref="_duration"/> seconds.</summary>
    public string _savedTime = "";
    public float _duration;
}
