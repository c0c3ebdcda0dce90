using Grpc.Core;
using LiveOps;

namespace Backend.Tests;

public sealed class MailTests
{
    const string Claim = "IMailboxApiService/SetClaimedAsync";

    readonly TestGame _game = new();
    int _paid;

    [Fact]
    public void Of_two_machines_and_two_taps_one_is_paid()
    {
        using var world = WithGift();
        var other = world.Link(_game);
        var (laptop, desktop) = (world.Start(_game).Mailbox, world.Start(other).Mailbox);
        Assert.Equal("(Gem: 50)", $"{Assert.Single(desktop.GetRegularItems()).Item.Reward}");

        var answers = world.Wait(Task.WhenAll(laptop.ClaimAsync("gift", Pay), desktop.ClaimAsync("gift", Pay), laptop.ClaimAsync("gift", Pay)));
        Assert.Equal([ResponseError.None, ResponseError.Duplicate, ResponseError.Duplicate], answers);
        Assert.Equal((1, true), (_paid, desktop.GetRegularItems().Single().IsClaimed));

        // An older saved game knows of no claim.
        world.Play(minutes: 1);
        _game.States.Clear();
        laptop = world.Start(_game).Mailbox;
        Assert.Equal(ResponseError.Duplicate, world.Wait(laptop.ClaimAsync("gift", Pay)));
        Assert.Equal(ResponseError.None, laptop.DeleteAllClaimed());
        world.Play(minutes: 1);
        Assert.Empty(world.Start(other).Mailbox.GetRegularItems());
    }

    [Fact]
    public void A_reward_whose_answer_was_lost_waits_for_the_machine_that_asked()
    {
        using var world = WithGift();
        var other = world.Link(_game);
        world.Network = async (request, next) => await next(request) is var reply && request.Method == Claim ? PeerReply.Refuse(StatusCode.Internal) : reply;
        Assert.Equal(ResponseError.NotAvailable, world.Wait(world.Start(_game).Mailbox.ClaimAsync("gift", Pay)));

        world.Lose(null);
        var desktop = world.Start(other).Mailbox;
        Assert.Equal((ResponseError.Duplicate, ResponseError.None), (world.Wait(desktop.ClaimAsync("gift", Pay)), desktop.DeleteAllClaimed()));
        world.Play(minutes: 1);

        // This time it is the word that it has paid that gets lost; the next start makes up for it.
        world.Lose("IMailboxApiService/UpdateAsync");
        Assert.Equal(ResponseError.None, world.Wait(world.Start(_game).Mailbox.ClaimAsync("gift", Pay)));
        world.Play(minutes: 1);
        world.Lose(null);
        world.Start(_game);
        _game.States.Clear();
        Assert.Equal((ResponseError.NotFound, 1), (world.Wait(world.Start(_game).Mailbox.ClaimAsync("gift", Pay)), _paid));
    }

    [Fact]
    public void A_reward_that_the_disk_did_not_take_is_there_again_after_a_restart()
    {
        using var world = WithGift();
        (_game.IsDiskFull, var saved) = (true, _game.States.ToDictionary());
        Assert.Equal(ResponseError.None, world.Wait(world.Start(_game).Mailbox.ClaimAsync("gift", Pay)));
        world.Play(minutes: 1);

        _game.IsDiskFull = false;
        _game.States.Clear();
        foreach (var (key, state) in saved)
            _game.States[key] = state;
        Assert.Equal((ResponseError.None, 2), (world.Wait(world.Start(_game).Mailbox.ClaimAsync("gift", Pay)), _paid));
    }

    [Fact]
    public void A_letter_without_a_gift_is_done_with_in_one_call_on_all_machines()
    {
        using var world = new World();
        world.Letters.Add(new() { ReasonId = "news", Type = MailboxItemType.Reward, CreatedDateTime = world.Now, ExpiredDateTime = world.Now.AddDays(9) });
        var other = world.Link(_game);
        var (laptop, desktop) = (world.Start(_game).Mailbox, world.Start(other).Mailbox);
        world.Calls.Clear();
        Assert.Equal(ResponseError.None, world.Wait(laptop.ClaimAsync("news", Pay)));
        world.Play(minutes: 1);
        Assert.Equal(["IMailboxApiService/ClaimAsync"], world.Calls);
        Assert.True(laptop.GetRegularItems().Single().IsClaimed);
        Assert.Equal(ResponseError.Duplicate, world.Wait(desktop.ClaimAsync("news", Pay)));
        Assert.Equal(1, _paid);
    }

    [Fact]
    public void Each_machine_reads_its_letters_in_its_language_or_else_in_English()
    {
        using var world = WithGift();
        world.Texts["en"] = new Dictionary<string, string> { ["header"] = "Hello", ["body"] = "Gems" };
        world.Texts["de"] = new Dictionary<string, string> { ["header"] = "Hallo" };
        world.Texts["zh-CN"] = new Dictionary<string, string> { ["header"] = "你好" };
        var other = world.Link(_game);
        other.Language = "de-AT";
        var (laptop, desktop) = (world.Start(_game), world.Start(other));
        Assert.Equal(("Hello Gems", "Hallo Gems"), (Read(laptop), Read(desktop)));

        world.Wait(desktop.Profile.ReloadLocalizationAsync("zh-TW"));
        Assert.Equal("你好 Gems", Read(desktop));
        world.Wait(desktop.Profile.ReloadLocalizationAsync("ja"));
        Assert.Equal("Hello Gems", Read(desktop));

        // The backend misses the change, and hears of it with the claim.
        world.Lose("IUserProfileApiService/ReloadLocalizationAsync");
        world.Wait(laptop.Profile.ReloadLocalizationAsync("de"));
        world.Wait(laptop.Mailbox.ClaimAsync("gift", Pay));
        Assert.Equal("Hallo Gems", Read(laptop));

        static string Read(LiveOpsProvider client) =>
            string.Concat(client.Mailbox.GetRegularItems().Select(letter => $"{letter.Item.HeaderText} {letter.Item.BodyText}"));
    }

    [Fact]
    public void The_letters_of_the_game_have_their_texts()
    {
        var content = BackendContent.FromAssets();
        Assert.NotEmpty(content.Letters());
        Assert.All(content.Letters(), letter => Assert.True(content.Texts("en")!.ContainsKey(letter.HeaderKey!) && content.Texts("en")!.ContainsKey(letter.BodyKey!)));
    }

    void Pay()
    {
        Assert.True(_game.IsTogether, "Killed now, the game would remember the claim and not the gift.");
        _paid++;
    }

    static World WithGift()
    {
        var world = new World();
        world.Letters.Add(new()
        {
            ReasonId = "gift", Type = MailboxItemType.Reward, CreatedDateTime = world.Now, ExpiredDateTime = world.Now.AddDays(9),
            HeaderKey = "header", BodyKey = "body", Reward = Reward.Of(new RewardItem { Type = ItemType.Gem, Count = 50 }),
        });
        return world;
    }
}
