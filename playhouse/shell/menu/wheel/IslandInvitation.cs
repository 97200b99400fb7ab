using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>An island whose game has just arrived hops and sparkles now and then, until the child has opened it once.</summary>
internal sealed class IslandInvitation : Component
{
    internal GamesType _game;
    internal ArrivalCelebration _celebration = null!;
    internal IslandBob _island = null!;
    internal ParticleEmitter _sparkles = null!;

    private const float Pause = 3.5f;

    private bool _isUnopened;
    private float _untilHop;

    /// <summary>The name under which it is stored that nobody has opened the game: the app may be closed before the child does.</summary>
    private string Key => $"unopened-{_game}";

    protected override void OnEnable()
    {
        _isUnopened = NumberStore.Has(Key);
        _untilHop = Pause / 2;
    }

    protected override void OnFrame()
    {
        if (!_isUnopened || !_celebration.IsReady)
            return;
        _untilHop -= Clock.FrameTime;
        if (_untilHop > 0)
            return;
        _untilHop = Pause;
        _island.Hop();
        _sparkles.Play();
    }

    public void Begin()
    {
        _isUnopened = true;
        _untilHop = Pause;
        NumberStore.Set(Key, 1);
    }

    public void End() => NumberStore.Remove(Key);
}
