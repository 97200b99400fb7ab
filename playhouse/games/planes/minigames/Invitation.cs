using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>Sits on the button that leads into a game: sound, voice and hand tell of it, until the child has been there.</summary>
internal sealed class Invitation : Component
{
    internal MiniGameController _zone = null!;
    internal HintHand _hand = null!;

    /// <summary>The hint of the flight, which rests meanwhile.</summary>
    internal Component _flightHint = null!;
    internal Narrator _narrator = null!;
    internal SoundClip _sound = null!;
    internal SoundClip _line = null!;

    /// <summary>Seconds until the hand comes, once the button has popped in.</summary>
    private const float HandComes = 0.6f;

    /// <summary>Seconds before the line is said again.</summary>
    private const float Pause = 60;

    private bool _isKnown;
    private float _said = float.NegativeInfinity;

    protected override void OnWake() => _zone._onMinigameInit.Add(() => _isKnown = true);

    protected override void OnEnable()
    {
        _flightHint.Enabled = false;
        _sound.PlayOnce();
        if (_isKnown)
            return;
        Delay(ShowHand, HandComes);
        if (Clock.Time < _said + Pause)
            return;
        _said = Clock.Time;
        _narrator.SayNext(_line);
    }

    protected override void OnDisable()
    {
        CancelDelays();
        _hand.Hide();
        _flightHint.Enabled = true;
    }

    private void ShowHand() => _hand.Tap(SceneObject);
}
