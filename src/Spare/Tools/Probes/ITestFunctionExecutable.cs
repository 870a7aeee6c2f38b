namespace Vesk.Test;

/// <summary>A component that a <see cref="FunctionExecuter"/> on the same object runs.</summary>
public interface ITestFunctionExecutable
{
    void OnTestExecution();
}
