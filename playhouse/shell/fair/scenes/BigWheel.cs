namespace Playhouse.Shell;

/// <summary>The big wheel, which leads to the nook.</summary>
internal static class BigWheel
{
    public static Ride Make() => new()
    {
        Body = new SceneObject("BigWheel", Content.Figure("placeholder")),
        Parts = [],
        Seconds = 6,
        Sound = Content.Sound("tap"),
        PlayButton = (2.5f, 1),
    };
}
