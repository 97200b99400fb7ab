using System.Diagnostics.CodeAnalysis;
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Decides who gets a dish that the child lets go of, and plays the dish's reaction.</summary>
public sealed class PlayerDetectedEventInvoker : Component, IResettableBehaviour
{
    /// <summary>Raised with the guest who takes the dish.</summary>
    internal readonly SceneEvent<SceneObject> _detected = new();
    internal readonly SceneEvent _notDetected = new();
    internal IRayCastTrigger _rayCastTrigger = null!;
    internal TaskActionVisualizer? _taskActionVisualizer;

    /// <summary>The numbers by which guests are known.</summary>
    internal IdentifiersData _playerIdentifiersData = new();

    private CancellationTokenSource? _tokenSource;
    private SceneObject? _player;

    /// <summary>Makes the collider's object the first that is asked.</summary>
    public void CacheByCollider(Collider playerCollider) => _player = playerCollider.SceneObject;

    public void TryDetect()
    {
        if (TryGetCharacterAnimator(_player.Alive(), out var animator) || TryGetFromRaycast(out animator))
            OnCharacterDropped(animator.SceneObject);
        else
            OnPlayerNotDropped();
    }

    /// <summary>Cuts the latest reaction short.</summary>
    public void CancelPlay() => _tokenSource?.Cancel();

    public void ResetToDefault() => _player = null;

    /// <summary>Finds the guest's animator. A guest who is busy with a closed mouth takes nothing.</summary>
    internal bool TryGetCharacterAnimator(SceneObject? target, [NotNullWhen(true)] out CommonCharacterAnimator? animator)
    {
        animator = target?.GetBelow<CommonCharacterAnimator>();
        return animator != null
            && target!.Get<IObjectIdentifier>() is { } identifier
            && (animator.IsOpenMouth || !animator.IsBusy())
            && _playerIdentifiersData.Compare(identifier.Identifiers);
    }

    internal bool TryGetFromRaycast([NotNullWhen(true)] out CommonCharacterAnimator? animator)
    {
        foreach (var collider in _rayCastTrigger.RayCastDetect(Transform))
            if (TryGetCharacterAnimator(collider.SceneObject, out animator))
                return true;
        animator = null;
        return false;
    }

    internal void OnCharacterDropped(SceneObject character) =>
        React(() => _detected.Raise(character), static (reactions, cancellation) => reactions.Correct(cancellation)).Forget();

    internal void OnPlayerNotDropped() =>
        React(_notDetected.Raise, static (reactions, cancellation) => reactions.Wrong(cancellation)).Forget();

    /// <summary>Each reaction has a source of its own: the next one may begin before it is over.</summary>
    internal CancellationTokenSource RefreshToken() => _tokenSource = new CancellationTokenSource();

    /// <summary>Tells the listeners, then plays the reaction. A listener may already cut it short.</summary>
    private async Task React(Action tell, Func<TaskActionVisualizer, CancellationToken, Task> play)
    {
        using var reaction = RefreshToken();
        try
        {
            tell();
            if (_taskActionVisualizer.Alive() is { } reactions)
                await play(reactions, reaction.Token);
        }
        catch (OperationCanceledException)
        {
        }
        finally
        {
            if (_tokenSource == reaction)
                _tokenSource = null;
        }
    }
}
