/*
 * Moves its part a little towards the finger in each frame, and back to the place noted at waking
 * when nothing touches.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>The cauldron's pupils follow the finger.</summary>
internal sealed class CauldronEyes : Component
{
    /// <summary>Units by which the pupils leave their middle.</summary>
    private const float Reach = 0.16f;
    private const float Speed = 9;

    private Vector3 _ahead;

    protected override void OnWake() => _ahead = Transform.LocalPosition;

    protected override void OnFrame()
    {
        var goal = _ahead;
        if (Touches.IsDown)
        {
            var way = Camera.Main!.ToWorld(Touches.Position) - Transform.Position;
            goal += (Vector3)((Vector2)way).Normalized * Reach;
        }
        // Covers a share of the remaining way: at 60 frames a second 9/60, or 15 percent, so the
        // movement slows as it arrives.
        Transform.LocalPosition = Calc.Lerp(Transform.LocalPosition, goal, Clock.FrameTime * Speed);
    }
}
