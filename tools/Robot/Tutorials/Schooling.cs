using Game;

namespace Robot;

/// <summary>A new player's way through a level: he follows every tutorial, and plays sensibly in between.</summary>
public sealed class Schooling(GameHost game, Pupil pupil)
{
    readonly Visitor _player = new(game);

    /// <summary>Until the time is over or everything is built. Tutorials take none of that time.</summary>
    public void Play(double minutes)
    {
        pupil.Attend();
        for (var second = 0; second < minutes * 60 && !_player.IsDone; second++)
        {
            _player.Act(second / 60d);
            game.Play(1);
            pupil.Attend();
        }
    }
}
