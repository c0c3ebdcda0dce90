using System.Runtime.CompilerServices;

namespace Game.Tests;

/// <summary>Repeats a step until something has happened. If it doesn't happen, the test fails instead of running for ever.</summary>
static class Patience
{
    public static void Until(Func<bool> isDone, Action step, int mostSteps, [CallerArgumentExpression(nameof(isDone))] string goal = "")
    {
        for (var steps = 0; !isDone(); steps++)
        {
            Assert.True(steps < mostSteps, $"Not after {mostSteps} steps: {goal}");
            step();
        }
    }
}
