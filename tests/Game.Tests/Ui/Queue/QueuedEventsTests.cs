using R3;

namespace Game.Tests;

/// <summary>
/// Events are named by letters. The most urgent is s, followed by t and u, and then by v and w. An event lasts until a step ends it. One with "!" fails
/// at once, one with "~" ends at once, and one with "+" queues t when it ends.
/// </summary>
public sealed class QueuedEventsTests : IDisposable
{
    static readonly Dictionary<char, QueuedEventType> Types = new()
    {
        ['s'] = new(Urgency.Welcome), ['t'] = new(Urgency.Lesson), ['u'] = new(Urgency.Lesson), ['v'] = new(Urgency.Page), ['w'] = new(Urgency.Page),
    };

    readonly Runtime _game = new();
    readonly QueuedEventsController _queue = new();
    readonly Dictionary<char, (QueuedEvent Event, TaskCompletionSource End)> _events = [];
    string _notes = "";

    public void Dispose() => _game.Dispose();

    /// <summary>The result has a letter for the beginning of each event, and "." when its end is told. Brackets stand around the time in which buttons are locked.</summary>
    [Theory]
    [InlineData("v s w start end:s end:v end:w", "[s].[v].[w].")]
    [InlineData("start v w end:v end:w", "[v].[w].")]
    [InlineData("start v s t end:v end:s end:t", "[v].[s].[t].")]
    [InlineData("start v! w end:w", "[v].[w].")]
    [InlineData("v~ w~ t! start u end:u", "[t].[v].[w].[u].")]
    [InlineData("start v+ w end:v end:t end:w", "[v].[t].[w].")]
    [InlineData("start v end:v end:v w", "[v].[w")]
    [InlineData("start v drop:v w end:v end:w", "[v].[w].")]
    [InlineData("s v drop:v start end:s", "[s].")]
    [InlineData("s t w top:w start end:w end:s end:t", "[w].[s].[t].")]
    [InlineData("t v top:t start end:t", "[t].[v")]
    [InlineData("start v w leave s end:v end:w", "[v")]
    public void One_event_at_a_time_has_the_screen(string steps, string notes)
    {
        using var locking = _queue.FollowLock(isLocked => _notes += isLocked ? "[" : "]");
        using var ends = _queue.EventCompleted.Subscribe(_ => _notes += ".");
        foreach (var step in steps.Split(' '))
            switch (step.Split(':'))
            {
                case ["start"]: _queue.Start(); break;
                case ["leave"]: _queue.PreDispose(); break;
                case ["end", var name]: _events[name[0]].End.TrySetResult(); break;
                case ["drop", var name]: _queue.RemoveEvent(_events[name[0]].Event); break;
                case ["top", var name]: _queue.TryPushEventToTop(_events[name[0]].Event.EventType); break;
                default: Add(step); break;
            }

        Assert.Equal(notes, _notes);
    }

    void Add(string name)
    {
        var end = new TaskCompletionSource();
        var added = new QueuedEvent(Types[name[0]], Play);
        _events[name[0]] = (added, end);
        _queue.AddEvent(added);

        async Task Play(CancellationToken token)
        {
            _notes += name[0];
            if (name.EndsWith('!'))
                throw new InvalidOperationException("Nothing to show");
            if (!name.EndsWith('~'))
                await end.Task.WaitAsync(token);
            if (name.EndsWith('+'))
                Add("t");
        }
    }
}
