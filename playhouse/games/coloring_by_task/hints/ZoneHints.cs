using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Has the hand tap a paint first, then a zone for it, which blinks, and at last the button to the next picture.</summary>
internal sealed class ZoneHints : Hints<Transform>
{
    internal HintHand _hand = null!;

    /// <summary>The hand that comes from above, and leaves the values of the paints free.</summary>
    internal HintHand _handAbove = null!;
    internal IFreeColoringZones _zones = null!;
    internal HintBlink _blink = null!;

    /// <summary>Moves <see cref="_spot"/> to a zone for the chosen paint.</summary>
    internal FingerGameplayPositionSetter _finger = null!;

    /// <summary>What the hand points at in the picture.</summary>
    internal Transform _spot = null!;
    internal PaintPots _pots = null!;
    internal PictureBalloons _balloons = null!;

    /// <summary>The button that leads on from a finished picture.</summary>
    internal Transform _next = null!;

    /// <summary>Permits once the child has seen how this way to play goes.</summary>
    internal IFilterBehaviour _tutorialStatus = null!;

    /// <summary>The fingertip rests on the edge of a pot, in pixels from its middle.</summary>
    private static readonly Vector2 _rim = (0, 66);

    /// <summary>What the hand covers there, in pixels from the middle of the pot, with room for half a value.</summary>
    private static readonly Rect _covered = new(-220, 50, 270, 300);

    /// <summary>The paint for which a zone is shown.</summary>
    private ColoringButtonRichText? _shownPaint;
    private Transform? _shownPot;

    /// <summary>The paint that was chosen since the last answer.</summary>
    private ColoringButtonRichText? _newPaint;

    public ZoneHints()
    {
        _newcomerPause = 0.5f;
        _missesBeforeHelp = 2;
    }

    /// <summary>Whoever pops balloons isn't urged to go on.</summary>
    protected override bool CountsTouches => !_balloons.AreUp;

    protected override bool KnowsStep => IsFinished || _tutorialStatus.IsPermitted();

    private bool IsFinished => _zones.ColoringZones.Count == 0;

    /// <summary>Choosing a paint is no answer yet, but whoever chooses the same again and again doesn't know how to go on.</summary>
    public void ReportPaint(ColoringButtonRichText paint)
    {
        if (paint != _newPaint)
            ExcuseTouch();
        _newPaint = paint;
    }

    /// <summary>Notes whether an answer was right.</summary>
    public void ReportAnswer(bool isRight)
    {
        _newPaint = null;
        if (isRight)
            ReportSuccess();
        else
            ReportMiss();
    }

    protected override Transform? NextTarget()
    {
        if (IsFinished)
            return _next.SceneObject.ActiveInTree ? _next : null;
        if (_pots.Chosen == null)
            return _pots.AreShown ? _shownPot ??= ChoosePot() : null;
        // For a paint that was just chosen the hand sets out anew.
        return Shown == null || _shownPaint == _pots.Chosen ? _spot : null;
    }

    protected override void Show(Transform thing)
    {
        if (thing != _spot)
        {
            _handAbove.Tap(((HandTarget)thing).Shifted(_rim));
            return;
        }
        _shownPaint = _pots.Chosen;
        _finger.SetFingerPosition();
        _blink.EnableBlink();
        _hand.Tap(thing);
    }

    protected override void Hide()
    {
        _shownPaint = null;
        _shownPot = null;
        _blink.StopBlink();
        _hand.Hide();
        _handAbove.Hide();
    }

    /// <summary>Picks a pot, preferably one above which the hand hides no value.</summary>
    private Transform ChoosePot()
    {
        var free = _pots.Pots.FirstOrDefault(pot => !_zones.ColoringZones.Exists(zone => IsCovered(zone, pot)));
        return (free ?? _pots.Pots[0]).Transform;
    }

    private static bool IsCovered(IColoringZone zone, Button pot) =>
        ((HandTarget)zone.ZoneExerciseTransform).OnScreen - ((HandTarget)pot.Transform).OnScreen is { } place && _covered.Contains(place);
}
