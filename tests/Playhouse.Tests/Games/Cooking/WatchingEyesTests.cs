/*
 * Checks how pupils follow food and how eyes turn towards it and back. An invoker stands for the
 * hand that carries food: it passes on positions, which move the point of a watching object, and
 * it asks for watching to begin or end, which fades the weight of the pupil's constraint. Eyes
 * take up that request themselves if _useSignalsForEnable is set; one test lets WatchingEyesStates
 * decide instead. Tests that build eyes play a frame before they use them.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

public sealed class WatchingEyesTests : IDisposable
{
    /// <summary>Pupils stay at that of their eyes: farther back the white would hide them.</summary>
    private const float Depth = -1;

    private readonly TestHost _host = new();
    private readonly WatchingEyesInvoker _food;

    public WatchingEyesTests() => _food = _host.Root.Add(new WatchingEyesInvoker());

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// The eye is at (1, 2). Its rim lies 0.275 away sideways and 0.275 × sqrt(1 - 0.8²) = 0.165
    /// away upwards, hence 2.165 for food straight above. Food exactly on the eye gives no
    /// direction, and the pupil is then expected at the right rim, 1 + 0.275.
    /// </summary>
    [Theory]
    [InlineData(1, 9, 1, 2.165f)]
    [InlineData(-7, 2, 0.725f, 2)]
    [InlineData(1, 2, 1.275f, 2)]
    public void A_pupil_goes_to_the_rim_of_its_ellipse_however_near_the_food_is(float x, float y, float pupilX, float pupilY)
    {
        // So high a speed brings the pupil to its goal within the single TryWatch call.
        var eyes = AddEyes(new WatchingEyesData { _eccentricity = 0.8f, _speed = 1000 });
        _host.Frame();
        _food.TryWatch((x, y));
        Assert.InRange(Vector3.Distance((pupilX, pupilY, Depth), eyes._watchingObjects[0].Point.Position), 0, 0.001f);
    }

    [Fact]
    public void A_pupil_comes_closer_by_a_share_of_its_way()
    {
        var eyes = AddEyes(new WatchingEyesData());
        _host.Frame();
        _food.Watch((9, 2));
        // The pupil starts at 1 and in one call covers 10 × FrameTime of the 0.275 to the right
        // rim.
        Assert.Equal(1 + 0.275f * 10 * Clock.FrameTime, eyes._watchingObjects[0].Point.Position.X, 4);
    }

    [Fact]
    public void Eyes_turn_to_the_food_and_back_from_wherever_they_are()
    {
        var eyes = AddEyes(new WatchingEyesData(), hearsSignals: true);
        _host.Frame();
        Assert.Equal((false, 0), Turned(eyes));

        _food.TryEnableWatch();
        _host.Play(0.6f);
        Assert.Equal((true, 1), Turned(eyes));

        _food.TryDisableWatch();
        _host.Play(0.25f);
        var halfway = Turned(eyes).Weight;
        Assert.InRange(halfway, 0.2f, 0.8f);
        // Asked again on the way back, the eyes must go on from their present weight. A restart
        // from 0 would fall below the lower bound, as halfway is at least 0.2.
        _food.TryEnableWatch();
        _host.Frame();
        Assert.InRange(Turned(eyes).Weight, halfway - 0.05f, 1);
        _host.Play(0.6f);
        Assert.Equal((true, 1), Turned(eyes));

        Bus.GetChannel<MiniGamesChannel>().GetSignal<MiniGamesChannel.ReturnBeganSignal>().Dispatch();
        _host.Play(0.6f);
        Assert.Equal((false, 0), Turned(eyes));
    }

    [Fact]
    public void Eyes_stay_on_what_one_hand_carries_while_the_other_lets_go()
    {
        var eyes = AddEyes(new WatchingEyesData(), hearsSignals: true);
        var other = _host.Root.Add("Other").Add(new WatchingEyesInvoker());
        _host.Frame();
        _food.TryEnableWatch();
        other.TryEnableWatch();
        _host.Play(0.6f);

        // Both carriers have asked, so the eyes stay turned when one lets go. They turn back once
        // the last one stops too, here because its object is switched off.
        other.TryDisableWatch();
        _host.Play(0.6f);
        Assert.Equal((true, 1), Turned(eyes));

        _food.SceneObject.Active = false;
        _host.Play(0.6f);
        Assert.Equal((false, 0), Turned(eyes));
    }

    [Fact]
    public void Who_may_not_watch_looks_up_as_soon_as_it_may()
    {
        var eyes = AddEyes(new WatchingEyesData());
        var states = eyes.SceneObject.Add(new WatchingEyesStates { _watchingEyes = eyes });
        _host.Frame();
        _food.TryEnableWatch();
        _host.Play(0.6f);
        Assert.Equal((false, 0), Turned(eyes));

        // The earlier request still stands, so permission and UpdateState turn the eyes without a
        // second TryEnableWatch. Taking the permission away works below without UpdateState.
        states.SetWatchStateTrue();
        states.UpdateState();
        _host.Play(0.6f);
        Assert.Equal((true, 1), Turned(eyes));

        states.SetWatchStateFalse();
        _host.Play(0.6f);
        Assert.Equal((false, 0), Turned(eyes));
    }

    [Fact]
    public void Nobody_is_asked_to_watch_while_a_filter_forbids_it()
    {
        var heard = 0;
        Bus.GetChannel<WatchingEyesChannel>().GetSignal<WatchingEyesChannel.OnEnableWatch>().AddListener(() => heard++);
        var mayWatch = new DefaultFilter();
        _food._filters = [mayWatch];
        foreach (var isPermitted in (bool[])[false, true])
        {
            // One attempt is forbidden and one permitted, which is why exactly one signal is
            // expected.
            mayWatch.SetState(isPermitted);
            _food.TryEnableWatch();
        }
        Assert.Equal(1, heard);
    }

    private static (bool AreOn, float Weight) Turned(WatchingEyes eyes) =>
        (eyes._positionConstraints[0].Enabled, eyes._positionConstraints[0].Weight);

    /// <summary>
    /// The expected pupil positions in the tests are worked out from this eye's place, (1, 2). The
    /// same gaze goes to the pupil's constraint and to the watching object.
    /// </summary>
    private WatchingEyes AddEyes(WatchingEyesData data, bool hearsSignals = false)
    {
        var eye = _host.Root.Add("Eye", at: (1, 2, Depth));
        var gaze = eye.Add("Gaze").Transform;
        var pupil = eye.Add("Pupil").Add(new Constraint(gaze));
        return _host.Root.Add("Guest").Add(new WatchingEyes
        {
            _useSignalsForEnable = hearsSignals,
            _data = data,
            _positionConstraints = [pupil],
            _watchingObjects = [new WatchingObject(eye.Transform, gaze)],
        });
    }
}
