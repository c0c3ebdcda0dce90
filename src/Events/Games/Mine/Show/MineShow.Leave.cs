using System.Numerics;

namespace Events;

// How the miner gets from one mine to the next.
partial class MineShow
{
    /// <summary>How far he falls out of a mine, and into the next one, in metres.</summary>
    const float Drop = 15, Sky = 4.8f;

    const float FallSeconds = .85f;

    public Task LeaveAsync(MineField next, CancellationToken token = default)
    {
        Skip();
        var miner = _stage.Miner;
        var start = miner.Transform.LocalPosition;
        var edge = start with { Z = 1.7f };
        var height = _camera.Height;
        var landing = new Cell(0, -1);
        var motion = new Sequence()
            .Call(() =>
            {
                HideCrack();
                _stage.Canary.Worry();
                miner.Feeling = Mood.Surprised;
                Play(Effects.RockBreaks);
            })
            .Append(Quake(.1f, .8f))
            .Call(() => miner.Move = MinerMoves.Fall)
            .Append(Tween.Between(0, 1, .35f, share => miner.Transform.LocalPosition = Vector3.Lerp(start, edge, share) + new Vector3(0, 2.4f * share * (1 - share), 0), Node))
            .Append(Tween.Between(0, Drop, FallSeconds, fallen =>
            {
                miner.Transform.LocalPosition = edge - new Vector3(0, fallen, 0);
                _camera.Height = height - fallen * .8f;
            }, Node).Ease(Ease.InQuad))
            .Join(_veil.FadeTo(1, .4f).Delay(FallSeconds - .4f))
            .Call(() => Enter(next, landing));
        return Act(Land(motion, next, landing), token);
    }

    /// <summary>Builds the next mine while the picture is dark.</summary>
    void Enter(MineField next, Cell landing)
    {
        _stage.Build(next);
        _miner = landing;
        _camera.Fit(Rect.Size, next, Lies);
        _camera.Height = _camera.Highest + Above;
        _stage.Miner.Transform.LocalRotation = Rotations.Yaw(165);
        _stage.Miner.Transform.LocalPosition = WorkPlace.Of(next, landing).Place + new Vector3(0, Sky, 0);
    }

    /// <summary>Lets the miner fall from the sky onto the ground above the next mine.</summary>
    Sequence Land(Sequence motion, MineField next, Cell landing)
    {
        var miner = _stage.Miner;
        var ground = WorkPlace.Of(next, landing).Place;
        return motion
            .Append(_veil.FadeTo(0, .35f))
            .Join(Tween.Between(1, 0, 1.3f, share =>
            {
                miner.Transform.LocalPosition = ground + new Vector3(0, Sky * share, 0);
                _camera.Height = _camera.Highest + Above * share;
            }, Node).Ease(Ease.InQuad))
            .Call(() =>
            {
                Spray(_dust, ground + new Vector3(0, .2f, .3f), 24);
                Play(Effects.Puff);
                miner.Move = MinerMoves.Rest;
                miner.Feeling = Mood.Grin;
                _stage.Canary.Worry();
            })
            .Append(miner.ScaleTo(new Vector3(1.2f, .7f, 1.2f) * Physique.Scale, .09f))
            .Join(Quake(.08f, .4f))
            .Append(miner.ScaleTo(Physique.Scale, .3f).Ease(Ease.OutBack));
    }
}
