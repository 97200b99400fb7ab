namespace Playhouse.Games.MagicSchool;

/// <summary>The line that one touch draws on a shape. It keeps to the path, though the finger wobbles beside it and cuts corners.</summary>
internal sealed class PathStroke(PathLine line, PathCoverage coverage)
{
    /// <summary>In radii of the line: what a tap draws, with its slip.</summary>
    private const float LongestDot = 4;

    /// <summary>In units. A finger that went farther since the last frame is followed in several steps: it would lose the path.</summary>
    private const float FingerStep = 0.5f;

    private readonly float _drawnBefore = coverage.GetDrawedLineLength();
    private Vector3 _finger;

    /// <summary>The line's end, on the path.</summary>
    private Vector3 _lastPathPosition;

    /// <summary>Draws a dot at once, which is all that a tap draws.</summary>
    public void Begin(Vector3 finger)
    {
        _finger = finger;
        BeginLine(line.Path.ShareNear(finger));
    }

    /// <returns>Where it has drawn last; null if the finger stands still or has lost the path.</returns>
    public Vector3? Follow(Vector3 finger)
    {
        var from = _finger;
        _finger = finger;
        Vector3? drawn = null;
        var steps = MathF.Max(1, MathF.Ceiling(Vector2.Distance(from, finger) / FingerStep));
        for (var step = 1; step <= steps; step++)
            drawn = FollowStep(Calc.Lerp(from, finger, step / steps)) ?? drawn;
        return drawn;
    }

    /// <summary>Goes on from its end, though the hand has drawn elsewhere since.</summary>
    public void Resume() => line.StartDrag(Camera.Main!.ToScreen(_lastPathPosition));

    /// <returns>Whether it has added more to the shape than a tap does.</returns>
    public bool End()
    {
        coverage.EndStroke();
        return coverage.GetDrawedLineLength() - _drawnBefore > coverage.LineRadiusTime * LongestDot;
    }

    private void BeginLine(float time)
    {
        _lastPathPosition = line.Path.At(time);
        Resume();
        line.UpdateClearPixels();
        coverage.BeginStroke(time);
    }

    private Vector3? FollowStep(Vector3 finger)
    {
        var time = line.Path.ShareNear(finger);
        var place = line.Path.At(time);
        if (Vector2.Distance(place, _lastPathPosition) > Drawing.MinTouchOffset)
        {
            // It has lost the path, and draws again as soon as it is back. A corner that it cut counts as drawn.
            if (Vector2.Distance(finger, place) > Drawing.MinTouchOffset)
                return null;
            if (!coverage.IsNear(time))
            {
                coverage.EndStroke();
                BeginLine(time);
            }
        }
        _lastPathPosition = place;
        if (!coverage.GoOn(time))
            return null;
        line.ProcessDrag(Camera.Main!.ToScreen(place));
        line.UpdateClearPixels();
        return place;
    }
}
