namespace Playhouse.Games.Boats;

/// <summary>Sets the width of a box for the screen's aspect ratio.</summary>
public sealed class ColliderSize : Component
{
    internal float XSize4x3;
    internal float XSize16x9;

    protected override void OnStart()
    {
        var box = Get<BoxCollider>()!;
        float? width = (Screen.Width / (float)Screen.Height) switch
        {
            >= 1.3f and <= 1.73f => XSize4x3,
            > 1.73f and <= 2.3f => XSize16x9,
            _ => null,
        };
        if (width is { } x)
            box.Size = (x, box.Size.Y);
    }
}
