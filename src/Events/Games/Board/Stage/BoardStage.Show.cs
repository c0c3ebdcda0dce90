using System.Numerics;

namespace Events;

// The acts of the board game's show. If one is skipped or cancelled, all looks as if it had been played.
partial class BoardStage : IBoardShow
{
    readonly Acts _acts = new();

    /// <summary>A sound is to be played.</summary>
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
                _crossroads.IsWorking = true;
            })
            .Interval(.5);
        foreach (var (place, stop) in _stops.Index())
            motion.Insert(stops + place * .045, Tween.Between(0, 1, .3f, share => stop.Size = share).Ease(Ease.OutBack));
        foreach (var (place, toy) in _toys.Index())
            motion.Insert(wheel + .3 + place * .1, toy.ScaleTo(1, .35f).Ease(Ease.OutBack));
        return Act(motion, () =>
        {
            (_box.Lift, _crossroads.IsWorking, _roadFade.Alpha) = (0, false, 1);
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

    public Task CashInAsync(int miles, CancellationToken token = default)
    {
        Skip();
        var motion = new Sequence();
        if (_hub.Text.Length > 0)
            motion.Append(_number.Fly(_hub.Text, () => _view.Seen(HubPlace), OverCar, .1f, .35f)).Call(.2, () => Multiplier = 0);
        var (played, road) = (Roads.Played, Roads.All[Roads.Played]);
        var after = Roads.With(played, road with { Miles = Math.Min(road.Miles + miles, road.Length) });
        motion.Call(() => Heard?.Invoke(AudioEvent.BoardGamePointsFly)).Append(_number.Fly($"+{miles}", OverCar, OverRoller, .4f, .7f)).Append(Grow(after));
        return Act(motion, () =>
        {
            Multiplier = 0;
            Settle(after);
        }, token);
    }

    public Task CatchUpAsync(BoardRoads roads, CancellationToken token = default)
    {
        if (roads == Roads)
            return Task.CompletedTask;
        Skip();
        var before = Roads;
        var motion = new Sequence();
        foreach (var (road, (was, now)) in before.All.Zip(roads.All).Index())
            if (was.Partner is null && now.Partner is not null)
                motion.Insert(road * .3, _crossroads.Greet(road)).Call(1.6 + road * .3, () => _partners[road].Show(now, road == before.Played));
        var grown = roads with { Played = before.Played };
        if (before.All.Zip(roads.All).Any(road => road.First.Miles != road.Second.Miles))
            motion.Append(Grow(grown));
        if (before.Played != roads.Played)
            motion.Call(() =>
            {
                Heard?.Invoke(AudioEvent.BoardGameRoadCarMove);
                Roads = grown;
                foreach (var (road, partner) in _partners.Index())
                    partner.Show(roads.All[road], road == roads.Played);
            }).Append(_crossroads.Change(grown, roads.Played));
        return Act(motion, () => Settle(roads), token);
    }

    /// <summary>Lets all roads grow to their new length, with sounds for finished pieces and reached chests.</summary>
    Sequence Grow(BoardRoads after)
    {
        var before = Roads;
        var most = before.All.Zip(after.All).Max(road => (road.Second.Miles - road.First.Miles) / (float)road.Second.Length);
        // More miles take longer, but not much.
        return new Sequence()
            .Call(0, () =>
            {
                _crossroads.IsWorking = true;
                Heard?.Invoke(AudioEvent.BoardGameRoadCarMove);
            })
            .Append(Tween.Between(0, 1, Math.Clamp(.5f + most * 4, .6f, 2.2f), share =>
            {
                var done = Roads.Done;
                Roads = after with { All = [.. after.All.Zip(before.All, (road, was) => road with { Miles = (int)float.Lerp(was.Miles, road.Miles, share) })] };
                if (Roads.Done > done)
                    Celebrate(done);
            }).Ease(Ease.InOutQuad));
    }

    /// <param name="before">How many pieces were finished before.</param>
    void Celebrate(int before)
    {
        Heard?.Invoke(AudioEvent.BoardGameSegmentComplete);
        if (!_table.Chests.Any(chest => chest.Pieces > before && chest.Pieces <= Roads.Done))
            return;
        Heard?.Invoke(AudioEvent.BoardGameCheckpointComplete);
        foreach (var place in _chests.Where(place => place.Shown.Pieces > before && place.Shown.Pieces <= Roads.Done))
            place.Chest.Hop();
    }

    void Settle(BoardRoads roads) => (Roads, _crossroads.IsWorking) = (roads, false);

    public Task TakeChestAsync(int number, CancellationToken token = default)
    {
        Skip();
        // The chest may not be shown any more: then the last one stands for it.
        var place = Array.Find(_chests, place => place.Shown.Number == number) ?? _chests[^1];
        var isGrandPrize = number == _table.Chests[^1].Number;
        // The signs and the stops' numbers fade out, to make room for the chest.
        var motion = new Sequence()
            .Insert(0, _roadFade.FadeTo(0, .2f))
            .Insert(0, _boardFade.FadeTo(0, .2f))
            .Append(place.Chest.Take())
            .Call(.42, () =>
            {
                _gold.Rect.AnchoredPosition = _view.Seen(place.Chest.Stage + Vector3.UnitY);
                _gold.Emit(46);
                Heard?.Invoke(isGrandPrize ? AudioEvent.BoardGameGrandPrize : AudioEvent.BoardGameBigReward);
            });
        if (isGrandPrize)
            motion.Append(DriveHome());
        return Act(motion, () =>
        {
            place.Chest.Stand();
            _open.Add(number);
            _roadFade.Alpha = _boardFade.Alpha = 1;
            ShowChests();
            if (isGrandPrize)
                Park();
        }, token);
    }

    /// <summary>After the grand prize, the car leaps off the board, and drives into its garage.</summary>
    Sequence DriveHome()
    {
        var (rev, leap, drive) = (.5f, .55f, .8f);
        var (exit, home) = (_crossroads.Exit, _crossroads.Garage.Transform.LocalPosition);
        var body = _car.Transform;
        var motion = new Sequence()
            .Call(0, () =>
            {
                Node.Add(new Kit().Effect(Ambience.Confetti(Rect.Width)).At(Corner.Bottom));
                (_crossroads.Garage.ActiveSelf, _crossroads.GarageDoor) = (true, 1);
                Heard?.Invoke(AudioEvent.BoardGameRoadCarMove);
            })
            .Append(_crossroads.Garage.ScaleTo(1, .45f).From(new Vector3(.001f)).Ease(Ease.OutBack))
            .Join(_car.PunchPosition(new(.05f, .03f, 0), rev, 30));
        var from = Vector3.Zero;
        return motion
            .Call(() => (from, body.LocalRotation) = (body.LocalPosition, Rotations.Look((exit - body.LocalPosition) with { Y = 0 })))
            .Append(Tween.Between(0, 1, leap, share => body.LocalPosition = Vector3.Lerp(from, exit + new Vector3(0, .1f, 0), share) + new Vector3(0, 8 * share * (1 - share), 0)).Ease(Ease.Linear))
            .Call(() => body.LocalRotation = Rotations.Look((home - exit) with { Y = 0 }))
            .Append(_car.MoveLocalTo(home + new Vector3(0, .1f, 0), drive).Ease(Ease.InOutSine))
            .Join(_car.ScaleTo(.001f, drive).Ease(Ease.InQuad))
            .Append(Tween.Between(1, 0, .25f, open => _crossroads.GarageDoor = open));
    }

    /// <summary>Shows the stage after the grand prize: the car is in its garage, and everybody is gone.</summary>
    void Park()
    {
        (_crossroads.Garage.ActiveSelf, _crossroads.Garage.Transform.LocalScale, _crossroads.GarageDoor) = (true, new(1), 0);
        _car.Node.ActiveSelf = _player.Node.ActiveSelf = false;
        _crossroads.SendHome();
    }

    void Land(int stop)
    {
        _stops[stop].Sink();
        Heard?.Invoke(AudioEvent.BoardGameCarHop);
    }

    Vector2 OverRoller() => _view.Seen(_crossroads.Roller + new Vector3(0, 1.6f, 0));
    Vector2 OverCar() => _view.Seen(_car.Transform.LocalPosition + new Vector3(0, .6f, 0));

    protected override void OnDestroy() => _acts.Dispose();

    Task Act(Tween motion, Action end, CancellationToken token) => _acts.Play(left => motion.Unscaled().Link(Node).Wait(left), () =>
    {
        _number.Hide();
        end();
    }, token);
}
