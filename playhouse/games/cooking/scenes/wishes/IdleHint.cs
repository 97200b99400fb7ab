using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Counts from the last touch, and hides the hand at the next one.</summary>
internal sealed class IdleHint : Component
{
    internal InactivityHandler _rest = null!;
    internal HintHand _hand = null!;

    /// <summary>Seconds for which the hand is shown. The next hint may show something else.</summary>
    private const float ShownTime = 4.2f;

    private bool _wasTouched;

    protected override void OnEnable() => _rest.StartWaiting();

    protected override void OnFrame()
    {
        var isTouched = Touches.Count > 0;
        if (isTouched == _wasTouched)
            return;
        _wasTouched = isTouched;
        if (isTouched)
            Stop();
        else
            _rest.StartWaiting();
    }

    protected override void OnDisable() => Stop();

    public void Show(Action<HintHand> show)
    {
        // An earlier one must not end this one.
        CancelDelays();
        show(_hand);
        Delay(Hide, ShownTime);
    }

    private void Stop()
    {
        _rest.StopWaiting();
        CancelDelays();
        Hide();
    }

    private void Hide() => _hand.Hide();
}
