namespace Playhouse.Shell;

/// <summary>A swing for dinosaurs, which leads to their valley.</summary>
internal static class DinoSwing
{
    public static Ride Make() => new()
    {
        Body = new SceneObject("DinoSwing", Content.Figure("placeholder")),
        Parts = [],
        Seconds = 6,
        Sound = Content.Sound("tap"),
        PlayButton = (2.5f, 1),
    };
}
