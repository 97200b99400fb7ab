using Stage;

namespace Director;

/// <summary>Watches the hand until it has shown something whole: all that it does until it goes, or begins again.</summary>
internal sealed class HandWatch
{
    /// <summary>Seconds after which a press that goes on and on has been understood.</summary>
    private const float LongestPress = 4.5f;

    /// <summary>Seconds of a press that can be understood though its beginning was missed.</summary>
    private const float ShortestPress = 0.5f;

    private List<Press> _presses = [];
    private bool _wasDown;

    /// <summary>Nobody has looked since <see cref="Forget"/>.</summary>
    private bool _isNew = true;

    /// <summary>The press had begun before it was looked at.</summary>
    private bool _isMidway;

    /// <summary>What it has shown last. Null before, and once that was taken.</summary>
    public IReadOnlyList<Press>? Shown { get; private set; }

    /// <summary>The hand, while it is seen.</summary>
    public ShownHand? Hand { get; private set; }

    /// <summary>More than one hand was seen at once.</summary>
    public bool HasSeenTwo { get; private set; }

    /// <summary>To be called again and again, with the seconds since the last time.</summary>
    public void Look(Surroundings surroundings, float seconds)
    {
        var hands = ShownHand.FindAll(surroundings);
        HasSeenTwo |= hands.Count > 1;
        Hand = hands is [var first, ..] ? first : null;
        _isMidway |= _isNew && Hand is { IsDown: true };
        _isNew = false;
        if (Hand is not { } hand)
        {
            Finish();
            return;
        }
        if (hand.IsDown)
        {
            if (!_wasDown)
            {
                if (_presses.Exists(press => press.BeginsAt(hand.Tip)))
                    Finish();
                _presses.Add(new Press());
            }
            _presses[^1].Add(hand.Tip, seconds);
        }
        _wasDown = hand.IsDown;
        if (_presses is [.., var last] && last.Seconds > LongestPress)
            Finish();
    }

    /// <summary>Forgets all that was seen.</summary>
    public void Forget()
    {
        Finish();
        Shown = null;
        _isNew = true;
    }

    private void Finish()
    {
        _wasDown = false;
        // The end of a press, as the hand fades away, shows nothing.
        if (_isMidway && _presses is [{ Seconds: < ShortestPress }, ..])
            _presses.RemoveAt(0);
        _isMidway = false;
        if (_presses.Count == 0)
            return;
        Shown = _presses;
        _presses = [];
    }
}
