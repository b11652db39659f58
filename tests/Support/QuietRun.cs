namespace Tests;

/// <summary>Many tests provoke errors. What the program logs is shown with the test that fails, and a green run is quiet.</summary>
[SetUpFixture]
public sealed class QuietRun
{
    [OneTimeSetUp]
    public void KeepLogsWithTheirTests() => Console.SetError(Console.Out);
}
