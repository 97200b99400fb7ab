using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Brings an item to where a guest holds things.</summary>
public sealed class ItemAttachment : Component, IResettableBehaviour
{
    internal Transform _targetTransform = null!;

    /// <summary>Seconds for the way to the guest.</summary>
    internal float _attachDuration = 0.5f;
    internal readonly SceneEvent _attached = new();

    private Tween? _moveTween;

    public void Attach(SceneObject character)
    {
        if (character.Get<AttachmentContainer>() is not { } container)
            return;
        ResetToDefault();
        _moveTween = _targetTransform.MoveTo(container.GetItemPlace().Position, _attachDuration).OnDone(_attached.Raise);
    }

    public void ResetToDefault() => _moveTween?.Kill();
}
