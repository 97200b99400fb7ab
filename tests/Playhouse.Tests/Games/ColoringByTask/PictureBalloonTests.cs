using Director;
using Playhouse.Gameplay;
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class PictureBalloonTests : GameTests
{
    private readonly PictureBalloons _balloons;

    public PictureBalloonTests()
    {
        Open("Room A");
        Scenes.Active.Root.Add("Camera", new Camera());
        _balloons = Scenes.Active.Root.Add("Balloons", new PictureBalloons()).Get<PictureBalloons>()!;
        Running.Play(0.5f);
    }

    private static IEnumerable<SceneObject> Shown =>
        Scenes.Active.Root.GetAllBelow<BalloonPop>().Select(static balloon => balloon.SceneObject);

    [Fact]
    public void Sixteen_balloons_rise_from_below_keep_out_of_the_corner_and_pop_before_they_leave()
    {
        var seen = 0;
        for (var round = 0; round < 3; round++)
        {
            _balloons.Begin([Color.White]);
            Assert.Single(Shown);
            for (var seconds = 0f; seconds < 11; seconds += 0.1f)
            {
                seen = Math.Max(seen, Shown.Count());
                Running.Play(0.1f);
                Assert.All(Shown, static balloon => Assert.True(balloon.Transform.Position is { X: > -6.3f and < 6.3f, Y: < 6 }));
            }
            Assert.Empty(Shown);
        }
        Assert.InRange(seen, 10, 16);
    }

    [Fact]
    public void A_tap_and_a_swipe_pop_them_and_the_mouse_alone_does_not()
    {
        (Action<Place> Touch, bool Pops)[] cases = [(at => Running.Move(at), false), (at => Running.Tap(at), true), (Swipe, true)];
        foreach (var (touch, pops) in cases)
        {
            _balloons.Begin([Color.White]);
            Running.Play(2);
            var first = Shown.First();
            touch(At(first.Transform.Position));
            Running.Play(0.5f);
            Assert.Equal(pops, !first.Active);
        }

        void Swipe(Place over)
        {
            Running.Press((1900, 20));
            Running.Move(over);
            Running.Release();
        }
    }

    [Fact]
    public void None_stays_behind()
    {
        foreach (var end in (Action[])[_balloons.End, () => _balloons.Begin([Color.White]), _balloons.SceneObject.Destroy])
        {
            _balloons.Begin([Color.White]);
            Running.Play(2);
            end();
            Running.Frame();
            Assert.InRange(Shown.Count(), 0, 1);
        }
        Running.Play(1);
        Assert.Empty(Shown);
        AssertNothingFailed();
    }
}
