using Engine;

namespace Game;

/// <summary>How the player waits for what only the backend can decide.</summary>
public static class Asking
{
    /// <summary>A shorter wait isn't worth a window.</summary>
    const double Patience = .6;

    /// <summary>Waits for an answer. The player sees that he is waiting when it takes its time, and is told when none came.</summary>
    public static async Task<T> Ask<T>(this MUI ui, Task<T> asked, Func<T, bool> isUnanswered, CancellationToken token)
    {
        ConnectionPopup? popup = null;
        try
        {
            if (await asked.Within(Patience, token) == Outcome.TimedOut)
                popup = ui.ShowWindowByFade<ConnectionPopup>();
            var answer = await asked;
            if (isUnanswered(answer))
            {
                popup ??= ui.ShowWindowByFade<ConnectionPopup>();
                popup.SetErrorState();
                await popup.WaitClosed(token);
            }
            return answer;
        }
        finally
        {
            popup?.CloseByFade();
        }
    }
}
