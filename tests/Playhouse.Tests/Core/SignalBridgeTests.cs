/*
 * Tests the two bridges between scene events and bus signals, which find their channel and signal
 * by type name. EditorEventToSignal turns a raised SceneEvent into a dispatch, and
 * SignalToEditorEvent listens on the bus while it is enabled and raises the event that fits its
 * payload name. The constructor registers the nested Bakery channel, and the tests collect what
 * arrives in _heard.
 */
namespace Playhouse.Tests.Core;

public sealed class SignalBridgeTests : IDisposable
{
    /// <summary>
    /// The full name of a nested type joins the outer and inner names with a plus sign, and the
    /// wrong-name test builds on that.
    /// </summary>
    private static readonly string _bakery = typeof(Bakery).FullName!;
    private static readonly string _opened = typeof(Bakery.Opened).FullName!;
    private static readonly string _baked = typeof(Bakery.Baked).FullName!;

    private readonly TestHost _host = new();
    private readonly List<string> _heard = [];

    public SignalBridgeTests() => BusNames.Register<Bakery>();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Events_of_a_scene_send_signals()
    {
        var opened = Bus.GetChannel<Bakery>().GetSignal<Bakery.Opened>();
        opened.AddListener(() => _heard.Add("open"));
        Bus.GetChannel<Bakery>().GetSignal<Bakery.Baked>().AddListener(count => _heard.Add($"{count} loaves"));

        var bell = _host.Root.Add(new EditorEventToSignal { _channelDesc = _bakery, _signalDesc = _opened });
        var oven = _host.Root.Add(new EditorEventToSignal { _channelDesc = _bakery, _signalDesc = _baked });
        // DispatchSignal serves both events: the delegate type that each SceneEvent expects picks
        // the version without an argument or the one with an int.
        new SceneEvent(bell.DispatchSignal).Raise();
        new SceneEvent<int>(oven.DispatchSignal).Raise(12);
        Assert.Equal(["open", "12 loaves"], _heard);
    }

    [Fact]
    public void Signals_raise_events_while_the_bridge_is_enabled()
    {
        var baked = Bus.GetChannel<Bakery>().GetSignal<Bakery.Baked>();
        var bridge = _host.Root.Add(new SignalToEditorEvent { _channelDesc = _bakery, _signalDesc = _baked, _genericSignalDesc = "int" });
        // Nobody listens to the event yet, so 1 is lost, and 3 is lost while the bridge is
        // disabled. Each of the others is heard once, so enabling again does not attach a second
        // listener.
        baked.Dispatch(1);
        bridge._eventWithIntData.Add(count => _heard.Add($"{count}"));
        baked.Dispatch(2);
        bridge.Enabled = false;
        baked.Dispatch(3);
        bridge.Enabled = true;
        baked.Dispatch(4);
        Assert.Equal(["2", "4"], _heard);
    }

    [Fact]
    public void A_signal_that_carries_nothing_raises_the_plain_event()
    {
        var bridge = _host.Root.Add(new SignalToEditorEvent { _channelDesc = _bakery, _signalDesc = _opened, _genericSignalDesc = "void" });
        bridge._event.Add(() => _heard.Add("open"));
        Bus.GetChannel<Bakery>().GetSignal<Bakery.Opened>().Dispatch();
        // A destroyed bridge must let go of the signal, or the second dispatch would add another
        // "open".
        bridge.DestroyComponentNow();
        Bus.GetChannel<Bakery>().GetSignal<Bakery.Opened>().Dispatch();
        Assert.Equal(["open"], _heard);
    }

    [Fact]
    public void Boxes_are_logged_as_errors_too()
    {
        _host.Root.Add(new SignalToEditorEvent
        {
            _channelDesc = _bakery,
            _signalDesc = typeof(Bakery.Packed).FullName!,
            _genericSignalDesc = "Bounds",
        });
        Bus.GetChannel<Bakery>().GetSignal<Bakery.Packed>().Dispatch(new Bounds());
        Assert.Equal(["Bounds"], _host.Errors);
    }

    [Fact]
    public void Other_kinds_are_left_to_subclasses()
    {
        // "Int" with a capital, unlike "int" above, is passed to the subclass: once when the
        // bridge is added and once when it is disabled.
        var bridge = new OtherBridge { _channelDesc = _bakery, _signalDesc = _baked, _genericSignalDesc = "Int" };
        _host.Root.Add(bridge).Enabled = false;
        Assert.Equal(["+Int", "-Int"], bridge.Asked);
        Assert.Empty(_host.Errors);
    }

    /// <summary>
    /// A null keeps the right name, and a leading plus is expanded to a type inside Bakery. So
    /// "+Baked" is a real signal given as a channel, and "+Opened" is a real signal that carries
    /// nothing while an int is sent.
    /// </summary>
    [Theory]
    [InlineData("System.Object", null, "No channel or signal \"System.Object\"")]
    [InlineData(null, "System.Object", "No channel or signal \"System.Object\"")]
    [InlineData("+Baked", null, "is no channel")]
    [InlineData(null, "+Opened", "carries something else")]
    public void A_wrong_name_is_told_and_sends_nothing(string? channel, string? signal, string expected)
    {
        // Listening to the right signal shows that a bridge with a wrong channel name does not
        // reach it all the same.
        Bus.GetChannel<Bakery>().GetSignal<Bakery.Baked>().AddListener(_ => _heard.Add("baked"));
        var bridge = _host.Root.Add(new EditorEventToSignal
        {
            _channelDesc = Name(channel) ?? _bakery,
            _signalDesc = Name(signal) ?? _baked,
        });
        new SceneEvent<int>(bridge.DispatchSignal).Raise(1);
        Assert.Empty(_heard);
        Assert.Contains(_host.Errors, e => e.Contains(expected));

        static string? Name(string? name) => name?.Replace("+", _bakery + "+");
    }

    private sealed class Bakery : BaseChannel
    {
        public sealed class Opened : ASignal;

        public sealed class Baked : ASignal<int>;

        public sealed class Packed : ASignal<Bounds>;
    }

    private sealed class OtherBridge : SignalToEditorEvent
    {
        public List<string> Asked { get; } = [];

        /// <summary>
        /// The base method is not called, so no listener is attached and only the request is noted.
        /// </summary>
        protected override void AddListenerForSignal(string genericSignalDesc) => Asked.Add($"+{genericSignalDesc}");
        protected override void RemoveListenerForSignal(string genericSignalDesc) => Asked.Add($"-{genericSignalDesc}");
    }
}
