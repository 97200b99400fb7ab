using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Hangs each new piece on the one before, and the first on the pile's base.</summary>
public sealed class StackAdder : Component
{
    /// <summary>The base: that of its own object when none is set.</summary>
    internal Body? _rigidbody;

    private Body? _lastPiece;

    protected override void OnWake() => _rigidbody ??= Get<Body>();

    public void ConfigureAddedStack(SceneObject piece)
    {
        if (piece.Get<IValueGetSet<Body>>() is not { } joint)
            return;
        joint.SetValue(_lastPiece.Alive() ?? _rigidbody!);
        _rigidbody!.Velocity = Vector2.Zero;
        _lastPiece = joint.GetValue();
    }
}
