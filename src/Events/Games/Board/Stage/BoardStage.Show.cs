using System.Numerics;

namespace Events;

// Acts out what has been decided. Each act can be skipped or called off, and then everything stands as if it had been played.
partial class BoardStage : IBoardShow
{
    readonly Acts _acts = new();

    /// <summary>Something makes a sound now.</summary>
    public event Action<AudioEvent>? Heard;

    public void Skip() => _acts.Skip();

    public Task OpenAsync(CancellationToken token = default)
    {
        Skip();
        const double unfolded = .95, stops = 1, wheel = 1.15, car = 1.95;
        _box.Unfolded = 0;
        _lines.ActiveSelf = false;
        _car.Arrival = 0;
        _car.Node.ActiveSelf = false;
        _hub.Alpha = _roadFade.Alpha = 0;
        foreach (var part in _toys.Append(_wheelPlace))
            part.Transform.LocalScale = new(.001f);
        foreach (var stop in _stops)
            stop.Size = 0;
        var motion = new Sequence()
            .Insert(0, Tween.Between(7, 0, .35f, height => _box.Lift = height).Ease(Ease.InQuad))
            .Insert(.45, Tween.Between(0, 1, .5f, share => _box.Unfolded = share).Ease(Ease.InOutQuad))
            .Call(unfolded, () => _lines.ActiveSelf = true)
            .Insert(wheel, _wheelPlace.ScaleTo(1, .45f).Ease(Ease.OutBack))
            .Insert(wheel + .3, _hub.FadeTo(1, .2f))
            .Insert(wheel + .3, _roadFade.FadeTo(1, .3f))
            .Call(car, () => _car.Node.ActiveSelf = true)
            .Insert(car, Tween.Between(0, 1, .35f, share => _car.Arrival = share).Ease(Ease.InQuad))
            .Call(car + .35, () =>
            {
                Land(_car.Stop);
                _road.IsGrowing = true;
            })
            .Interval(.5);
        foreach (var (place, stop) in _stops.Index())
            motion.Insert(stops + place * .045, Tween.Between(0, 1, .3f, share => stop.Size = share).Ease(Ease.OutBack));
        foreach (var (place, toy) in _toys.Index())
            motion.Insert(wheel + .3 + place * .1, toy.ScaleTo(1, .35f).Ease(Ease.OutBack));
        return Act(motion, () =>
        {
            (_box.Lift, _road.IsGrowing, _roadFade.Alpha) = (0, false, 1);
            (_box.Unfolded, _car.Arrival, _hub.Alpha, _lines.ActiveSelf, _car.Node.ActiveSelf) = (1, 1, 1, true, true);
            foreach (var part in _toys.Append(_wheelPlace))
                part.Transform.LocalScale = new(1);
            foreach (var stop in _stops)
                stop.Size = 1;
        }, token);
    }

    public Task SpinAsync(StopColor color, CancellationToken token = default)
    {
        Skip();
        Heard?.Invoke(AudioEvent.BoardGameWheelSpin);
        return Act(_wheel.Spin(color), () => { }, token);
    }

    public Task HopAsync(int stops, CancellationToken token = default)
    {
        Skip();
        var end = _car.Stop + stops;
        return Act(_car.Hop(stops), () => _car.Stand(end), token);
    }

    public Task MultiplyAsync(int multiplier, CancellationToken token = default)
    {
        Skip();
        var motion = _number.Fly(_stops[_car.Stop].Stop.Text, OverCar, () => _view.Seen(HubPlace)).Call(() =>
        {
            Multiplier = multiplier;
            Heard?.Invoke(AudioEvent.BoardGameMultiplier);
            _hub.PunchScale(.35f, .4f, 6).Unscaled();
        }).Interval(.15);
        return Act(motion, () => Multiplier = multiplier, token);
    }

    public Task CashInAsync(int miles, int partner = 0, CancellationToken token = default)
    {
        Skip();
        var motion = new Sequence();
        if (_hub.Text.Length > 0)
            motion.Append(_number.Fly(_hub.Text, () => _view.Seen(HubPlace), OverCar, .1f, .35f)).Call(.2, () => Multiplier = 0);
        motion.Call(() => Heard?.Invoke(AudioEvent.BoardGamePointsFly)).Append(_number.Fly($"+{miles}", OverCar, OverRoller, .4f, .7f));
        var (growth, end) = Grow(miles, partner);
        return Act(motion.Append(growth), () =>
        {
            Multiplier = 0;
            end();
        }, token);
    }

    public Task GrowAsync(int player, int partner = 0, CancellationToken token = default)
    {
        Skip();
        var (motion, end) = Grow(player, partner);
        return Act(motion, end, token);
    }

    (Sequence Motion, Action End) Grow(int player, int partner)
    {
        var (before, after) = (Miles, (Player: Miles.Player + player, Partner: Miles.Partner + partner));
        var reached = Together;
        // A long way takes longer, but never long.
        var seconds = Math.Clamp(.5f + (player + partner) * 6f / _table.Chests[^1].Miles, .6f, 2.2f);
        var motion = new Sequence()
            .Call(0, () =>
            {
                _road.IsGrowing = true;
                Heard?.Invoke(AudioEvent.BoardGameRoadCarMove);
                if (player > 0)
                    _player.Hop();
                if (partner > 0)
                    _partner.Hop();
            })
            .Append(Tween.Between(0, 1, seconds, share =>
            {
                Miles = (float.Lerp(before.Player, after.Player, share), float.Lerp(before.Partner, after.Partner, share));
                foreach (var (place, chest) in _table.Chests.Index())
                    if (chest.Miles > reached && chest.Miles <= Together + .01f)
                    {
                        _chests[place].Hop();
                        Heard?.Invoke(AudioEvent.BoardGameCheckpointComplete);
                    }
                reached = Together + .01f;
            }).Ease(Ease.InOutQuad));
        return (motion, () => (Miles, _road.IsGrowing) = (after, false));
    }

    public Task OpenChestAsync(int chest, CancellationToken token = default)
    {
        Skip();
        var (prize, done) = (_chests[chest], _prizes[chest].Done);
        // The signs make room for it.
        var motion = prize.Open()
            .Insert(0, _roadFade.FadeTo(0, .2f))
            .Call(PrizeChest.OpeningTime, () =>
            {
                _gold.Rect.AnchoredPosition = _view.Seen(prize.Stage + Vector3.UnitY);
                _gold.Emit(46);
                Heard?.Invoke(chest == _chests.Length - 1 ? AudioEvent.BoardGameGrandPrize : AudioEvent.BoardGameBigReward);
            });
        return Act(motion, () =>
        {
            prize.Close();
            _roadFade.Alpha = 1;
            done.ActiveSelf = true;
            ShowMiles();
            done.PunchScale(.4f, .4f, 6).Unscaled();
        }, token);
    }

    void Land(int stop)
    {
        _stops[stop].Sink();
        Heard?.Invoke(AudioEvent.BoardGameCarHop);
    }

    Vector2 OverRoller() => _view.Seen(_road.Roller.Transform.LocalPosition + new Vector3(0, 1.6f, 0));
    Vector2 OverCar() => _view.Seen(_car.Transform.LocalPosition + new Vector3(0, .6f, 0));

    protected override void OnDestroy() => _acts.Dispose();

    Task Act(Tween motion, Action end, CancellationToken token) => _acts.Play(left => motion.Unscaled().Link(Node).Wait(left), () =>
    {
        _number.Hide();
        end();
    }, token);
}
