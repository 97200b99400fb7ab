namespace Playhouse.Shell;

/// <summary>Snail's post train.</summary>
internal static class PostTrain
{
    public static Ride Make() => new()
    {
        Body = new SceneObject("PostTrain", Content.Figure("placeholder")),
        Parts = [],
        Seconds = 6,
        Sound = Content.Sound("tap"),
        PlayButton = (2.5f, 1),
    };
}
