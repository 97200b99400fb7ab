using Stage;

namespace Director.Trials.Toys;

/// <summary>Reaches down to a basket, and rings when that arrives at the top.</summary>
internal sealed class LiftRope : Component
{
    internal Toy _basket = null!;
    internal SoundClip _bell = null!;

    private bool _isUp;

    protected internal override void OnLateFrame()
    {
        var hook = _basket.Transform.Position;
        Get<LineRenderer>()!.Points[^1] = Transform.ToLocal(hook);

        // It must go down a good way before it rings again: a finger trembles.
        var wasUp = _isUp;
        _isUp = _basket._room.Top - hook.Y < (wasUp ? 0.6f : 0.05f);
        if (!_isUp || wasUp)
            return;
        _bell.PlayOnce(0.6f);
        _basket._figure.Set("happy");
    }
}
