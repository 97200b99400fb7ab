/*
 * Passes whenever the test project builds and its runner works.
 */
namespace Stage.Tests;

public sealed class SmokeTests
{
    [Fact]
    public void Runs() => Assert.True(true);
}
