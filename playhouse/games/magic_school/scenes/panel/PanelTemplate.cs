namespace Playhouse.Games.MagicSchool;

/// <summary>The strip of elements that the child has earned, along the picture's lower edge.</summary>
internal static class PanelTemplate
{
    public static SceneObject Make() => new("Panel");
}
