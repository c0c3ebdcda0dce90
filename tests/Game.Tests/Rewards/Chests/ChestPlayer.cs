using R3;

namespace Game.Tests;

/// <summary>A player in the real game, with chests whose contents the test knows.</summary>
sealed class ChestPlayer : IStandIn, IChestContents, IDisposable
{
    /// <summary>Chests with ten gems, with a hundred gems and another chest, with contents that fail, and with nothing.</summary>
    public const LootBoxType Small = LootBoxType.road_common, Nested = LootBoxType.road_grand, Broken = LootBoxType.road_epic, Empty = LootBoxType.road_rare;

    /// <summary>Thirty bourbon and Lily.</summary>
    public const LootBoxType Lilys = LootBoxType.tutorial_lilly;

    readonly int _startGems;

    public ChestPlayer(IKeyValueStore? save = null)
    {
        Player = new(save, this, new RoadTripIsAway());
        _startGems = Player.Get<GameStats>().CurrencyStats.GetStartBalance(RewardId.CurrencyGem);
        Player.Get<QuestEvents>().LootBoxOpening.Subscribe(chest => Opened.Add(chest.LootBoxType));
    }

    public Newcomer Player { get; }
    public List<LootBoxType> Opened { get; } = [];
    public LootBoxOpener Opener => Player.Get<LootBoxOpener>();
    public int Unopened => Player.Get<LootBoxInventory>().BoxAmount;
    public int Gems => Player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount - _startGems;

    /// <summary>The feature whose chests are replaced.</summary>
    string IStandIn.Module => "BackyardModule";

    public Task Give(LootBoxType chest, RewardSource? source = null, int amount = 1) =>
        Player.Get<RewardService>().ApplyReward(chest.AsReward(source ?? RewardSource.Free, amount));

    public void Gameplay(ScopeBuilder services) => services.Instance<IChestContents>(this);

    public IReadOnlyList<Reward>? GetRewards(LootBoxType type) => type switch
    {
        Small => [new(RewardId.CurrencyGem, RewardType.Currency, 10)],
        Nested => [Small.AsReward(RewardSource.Free), new(RewardId.CurrencyGem, RewardType.Currency, 100)],
        Broken or Empty => [],
        _ => null,
    };

    IReadOnlyList<Reward> IChestContents.Draw(LootBoxType type) => type != Broken ? GetRewards(type)! : throw new InvalidOperationException("It is stuck.");

    public void Dispose() => Player.Dispose();

    /// <summary>Removes another feature whose chests are replaced.</summary>
    sealed class RoadTripIsAway : IStandIn
    {
        public string Module => "BoardGameModule";
    }
}
