namespace Playhouse.Games.MagicSchool;

// The hand draws the shape, and what it draws vanishes again.
public partial class Drawing
{
    private const float LapSeconds = 3;

    private Coroutine? _tutorial;
    private Tween? _tutorialTweener;

    /// <summary>Null at first: the scene may have left them on.</summary>
    private bool? _lastParticlesEnableState;

    /// <summary>The hand shows a child who needs it how the shape is traced.</summary>
    internal bool IsLed => _caller is { IsHelping: true } && _tutorial is { IsRunning: true };

    /// <summary>Leaves a demonstration alone that runs already, as when the child has asked for it.</summary>
    public void StartTutorialWithDelay()
    {
        if (_tutorial is not { IsRunning: true })
            StartTutorial(_line, _tutorialStartDeleay, looped: true);
    }

    public void StartTutorialImmediately() => StartTutorial(_line, delay: 0, looped: true);

    public void StartTutorial(PathLine? line, float delay, bool looped)
    {
        if (!_isDrawingStarted)
            return;
        StopTutorial();
        _tutorial = StartCoroutine(DrawLineAndClear(line, delay, looped));
    }

    public void StopTutorial()
    {
        if (_tutorial is not { IsRunning: true })
            return;
        _tutorial.Stop();
        _tutorialTweener?.Kill();
        _tutorialFinger.Hide();
        _tutorialFinger.FingerReset();
        _line?.Clear();
        ActivateParticles(false);
    }

    /// <summary>It may have begun in a stroke, which then goes on where it was.</summary>
    private void InterruptTutorial()
    {
        if (_tutorial is not { IsRunning: true })
            return;
        StopTutorial();
        _stroke?.Resume();
    }

    public IEnumerator<Wait> DrawLineAndClear(PathLine? line, float delay, bool looped)
    {
        yield return Wait.Seconds(delay);
        if (line == null)
            yield break;
        yield return Wait.Until(() => line.IsGrown);
        line.Clear();
        do
        {
            var begin = line.Path.At(line.TutorialBeginPoint);
            _tutorialFinger.Transform.Position = begin;
            _tutorialFinger.Show();
            yield return Wait.Seconds(0.3f);
            _tutorialFinger.FingerDown();
            yield return Wait.Seconds(0.3f);
            ActivateParticles(true);
            line.StartDrag(ToScreen(begin));
            SetParticlesPosition(begin);
            yield return Wait.Seconds(0.5f);
            _tutorialTweener?.Kill();
            _tutorialTweener = Tweens.Between(0, 1, LapSeconds, share => Lead(line, share)).BoundTo(this);
            yield return Wait.Seconds(LapSeconds);
            _tutorialFinger.FingerUp();
            yield return Wait.Seconds(0.5f);
            line.Clear();
            ActivateParticles(false);
            _tutorialFinger.Hide();
            yield return Wait.Seconds(_tutorialStartDeleay * 0.5f);
        }
        while (looped);
    }

    /// <summary>The time on a closed path after a share of one lap that begins at <paramref name="start"/>.</summary>
    public static float TutorialLerp(float start, float t)
    {
        if (start <= 0)
            return t;
        var toSeam = 1 - start;
        if (t < toSeam)
            return Calc.Lerp(start, 1, t / toSeam);
        var beyond = (t - toSeam) / start;
        return start > 0.9999f ? Calc.Lerp(start, 0, beyond) : Calc.Lerp(0, start, beyond);
    }

    public void ActivateParticles(bool enable)
    {
        if (_particleSystem == null || enable == _lastParticlesEnableState)
            return;
        _particleSystem.SceneObject.Active = enable;
        _lastParticlesEnableState = enable;
    }

    public void SetParticlesPosition(Vector3 position)
    {
        if (_particleSystem != null)
            _particleSystem.Position = position;
    }

    private void Lead(PathLine line, float share)
    {
        var place = line.Path.At(TutorialLerp(line.TutorialBeginPoint, share));
        _tutorialFinger.Transform.Position = place;
        line.ProcessDrag(ToScreen(place));
        SetParticlesPosition(place);
    }
}
