using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>What the figures of the hall's magic have in common.</summary>
internal static class MagicFigures
{
    /// <summary>The order of what flies: over all that stands on the floor.</summary>
    public const int InAir = 104;

    /// <summary>In seconds, as long as <see cref="Goes"/> takes.</summary>
    public const float LeaveDelay = 0.35f;

    /// <summary>Colors the parts of a drawing that are white for it.</summary>
    public static SceneObject Tinted(this SceneObject figure, Color color)
    {
        foreach (var part in figure.GetAllBelow<SpriteRenderer>(Search.All))
            if (part.SceneObject.Name.StartsWith("skin-", StringComparison.Ordinal))
                part.Color = color;
        return figure;
    }

    /// <summary>Answers in the frame in which a finger lands on the collider beside it.</summary>
    public static void Answers(this SceneObject thing, Action answer)
    {
        thing.Add(new CornerTouchFilter());
        thing.Add(new TouchReaction { _reaction = answer });
    }

    /// <summary>The state in which a figure goes when the magic ends.</summary>
    public static MachineState Goes(string part) => new(MenuTouchableObject.Leave, new Clip("leave", LeaveDelay,
        Clip.Scale(part, (0, 1), (0.1f, 1.12f), (LeaveDelay, 0)))
    { StaysAtEnd = true });

    /// <summary>A line that nobody sees.</summary>
    public static LineRenderer AddPath(this SceneObject parent, params ReadOnlySpan<Vector2> points)
    {
        var line = new LineRenderer { Enabled = false };
        foreach (var point in points)
            line.Points.Add(point);
        parent.Add("Path", line);
        return line;
    }
}
