using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Lets the pieces of a pile bounce one after the other, from the top down.</summary>
public sealed class SequencedDelayedAnimationPlayer : Component, IValueSetter<SceneObject>, IResettableBehaviour
{
    internal ScalingBehaviourData _scaleData = null!;

    private readonly List<ISmoothScalingBehaviour?> _scaleBehavioursPool = [];

    /// <summary>Cancels the running wave.</summary>
    private CancellationTokenSource? _tokenSource;

    protected override void OnDestroy() => _tokenSource?.Cancel();

    public void SetValue(SceneObject value) => _scaleBehavioursPool.Add(value.Get<ISmoothScalingBehaviour>());

    /// <summary>Starts the wave. Each further pass leaves out the lowest piece of the one before.</summary>
    public void BeginScale()
    {
        if (_tokenSource == null && _scaleBehavioursPool.Count >= _scaleData.MinPiecesInStackForScaling)
            Scale().Forget();
    }

    /// <summary>Stops the wave, and brings the pieces back to their sizes.</summary>
    public void EndScaling()
    {
        EndScalingTween();
        foreach (var piece in _scaleBehavioursPool)
            (piece.Alive() as BounceScaler)?.ResetToDefault();
    }

    /// <summary>Stops the wave, and leaves the pieces as they are.</summary>
    public void EndScalingTween()
    {
        foreach (var piece in _scaleBehavioursPool)
            piece.Alive()?.EndScaling();
        _tokenSource?.Cancel();
        _tokenSource = null;
    }

    public void ResetToDefault() => _scaleBehavioursPool.Clear();

    private async Task Scale()
    {
        using var wave = _tokenSource = new CancellationTokenSource();
        ISmoothScalingBehaviour?[] pieces = [.. _scaleBehavioursPool];
        Array.Reverse(pieces);
        for (var pass = 0; pass < _scaleData.Loops; pass++)
            for (var i = 0; i < pieces.Length - pass; i++)
            {
                await Wait.Seconds(_scaleData.OncePieceScaleDuration).Or(wave.Token, OnCancel.Continue);
                if (wave.IsCancellationRequested)
                    return;
                pieces[i].Alive()?.SetScale();
            }
        _tokenSource = null;
    }
}
