/*
 * Checks the particle trails that follow fingers over the screen. Pointer events go in through the
 * dispatcher, the configurator takes trails from the provider, and the saved strategy decides
 * which kind is used. A lifted finger's trail goes on for a short while, so the tests run the
 * clock before they expect it to end. Seen turns the trails in the room into a string, and the
 * spawn list keeps the order in which they were handed out.
 */
using Playhouse.Core;
using Playhouse.Gameplay;
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class FingerTrailTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SceneObject _room;
    private readonly DefaultFilter _mayShow = new();
    private readonly ParticlesEventDataDispatcher _fingers = new();
    private readonly List<SceneObject> _spawned = [];
    private readonly MultiDragParticlesConfigurator _trails;

    public FingerTrailTests()
    {
        _host.Root.Add("Prefs", new AutoPrefsProxy());
        var provider = new ParticleProvider
        {
            _particleChooserData = new ParticleChooserData
            {
                _coloringStrategyCollection = Ways.Make(3),
                _defaultParticle = Trail("sums"),
                _particleStrategies = [new(0, Trail("numbers")), new(1, Trail("letters"))],
            },
        };
        _trails = new MultiDragParticlesConfigurator
        {
            _pool = provider,
            _valueTransferer = new DefaultVector2Transferer(),
            _filterBehaviour = _mayShow,
            _withTap = true,
        };
        // The list gets an entry at every handing out, so a trail that is used again appears in it
        // twice.
        _trails._objectSpawned.Add(_spawned.Add);
        _room = _host.Root.Add("Room", provider, _trails, _fingers);
        // One frame runs before the first test event is sent.
        _host.Frame();
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Each_finger_has_a_trail_that_follows_it_and_ends_soon_after_it()
    {
        PointerEvent first = new((1, 1)), second = new((5, 5), finger: 1);
        _fingers.DispatchAddEventDataSignal(first);
        // The same event sent twice must give one trail, so two fingers make two trails in all.
        _fingers.DispatchAddEventDataSignal(first);
        _fingers.DispatchAddEventDataSignal(second);
        Assert.Equal("numbers+ numbers+", Seen());
        Assert.Equal([(1, 1), (5, 5)], _spawned.Select(trail => (Vector2)trail.Transform.Position));

        _fingers.DispatchRemoveEventDataSignal(first);
        _host.Play(0.05f);
        // The lifted finger's trail still strews after 0.05 s and has ended once 0.15 s have
        // passed.
        Assert.Equal("numbers+ numbers+", Seen());
        _host.Play(0.1f);
        Assert.Equal("numbers- numbers+", Seen());

        _fingers.DispatchAddEventDataSignal(new PointerEvent((2, 2)));
        // The ended trail is used again for the new finger instead of making a third.
        Assert.Same(_spawned[0], _spawned[2]);
    }

    [Fact]
    public void A_finger_that_comes_down_again_at_once_has_a_trail_of_its_own()
    {
        PointerEvent first = new((1, 1)), second = new((2, 2));
        _fingers.DispatchAddEventDataSignal(first);
        _fingers.DispatchRemoveEventDataSignal(first);
        // The old trail is still running out, so the same finger needs a second one, and the
        // pending end must stop the old trail and not the new.
        _fingers.DispatchAddEventDataSignal(second);
        _host.Play(0.2f);
        Assert.Equal("numbers- numbers+", Seen());
    }

    [Fact]
    public void A_trail_whose_finger_was_lifted_while_the_filter_was_closed_ends_with_the_next_or_with_a_reset()
    {
        PointerEvent first = new((1, 1)), second = new((2, 2));
        _fingers.CachePointer(first);
        _fingers.AddCachedEventData();
        _mayShow.SetState(false);
        // While the filter is closed the lift is ignored as well as the new finger, so the first
        // trail keeps strewing with no finger on it.
        _fingers.RemoveCachedEventData();
        _fingers.DispatchAddEventDataSignal(new PointerEvent((3, 3), finger: 1));
        _host.Play(0.2f);
        Assert.Equal("numbers+", Seen());

        _mayShow.SetState(true);
        _fingers.DispatchAddEventDataSignal(second);
        Assert.Equal("numbers+", Seen());
        // There is still one trail, now at the new finger, so the leftover did not stay beside it.
        Assert.Equal((2, 2), _spawned[0].Transform.Position);

        // A reset ends the trail at once, without the delay that follows a lift.
        _trails.ResetToDefault();
        Assert.Equal("numbers-", Seen());
    }

    [Fact]
    public void Another_way_to_play_has_another_trail()
    {
        // Way 2 has no trail of its own and gets the default, while the unknown 99 gets the trail
        // of way 0.
        foreach (var (way, kind) in ((int, string)[])[(0, "numbers"), (1, "letters"), (2, "sums"), (99, "numbers")])
        {
            PrefsKeyData.Strategy.Save(way);
            var finger = new PointerEvent((1, 1));
            _fingers.DispatchAddEventDataSignal(finger);
            // The string names one trail, so the one of the earlier way must be gone from the room
            // and not merely switched off.
            Assert.Equal(kind + "+", Seen());
            _fingers.DispatchRemoveEventDataSignal(finger);
            _host.Play(0.2f);
        }
    }

    [Fact]
    public void A_trail_that_ends_in_its_first_frame_or_with_its_scene_stays_off()
    {
        _fingers.DispatchAddEventDataSignal(new PointerEvent((1, 1)));
        // No frame has run since the trail was handed out. The frame inside Seen must not start it
        // after the reset.
        _trails.ResetToDefault();
        Assert.Equal("numbers-", Seen());

        var finger = new PointerEvent((1, 1));
        _fingers.DispatchAddEventDataSignal(finger);
        _fingers.DispatchRemoveEventDataSignal(finger);
        // The end of the trail is still pending when the room goes, and running past its time must
        // raise no error.
        _room.Destroy();
        _host.Play(0.2f);
        Assert.Empty(_host.Errors);
    }

    /// <summary>The trails that there are, with + for those that strew.</summary>
    private string Seen()
    {
        // Emission is read after a frame has run, so each call also moves time on a little.
        _host.Frame();
        return string.Join(' ', _room.GetAllBelow<ParticleEmitter>()
            .Select(static trail => trail.SceneObject.Name.Replace("(copy)", trail.Emits ? "+" : "-")));
    }

    private static Template Trail(string name) => new(name, () =>
    {
        // The emitter starts switched off, so a "+" shows that the trail was really turned on.
        var (position, particles) = (new PositionSetter(), new ParticleEmitter { Emits = false });
        return new SceneObject(name, position, particles,
            new EmissionConfigurator { _positionSetter = position, _currentParticle = particles });
    });
}
