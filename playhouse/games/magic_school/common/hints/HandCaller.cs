using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Asks for a hint in place of a child who keeps trying in vain, as long as the room has the button for that. The hand then stays,
/// whatever the child touches, until something goes on.
/// </summary>
public sealed class HandCaller : Component
{
    /// <summary>Seconds in which the game answers the last touch. The hand may be away as long between two demonstrations.</summary>
    private const float AnswerSeconds = 2;

    internal HintHand _hand = null!;

    /// <summary>What the button for a hint does.</summary>
    internal Action _call = null!;

    private readonly MissCounter _misses = new();
    private bool _hasHints;
    private float _awayTime;

    public bool IsHelping => _hasHints && _misses.Count >= MissCounter.Many;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<ShowTutorialButtonSignal>(), Begin);
        ListenUntilDisabled(Signals.Get<HideTutorialButtonSignal>(), End);
    }

    protected override void OnFrame()
    {
        if (!_hasHints)
            return;
        _misses.Advance();
        _awayTime = IsHelping && !_hand.IsGesturing ? _awayTime + Clock.FrameTime : 0;
        if (_awayTime < AnswerSeconds)
            return;
        _awayTime = 0;
        _call();
    }

    /// <summary>Something went on, or the child tried what leads nowhere.</summary>
    public void Report(bool isRight)
    {
        if (isRight)
            SendAway(_misses.ReportSuccess);
        else
            _misses.ReportMiss();
    }

    /// <inheritdoc cref="MissCounter.ExcusePull"/>
    public void ExcusePull() => _misses.ExcusePull();

    /// <summary>All was in vain: the hand helps from the beginning of the next round.</summary>
    public void ReportFailure()
    {
        while (_misses.Count < MissCounter.Many)
            _misses.ReportMiss();
    }

    private void Begin() => _hasHints = true;

    private void End() => SendAway(() => _hasHints = false);

    private void SendAway(Action stopHelping)
    {
        var wasHelping = IsHelping;
        stopHelping();
        if (wasHelping)
            Signals.Get<HideTutorialSignal>().Dispatch();
    }
}
