using System.Numerics;

namespace Events;

// The acts of the garden's show.
partial class Backyard
{
    readonly Acts _acts = new();

    /// <summary>Ends all acts, as if they had been watched.</summary>
    public void Skip() => _acts.Skip();

    /// <summary>The player looks over the hedge. The chest comes down from the sky, and Victor runs to catch it.</summary>
    public Task ArriveAsync(CancellationToken token = default) => _acts.Play(async token =>
    {
        _wanted.Node.ActiveSelf = false;
        _chest.Node.ActiveSelf = false;
        await LookOver(token);
        if (HasChest)
            await LandChest(token);
    }, () =>
    {
        _sight.Arrived = 1;
        Settle();
    }, token);

    /// <summary>Plays one hit. Grass is gone after the first, stone after the second.</summary>
    public Task DigAsync(Cell cell, CancellationToken token = default)
    {
        var after = Field[cell] == Turf.Stone ? Turf.CrackedStone : Turf.Dug;
        _cells[cell].IsBackdrop = after == Turf.Dug;
        _victor.Act(after == Turf.Dug ? "Stress" : "Push", Mood.Surprised, 1.6f);
        return _acts.Play(token => _bed.Hit(cell, after, token), () => { }, token);
    }

    /// <summary>A thing that was freed rises, turns once in the sun, and flies to its place above the chest.</summary>
    public Task FindAsync(BuriedRelic buried, CancellationToken token = default)
    {
        if (_bed.Free(buried) is not { } find)
            return Task.CompletedTask;
        var slot = _wanted.SlotOf(buried.Relic);
        if (slot is null && !HasChest)
            Sound(AudioEvent.BonusModeReward);
        return _acts.Play(token => Fly(find, buried.Relic, slot, token), () =>
        {
            _limelight.Drop(find);
            if (slot is null || !slot.Exists())
                return;
            _wanted.Fill(buried.Relic, slot);
            Sound(AudioEvent.DiggingDetailFound);
        }, token);
    }

    /// <summary>The bed is finished: what still covers it flies off.</summary>
    public Task UncoverAsync(CancellationToken token = default) => _acts.Play(_bed.Clear, () => { }, token);

    /// <summary>Both owners react to something, and Victor may say a phrase.</summary>
    /// <param name="phrase">A text key, or the words themselves. Null: Victor says nothing.</param>
    public Task ReactAsync(BackyardNews news, string? phrase, CancellationToken token = default)
    {
        const float seconds = 3;
        var (his, hers) = Reactions.To(news);
        _victor.Act(his.Movement, his.Mood, seconds);
        _vivian.Act(hers.Movement, hers.Mood, seconds);
        if (news is BackyardNews.ChestOpened or BackyardNews.OutOfShovels)
            Sound(news == BackyardNews.ChestOpened ? AudioEvent.VictorReactionLose : AudioEvent.VictorReactionWin);
        if (phrase is null)
            return Task.CompletedTask;
        var crown = _sight.Seen(_victor.Crown);
        _remark.At(Corner.Center, crown.X, crown.Y);
        var room = Rect.Width / 2 / Frame.Near;
        return _acts.Play(token => _remark.Say(phrase, (room + crown.X / Frame.Near - 27, room - crown.X / Frame.Near - 27), seconds, token), () => _remark.Hush(phrase), token);
    }

    /// <summary>The chest has all its keys, and the list above it vanishes.</summary>
    public Task UnlockAsync(CancellationToken token = default) => _acts.Play(_wanted.Unlock, () => _wanted.Node.ActiveSelf = false, token);

    /// <summary>The chest opens.</summary>
    public Task OpenChestAsync(CancellationToken token = default) => _acts.Play(async token =>
    {
        await _chest.Open(token);
        await Wait.UnscaledSeconds(.5, token);
    }, () => _chest.Rest(isOpen: true), token);

    /// <summary>Victor fills the bed in again, and the next chest lands.</summary>
    /// <param name="chest">Null for a bed without a chest.</param>
    public async Task NextFieldAsync(BackyardField field, ChestModel? chest, IReadOnlyList<Relic> wanted, CancellationToken token = default)
    {
        var last = _chest;
        HasChest = chest is not null;
        _chest = SavingsChest.On(_stage, chest ?? ChestModel.Wooden);
        _chest.Node.ActiveSelf = false;
        await _acts.Play(async token =>
        {
            _wanted.Node.ActiveSelf = false;
            _victor.Act("Dig", Mood.Worried, 2.2f);
            await Task.WhenAll(last.Leave(token), _bed.Regrow(field, token));
            if (HasChest)
                await LandChest(token);
        }, () =>
        {
            last.Node.Destroy();
            _bed.Show(field);
            _wanted.Show(wanted, []);
            _cells.Lay();
            Settle();
        }, token);
    }

    /// <summary>After the last chest, Vivian walks away, and Victor cries.</summary>
    public Task EndAsync(CancellationToken token = default) => _acts.Play(async token =>
    {
        _chest.Rest(isOpen: true);
        _victor.Weep();
        _vivian.Act("FistShake", Mood.Angry, 9);
        await Wait.UnscaledSeconds(1.8, token);
        await _vivian.Leave(path: new(.6f, 0, -5), door: new(0, .16f, -15), size: .68f, token);
    }, ShowEnd, token);

    /// <summary>Shows the garden after the last chest.</summary>
    public void ShowEnd()
    {
        _vivian.Node.ActiveSelf = _wanted.Node.ActiveSelf = false;
        _chest.Rest(isOpen: true);
        _victor.Weep();
    }

    /// <summary>The camera comes over the hedge.</summary>
    Task LookOver(CancellationToken token) => Tween.Between(0, 1, 1.9f, share => _sight.Arrived = share, this).Ease(Ease.InOutSine).Unscaled().Link(Node).Wait(token);

    async Task LandChest(CancellationToken token)
    {
        _chest.Node.ActiveSelf = true;
        _vivian.Act("Pose", Mood.Smirk, 3);
        Sound(AudioEvent.VictorParachute);
        _chest.Landed += () => Sound(AudioEvent.ParachuteVanished);
        var landing = _chest.Land(2.1f, token);
        await Wait.UnscaledSeconds(.55, token);
        await _victor.Chase(new(-4, 0, -3.5f), token);
        await landing;
        _victor.Act("Stress", Mood.Sad, 1.8f);
        await Wait.UnscaledSeconds(.4, token);
    }

    void Settle()
    {
        _chest.Node.ActiveSelf = _wanted.Node.ActiveSelf = HasChest;
        _chest.Rest(isOpen: false);
        _victor.Stay();
        Arrange();
    }

    async Task Fly(Node find, Relic relic, Image? slot, CancellationToken token)
    {
        await _limelight.Raise(find, _sight, Frame.Near, token);
        if (slot is null)
        {
            await find.ScaleTo(0, .2f).Ease(Ease.InBack).Unscaled().Link(Node).Wait(token);
            return;
        }
        var target = Rect.ToLocal(slot.Rect.ToWorld(new(slot.Rect.Center, 0)));
        await _limelight.Send(find, _sight.Behind(new Vector2(target.X, target.Y) - Rect.Center), slot.Rect.Width / (GardenSight.Metre * _sight.Shrunk * relic.Size.X), token);
    }
}
