using R3;

namespace Game;

sealed class ServeVisitorQuest : Quest
{
    protected override void SubscribeToEvents() => Count(Events.VisitorServed);
}

/// <summary>Done at once when every business collects by itself for good, because nothing is left to collect by hand.</summary>
sealed class HandCollectionQuest : Quest
{
    public override double RequiredAmount => Math.Max(1, base.RequiredAmount);

    protected override void SubscribeToEvents()
    {
        Count(Events.HandCollected);
        Await(Observable.CombineLatest(Stats.Stations.Values.Select(station => station.AutoCollect)).Select(all => !all.Contains(false)));
    }
}

sealed class PushEmployeeQuest : Quest
{
    protected override void SubscribeToEvents() => Count(Events.CharacterPushed);
}

sealed class EarnMoneyFloatQuest : Quest
{
    public override Sprite Icon => Money.Purse;

    protected override bool RoundValues => false;

    protected override string SubjectName => Money.Sign;

    /// <summary>Events have currencies of their own.</summary>
    static LocalMoney Money => RewardWorth.Current?.Money ?? LocalMoney.Dollars;

    protected override void SubscribeToEvents() => AddRises(Stats.Money.Select(money => money.GetValue()));

    protected override string GetString(double amount) => amount.ToPrettyString(showSmallAmounts: false, floor: true);
}

/// <summary>In hours.</summary>
sealed class ClaimOfflineIncomeQuest : Quest
{
    protected override bool RoundValues => false;

    protected override void SubscribeToEvents() => AddUpToGoal(Events.OfflineIncomeClaimed.Select(seconds => seconds.GetValue() / 3600));
}

/// <summary>In seconds.</summary>
sealed class PlayGameQuest : Quest
{
    public override bool CanNotifyProgress => false;

    protected override bool RoundValues => false;

    protected override void SubscribeToEvents() => AddUpToGoal(Events.GameTimePassed.Select(seconds => (double)seconds));

    protected override string GetString(double amount) => (amount < 60 ? amount : amount - amount % 60).FormatTimeEV4Max2();
}

sealed class CompleteChallengeEventQuestsQuest : Quest
{
    protected override void SubscribeToEvents() => Count(Events.ChallengeQuestClaimed);
}

/// <summary>Whoever can see it has done it.</summary>
sealed class LogIntoGameQuest : Quest
{
    public override double RequiredAmount => 1;

    public override int Loops => 1;

    public override bool CanNotifyProgress => false;

    protected override void SubscribeToEvents() => ForceComplete();
}

sealed class GetLevelQuestRewardQuest : Quest
{
    protected override void SubscribeToEvents() => Count(Events.LevelQuestRewardGot);
}

sealed class DiscoverTheDetailsQuest : Quest
{
    public override bool CanNotifyProgress => false;

    protected override void SubscribeToEvents() => Count(Events.DiscoverTheDetails);
}
