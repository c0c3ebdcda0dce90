using System.Text.Json;
using System.Text.Json.Nodes;
using LiveOps;
using static Game.RewardId;

namespace Game.Tests;

public class BackendRewardTests
{
    static readonly string Balance = Path.Combine(AppContext.BaseDirectory, "assets", "balance");

    public static TheoryData<string> Documents => [.. Directory.EnumerateFiles(Path.Combine(Balance, "live-ops")).Append(Path.Combine(Balance, "letters.json"))];

    [Theory]
    [MemberData(nameof(Documents))]
    public void The_game_knows_all_that_its_own_backend_promises(string document)
    {
        foreach (var item in ItemsIn(JsonNode.Parse(File.ReadAllText(document), documentOptions: new() { CommentHandling = JsonCommentHandling.Skip })))
            Parse(item.Deserialize<IRewardItem>(DocumentJson.Options)!);
    }

    [Fact]
    public void Every_card_car_chest_and_frame_is_one_of_its_own()
    {
        Reward[] all =
        [
            .. Each<ManagerCardType>(card => new ManagerCardRewardItem { CardType = card, Count = 1 }),
            .. Each<VaultCardType>(card => new VaultCardRewardItem { CardType = card, Count = 1 }),
            .. Each<LiveOps.BoosterType>(booster => new BoosterRewardItem { BoosterType = booster, Count = 1 }),
            .. Each<LiveOps.CarType>(car => new CarRewardItem { CarType = car, Count = 1 }),
            .. Each<FrameType>(frame => new FrameRewardItem { FrameType = frame, Count = 1 }),
            .. Each<ChestType>(chest => new ChestRewardItem { ChestType = chest, Count = 1 })
                .Where(chest => chest.ID is < ChestGeneralLeaderboardGold or > ChestGeneralLeaderboardBronze),
            .. Each<Tier>(tier => new RandomRewardItem { Type = ItemType.VaultCardRandom, Tier = tier, Count = 1 }),
        ];
        Assert.Distinct(all.Select(reward => reward.ID));
    }

    public static TheoryData<IRewardItem, RewardId, RewardType, string> Items => new()
    {
        { new RewardItem { Type = ItemType.GemPassBonus30, Count = 1 }, GemPassMonth, RewardType.GemPass, "1" },
        { new ConstMoneyRewardItem { DoubleCount = 2.5e12 }, MoneyConst, RewardType.Money, 2.5e12.AsSafeDouble().ToString() },
        { new VaultCardRewardItem { CardType = VaultCardType.InvestorOffer, Count = 3 }, VaultCardMuscleCar, RewardType.VaultCard, "3" },
        { new ChestRewardItem { ChestType = ChestType.BbqSilver, Count = 2 }, ChestGeneralLeaderboardSilver, RewardType.Chest, "2" },
        { new ChestRewardItem { ChestType = ChestType.Autopark, Count = 2 }, AutoparkChest, RewardType.AutoparkCar, "2" },
        { new RandomRewardItem { Type = ItemType.CarRandom, Tier = Tier.Epic, Count = 4 }, AutoparkCarEpic, RewardType.AutoparkCar, "4" },
    };

    [Theory]
    [MemberData(nameof(Items))]
    public void Amounts_and_kinds_stay_what_they_are(IRewardItem item, RewardId id, RewardType type, string amount) =>
        Assert.Equal((id, type, amount), Parse(item) is var reward ? (reward.ID, reward.Type, reward.Amount) : default);

    [Fact]
    public void What_a_newer_backend_promises_is_left_out_with_an_error()
    {
        using var log = new ErrorLog();
        var gems = new RewardItem { Type = ItemType.Gem, Count = 5 };
        Assert.Equal([CurrencyGem], ParseRewardService.ParseIReward(new LiveOps.Reward { Items = [null, gems] }, RewardSource.Free).Select(reward => reward.ID));
        Assert.Single(log.Errors);
    }

    static Reward Parse(IRewardItem item) => Assert.Single(ParseRewardService.ParseIReward(LiveOps.Reward.Of(item), RewardSource.Free));

    static IEnumerable<Reward> Each<T>(Func<T, IRewardItem> create) where T : struct, Enum => Enum.GetValues<T>().Skip(1).Select(value => Parse(create(value)));

    static IEnumerable<JsonObject> ItemsIn(JsonNode? node) => node switch
    {
        JsonObject item when $"{item["$type"]}".EndsWith("RewardItem") => [item],
        JsonObject parent => parent.SelectMany(child => ItemsIn(child.Value)),
        JsonArray list => list.SelectMany(ItemsIn),
        _ => [],
    };
}
