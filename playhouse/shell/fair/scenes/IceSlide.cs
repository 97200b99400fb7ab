namespace Playhouse.Shell;

/// <summary>Pip's slide of ice.</summary>
internal static class IceSlide
{
    public static Ride Make() => new()
    {
        Body = new SceneObject("IceSlide", Content.Figure("placeholder")),
        Parts = [],
        Seconds = 6,
        Sound = Content.Sound("tap"),
        PlayButton = (2.5f, 1),
    };
}
