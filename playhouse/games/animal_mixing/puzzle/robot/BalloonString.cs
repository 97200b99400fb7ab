namespace Playhouse.Games.AnimalMixing;

/// <summary>Keeps the robot's balloon up whatever the arm does, and lets it slide aside where it meets the stage's valance.</summary>
internal sealed class BalloonString : Component
{
    internal DragAttachments _attachment = null!;

    /// <summary>The highest y of the balloon's middle.</summary>
    private const float Ceiling = 3.55f;

    /// <summary>Offset from the string's knot to the balloon's middle, as it is drawn.</summary>
    private static readonly Vector2 _reach = (1.18f, 2.72f);

    protected override void OnLateFrame()
    {
        var room = _attachment.IsPasted ? (Ceiling - Transform.Position.Y) / Transform.WorldScale.Y : _reach.Y;
        Transform.Angles = (0, 0, Slope(MathF.Min(room, _reach.Y)) - Slope(_reach.Y));
    }

    private static float Slope(float rise) => float.RadiansToDegrees(MathF.Asin(MathF.Max(rise / _reach.Length, -1)));
}
