using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Blocks;

/// <summary>Leans after the finger that drags it, and sways when it is let go.</summary>
internal sealed class Shaken : Component
{
    internal SequencedRotator _sway = null!;

    /// <summary>The finger goes the other way now.</summary>
    internal readonly SceneEvent _turned = new();

    private const float MostDegrees = 9;

    /// <summary>Pixels that a finger must go back before that counts as a turn.</summary>
    private const float Stroke = 60;

    /// <summary>Pixels of a pull that make it lean visibly; however long one is, it never leans further than it can.</summary>
    private const float Softness = 150;

    private float _grip;
    private float _farthest;
    private int _way;

    protected internal override void OnWake()
    {
        SceneObject.Add(new BeginDragProxy())._dragBegin.Add(TakeHold);
        SceneObject.Add(new DragProxy())._dragging.Add(Follow);
        SceneObject.Add(new EndDragProxy())._dragEnded.Add(_ => _sway.BeginRotate());
    }

    private void TakeHold(Vector2 finger)
    {
        _sway.EndRotate();
        _grip = finger.X;
        _farthest = finger.X;
        _way = 0;
    }

    private void Follow(Vector2 finger)
    {
        Transform.Angle = -MostDegrees * MathF.Tanh((finger.X - _grip) / Softness);
        var step = finger.X - _farthest;
        if (step * _way > 0)
        {
            _farthest = finger.X;
        }
        else if (MathF.Abs(step) > Stroke)
        {
            var hasTurned = _way != 0;
            (_way, _farthest) = (MathF.Sign(step), finger.X);
            if (hasTurned)
                _turned.Raise();
        }
    }
}
