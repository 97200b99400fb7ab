/*
 * Collider, sound and animator are switched as the object leaves or reaches the center.
 * OnStartScroll turns them off, and only OnCenterPosition turns them on again; OnEndScroll just
 * keeps the collider off.
 */
using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>An object of a scroll that moves, sounds and can be tapped only while it rests in the center.</summary>
public sealed class ScrollableGamePlatform : Component, IContentView
{
    private const float InFront = -0.1f;

    private static readonly NameId Default = nameof(Default);

    internal Collider _collider = null!;
    internal SoundSource _audioSource = null!;
    internal Animator _animator = null!;

    public void OnStartScroll()
    {
        _audioSource.Stop();
        _collider.Enabled = _audioSource.Enabled = false;
        // Layer 0 is skipped and keeps its weight.
        foreach (var layer in _animator.Layers.Skip(1))
            layer.Weight = 0;
        // Default is chosen before the switch-off, so the animator isn't left in another state.
        if (_animator.IsRunning)
            _animator.Play(Default);
        _animator.SwitchOff();
    }

    public void OnEndScroll() => _collider.Enabled = false;

    public void OnCenterPosition()
    {
        _collider.Enabled = _audioSource.Enabled = _animator.Enabled = true;
        // Only z changes; x and y stay.
        Transform.Position = Transform.Position.WithZ(InFront);
    }

    public void SetIdOfObject(int id) { }

    public void SubscribeToTap(ScrollToObject method) { }

    public Transform GetTransform() => Transform;
}
