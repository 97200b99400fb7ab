/*
 * Fails when StaticState.In finds anything in the assembly of App.
 */
namespace Playhouse.Tests;

public sealed class StaticStateTests
{
    [Fact]
    public void Static_fields_of_the_game_hold_constants_only() => Assert.Empty(StaticState.In(typeof(App).Assembly));
}
