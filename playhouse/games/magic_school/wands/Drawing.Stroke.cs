namespace Playhouse.Games.MagicSchool;

// The child's own line.
public partial class Drawing
{
    /// <summary>In units: how far from the path a stroke may start, and how far one step may lead along it.</summary>
    internal const float MinTouchOffset = 1;

    /// <summary>How much of a shape's length may be missing.</summary>
    private const float Epsilon = 0.05f;
    private const int FillSteps = 10;

    /// <summary>In radii of the line: what a tap draws, with its slip.</summary>
    private const float LongestDot = 4;

    /// <summary>In units. A finger that went farther since the last frame is followed in several steps: it would lose the path.</summary>
    private const float FingerStep = 0.5f;

    private readonly PathCoverage _coverage = new();

    /// <summary>The finger came before the shape was there, and its stroke begins wherever it is by then.</summary>
    private bool _isEarly;
    private Vector3 _finger;

    /// <summary>The finger may only tap, which is not to disturb the hand.</summary>
    private bool _mayTap;

    /// <summary>The share of the shape that was drawn before the present stroke.</summary>
    private float _drawnBefore;

    /// <summary>The line's end, on the path.</summary>
    private Vector3 _lastPathPosition;

    /// <summary>The present stroke started at the path.</summary>
    private bool _canProcessDrag;

    /// <summary>While the shape grows, a scribble in its middle would be its whole line.</summary>
    private bool CanTrace => _isDrawingStarted && _line!.IsGrown;

    public void ClearLines() => _coverage.ClearLines();

    /// <summary>The share of the present shape that is drawn.</summary>
    public float GetDrawedLineLength() => _coverage.GetDrawedLineLength();

    /// <summary>Draws the whole shape, which hides the small gaps that the child left.</summary>
    public IEnumerator<Wait> FinalFullDraw()
    {
        _line!.StartDrag(ToScreen(_line.Path.At(0, PathEnd.Loop)));
        for (var i = 1; i <= FillSteps; i++)
        {
            _line.ProcessDrag(ToScreen(_line.Path.At(i / (float)FillSteps - 0.01f, PathEnd.Loop)));
            yield return Wait.NextFrame;
        }
        OnLineFilled();
    }

    private static Vector2 ToScreen(Vector3 place) => Camera.Main!.ToScreen(place);

    private void OnTouchStart(Gesture gesture)
    {
        _isEarly = !CanTrace;
        _mayTap = IsLed;
        if (!_isEarly && !_mayTap)
            BeginStroke(gesture.Position);
    }

    /// <summary>Draws a dot at once, which is all that a tap draws.</summary>
    private void BeginStroke(Vector2 finger)
    {
        _finger = Camera.Main!.ToWorld(finger);
        var time = _line!.Path.ShareNear(_finger);
        _canProcessDrag = Vector2.Distance(_finger, _line.Path.At(time)) <= MinTouchOffset;
        if (!_canProcessDrag)
            return;
        StopTutorial();
        _drawnBefore = GetDrawedLineLength();
        BeginLine(time);
        _drawSound?.Play();
    }

    private void BeginLine(float time)
    {
        _lastPathPosition = _line!.Path.At(time);
        _line.StartDrag(ToScreen(_lastPathPosition));
        _line.UpdateClearPixels();
        _coverage.BeginStroke(time);
    }

    private void OnDrag(Gesture gesture)
    {
        if (_mayTap && Vector2.Distance(gesture.StartPosition, gesture.Position) <= Pointers.TapSlip)
            return;
        InterruptTutorial();
        if ((_isEarly || _mayTap) && CanTrace)
        {
            BeginStroke(_isEarly ? gesture.Position : gesture.StartPosition);
            _isEarly = _mayTap = false;
        }
        if (!_canProcessDrag)
            return;
        var from = _finger;
        _finger = Camera.Main!.ToWorld(gesture.Position);
        var steps = MathF.Max(1, MathF.Ceiling(Vector2.Distance(from, _finger) / FingerStep));
        for (var step = 1; step <= steps; step++)
            Follow(Calc.Lerp(from, _finger, step / steps));
    }

    private void Follow(Vector3 finger)
    {
        var time = _line!.Path.ShareNear(finger);
        var place = _line.Path.At(time);
        if (Vector2.Distance(place, _lastPathPosition) > MinTouchOffset)
        {
            // It has lost the path, and draws again as soon as it is back. A corner that it cut counts as drawn.
            if (Vector2.Distance(finger, place) > MinTouchOffset)
                return;
            if (!_coverage.IsNear(time))
            {
                _coverage.EndStroke();
                BeginLine(time);
            }
        }
        if (_coverage.GoOn(time))
        {
            ActivateParticles(true);
            SetParticlesPosition(place);
            _line.ProcessDrag(ToScreen(place));
            _line.UpdateClearPixels();
        }
        _lastPathPosition = place;
    }

    private void OnTouchUp(Gesture gesture)
    {
        if (_canProcessDrag)
            EndStroke();
        // The finger that picked the wand is lifted while the shape still grows.
        if (CanTrace)
            StartTutorialWithDelay();
    }

    private void EndStroke()
    {
        _canProcessDrag = false;
        ActivateParticles(false);
        _coverage.EndStroke();
        if (_drawSound is { } sound)
            SoundSet.Find(sound.Sound.SoundGroupName.Name)?.FadeOut(0.5f);
        var drawn = GetDrawedLineLength();
        _caller?.Report(isRight: drawn - _drawnBefore > _coverage.LineRadiusTime * LongestDot);
        if (MathF.Abs(drawn - 1) > Epsilon)
            return;
        _isDrawingStarted = false;
        StartCoroutine(FinalFullDraw());
    }
}
