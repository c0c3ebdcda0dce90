using R3;

namespace Game;

/// <summary>Every ad counts, however it ended.</summary>
sealed class WatchAdQuest : Quest
{
    bool _isBigBoss, _isSwitching;

    public override int Loops => _isBigBoss ? 1 : base.Loops;

    public override double RequiredAmount => _isBigBoss && Definition.BigBossAmount > 0 ? Definition.BigBossAmount : base.RequiredAmount;

    public override bool CanNotifyProgress => !_isSwitching;

    /// <summary>Players who get rewards without ads are asked to take gifts instead, which count as well.</summary>
    public override Sprite Icon => Data.Ads.AreAllFree ? Art.Icon.Gift : base.Icon;

    protected override string TextKey => Data.Ads.AreAllFree ? "quest_take_gift" : base.TextKey;

    /// <summary>A big boss has one loop to do, with a goal of his own.</summary>
    public void SetBigBossMode()
    {
        if (_isBigBoss)
            return;
        _isBigBoss = _isSwitching = true;
        OnGoalChanged();
        _isSwitching = false;
    }

    protected override void SubscribeToEvents() => Count(Events.AdWatched);
}

sealed class SpendHardCurrencyQuest : Quest
{
    public override QuestPlace Place => QuestPlace.Shop;

    protected override void SubscribeToEvents() => AddFalls(Data.GameStats.Get(RewardId.CurrencyGem).Balance);
}

sealed class MakeAnyPurchaseQuest : Quest
{
    public override QuestPlace Place => QuestPlace.Shop;

    protected override void SubscribeToEvents() => Count(Events.PurchaseMade);
}

sealed class GetFreeChestInShopQuest : Quest
{
    public override QuestPlace Place => QuestPlace.Chests;

    protected override void SubscribeToEvents()
    {
        if (CountsHere)
            Count(Events.ShopFreeChestClaimed);
    }
}

sealed class UseAllProfitBoosterQuest : Quest
{
    public override QuestPlace Place => QuestPlace.ProfitBoosters;

    protected override string TextKey => TakesAny ? "activate_all_stations_income_quest" : base.TextKey;

    bool TakesAny => Subject<OfferMultiplierType>() == OfferMultiplierType.any;

    protected override void SubscribeToEvents() =>
        Count(Events.AllProfitActivated.Where(booster => TakesAny || booster == Subject<OfferMultiplierType>()));
}

sealed class UseGemMultiplicatorQuest : Quest
{
    protected override void SubscribeToEvents() => Count(Events.GemMultiplicatorUsed);
}

sealed class ActivateIncomeOfferQuest : Quest
{
    protected override void SubscribeToEvents()
    {
        if (CountsHere)
            Count(Events.IncomeOfferActivated);
    }
}
