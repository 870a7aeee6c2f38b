using Engine;

namespace Vesk.Test;

/// <summary>Runs the test functions of the components on its object, and any that were added to it.</summary>
public sealed class FunctionExecuter : Component
{
    public event Action? Functions;

    public void Execute() => Functions?.Invoke();

    protected override void Created()
    {
        foreach (var executable in Object.Components.OfType<ITestFunctionExecutable>())
            Functions += executable.OnTestExecution;
    }
}
