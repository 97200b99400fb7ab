namespace Playhouse.Games.Dressing;

/// <summary>Where the picked hero is dressed.</summary>
internal static class DressingRoom
{
    public static IReadOnlyList<string> ArtFolders => ["shared/particles", "shared/hand"];

    /// <summary>Of its feet.</summary>
    public static Vector3 HeroPlace { get; } = (-5.4f, -5.2f);

    public static Vector3 HeroSize { get; } = (1.1f, 1.1f, 1);

    public static SceneObject Make() => new("Dressing room");
}
