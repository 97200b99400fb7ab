using Playhouse.Games.ColoringBook;

namespace Playhouse.Tests.Games.ColoringBook;

public sealed class BackgroundObjectsTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void One_set_of_decorations_is_in_the_picture_at_a_time()
    {
        var sets = new[] { MakeSet(3), MakeSet(2), MakeSet(0) };
        var controller = _host.Root.Add("Controller").Add(new BackgroundObjectsController { objects = sets });
        _host.Frame();

        foreach (var shown in (int[])[0, 1, 1, 2, 0])
        {
            controller.SetActiveBgObjetcs(shown);
            _host.Play(0.8f);

            Assert.All(sets.Index(), set => Assert.All(set.Item.animationObjects,
                decoration => Assert.Equal(set.Index == shown ? 100 : -500, decoration.animateObject.AnchoredPosition.X, 1)));
        }
    }

    private BackgroundObjectsAnimation MakeSet(int count)
    {
        var set = _host.Root.Add("Set", new Canvas());
        return set.Add(new BackgroundObjectsAnimation
        {
            animationObjects =
            [
                .. Enumerable.Range(0, count).Select(_ => new AnimationObject(
                    set.Add("Decoration", LayoutRect.At(Alignment.Center, (-500, 0))).Rect,
                    set.Add("Place", LayoutRect.At(Alignment.Center, (100, 0))).Rect)),
            ],
        });
    }
}
