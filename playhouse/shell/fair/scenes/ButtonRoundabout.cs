namespace Playhouse.Shell;

/// <summary>A roundabout of buttons that a giant has lost.</summary>
internal static class ButtonRoundabout
{
    public static Ride Make() => new()
    {
        Body = new SceneObject("ButtonRoundabout", Content.Figure("placeholder")),
        Parts = [],
        Seconds = 6,
        Sound = Content.Sound("tap"),
        PlayButton = (2.5f, 1),
    };
}
