using System.Text.Json.Nodes;

namespace Features.Tests;

public sealed class OrderLogTests : Host, IDisposable
{
    readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("marrowgate-");

    public override DataFolder Data => new(_folder.FullName);

    public void Dispose() => _folder.Delete(recursive: true);

    [Fact]
    public void The_log_tells_once_that_a_reagent_was_offered_and_that_it_was_taken()
    {
        var save = Newcomer.SaveOn(1);
        save.SetString(OrdersKeys.FuelOrdersProgressSave, """{ "TotalOrdersAccepted": 5 }""");
        int amount;
        using (var game = new GameHost(save, seed: 1, modules: [.. GameModules.In()], isWatched: false))
        {
            game.Runtime.Host = this;
            game.EnterLevel();
            var investor = game.Level!.Get<ReagentInvestor>();
            game.Level.Get<OrdersProgress>().SelectOrder(0);
            amount = investor.Offer!.Amount;
            investor.Meet();
            investor.Meet();
            investor.Take();
        }
        Assert.Equal([("investor_shown", amount), ("investor_claimed", amount)],
            from line in File.ReadLines(Path.Combine(_folder.FullName, "events", "events-000001.jsonl")).Select(line => JsonNode.Parse(line)!)
            where (string?)line["event"] == "fuel_order_interaction" && $"{line["action_type"]}".StartsWith("investor", StringComparison.Ordinal)
            select ((string)line["action_type"]!, (int)line["count"]!));
    }
}
