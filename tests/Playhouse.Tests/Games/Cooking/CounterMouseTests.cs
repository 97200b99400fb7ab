/*
 * Runs the mouse's scene frame by frame and follows the states of its animator from the call to
 * dance until it is home again. The constructor registers and loads a small scene that holds just
 * the mouse, then plays a moment before the test begins. Scenes are static, so the mouse is looked
 * up afresh at every use.
 */
using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

public sealed class CounterMouseTests : IDisposable
{
    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true });

    public CounterMouseTests()
    {
        Scenes.Register<Counter>("Counter");
        Scenes.Load("Counter");
        _host.Play(0.2f);
    }

    private static CounterMouse Mouse => Scenes.Find<CounterMouse>()!;

    private static LayerPlayer Played => Mouse.Get<Animator>()!.Current;

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(10)]
    [InlineData(0.9f)]
    [InlineData(0.1f)]
    public void However_often_it_is_asked_it_climbs_out_dances_and_goes_home(float every)
    {
        List<string> states = [];
        var next = 0f;
        for (var time = 0f; time < 7; time += 1 / 60f)
        {
            // Asking stops once the dance has been seen. An interval of 10 asks a single time in
            // the seven seconds, while 0.1 asks about every sixth frame during the climb.
            if (time >= next && !states.Contains("Dance"))
            {
                Mouse.Dance();
                next += every;
            }
            _host.Frame();
            if (states.LastOrDefault() != Played.StateName)
                states.Add(Played.StateName);
        }
        Assert.Equal(["Peek", "ClimbOut", "Dance", "ClimbIn", "Home"], states.SkipWhile(state => state == "Home"));
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void On_its_way_in_it_can_be_called_out_again_for_another_dance()
    {
        List<string> dances = [];
        for (var i = 0; i < 3; i++)
        {
            Mouse.Dance();
            PlayUntilIn("Dance");
            dances.Add(Played.ClipName);
            // Waiting for ClimbIn makes the next call reach the mouse before it is home.
            PlayUntilIn("ClimbIn");
        }
        Assert.Equal(3, dances.Distinct().Count());
    }

    private void PlayUntilIn(string state)
    {
        for (var frames = 0; Played.StateName != state; frames++)
        {
            // A state that does not come fails the test after 300 frames instead of hanging it.
            Assert.InRange(frames, 0, 300);
            _host.Frame();
        }
    }

    private sealed class Counter : SceneDefinition
    {
        protected override string Pack => CookingGame.Pack;

        protected override void Build(SceneObject root) => root.Add(CounterMouse.Make());
    }
}
