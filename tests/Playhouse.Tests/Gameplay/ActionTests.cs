using System.Globalization;
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class ActionTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SceneObject _thing;
    private readonly SimpleAction _action = new();
    private readonly List<float> _acted = [];

    public ActionTests()
    {
        _thing = _host.Root.Add("Thing", _action);
        _action._actionInvoked.Add(() => _acted.Add(MathF.Round(Clock.Time, 1)));
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_delay_that_begins_again_acts_once_after_its_whole_time()
    {
        var delayed = AddDelay(1);
        delayed.RestartIfIsActive();
        delayed.BeginAction();
        _host.Play(0.4f);
        delayed.BeginAction();
        _host.Play(0.4f);
        delayed.RestartIfIsActive();
        _host.Play(2);
        delayed.RestartIfIsActive();
        _host.Play(2);
        Assert.Equal([1.8f], _acted);
    }

    [Fact]
    public void An_action_can_begin_its_own_delay_again()
    {
        var delayed = AddDelay(0.5f);
        _action._actionInvoked.Add(delayed.BeginAction);
        delayed.BeginAction();
        _host.Play(1.2f);
        delayed.EndAction();
        _host.Play(1);
        Assert.Equal([0.5f, 1], _acted);
    }

    [Theory]
    [InlineData("end", "0.5 1")]
    [InlineData("switch off", "0.5 1 1.5")]
    [InlineData("object off and on", "0.5 1")]
    [InlineData("action gone", "0.5 1")]
    [InlineData("restart", "0.5 1 1.7 2.2")]
    public void A_loop_acts_after_every_period_until(string change, string acted)
    {
        var looped = _host.Root.Add("Loop").Add(new LoopedAction { _action = _action, _actionData = new ActionData { _duration = 0.5f } });
        looped.BeginAction();
        _host.Play(1.2f);
        switch (change)
        {
            case "end":
                looped.EndAction();
                break;
            case "switch off":
                looped.Enabled = false;
                break;
            case "object off and on":
                looped.SceneObject.Active = false;
                looped.SceneObject.Active = true;
                break;
            case "action gone":
                _thing.DestroyNow();
                break;
            case "restart":
                looped.RestartIfIsActive();
                break;
        }
        _host.Play(1.3f);
        Assert.Equal(acted.Split(' ').Select(time => float.Parse(time, CultureInfo.InvariantCulture)), _acted);
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void A_loop_makes_no_garbage()
    {
        var quiet = _thing.Add(new SimpleAction());
        _thing.Add(new LoopedAction { _action = quiet, _actionData = new ActionData { _duration = 0.05f } }).BeginAction();
        _host.Play(0.5f);
        Assert.Equal(0, Garbage.Of(() => _host.Play(0.5f)));
    }

    [Fact]
    public void A_listener_follows_an_action_once_however_often_it_is_shown_and_as_long_as_it_lives()
    {
        var action = _thing.Add(new CollectableAction());
        var listener = _host.Root.Add("Listener").Add(new ActionsListener());
        listener._actionInvoke.Add(_action.DoAction);
        listener.SubscribeToAction(_thing);
        listener.SubscribeToAction(_thing);
        action.DoAction();
        Assert.Single(_acted);

        listener.SceneObject.DestroyNow();
        action.DoAction();
        Assert.Single(_acted);
    }

    [Fact]
    public void Chance_chooses_one_of_several_actions()
    {
        var heard = "";
        var actions = new MultiInvokeAction();
        foreach (var name in "abc")
        {
            var action = new SimpleAction();
            action._actionInvoked.Add(() => heard += name);
            actions.Actions.Add(action);
        }
        var chance = new RandomIndexDispatcher { _randomizer = new MinMaxValueRandomizer { _minValue = 2, _maxValue = 3 } };
        chance._randomInvoked.Add(actions.InvokeById);
        chance.DoAction();
        actions.InvokeAll();
        Assert.Equal("cabc", heard);
    }

    private DelayedAction AddDelay(float seconds) =>
        _thing.Add(new DelayedAction { _action = _action, _actionData = new ActionData { _duration = seconds } });
}
