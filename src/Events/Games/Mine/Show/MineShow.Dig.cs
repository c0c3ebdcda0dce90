using System.Numerics;

namespace Events;

// How the miner digs.
partial class MineShow
{
    readonly Node _crack = new("crack") { new SpriteRenderer { Size = new(1.85f) } };
    Cell? _digging;

    public void Dig(Cell block, float done)
    {
        Skip();
        if (_digging != block)
        {
            var way = Field.WayTo(_miner, block);
            if (way.Count == 0)
                return;
            _miner = way[^1];
            Turn(block);
        }
        Crack(block, done);
    }

    /// <summary>Turns the miner to a block, and starts the blows.</summary>
    void Turn(Cell block, bool drills = false)
    {
        _stage.Miner.Stand(WorkPlace.Of(Field, _miner, block, drills || HasPass));
        _digging = block;
        // The block trembles at each blow. It is marked as moving, since the still picture would have to be redrawn each time.
        foreach (var part in _stage.Block(block)?.All<MeshRenderer>() ?? [])
            part.Moves = true;
    }

    /// <summary>Shows the crack, which begins at the miner's side.</summary>
    void Crack(Cell block, float done)
    {
        if (_crack.Parent is null)
            _stage.Scene.Add(_crack);
        _crack.ActiveSelf = true;
        var (x, y) = block.Y == Field.Rows ? (0, 1) : (block.X - _miner.X, block.Y - _miner.Y);
        var place = Field.Middle(block with { X = block.Y == Field.Rows ? _miner.X : block.X });
        if (block.Y == Field.Rows)
            place = Field.Middle(_miner) - new Vector3(0, MineGrid.Size, 0);
        (_crack.Transform.LocalPosition, _crack.Transform.LocalRotation) = (place + new Vector3(0, 0, .34f), Rotations.Euler(0, 0, x < 0 ? 180 : y > 0 ? -90 : y < 0 ? 90 : 0));
        _crack.Require<SpriteRenderer>().Sprite = MineCracks.Of(done);
    }

    void HideCrack()
    {
        _crack.ActiveSelf = false;
        _digging = null;
    }

    /// <summary>One blow: sparks fly, and the block trembles.</summary>
    void Strike()
    {
        if (_digging is not { } block)
            return;
        var spot = Vector3.Lerp(_crack.Transform.LocalPosition, _stage.Miner.Transform.LocalPosition + new Vector3(0, .8f, .3f), .42f);
        Spray(_sparks, spot, 14);
        Spray(_dust, spot, 4);
        Play(Effects.RockCracks);
        Bounce(block, .965f);
    }

    /// <summary>A block that can be dug answers a tap, also when there is no way to it yet.</summary>
    void Answer(Cell block)
    {
        if (_acts.ArePlaying || Field[block].IsDug || Field[block].Kind.StaysPut())
            return;
        Play(Effects.Tap);
        Bounce(block, 1.05f);
    }

    void Bounce(Cell block, float size)
    {
        if (_stage.Block(block) is not { } stone)
            return;
        stone.Transform.KillTweens(completes: true);
        new Sequence(stone.Transform).Unscaled().Link(stone, completes: true).Append(stone.ScaleTo(size, .05f)).Append(stone.ScaleTo(1, .2f).Ease(Ease.OutBack));
    }

    void Spray(ParticleSystem effect, Vector3 place, int count)
    {
        effect.Rect.AnchoredPosition = _view.Seen(place);
        effect.Emit(count);
    }
}
