/*
 * Builds a scroll over a number of bare views and plays the part of the finger that moves it. The
 * constructor creates the views, puts them under one root and initializes the scroll; then a test
 * pulls or throws it, lets time pass and reads places, scales and what was heard. The views and
 * the scroll behaviour write to one list, so the order of their events can be compared.
 */
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

/// <summary>A row or a wheel of bare objects, with a finger to move it.</summary>
internal sealed class ScrollRig : IDisposable
{
    private readonly TestHost _host = new();

    public ScrollRig(int count, BaseScrollConfiguration configuration, int current = 0, Vector3 at = default)
    {
        Configuration = configuration;
        // The views may take the list here because property initializers run before the body of
        // the constructor.
        Views = [.. Enumerable.Range(0, count).Select(_ => new View(Heard))];
        Root = new SceneObject("Root", [.. Views.Select(view => new SceneObject("Thing", view))]).Transform;
        Scroll = configuration.ScrollType == ScrollType.Rounded ? new RoundScroll() : new Scroll();
        Scroll._scrollConfiguration = configuration;
        Scroll._rootTransform = Root;
        Scroll._scrollInput = new ScrollInput();
        // Turned off before the scroll enters the scene, since Initialize is called below, once
        // the starting id is set.
        configuration._selfInitialize = false;
        _host.Root.Add("Scroll", at, Scroll, Root.SceneObject);
        Behaviour.SetCurrentIdOfObject(current);
        // Subscribed after the starting id is set and before Initialize, so the list holds changes
        // from the initialization onwards and not the rig's own choice.
        Behaviour.ChangedCurrentObjectId += id => Heard.Add($"current {id}");
        Scroll.Initialize();
    }

    public BaseScrollConfiguration Configuration { get; }

    public BaseScroll Scroll { get; }

    /// <summary>
    /// The cast throws for any other kind of behaviour, so a configuration has to lead to an
    /// inertial one.
    /// </summary>
    public InertialScrollBehaviour Behaviour => (InertialScrollBehaviour)Scroll.ScrollBehaviour;

    public Transform Root { get; }

    public View[] Views { get; }

    public List<string> Heard { get; } = [];

    public IEnumerable<LogEntry> Logged => _host.Entries;

    /// <summary>The places of all objects by their ids, rounded to a tenth.</summary>
    public float[] Places => [.. Views.Select(view => MathF.Round(PlaceOf(view.Transform), 1) + 0)];

    public float[] Scales => [.. Views.Select(view => MathF.Round(view.Transform.Scale.X, 2))];

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Rows are measured along their own axis. Any other type is treated as a wheel, whose things
    /// are placed by their angle around Z.
    /// </summary>
    public float PlaceOf(Transform thing) => Configuration.ScrollType switch
    {
        ScrollType.Horizontal => thing.Position.X,
        ScrollType.Vertical => thing.Position.Y,
        _ => Calc.AngleBetween(0, thing.Angles.Z),
    };

    /// <summary>Takes hold, goes this way at once, and keeps holding.</summary>
    public void Pull(float x, float y = 0)
    {
        // No OnEndScroll follows, so the finger stays down until Throw or the test itself ends the
        // scroll.
        Behaviour.OnBeginScroll(Vector2.Zero);
        Behaviour.OnContinueScroll((x, y));
    }

    public void Throw(float way, float seconds)
    {
        // The same way is given on both axes, so one number serves a horizontal row, a vertical
        // one and a wheel.
        Pull(way, way);
        Play(seconds);
        Behaviour.OnEndScroll(Vector2.Zero);
    }

    public void Play(float seconds) => _host.Play(seconds);

    public void Frame(float seconds = HostClock.SteadyFrame) => _host.Host.Frame(seconds);

    internal sealed class View(List<string> heard) : Component, IContentView
    {
        private int _id;
        private ScrollToObject? _scrollTo;

        /// <summary>
        /// Works only after SubscribeToTap has stored the method; before that the call throws.
        /// "arrived" is added when the scroll calls back.
        /// </summary>
        public void Tap(float seconds) => _scrollTo!(_id, seconds, Ease.Linear, () => heard.Add("arrived"));

        public void SetIdOfObject(int id) => _id = id;

        public void OnStartScroll() => heard.Add($"start {_id}");

        public void OnEndScroll() => heard.Add($"end {_id}");

        public void OnCenterPosition() => heard.Add($"centre {_id}");

        public void SubscribeToTap(ScrollToObject method) => _scrollTo = method;

        public Transform GetTransform() => Transform;
    }
}
