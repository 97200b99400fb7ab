/*
 * Drags the hillside of a trial scene with the pointer, then checks that its flowers bend and
 * recover and that its layers have moved by different amounts.
 */
using Director;

namespace Playhouse.Tests.Core;

[Collection(nameof(MeadowTests))]
public sealed class SceneryTests : IDisposable
{
    private readonly Show _show = new("SceneryTrial");

    public void Dispose() => _show.Dispose();

    [Fact]
    public void A_dragged_hillside_bends_its_flowers_and_moves_far_hills_less()
    {
        var flower = Scenes.Find("sunflower")!.Get<Animator>()!;
        Assert.True(flower.IsIn("breeze"));
        _show.Press((500, 150));
        _show.Move((900, 150));
        _show.Wait(0.2f);
        Assert.True(flower.IsIn("bend"));
        _show.Release();
        _show.Wait(3);
        Assert.True(flower.IsIn("breeze"));

        float[] ways = [.. new[] { "Far hills", "Hills", "Fence", "Land" }.Select(name => Scenes.Find(name)!.Transform.Position.X)];
        Assert.True(ways[0] > 0.3f);
        // The names run from the farthest layer to the nearest, so positions that never fall mean
        // nearer layers moved further.
        Assert.Equal(ways.Order(), ways);
        Assert.Empty(_show.Errors);
    }
}
