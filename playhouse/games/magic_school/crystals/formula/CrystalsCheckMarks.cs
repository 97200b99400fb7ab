namespace Playhouse.Games.MagicSchool;

/// <summary>The check mark of a term, shown for as long as the plate holds exactly what the term asks for.</summary>
public sealed class CrystalsCheckMarks : Component
{
    /// <summary>The check mark has grown.</summary>
    internal readonly SceneEvent ReadySign = new();

    /// <summary>The term of the formula, 1 to 3.</summary>
    internal int _checkMarkIndex;

    private Sequence? _tweenSequence;
    private bool _isReady;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<ResetTheGameSignal>(), ResetCheckMark);
        ListenUntilDisabled(Signals.Get<SetCheckMarkSignal>(), SetCheckMarkReady);
    }

    public void SetCheckMarkReady(int term, bool complete)
    {
        if (term != _checkMarkIndex || complete == _isReady)
            return;
        _tweenSequence?.Finish();
        _isReady = complete;
        _tweenSequence = complete
            ? new Sequence().Append(Scale(1, 0.5f)).Append(Scale(0.8f, 0.1f)).OnDone(ReadySign.Raise)
            : new Sequence().Append(Scale(0, 0.5f));
    }

    public void ResetCheckMark()
    {
        _tweenSequence?.Kill();
        Transform.Scale = Vector3.Zero;
        _isReady = false;
    }

    private Tween Scale(float end, float seconds) => Transform.ScaleTo(end, seconds).Ease(Ease.Linear);
}
