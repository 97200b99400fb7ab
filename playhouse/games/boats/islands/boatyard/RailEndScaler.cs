namespace Playhouse.Games.Boats;

/// <summary>What hangs from a rail grows out of the roof at one of its ends, and shrinks back into it at the other.</summary>
public sealed class RailEndScaler : Component
{
    internal Transform[] _hooks = [];

    // Where the rail ends, from the place along which the hooks roll.
    internal float _left;
    internal float _right;

    /// <summary>The distance from an end to the place at which a hook has its full size.</summary>
    private const float Room = 1.6f;

    protected override void OnLateFrame()
    {
        foreach (var hook in _hooks)
        {
            var x = Transform.LocalPosition.X + hook.LocalPosition.X;
            var size = Calc.Clamp01(MathF.Min(x - _left, _right - x) / Room);
            hook.SceneObject.Active = size > 0;
            if (size > 0)
                hook.Scale = new Vector3(size, size, 1);
        }
    }
}
