namespace Events;

// How the miner walks from cell to cell.
partial class MineShow
{
    public Task WalkAsync(Cell block, CancellationToken token = default)
    {
        Skip();
        HideCrack();
        return Act(Walk(new(), block), token);
    }

    /// <summary>Adds the miner's way to a block. If there is none, he stays.</summary>
    Sequence Walk(Sequence motion, Cell block)
    {
        var way = Field.WayTo(_miner, block);
        if (way.Count == 0)
            return motion;
        var (miner, from) = (_stage.Miner, _stage.Miner.Transform.LocalPosition);
        for (var step = 1; step < way.Count; step++)
        {
            var (last, next) = (way[step - 1], way[step]);
            var (x, floor) = (Field.Middle(next).X, Field.Floor(next));
            if (next.Y == last.Y)
                miner.AddWalk(motion, ref from, new(x, floor, from.Z));
            else
                miner.AddClimb(motion, ref from, x + Tunnel.LadderX, floor);
        }
        var work = WorkPlace.Of(Field, way[^1], block);
        miner.AddWalk(motion, ref from, work.Place);
        motion.Call(() =>
        {
            _miner = way[^1];
            miner.Move = MinerMoves.Rest;
        });
        return motion.Append(miner.Transform.RotateLocalTo(Rotations.Yaw(work.Turn), .2f)).Insert(0, Follow(motion.Duration));
    }

    /// <summary>Moves the camera with the miner.</summary>
    Tween Follow(float seconds) =>
        Tween.Between(0, 1, Math.Max(seconds, .1f), _ => _camera.Height += (Home - _camera.Height) * (1 - MathF.Exp(-5 * Clock.UnscaledDelta)), Node);
}
