/*
 * Tests the signals that Signals.Get hands out by type: the order of listeners, changes during a
 * dispatch, errors, access by hash and memory use. Ping and Told are private signals of these
 * tests, and most tests write to _heard through named delegates from Listener, so the expected
 * lists show who was called and in what order.
 */
namespace Playhouse.Tests.Core;

public sealed class SignalsTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _heard = [];
    private readonly Dictionary<string, Action> _listeners = [];

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Taking the last "A" from "A B A" leaves "A B", where taking the first would leave "B A".
    /// Removing one that was not added, such as "C", changes nothing.
    /// </summary>
    [Theory]
    [InlineData("A B A", "A", "A B")]
    [InlineData("A B", "C", "A B")]
    [InlineData("", "A", "")]
    public void Removing_takes_out_the_last_equal_listener(string added, string removed, string left)
    {
        var signal = Signals.Get<Ping>();
        foreach (var name in added.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            signal.AddListener(Listener(name));
        signal.RemoveListener(Listener(removed));

        Signals.Get<Ping>().Dispatch();

        Assert.Equal(left, string.Join(' ', _heard));
    }

    [Fact]
    public void Changes_made_while_a_signal_goes_round_count_from_the_next_time()
    {
        var signal = Signals.Get<Ping>();
        signal.AddListener(() =>
        {
            signal.RemoveListener(Listener("B"));
            signal.AddListener(Listener("C"));
        });
        signal.AddListener(Listener("B"));

        // This round still calls B, which is removed on the way, and not yet C. The second round
        // calls C once, since the C added during it waits for the third.
        signal.Dispatch();
        Assert.Equal(["B"], _heard);
        signal.Dispatch();
        Assert.Equal(["B", "C"], _heard);
    }

    [Fact]
    public void An_error_ends_the_dispatch_and_reaches_the_dispatcher()
    {
        Signals.Get<Ping>().AddListener(Listener("A"));
        Signals.Get<Ping>().AddListener(() => throw new InvalidOperationException("hiccup"));
        Signals.Get<Ping>().AddListener(Listener("B"));
        Assert.Equal("hiccup", Assert.Throws<InvalidOperationException>(Signals.Get<Ping>().Dispatch).Message);
        Assert.Equal(["A"], _heard);
    }

    [Fact]
    public void A_hash_reaches_only_signals_that_were_used_and_carry_nothing()
    {
        var hash = typeof(Ping).FullName!;
        // No signal is known under this name before the first Get, so the listener is dropped and
        // not kept for later.
        Signals.AddListenerToHash(hash, Listener("too early"));
        Signals.Get<Ping>();
        Signals.AddListenerToHash(hash, Listener("A"));
        // This signal carries a bool, so a listener without parameters is not attached to it.
        Signals.AddListenerToHash(Signals.Get<ShowProcessingSignal>().Hash, Listener("B"));

        Signals.Get<Ping>().Dispatch();
        Signals.Get<ShowProcessingSignal>().Dispatch(true);
        Signals.RemoveListenerFromHash(hash, Listener("A"));
        Signals.Get<Ping>().Dispatch();

        Assert.Equal(["A"], _heard);
    }

    [Fact]
    public void Finding_and_dispatching_a_signal_makes_no_garbage()
    {
        var sum = 0;
        Signals.Get<Told>().AddListener((number, _, _, _) => sum += number);
        Signals.Get<Told>().AddListener((number, _, _, _) => sum += number);
        Assert.Equal(0, Garbage.Of(() => Signals.Get<Told>().Dispatch(1, 2.5f, "three", true)));
        // A sum above zero proves that the listeners ran, so the zero bytes were not measured on
        // an idle call.
        Assert.NotEqual(0, sum);
    }

    /// <summary>
    /// An empty source and a code of 0 are both left out of the text.
    /// </summary>
    [Theory]
    [InlineData("", 0, "[Sender] lost")]
    [InlineData("cars", 5, "[cars] [Sender] lost Code : 5")]
    public void An_error_message_leaves_out_what_it_lacks(string from, int code, string text) =>
        Assert.Equal(text, new ErrorMessage("lost", "Sender", from, code).GetSingleString());

    private Action Listener(string name)
    {
        // The same name must give the same delegate, because RemoveListener looks for an equal one
        // and a lambda made by another call would not match.
        if (!_listeners.TryGetValue(name, out var listener))
            _listeners[name] = listener = () => _heard.Add(name);
        return listener;
    }

    private sealed class Ping : ASignal;

    private sealed class Told : ASignal<int, float, string, bool>;
}
