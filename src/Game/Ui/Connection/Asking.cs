namespace Game;

/// <summary>Lets the player wait for decisions of the backend.</summary>
public static class Asking
{
    /// <summary>A shorter wait isn't worth a window.</summary>
    const double Patience = .6;

    /// <summary>Waits for an answer. If that takes long, the player sees that he is waiting. If none comes, he is told.</summary>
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
                token.ThrowIfCancellationRequested();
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
