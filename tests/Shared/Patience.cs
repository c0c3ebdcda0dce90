using System.Runtime.CompilerServices;

namespace Game.Tests;

/// <summary>For whatever a test has to repeat: what never comes fails the test, and doesn't hang the run.</summary>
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
