using Director;
using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

/// <summary>Who gets a finger that comes down at sea.</summary>
public sealed class SeaTouchTests : Driver, IDisposable
{
    private static readonly Vector2 _middle = (960, 540);

    private readonly TestHost _host = new();
    private readonly List<string> _heard = [];

    public SeaTouchTests()
    {
        Layers.Define();
        _host.Root.Add("Camera", new Camera());
        _host.Root.Add("Touches", new TouchSystem { touchMask = 1 << Layers.Draggables },
            new TouchTargetDispatcher { _touchMask = ObjectLayers.Everything });
        Touches.MultiTouch = true;
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(0.1f, 50, "began ended click")]
    [InlineData(0.2f, 0, "began ended")]
    [InlineData(0.1f, 120, "began ended")]
    public void A_short_touch_that_stays_is_a_tap(float seconds, float way, string told)
    {
        AddTarget("");
        Carry(_middle, _middle + (way, 0), seconds: seconds / 2);
        Play(seconds / 2 - 2 * HostClock.SteadyFrame);
        Release();
        Assert.Equal(told, string.Join(' ', _heard.Where(word => word != "moved")));
    }

    [Fact]
    public void A_second_finger_can_tap_while_the_first_one_rests()
    {
        AddTarget("");
        Press(_middle);
        Play(1);
        Assert.InRange(_heard.Count(word => word == "moved"), 55, 62);
        _heard.Clear();
        Tap(_middle + (600, 0), finger: 1);
        Assert.Equal(1, _heard.Count(word => word == "click"));
    }

    [Fact]
    public void All_targets_under_the_finger_may_take_it_but_none_below_a_thing_that_can_be_dragged()
    {
        AddTarget("sea-", z: 2);
        AddTarget("fish-", z: 1);
        Tap(_middle);
        Assert.Equal("fish-began sea-began sea-ended sea-click fish-ended fish-click", string.Join(' ', _heard));

        _heard.Clear();
        var toy = new Toy { _heard = _heard };
        _host.Root.Add("Toy", new BoxCollider { IsTrigger = true }, toy).Layer = Layers.Draggables;
        Press(_middle);
        Play(0.3f);
        Release();
        Assert.Equal("taken dragged dropped", string.Join(' ', _heard.Distinct()));

        Press(_middle);
        TouchSystem.instance!.IsActive = false;
        Assert.Equal("dropped", _heard[^1]);
        Play(0.1f);
        Release();
        TouchSystem.instance.IsActive = true;
        Frame();
        Assert.Equal("dropped", _heard[^1]);

        _heard.Clear();
        toy.Enabled = false;
        Tap(_middle);
        Assert.Contains("sea-began", _heard);
    }

    [Fact]
    public void Targets_come_and_go_while_others_are_told_and_one_switched_off_and_on_again_stays()
    {
        var first = AddTarget("a-");
        first._answer = () => AddTarget("b-");
        Tap(_middle);
        first._answer = null;
        Assert.Contains("a-began", _heard);

        (first.Enabled, first.Enabled) = (false, true);
        Frame();
        _heard.Clear();
        Tap(_middle);
        Assert.Contains("a-click", _heard);
        Assert.Contains("b-click", _heard);

        first.Enabled = false;
        Frame();
        _heard.Clear();
        Tap(_middle);
        Assert.DoesNotContain("a-began", _heard);
    }

    [Fact]
    public void A_button_keeps_its_presses_from_the_sea_and_the_helm_lets_them_through()
    {
        AddTarget("");
        var canvas = _host.Root.Add("Canvas", new Canvas());
        canvas.Add("Button", LayoutRect.At(Alignment.Center, default, (200, 200)), new PointerArea(), new Button());
        Frame();
        Tap(_middle);
        Assert.Empty(_heard);

        canvas.Add(new Animator(new AnimatorMachine { States = ["idle"] }));
        canvas.Add(new StartButtonBoats { startButton = canvas.Add("Nothing") });
        Tap(_middle);
        Assert.Contains("began", _heard);
    }

    private Target AddTarget(string name, float z = 0)
    {
        var target = new Target { _name = name, _heard = _heard };
        _host.Root.Add(name, at: (0, 0, z), new BoxCollider { Size = (19, 10), IsTrigger = true }, target);
        return target;
    }

    private sealed class Target : TouchTarget
    {
        internal string _name = "";
        internal List<string> _heard = null!;
        internal Action? _answer;

        private protected override int Priority => 3;

        public override bool TouchBegan(Vector2 screenPosition, int fingerId)
        {
            _heard.Add(_name + "began");
            _answer?.Invoke();
            return true;
        }

        public override void TouchMoved(Vector2 screenPosition, int fingerId) => _heard.Add(_name + "moved");

        public override void TouchEnded(Vector2 screenPosition, int fingerId) => _heard.Add(_name + "ended");

        public override void TouchClick(Vector2 screenPosition, int fingerId) => _heard.Add(_name + "click");
    }

    private sealed class Toy : Component, IDragTouchable
    {
        internal List<string> _heard = null!;

        public void OnTouchBegan(Vector3 screenPosition, int fingerId) => _heard.Add("taken");

        public void OnTouchMoved(Vector3 screenPosition, int fingerId) => _heard.Add("dragged");

        public void OnTouchEnded(Vector3 screenPosition, int fingerId) => _heard.Add("dropped");

        public void OnClick() => _heard.Add("tapped");

        public bool IsEnabled() => Enabled;
    }
}
