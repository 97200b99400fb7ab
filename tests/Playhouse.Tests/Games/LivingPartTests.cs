namespace Playhouse.Tests.Games;

/// <summary>
/// Parts that move by themselves within a drawing that something else moves, where no error would tell if they stood still.
/// </summary>
public sealed class LivingPartTests : GameTests
{
    [Theory]
    [InlineData("Valley", "butterfly", "wing-left")]
    [InlineData("FlightOnBroom", "flight-broom", "lantern")]
    [InlineData("planes/Planes", "space-moon", "mouth.sleep")]
    public void It_moves(string scene, string drawing, string part)
    {
        Open(scene);
        var moved = Scenes.Active.Root.Find(drawing)!.Find(part)!.Transform;
        var (scale, turn) = (moved.Scale, moved.LocalRotation);

        PlayUntil(() => moved.Scale != scale || moved.LocalRotation != turn);
    }
}
