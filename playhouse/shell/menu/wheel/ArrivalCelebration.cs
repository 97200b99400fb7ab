using Playhouse.Gameplay;
using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>
/// Confetti over an island whose game has been fetched. It waits until the child can see it, even if that is a later visit.
/// </summary>
internal sealed class ArrivalCelebration : Component
{
    internal GamesType _game;

    /// <summary>Whether the game is here.</summary>
    internal Func<bool> _hasCome = null!;
    internal ParticleEmitter _confetti = null!;
    internal readonly SceneEvent _celebrated = new();

    /// <summary>Seconds between the celebrations of two islands that share their packs.</summary>
    private const float Distance = 0.5f;

    /// <summary>An island that is farther than this from the middle of the picture, in world units, counts as out of sight.</summary>
    private const float InSight = 8;

    /// <summary>World units. Only one island at a time has its middle in there.</summary>
    private const float FrontWidth = 5;

    /// <summary>Games that were asked for, and neither refused nor seen to arrive.</summary>
    private static readonly PerRun<HashSet<GamesType>> _expected = new(static () => []);
    private static readonly PerRun<float> _next = new();

    private ScrollInput? _wheel;
    private ScreenController? _screens;

    /// <summary>Whether the game is on its way, or waits for its celebration.</summary>
    public bool IsExpected => _expected.Value.Contains(_game);

    /// <summary>Whether the game is here, but the child has not seen it arrive yet. True of an island out of sight too.</summary>
    public bool IsDue => IsExpected && _hasCome();

    /// <summary>The next tap opens the game.</summary>
    public bool IsReady => !IsExpected && _hasCome();

    public bool IsInFront => SceneObject.ActiveInTree && MathF.Abs(_confetti.Transform.Position.X) < FrontWidth / 2;

    public bool CanBegin => IsSeen && Clock.UnscaledTime >= _next.Value;

    public bool IsSeen =>
        _wheel is not { Enabled: false }
        && _screens is not { IsClear: false }
        && !GlobalSceneManager.IsChangingScenes
        && MathF.Abs(_confetti.Transform.Position.X) < InSight;

    protected override void OnStart()
    {
        _wheel = SceneObject.GetAbove<ScrollInput>();
        _screens = Scenes.Find<ScreenController>();
    }

    /// <summary>False if the game was expected already.</summary>
    public bool Expect() => _expected.Value.Add(_game);

    /// <summary>False if the game was not expected.</summary>
    public bool CallOff() => _expected.Value.Remove(_game);

    public void Begin()
    {
        CallOff();
        _next.Value = Clock.UnscaledTime + Distance;
        _confetti.Play();
        Content.Sound("pop").PlayOnce();
        Content.Sound("right-big").PlayOnce(0.7f);
        _celebrated.Raise();
    }
}
